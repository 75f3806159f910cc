// Level 2: Tamsy bathes alone, first in the tub and then on the stool before it.
import { heroine } from '../cast';

export const tamsy = heroine({
  looksRound: false,
  bubbles: { baby1: { x: 391, y: 226, scaleX: 1 }, baby2: { x: 327, y: 250, scaleX: 1 } },
  voices: { clap: ['SOUND_CLAP', 'ClapSound', true] },
});
