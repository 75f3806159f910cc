// Level 3: what she does while she is calm. She loves each new thing and admires it first, and she looks at what is about to come.
import type { ClipForm, Layer, Symbols } from '../../../engine/symbol';
import { once } from '../../../engine/symbol';
import type { Reach } from '../../figure/arms';
import { acted } from '../../figure/figure';
import { atFirst } from '../../figure/states';
import { there } from '../../motion';
import { both, hands, side } from '../arms';
import type { Eyes, Look } from '../body';
import { moods } from '../moods';
import { holdsSkirt, lap, sitting, standing } from '../wear';

/** Her eyes turn to something behind closed lids, and back. */
const looks = (eyes: Eyes, until: number): Look['eyes'] => ({
  0: ['ahead', once(4)],
  3: [eyes, once(7)],
  [until - 8]: [eyes, once(4)],
  [until - 5]: 'ahead',
});

const admired = (...parts: Parameters<typeof atFirst>): ClipForm => ({ layers: [{ show: atFirst(...parts) }], frames: 25 });

/** She lifts the heart of her necklace, looks at it, and presses it to herself. */
const NECKLACE = 46;
const atHeart: Reach = { x: 20, y: 76, bend: 40 };
const necklace: Look = {
  eyes: looks('down', 32),
  mouth: { 0: 'smile', 5: 'laugh', [NECKLACE]: 'smile' },
  motion: {
    head: {
      0: {},
      9: { y: 6, rotation: 4 },
      20: { y: 7, rotation: 6 },
      30: { y: -4, rotation: -3 },
      37: { y: -3, rotation: -4 },
      [NECKLACE]: {},
    },
    whole: { 0: {}, 20: { rotation: 1.5 }, 30: { rotation: -1.5 }, [NECKLACE]: {} },
  },
  arms: {
    right: {
      reach: {
        0: lap,
        10: atHeart,
        16: { ...atHeart, y: 72 },
        22: atHeart,
        30: { x: 14, y: 64, bend: 46 },
        37: { x: 14, y: 64, bend: 46 },
        [NECKLACE]: lap,
      },
      hand: { 0: hands.rest, 6: hands.flat, 41: hands.rest },
    },
  },
};

/** She shakes her head in front of the mirror, so that they swing. */
const EARRINGS = 46;
const atEar: Reach = { x: 86, y: 10, bend: 12 };
const earrings: Look = {
  eyes: looks('upRight', 40),
  mouth: { 0: 'smile', 5: 'laugh', [EARRINGS]: 'smile' },
  motion: {
    head: {
      0: {},
      8: { rotation: -8 },
      15: { rotation: 8 },
      22: { rotation: -7 },
      29: { rotation: 7 },
      37: { rotation: 4 },
      [EARRINGS]: {},
    },
    whole: { 0: {}, 12: { rotation: 1.5 }, 37: { rotation: 1.5 }, [EARRINGS]: {} },
  },
  arms: both({ 0: lap, 11: atEar, 31: atEar, 43: lap }),
};

/** She peeps up at her bow, and hugs herself for joy. */
const BOW = 46;
const chin: Reach = { x: 9, y: 48, bend: 36 };
const bow: Look = {
  eyes: looks('upRight', 36),
  mouth: { 0: 'smile', 5: 'laugh', [BOW]: 'smile' },
  motion: {
    head: {
      0: {},
      10: { rotation: 9 },
      16: { rotation: 6, y: -4 },
      22: { rotation: 9 },
      28: { rotation: 6, y: -4 },
      34: { rotation: 8 },
      [BOW]: {},
    },
    whole: { 0: {}, 10: { rotation: -2 }, 34: { rotation: -2 }, [BOW]: {} },
  },
  arms: {
    left: { reach: { 0: lap, 11: chin, 34: chin, 45: lap }, hand: { 0: hands.rest, 7: hands.aslant, 40: hands.rest } },
    right: { reach: { 0: lap, 11: chin, 34: chin, 45: lap }, hand: { 0: hands.rest, 7: hands.flat, 40: hands.rest } },
  },
};

