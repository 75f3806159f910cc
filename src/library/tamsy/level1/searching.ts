// Level 1: the soap slips out of her hands, and she searches the water for it and for other treasures.
import type { ByFrame, Layer, Script, Stop, Symbols } from '../../../engine/symbol';
import { once, single } from '../../../engine/symbol';
import { playSound, sounds } from '../../../story/sounds';
import { state } from '../../../story/state';
import type { Arm, Reach } from '../../figure/arms';
import { during } from '../../motion';
import { becomes, plays, silences, tells } from '../../scripts';
import { hands, side } from '../arms';
import { body } from '../body';
import { dipped } from '../pull';
import { rounds } from '../talk';

const slips = plays('SoapSlip', 'SoapSlipSND');

/** The soap between her hands, until it hops onto her right hand and from there into the water. */
const soap: Layer = {
  show: 'hellokitybiscuit',
  play: during(0, 38, single(0)),
  motion: {
    0: { y: 45 },
    20: { rotation: 0 },
    23: { y: 42, rotation: 7 },
    26: { y: 44, rotation: -7 },
    28: { y: 40, rotation: 0, ease: 0.8 },
    31: { x: 34, y: -22, rotation: 120, ease: -0.6 },
    34: { x: 96, y: 20, rotation: 250, ease: 0.6 },
    35: { x: 108, y: 4, rotation: 300, ease: -0.7 },
    37: { x: 130, y: 66, rotation: 400 },
    38: { y: 96, alpha: 0 },
  },
};

/** She holds it at both ends, grabs after it, and is left with empty hands. */
const held: Reach = { x: 45, y: 50, bend: 10 };
const grabs = (after: Reach): ByFrame<Reach> => ({
  0: held,
  27: held,
  31: { x: 50, y: 8, bend: 10 },
  34: after,
  43: after,
  49: side,
});
const fingers = { 0: hands.cupped, 28: hands.open, 47: hands.rest };

/** Bent over to the right, one hand in the water, the other out for balance. */
const bent: Stop = { x: 8, y: 12, rotation: 13 };
const bentHead: Stop = { rotation: 5 };
const balance: Reach = { x: 88, y: 28, bend: -10 };

/** Her hand at the foam, with her fingers in it. */
const dips: Reach = { x: 90, y: 30 };

/** What her hand stirs up where it goes through the foam; lower where it would hide her mouth. */
const stirred = (from: number, x: number, high = 0.8): Layer => ({
  show: 'mc_watersplash',
  x,
  y: 74,
  scaleX: 0.9,
  scaleY: high,
  play: during(from, from + 8, once(0)),
});

/**
 * Her hand feels its way through the foam: far out, across to her other side and back, all the while followed by her eyes. It
 * comes up empty, she wonders, and dips it in again. She goes on like that however short the clip is that shows her.
 */
const feels = (pose: 'tub' | 'tub-crowned'): Layer => ({
  show: {
    frames: 39,
    layers: [
      ...body(pose, {
        eyes: {
          0: ['held', single(0)],
          8: ['down', single(0)],
          20: ['down', once(4)],
          23: ['held', once(7)],
          33: ['ahead', once(4)],
          36: ['held', once(7)],
        },
        mouth: { 0: 'smile', 6: 'open', 20: 'smile', 27: 'wow', 35: 'smile' },
        motion: {
          whole: {
            0: bent,
            5: { x: 16, y: 13, rotation: 15 },
            14: { x: -10, y: 12, rotation: -8 },
            22: { x: 12, y: 15, rotation: 13 },
            28: { y: -2, rotation: 2 },
            33: { y: -2, rotation: 2 },
            39: bent,
          },
          head: {
            0: bentHead,
            5: { rotation: -3 },
            14: { rotation: -7, y: 3 },
            22: { rotation: 7, y: 2 },
            28: { rotation: 8 },
            31: { rotation: -4 },
            34: { rotation: 6 },
            39: bentHead,
          },
        },
        arms: {
          left: {
            reach: { 0: balance, 5: { ...balance, y: 18 }, 14: { x: 74, y: 50 }, 22: balance, 30: { x: 78, y: 50 }, 39: balance },
            hand: hands.fist,
          },
          right: {
            reach: {
              0: dips,
              5: { x: 96, y: 16, bend: -10 },
              10: { x: 62, y: 34, bend: 10 },
              14: { x: 12, y: 38, bend: 30 },
              18: { x: 50, y: 38, bend: 10 },
              22: { x: 90, y: 28 },
              27: { x: 86, y: -2, bend: 6 },
              29: { x: 84, y: 0, bend: 34 },
              31: { x: 86, y: -2, bend: 6 },
              33: { x: 84, y: 2, bend: 30 },
              39: dips,
            },
            hand: { 0: hands.rest, 26: hands.open, 36: hands.rest },
          },
        },
      }),
      ...[stirred(1, 132), stirred(7, 76), stirred(13, 4, 0.4), stirred(20, 124)],
    ],
  },
});

