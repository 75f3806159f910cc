// Level 3: what she does at the dressing table: she looks into the jewel box, combs her hair, talks with dog and mom, and eats.
import type { Symbols } from '../../../engine/symbol';
import { once, single } from '../../../engine/symbol';
import { cues } from '../../../story/cues';
import { playSound, sounds, stopSound } from '../../../story/sounds';
import { state } from '../../../story/state';
import { sentences, tells } from '../../talk';
import { moods } from '../moods';
import { hush, repeat, rounds, speak } from '../talk';
import { sitting } from './wear';

const combs = (): void => {
  sounds.combSND = playSound('combSound');
};
/** The comb lies in the jewel box again. */
const combIsBack = (): void => {
  const comb = state.currentStep?.child('box')?.child('comb');
  if (comb) comb.visible = true;
};

export const tableActs: Symbols = {
  texbtamsy2: sentences(['speech-okay', 'speech-okay', 'speech-okay']),
  bodyBabynormalsiteLATjewelrybox: {
    layers: sitting('dress', {
      eyes: {
        0: ['Eyefrontblink', once(1)],
        9: ['Eyefrontblinkcoincopy', once(9)],
        18: ['Eyefrontblinkcoincopy', single(0)],
        40: ['Eyefrontblinkcoincopy', once(0)],
        49: ['Eyefrontblink', once(9)],
        58: ['Eyefrontblink', single(1)],
      },
      mouth: { 0: 1, 9: 7, 49: 1 },
    }),
    scripts: { 58: tells('lookJBox') },
  },
  comb001: { layers: [{ show: 'combcopy' }], frames: 81 },
  bodyBabynormalsitecopy3: {
    layers: sitting('earrings', moods.normal),
    scripts: { 0: combs, 9: () => cues.dog1Come(), 28: combs, 58: combs, 80: combIsBack, 96: tells('combDone') },
  },
  bodyBabyYoualsowant: {
    layers: sitting('bun', moods.normal),
    labels: { startTalk: 15, ba1: 16 },
    scripts: { 14: speak, 42: repeat('startTalk', 4, hush), 58: tells('uWantDress') },
  },
  bodyBabyok: {
    layers: sitting('bun', moods.normal),
    labels: { startTalk: 20, ba1: 21 },
    scripts: { 16: () => void playSound('okSound'), 32: repeat('startTalk', 5), 47: tells('saidOK') },
  },
  bodyBabyYoualsowantcopy: {
    layers: sitting('bun', moods.normal),
    labels: { startTalk: 15, ba1: 16 },
    scripts: { 14: speak, 42: repeat('startTalk', 5, hush), 58: tells('wowMom') },
  },
  bodyBabynormalstep3eatsthebread: {
    layers: sitting('bow', moods.normal),
    frames: 60,
    scripts: {
      19: () => {
        sounds.eatSND = playSound('eatSound');
      },
      59: rounds(3, (clip) => {
        stopSound(sounds.eatSND);
        tells('sandwichDone')(clip);
      }),
    },
  },
};
