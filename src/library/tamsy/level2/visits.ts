// Level 2: she calls the dog, and bursts a balloon that wakes him.
import type { ByFrame, Symbols } from '../../../engine/symbol';
import { once, single } from '../../../engine/symbol';
import type { Reach } from '../../figure/arms';
import { plays, silences, tells } from '../../scripts';
import { hands, side } from '../arms';
import { body } from '../body';
import { bursts, pull, squeezes } from '../pull';
import { hush, says, speak } from '../talk';

/** Come here, come here: four swings of her hand. */
const beckons: ByFrame<Reach> = {
  0: side,
  7: { x: 86, y: 6, bend: -20 },
  ...Object.fromEntries(
    [9, 14, 19, 24].flatMap((from) => [
      [from, { x: 78, y: 0, bend: 45 }],
      [from + 3, { x: 86, y: 8, bend: -20 }],
    ]),
  ),
  40: { x: 84, y: 4, bend: -10 },
  53: side,
};

/**
 * Both acts run on fixed frames, so pose, sound and report must be shifted together. Calling the
 * dog, her hand swings out at 9, 14, 19 and 24 and back three frames after each, so the last swing
 * ends at 27; speech starts at 14, is hushed at 46 as her mouth turns from talk to laugh, and
 * callDog is told at 53, when her arm is down. With the balloon, the bang comes at 42 with her
 * open mouth and the bark at 53. Her own eyes, mouth and head follow the spread of squeezes, so
 * they win over any it brings.
 */
export const visits: Symbols = {
  bodyBabyBrunocomehere: {
    layers: [
      ...body('tub-crowned', {
        eyes: {
          0: ['ahead', once(1)],
          7: ['down', once(8)],
          46: ['ahead', once(8)],
          53: ['ahead', single(1)],
        },
        mouth: { 0: 'smile', 7: 'talk', 46: 'laugh', 53: 'smile' },
        motion: {
          whole: { 0: {}, 7: { rotation: -5, x: -4 }, 46: { rotation: -5, x: -4 }, 53: { rotation: 0, x: 0 } },
          head: {
            0: {},
            7: { rotation: -5 },
            12: { rotation: -1 },
            17: { rotation: -6 },
            22: { rotation: -1 },
            27: { rotation: -5 },
            46: { rotation: -4 },
            53: { rotation: 0 },
          },
        },
        arms: { right: { reach: beckons, hand: { 0: hands.rest, 4: hands.open, 50: hands.rest } } },
      }),
      says(9, [0, 5, 41, 46]),
    ],
    scripts: { 14: speak, 46: hush, 53: tells('callDog') },
  },

  bodyBabyremovesstarballcopy3: {
    layers: [
      ...pull('tub-crowned', ['c_fingercopy4', 0], {
        ...squeezes,
        eyes: { 19: ['down', once(10)], 46: ['down', single(7)], 54: ['ahead', single(0)] },
        mouth: { 19: 'smile', 42: 'open', 51: 'laugh', 62: 'smile' },
        head: {
          24: { rotation: 4 },
          38: { rotation: -3 },
          48: { y: -5, rotation: -4 },
          53: { y: -8, rotation: 4 },
          62: { rotation: 0, y: 0 },
        },
      }),
      bursts,
    ],
    scripts: {
      0: plays('pullOutThing', 'pullOutSND'),
      10: silences('pullOutSND'),
      42: plays('balloonBlast', 'balloonBlastSND'),
      53: plays('dogBark', 'dogBarkSND'),
      62: silences('balloonBlastSND', tells('burstBalloon')),
    },
  },
};
