// Level 2: the second bath. Tamsy washes her doll and herself, the dog looks in, and all ends in a robe with a gift.
import type { Level2Cues } from '../../../story/cues';
import type { Script, Told } from '../script';
import { tamsy } from './cast';
import { dollBeats, dollCues } from './doll';
import { dryingBeats, dryingCues } from './drying';
import { washingBeats, washingCues } from './washing';

const cues: Told<keyof Level2Cues> = { ...dollCues, ...washingCues, ...dryingCues };

export const level2: Script = {
  cast: { tamsy },
  laugh: 60,
  prepare: {
    hide: ['baby2', 'crown1', 'doll1', 'dress1', 'dog1', 'dog2'],
    enter: { tamsy: ['baby1', 'normal_doll'] },
    show: { candle: 2, door: 1 },
    play: { 'baby1.frog': 1 },
  },
  start: { ask: 'h_shower1' },
  beats: { ...dollBeats, ...washingBeats, ...dryingBeats },
  cues,
};
