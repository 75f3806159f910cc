// Level 1: she cheers for the letters, looks at the word on the wall, and thinks of something nice.
import type { ByFrame, Layer, Symbols } from '../../../engine/symbol';
import { once, single } from '../../../engine/symbol';
import type { Arm, Reach } from '../../figure/arms';
import { during } from '../../motion';
import { plays, silences, tells } from '../../scripts';
import { hands, side } from '../arms';
import { body } from '../body';
import { hugged, hugging } from '../figures';
import { hush, repeat, says, speak } from '../talk';

/**
 * The second name is the one under which the sound is kept, so `silences` in the hurray clip has
 * to use the same one. Two clips share this script: the hurray runs it at frame 11, the yes at 13.
 */
const cheer = plays('HurraySound', 'HurraySND');

/** Both arms fly up, and wave while she laughs. */
const hurray: Arm = {
  reach: {
    0: side,
    4: { x: 62, y: 84 },
    10: { x: 82, y: -8, bend: -14 },
    16: { x: 88, y: 4, bend: 16 },
    21: { x: 80, y: -10, bend: -14 },
    27: { x: 88, y: 4, bend: 16 },
    33: { x: 82, y: -8, bend: -10 },
    43: side,
  },
  hand: hands.spread,
};

/** The foam that her jump throws up. */
const splash = (from: number): Layer[] =>
  [-66, 66].map((x) => ({ show: 'mc_watersplash', x, y: 74, scaleX: 1.3, scaleY: 1.3, play: during(from, from + 9, once(0)) }));

/** Her fist goes up with each yes. */
const FIST: Reach = { x: 74, y: 32, bend: 10 };
/**
 * The upper end of the stroke that starts at `FIST`. As a smaller y is higher, the hand rises by
 * 42, from 32 to -10, and moves 10 outwards while the bend changes from 10 to -8.
 */
const PUMP: Reach = { x: 84, y: -10, bend: -8 };

/** Her finger at her cheek. */
const ponders: Reach = { x: 52, y: 18, bend: 26 };

/**
 * Each clip reports with `tells` on the frame where its movement is over (44, 72, 57 and 113), so
 * a longer movement needs a later report. In the hurray the foam starts at 15, as she falls from y
 * -26 to 5 at frame 17. In the thinking clip `speak` runs at 63, just before the label at 64, so
 * going back does not start it again, and `hush` at 106 waits until the passes from 64 to 105 are
 * done. Head and right arm are the same at 106 as at 64, which hides the seam.
 */
