// Level 1: Tamsy's bath. Her mom sits by the tub, treasures lie in the water, and the word on the wall lacks letters.
import type { Level1Cues } from '../../../story/cues';
import { state } from '../../../story/state';
import type { Script, Told } from '../script';
import { bathBeats, bathCues } from './bath';
import { mom, tamsy } from './cast';
import { giftBeats, giftCues } from './gifts';
import { letterBeats, letterCues, prepareLetters } from './letters';
import { treasureBeats, treasureCues } from './treasures';

const cues: Told<keyof Level1Cues> = { ...bathCues, ...treasureCues, ...giftCues, ...letterCues };

export const level1: Script = {
  cast: { tamsy, mom },
  laugh: 60,
  prepare: () => {
    state.randArray = ['m_water1', 'm_Dlighter'];
    prepareLetters();
    return {
      hide: ['mom2', 'baby2.frog', 'fly_doll', 'ballToy11', 'doll1', 'frog', 'gift3', 'clip'],
      enter: { tamsy: ['baby1', 'normal'], mom: ['mom1', 'normal'] },
      show: { baby2: 'blank' },
    };
  },
  start: { ask: 'h_baby1' },
  beats: { ...bathBeats, ...treasureBeats, ...giftBeats, ...letterBeats },
  cues,
};
