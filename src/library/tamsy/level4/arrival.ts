// Level 4: she comes in through the door, looks at the other girls, and hides behind her mom.
import type { ByFrame, Stop, Symbols } from '../../../engine/symbol';
import { hitArea, once, single } from '../../../engine/symbol';
import type { Reach } from '../../figure/arms';
import { acted } from '../../figure/figure';
import { during, move, mover } from '../../motion';
import { behindDoor } from '../../scenes/class-door';
import { becomes, rest, tells } from '../../scripts';
import { side } from '../arms';
import { crying } from '../figures';
import { FLOOR, shadow, standing } from './body';

/** Her fingers play with each other. */
const shy: Reach = { x: 11, y: 80, bend: 14 };
const shier: Reach = { x: 8, y: 76, bend: 22 };

const peeping: ByFrame<Stop> = {
  0: {},
  34: { x: 8, rotation: 2 },
  52: { x: 8, rotation: 2 },
  64: { x: -26, rotation: -3 },
  92: { x: -26, rotation: -3 },
  110: {},
};

export const arrival: Symbols = {
  bodyBabycrydressclipcopy2: acted(() => standing(crying), { frames: 17 }),

  // With short steps at her mom's side, who comes in at the same time.
  tamsycome: {
    layers: move([{ show: behindDoor([shadow, { show: 'bodyBabynormalclipcopy2' }], 492, 0.25) }], [0, FLOOR], {
      0: { x: 14, y: -38, scaleX: 0.84, scaleY: 0.84 },
      2: { x: 18, y: -42, scaleX: 0.87, scaleY: 0.87, rotation: 3 },
      4: { x: 18, y: -20, scaleX: 0.91, scaleY: 0.91, rotation: -3 },
      6: { x: 12, y: -22, scaleX: 0.95, scaleY: 0.95, rotation: 3 },
      8: { x: 4, y: -2, scaleX: 0.99, scaleY: 0.99, rotation: -1 },
      9: {},
    }),
    scripts: { 0: rest, 10: rest },
  },

  // To one side sits Jasmine, to the other Mia. So many girls!
  bodyBabylookingatgirls: acted(
    () =>
      standing({
        eyes: {
          0: ['ahead', once(1)],
          8: ['right', once(8)],
          39: ['ahead', once(8)],
          47: ['upLeft', once(8)],
        },
        mouth: { 0: 'smile', 18: 'sad' },
        motion: {
          whole: { 0: {}, 8: { rotation: 1 }, 18: { rotation: -3, x: -5 }, 38: { rotation: -3, x: -5 }, 47: {}, 57: { rotation: 3, x: 4 } },
          head: { 0: {}, 8: { y: 3 }, 18: { rotation: 7, y: 4 }, 38: { rotation: 8, y: 6 }, 47: { y: 2 }, 57: { rotation: -7, y: 6 } },
        },
        arms: {
          left: { reach: { 0: side, 14: shy, 22: shier, 30: shy, 38: shier, 47: shy, 57: shier } },
          right: { reach: { 0: side, 14: shy, 22: shier, 30: shy, 38: shier, 47: shy, 57: shier } },
        },
      }),
    { scripts: { 57: becomes('go_behind') } },
  ),

  // A few quick steps, and only half her face peeps out, now a little more and now a little less.
  tamsy_behindmom: {
    layers: [
      ...move(mover([0, FLOOR], peeping, undefined, true)([shadow, { show: 'bodyBabywatchtensedressclipcopy2' }]), [0, FLOOR], {
        0: {},
        2: { x: -24, y: -16, rotation: -5 },
        4: { x: -58, y: -4, rotation: 3 },
        6: { x: -92, y: -16, rotation: -4 },
        9: { x: -112, y: -10, rotation: 3 },
      }),
      { show: hitArea(-218, -270, 211, 520), play: during(9, 9, single(0)) },
    ],
    scripts: { 9: tells('behindMom') },
  },
};
