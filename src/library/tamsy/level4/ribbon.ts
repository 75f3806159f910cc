// Level 4: she discovers the ribbon, asks for it, and dances with it.
import type { Clip } from '../../../engine/clip';
import type { Symbols } from '../../../engine/symbol';
import { playSound, sounds } from '../../../story/sounds';
import { state } from '../../../story/state';
import { tells } from '../../talk';
import { side } from '../arms';
import { sway } from '../moods';
import { hush, rounds, speak } from '../talk';
import { dance, raised, standing } from './body';
import { says } from './speech';

export const ribbon: Symbols = {
  bodyBabynormallookribboncopy2: {
    layers: standing({ eyes: 'Eyefrontblinkdowncopy', mouth: 1, motion: sway() }),
    scripts: { 24: rounds(3, tells('lookRibbon')) },
  },
  bodyBabynormallookribboncopy3: {
    layers: [
      ...standing({
        eyes: 'Eyefrontblink',
        mouth: { 0: 1, 17: 'talk', 59: 1 },
        arms: { right: { reach: { 0: side, 17: { x: 90, y: 10 }, 58: { x: 90, y: 10 }, 76: side }, hand: { 0: 0, 9: 15, 68: 0 } } },
      }),
      says(2, [11, 17, 59, 64]),
    ],
    scripts: { 17: speak, 58: hush, 76: tells('letMeShow') },
  },
  bodyBabyribbonani: {
    layers: [
      ...standing(dance({ 0: { ...raised(0.5), right: 'high' }, 12: { ...raised(0.5), right: 'high' } }, { mouth: 7 })),
      { show: 'hhsyefr', x: 110, y: -20 },
    ],
    frames: 13,
    scripts: {
      12: (clip) => {
        if (state.loopCntH === 1) {
          for (const name of ['mom3', 'mia2', 'jas3', 'laila3', 'teacher1'])
            (state.currentStep as Clip | undefined)?.child(name)?.gotoAndStop('clap');
          sounds.clap1SND = playSound('clap1Sound', true);
        }
        rounds(5, tells('ribbonDone'))(clip);
      },
    },
  },
};
