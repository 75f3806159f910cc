// Level 3: dressing up. Whatever Tamsy puts on stays on her, until her mom takes the photo.
import type { Level3Cues } from '../../../story/cues';
import type { Script, Told } from '../script';
import { mom, tamsy } from './cast';
import { dressingBeats, dressingCues } from './dressing';
import { jewelBeats, jewelCues } from './jewels';
import { nailBeats, nailCues } from './nails';
import { visitBeats, visitCues } from './visit';

const cues: Told<keyof Level3Cues> = { ...dressingCues, ...jewelCues, ...nailCues, ...visitCues };

export const level3: Script = {
  cast: { tamsy, mom },
  laugh: 60,
  prepare: {
    hide: ['baby2', 'baby3', 'mom2', 'dog1', 'dog2', 'dog3', 'gift', 'gift2', 'doll', 'sandwich1', 'baby31', 'pink', 'black', 'hanger'],
    enter: { tamsy: ['baby1', 'normal_gift'], mom: ['mom1', 'blank'] },
  },
  start: { ask: 'h_Dgift' },
  beats: { ...dressingBeats, ...jewelBeats, ...nailBeats, ...visitBeats },
  cues,
};