export const cheers: Symbols = {
  bodyBabyhurray: {
    layers: [
      ...body('tub-crowned', {
        eyes: 'ahead',
        mouth: { 0: 'smile', 4: 'laugh', 35: 'smile' },
        motion: {
          whole: {
            0: {},
            4: { y: 10, scaleY: 0.97 },
            10: { y: -26, scaleY: 1.02, ease: 0.7 },
            12: { y: -25, ease: -0.7 },
            17: { y: 5, scaleY: 0.98 },
            21: { y: -9, scaleY: 1.01 },
            26: { y: 2, scaleY: 1 },
            30: { y: 0 },
          },
          head: {
            4: {},
            10: { rotation: -4 },
            17: { rotation: 4 },
            24: { rotation: -4 },
            31: { rotation: 3 },
            40: { rotation: 0 },
          },
        },
        arms: { left: hurray, right: hurray },
      }),
      ...splash(15),
      says(4, [3, 11, 33, 38]),
    ],
    scripts: {
      11: cheer,
      44: silences('HurraySND', tells('hurrayDone')),
    },
  },

  // Yes, yes, yes: one nod before the stretch that plays three times, one in each pass, and one after.
  bodyBabyyes: {
    labels: { startTalk: 19, b1: 20 },
    layers: [
      ...body('tub-crowned', {
        eyes: 'ahead',
        mouth: { 0: 'smile', 7: 'talk', 19: 'laugh', 26: 'talk', 40: 'laugh', 46: 'talk', 60: 'laugh', 72: 'smile' },
        motion: {
          whole: yes({ y: 0 }, { y: 4 }, { y: -14 }),
          head: yes({ rotation: 0, y: 0 }, { rotation: -3, y: 4 }, { rotation: 4, y: -2 }),
        },
        arms: {
          right: { reach: yes(side, FIST, PUMP), hand: { 0: hands.thumb, 65: hands.rest } },
          left: { reach: yes(side, FIST, PUMP), hand: { 0: hands.thumb, 65: hands.rest } },
        },
      }),
      says(5, [7, 13, 60, 65]),
    ],
    scripts: { 13: cheer, 40: repeat('startTalk', 3), 72: tells('randomBalloonHint') },
  },

  bodyBabynormallookingatwall: {
    layers: body('tub-crowned', {
      eyes: { 0: ['ahead', once(1)], 8: 'left', 57: ['ahead', single(1)] },
      mouth: { 0: 'smile', 14: 'laugh', 46: 'smile' },
      motion: {
        whole: {
          0: {},
          5: { rotation: 2 },
          18: { rotation: -7 },
          39: { rotation: -5 },
          57: { rotation: 0 },
        },
        head: {
          0: {},
          18: { rotation: -5 },
          25: { rotation: -1 },
          32: { rotation: -6 },
          39: { rotation: -4 },
          57: { rotation: 0 },
        },
      },
      holds: [hugged],
      arms: {
        right: hugging.right,
        // The word hangs there: she points at its letters.
        left: {
          reach: {
            0: hugging.left.reach,
            7: { x: 40, y: 60 },
            18: { x: 94, y: 14 },
            23: { x: 90, y: 18 },
            28: { x: 95, y: 8 },
            33: { x: 90, y: 14 },
            39: { x: 95, y: 6 },
            50: { x: 40, y: 60 },
            57: hugging.left.reach,
          },
          hand: { 0: hands.rest, 9: hands.points, 48: hands.rest },
        },
      },
    }),
    scripts: { 57: tells('lookAtWall') },
  },

  bodyBabythinkinganimation: {
    labels: { startTalk: 64, ba1: 65 },
    layers: [
      ...body('tub-crowned', {
        eyes: {
          0: ['upRight', once(0)],
          12: ['upRight', single(0)],
          48: ['upRight', once(0)],
          51: ['upLeft', single(0)],
          63: ['upLeft', once(0)],
          73: ['ahead', once(8)],
          106: ['ahead', single(0)],
        },
        mouth: { 0: 'smile', 53: 'laugh', 63: 'talk', 106: 'laugh' },
        motion: {
          head: {
            0: {},
            12: { rotation: 6 },
            24: { rotation: -3 },
            36: { rotation: 6 },
            48: { rotation: 0, y: 4 },
            54: { rotation: -2, y: -9 },
            60: { y: 0 },
            64: { rotation: 0 },
            74: { rotation: 5, y: -2 },
            85: { rotation: -3, y: 0 },
            96: { rotation: 5, y: -2 },
            106: { rotation: 0, y: 0 },
          },
        },
        arms: {
          right: {
            reach: {
              0: side,
              9: ponders,
              15: { ...ponders, bend: 34 },
              21: ponders,
              27: { ...ponders, bend: 34 },
              33: ponders,
              39: { ...ponders, bend: 34 },
              48: { ...ponders, y: 24 },
              55: { x: 82, y: -12, bend: -6 },
              64: { x: 90, y: 10, bend: -16 },
              74: { x: 84, y: 0, bend: 6 },
              85: { x: 90, y: 12, bend: -16 },
              96: { x: 84, y: 0, bend: 6 },
              106: { x: 90, y: 10, bend: -16 },
              113: side,
            },
            hand: { 0: hands.points, 60: hands.offers, 112: hands.rest },
          },
        },
      }),
      says(7, [56, 63, 106, 113]),
    ],
    scripts: { 63: speak, 105: repeat('startTalk', 3), 106: hush, 113: tells('thinkCDone') },
  },
};

/** The beats of the yes: from rest to the lowest point, up with each nod, and back to rest. */
function yes<T extends object>(rest: T, low: T, high: T): ByFrame<T & { ease?: number }> {
  // Both names mean the same object, so from 19 to 26 and from 40 to 46 she stays at the bottom
  // before she goes up again. `yes` has to remain a function declaration: `cheers` calls it while
  // the module loads, above this place, and a `const` would not be ready by then.
  const down = low;
  // A copy, so that the caller's object stays as it was: `PUMP` is handed in for both arms. The
  // ease comes after the spread and therefore wins over one that `high` might bring along.
  const up = { ...high, ease: 0.6 };
  // Body, head and both arms take their frames from here, which keeps them in step. For an arm
  // that means `side` at 0, `FIST` at 7, `PUMP` at 12, `FIST` again at 19, and `side` at 72.
  // Frames 19 and 40 must hold the same pose, because the script at 40 sends the clip back to the
  // label at 19; if either frame moves, the label or the script has to move with it. The peaks at
  // 12 and 52 are seen once and the one at 32 three times, five nods in all.
  return { 0: rest, 7: down, 12: up, 19: low, 26: down, 32: up, 40: low, 46: down, 52: up, 60: down, 72: rest };
}