/** Her hands come up beside her cheeks. */
const marvels: Arm = {
  reach: { 0: side, 6: side, 16: { x: 66, y: 6, bend: -24 }, 38: { x: 66, y: 2, bend: -16 }, 50: side },
  hand: { 0: hands.rest, 10: hands.open, 46: hands.rest },
};

/** When she has searched long enough, she finds what the story has put into the water. */
const finds: Script = rounds(
  3,
  silences('searchhLetterSND', (clip) => becomes(state.goTo)(clip)),
);

export const searching: Symbols = {
  bodyBabynormalholdsoap: {
    layers: [
      ...body('tub', {
        eyes: {
          0: 'down',
          28: ['up', single(0)],
          34: ['held', single(0)],
          49: 'ahead',
        },
        mouth: { 0: 'smile', 28: 'cry', 43: 'laugh', 49: 'smile' }, // gone! She finds it funny.
        motion: {
          head: {
            0: {},
            8: {},
            13: { rotation: 3 },
            18: { rotation: -2 },
            23: { rotation: 3 },
            28: { rotation: 0, y: 3, ease: 0.6 },
            31: { rotation: -2, y: -6 },
            36: { rotation: 7, y: 0 },
            42: { rotation: 6 },
            49: { rotation: 0 },
          },
          // She rocks it, turning it this way and that.
          torso: {
            0: {},
            8: {},
            13: { y: -4, rotation: 4 },
            19: { y: -1, rotation: -4 },
            25: { y: -4, rotation: 3 },
            30: { y: 0, rotation: 0 },
          },
          whole: { 28: {}, 31: { y: -6 }, 36: { rotation: 4, y: 0 }, 42: { rotation: 4 }, 49: { rotation: 0 } },
        },
        arms: {
          left: { reach: grabs({ x: 60, y: 6, bend: -10 }), hand: fingers },
          right: { reach: grabs({ x: 92, y: 26, bend: -10 }), hand: fingers },
        },
        holds: [soap],
      }),
      { show: 'mc_watersplash', x: 130, y: 70, scaleX: 1.5, scaleY: 1.5, play: during(36, 45, once(0)) },
    ],
    scripts: { 31: slips, 35: slips, 49: tells('soapDropped') },
  },

  bodyBabynormalsearchingsoap: {
    frames: 20,
    layers: [
      ...body('tub', {
        eyes: { 0: ['ahead', once(0)], 8: ['down', once(7)], 19: ['down', single(0)] },
        mouth: { 0: 'smile', 9: 'laugh' },
        motion: {
          whole: { 0: {}, 4: { y: -6, rotation: -4 }, 11: { x: 10, y: 15, rotation: 15 }, 19: bent },
          head: { 0: {}, 4: { rotation: -3 }, 11: { rotation: 7 }, 19: bentHead },
        },
        arms: {
          left: { reach: { 0: side, 4: side, 13: balance }, hand: hands.fist },
          right: { reach: { 0: side, 5: { x: 88, y: 14, bend: -20, ease: -0.6 }, 10: dipped }, hand: { 0: hands.fist, 10: hands.rest } },
        },
      }),
      { show: 'mc_watersplash', x: 156, y: 72, scaleX: 1.4, scaleY: 1.1, play: during(9, 18, once(0)) },
    ],
    scripts: {
      19: (clip) => {
        sounds.searchhLetterSND = playSound('SearchLetter', true);
        becomes('search_loop')(clip);
      },
    },
  },

  bodyBabynormalsearching: { frames: 13, layers: [feels('tub')], scripts: { 12: finds } },
  bodyBabynormalsearching11: { frames: 26, layers: [feels('tub-crowned')], scripts: { 25: finds } },

  // She squints up at the crown that was just put on her head.
  bodyBabylookup: {
    layers: body('tub-crowned', {
      eyes: {
        0: ['ahead', once(0)],
        8: ['up', once(7)],
        17: ['up', single(0)],
        38: ['up', once(0)],
        47: ['ahead', once(7)],
        55: ['ahead', single(0)],
      },
      mouth: { 0: 'smile', 17: 'laugh', 47: 'smile' },
      motion: {
        head: {
          0: {},
          7: { y: 5 },
          15: { y: -7, rotation: -3 },
          18: { y: -5 },
          26: { rotation: 4 },
          36: { rotation: -3 },
          46: { y: 4, rotation: 0 },
          55: { y: 0 },
        },
      },
      arms: { left: marvels, right: marvels },
    }),
    scripts: { 55: tells('lookCrownDone') },
  },
};