/** She puts one leg forward, then the other, and is at ease again. */
const STOCKINGS = 44;
const stockings: Look = {
  eyes: looks('down', STOCKINGS),
  mouth: { 0: 'smile', 4: 'laugh', [STOCKINGS]: 'smile' },
  motion: {
    whole: {
      0: {},
      8: { x: 7, rotation: 2 },
      16: { x: 7, rotation: 2 },
      26: { x: -7, rotation: -2 },
      34: { x: -7, rotation: -2 },
      [STOCKINGS]: {},
    },
    head: {
      0: {},
      8: { rotation: -5, y: 6 },
      16: { rotation: -7, y: 6 },
      26: { rotation: 5, y: 6 },
      34: { rotation: 7, y: 6 },
      [STOCKINGS]: {},
    },
  },
  legs: {
    left: { 0: {}, 8: { x: -26, y: -8, point: 1 }, 12: { x: -30, y: -14, point: 1 }, 16: { x: -26, y: -8, point: 1 }, 23: {} },
    right: { 0: {}, 18: {}, 26: { x: 26, y: -8, point: 1 }, 30: { x: 30, y: -14, point: 1 }, 34: { x: 26, y: -8, point: 1 }, 41: {} },
  },
  arms: both({ 0: side, 8: holdsSkirt, 34: holdsSkirt, [STOCKINGS]: side }),
};

/** All dressed up she looks up to her mom, swings her skirt, and bores a toe into the rug. */
const PRAISED = 110;
const praised: Look = {
  eyes: looks('mom', PRAISED),
  mouth: { 0: 'smile', 5: 'laugh', [PRAISED]: 'smile' },
  motion: {
    whole: {
      0: {},
      12: { rotation: -3 },
      27: { rotation: 2 },
      42: { rotation: -3 },
      57: { rotation: 2 },
      72: { rotation: -3 },
      87: { rotation: 1 },
      [PRAISED]: {},
    },
    head: { 0: {}, 16: { rotation: -5 }, 40: { rotation: -2, y: 3 }, 60: { rotation: -7 }, 84: { rotation: -3, y: 3 }, [PRAISED]: {} },
  },
  legs: {
    right: {
      0: {},
      14: { x: 12, y: -3, point: 0.8 },
      29: { x: 4, y: -3, point: 0.8 },
      44: { x: 14, y: -3, point: 0.8 },
      59: { x: 4, y: -3, point: 0.8 },
      74: { x: 12, y: -3, point: 0.8 },
      90: {},
    },
  },
  arms: both({ 0: side, 12: holdsSkirt, 92: holdsSkirt, 106: side }),
};

/** On her left are her gift, the jewel box and the dog who is dressed: she turns to them again and again. */
const TURN = 110;
const attentive: Look = {
  eyes: {
    0: ['ahead', once(4)],
    3: ['downRight', once(7)],
    60: ['downRight', once(4)],
    63: ['ahead', once(7)],
  },
  mouth: { 0: 'smile', 5: 'laugh', 66: 'smile' },
  motion: {
    head: {
      0: {},
      14: { rotation: 7, y: 2 },
      26: { rotation: 4 },
      38: { rotation: 7, y: 2 },
      50: { rotation: 4 },
      68: {},
      82: { rotation: -2.7, y: -1 },
      96: {},
      [TURN - 1]: {},
    },
    torso: there(12, { scaleY: 1.012 }, TURN - 1),
  },
};

const turning = (layers: () => Layer[]): ClipForm => ({ layers: [{ show: acted(layers, { frames: TURN }) }], frames: 25 });

const { normal } = moods;
export const admiring: Symbols = {
  bodyBabynormaldress: turning(() => standing('dress', attentive)),
  bodyBabynormalsite: turning(() => sitting('dress', attentive)),
  bodyBabynormalsitecopy4: turning(() => sitting('bun', attentive)),

  bodyBabynormalsitecopy: admired(
    NECKLACE,
    () => sitting('necklace', necklace),
    () => sitting('necklace', normal),
  ),
  bodyBabynormalsitecopy2: admired(
    EARRINGS,
    () => sitting('earrings', earrings),
    () => sitting('earrings', normal),
  ),
  bodyBabynormalsitecopy6: admired(
    BOW,
    () => sitting('bow', bow),
    () => sitting('bow', normal),
  ),
  bodyBabynormalclipcopy: admired(
    STOCKINGS,
    () => standing('stockings', stockings),
    () => standing('stockings', normal),
  ),
  'tamsy-with-her-mom': admired(
    PRAISED,
    () => standing('shoes', praised),
    () => standing('shoes', normal),
  ),
};
