// Level 4: she comes in through the door, looks at the other girls, and hides behind her mom.
import type { Symbols } from '../../../engine/symbol';
import { free, hitArea, off, once, single } from '../../../engine/symbol';
import type { Reach } from '../../arms';
import { during, move } from '../../motion';
import { pose } from '../../pose';
import { rest } from '../../press';
import { becomes, tells } from '../../talk';
import { side } from '../arms';
import { crying } from '../figures';
import { standing } from './body';

const [shadow] = pose('Mc_BabystandingSTEP04copy');
const FLOOR = 186;

/** Her fingers play with each other. */
const shy: Reach = { x: 11, y: 80, bend: 14 };
const shier: Reach = { x: 8, y: 76, bend: 22 };

export const arrival: Symbols = {
  bodyBabycrydressclipcopy2: { layers: standing(crying), frames: 17 },

  // With short steps at her mom's side, who comes in at the same time.
  tamsycome: {
    layers: move([{ ...shadow!, y: FLOOR + 55 }, { show: 'bodyBabynormalclipcopy2' }], [0, FLOOR + 55], {
      0: { x: 128, y: -38, scaleX: 0.84, scaleY: 0.84 },
      2: { x: 104, y: -42, scaleX: 0.87, scaleY: 0.87, rotation: 3 },
      4: { x: 70, y: -20, scaleX: 0.91, scaleY: 0.91, rotation: -3 },
      6: { x: 36, y: -22, scaleX: 0.95, scaleY: 0.95, rotation: 3 },
      8: { x: 8, y: -2, scaleX: 0.99, scaleY: 0.99, rotation: -1 },
      9: {},
    }).map((layer) => ({ ...layer, play: { 0: free, 10: off } })),
    scripts: { 0: rest, 10: rest },
  },

  // To one side sits Jasmine, to the other Mia. So many girls!
  bodyBabylookingatgirls: {
    layers: standing({
      eyes: {
        0: ['Eyefrontblink', once(1)],
        8: ['EyefrontblinkMOM', once(8)],
        39: ['Eyefrontblink', once(8)],
        47: ['Eyefrontblinkright', once(8)],
      },
      mouth: { 0: 1, 18: 0 },
      motion: {
        whole: { 0: {}, 8: { rotation: 1 }, 18: { rotation: -3, x: -5 }, 38: { rotation: -3, x: -5 }, 47: {}, 57: { rotation: 3, x: 4 } },
        head: { 0: {}, 8: { y: 3 }, 18: { rotation: 7, y: 4 }, 38: { rotation: 8, y: 6 }, 47: { y: 2 }, 57: { rotation: -7, y: 6 } },
      },
      arms: {
        left: { reach: { 0: side, 14: shy, 22: shier, 30: shy, 38: shier, 47: shy, 57: shier } },
        right: { reach: { 0: side, 14: shy, 22: shier, 30: shy, 38: shier, 47: shy, 57: shier } },
      },
    }),
    scripts: { 57: becomes('go_behind') },
  },

  // A few quick steps, and only her face peeps out.
  tamsy_behindmom: {
    layers: [
      ...move([{ ...shadow!, y: FLOOR + 55 }, { show: 'bodyBabywatchtensedressclipcopy2' }], [0, FLOOR + 55], {
        0: {},
        2: { x: -30, y: -16, rotation: -5 },
        4: { x: -76, y: -4, rotation: 3 },
        6: { x: -118, y: -14, rotation: -4 },
        9: { x: -150, y: -8 },
      }),
      { show: hitArea(-255, -290, 211, 540), play: during(9, 9, single(0)) },
    ],
    scripts: { 9: tells('behindMom') },
  },
};
