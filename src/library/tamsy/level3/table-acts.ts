// Level 3: what she does at the dressing table: she looks at the jewel box, combs her hair into a bun, and eats a sandwich.
import type { ByFrame, Layer, Play, Stop, Symbols } from '../../../engine/symbol';
import { free, off, once, rect, single } from '../../../engine/symbol';
import { cues } from '../../../story/cues';
import { state } from '../../../story/state';
import type { Reach } from '../../figure/arms';
import { during, over, there, towards } from '../../motion';
import { plays, silences, tells } from '../../scripts';
import { hands } from '../arms';
import type { Look, Mouth } from '../body';
import { rounds } from '../talk';
import { lap, sitting } from '../wear';

// The jewel box stands on her left: she leans over to it, her hands clasped for joy.
const clasped: Reach = { x: 9, y: 50, bend: 36 };
const curious: Look = {
  eyes: {
    0: ['ahead', once(1)],
    9: ['downRight', once(9)],
    18: ['downRight', single(0)],
    40: ['downRight', once(0)],
    49: ['ahead', once(9)],
    58: ['ahead', single(1)],
  },
  mouth: { 0: 'smile', 9: 'laugh', 49: 'smile' },
  motion: {
    whole: { 0: {}, 6: { rotation: -1.5 }, 18: { rotation: 4, x: 4 }, 40: { rotation: 4, x: 4 }, 55: {} },
    head: {
      0: {},
      7: { rotation: -3, y: 2 },
      18: { rotation: 7 },
      25: { rotation: 5, y: -3 },
      32: { rotation: 8 },
      40: { rotation: 6 },
      58: {},
    },
  },
  arms: {
    left: {
      reach: { 0: lap, 8: lap, 19: clasped, 26: { ...clasped, y: 46 }, 33: clasped, 40: clasped, 54: lap },
      hand: { 0: hands.rest, 14: hands.aslant, 48: hands.rest },
    },
    right: {
      reach: { 0: lap, 8: lap, 19: clasped, 26: { ...clasped, y: 46 }, 33: clasped, 40: clasped, 54: lap },
      hand: { 0: hands.rest, 14: hands.flat, 48: hands.rest },
    },
  },
};

// She combs the hair on one side, hands the comb over, combs that on the other, and tosses the comb back into the jewel box.
const combs = plays('combSound', 'combSND');
/** The comb lies in the jewel box again. */
const combIsBack = (): void => {
  const comb = state.currentStep?.child('box')?.child('comb');
  if (comb) comb.visible = true;
};

/** Where her hand is at the root and at the end of her hair, and where it meets the other one. */
const high: Reach = { x: 88, y: 4, bend: 18 };
const low: Reach = { x: 86, y: 46, bend: -9 };
const middle: Reach = { x: 9, y: 66, bend: 10 };
const SIZE = 0.72;
const combing: Look['arms'] = {
  left: {
    reach: { 0: high, 4: high, 11: low, 18: high, 25: low, 33: middle, 44: lap },
    hand: { 0: ['combing-hand', 0], 34: hands.rest },
  },
  right: {
    reach: {
      0: lap,
      22: lap,
      33: middle,
      41: low,
      48: high,
      55: low,
      61: high,
      67: low,
      70: { x: 74, y: 52, bend: 20 },
      74: { x: 97, y: 24, bend: -10 },
      88: lap,
    },
    hand: { 0: hands.rest, 34: ['combing-hand', 1], 74: hands.open, 82: hands.rest },
  },
};
/** How the comb lies in her hand, upright beside her hair and where the hands meet. */
const [ACROSS, GIVEN] = [{ rotation: 122 }, { rotation: 262 }];
const heldComb = (motion: ByFrame<Stop>): Layer => ({
  show: { layers: [{ show: 'comb001', ease: 'soft', regY: 29, motion }], frames: 81 },
  x: 6,
  y: 2,
});
/** On its way into the box, where it lies again from the next frame on. */
const tossed: Layer = {
  show: 'combcopy',
  play: during(74, 79, free),
  motion: {
    74: { x: 116, y: -12, rotation: 8, scaleX: SIZE, scaleY: SIZE, ease: 0, along: [116, -12, 240, -190, 366, -45] },
    80: { x: 366, y: -45, rotation: 343, scaleX: 0.6, scaleY: 0.6 },
  },
};

/** With the last stroke her hair is up: until then, and from then on. */
const UP = 84;
const before = (layer: Layer): Layer => ({ ...layer, play: { ...during(0, UP - 1, (layer.play as Play) ?? free) } });
const combed = (look: Look): Layer[] =>
  sitting('earrings', look).flatMap((layer) => {
    if (layer.show === 'Symbol196') return before(layer);
    return layer.show === 'Babyface1pony_1' ? [before(layer), { ...layer, show: 'Tween58', play: { 0: off, [UP]: free } }] : layer;
  });

/** Stars fly out all around her hair. */
const sparkles: Layer[] = Array.from({ length: 11 }, (_, i) => {
  const [near, between, far] = [70, 118, 150].map((way) => towards(i * 24 - 210, way + 8 * (i % 2)));
  const at = ({ x, y }: { x: number; y: number }, size: number): Stop => ({ x, y: y - 85, scaleX: size, scaleY: size });
  return {
    show: i % 2 ? '_113' : '_115',
    play: during(UP - 5, UP + 9, free),
    motion: {
      [UP - 5]: { ...at(near!, 0.3), rotation: 0, ease: 0.6 },
      [UP]: at(between!, 1.6),
      [UP + 9]: { ...at(far!, 0.3), rotation: 90 },
    },
  };
});

// The sandwich: she lifts it, bites, and chews, three times over.
const [BITE, END] = [60, 179];
/** The same at each bite, by the frames since it began. */
const each = <T>(stops: ByFrame<T>): ByFrame<T> => over(3, BITE, stops);

/** What is left of it, until the last piece is gone. */
const sandwich: Layer = {
  show: 'dsdewe_1',
  play: during(0, 133, free),
  mask: {
    0: rect(-40, -30, 80, 60),
    13: 'M-40 -30H-14V-20A14 14 0 0 0 14 -20V-30H40V30H-40z',
    73: 'M-40 -30H-30V-12A13 13 0 0 0 -6 -4A12 12 0 0 0 16 -6V-30H40V30H-40z',
  },
};
const lowered: Reach = { x: 40, y: 66, bend: 20 };
const atMouth: Reach = { x: 32, y: 46, bend: 44 };
const tummy: Reach = { x: 12, y: 74, bend: 30 };
const bites: Look = {
  eyes: 'ahead',
  mouth: {
    ...each<Mouth>({
      0: 'laugh',
      4: 'wow',
      14: 'smile',
      19: 'open',
      25: 'smile',
      31: 'open',
      37: 'smile',
      43: 'open',
      49: 'smile',
      54: 'open',
      59: 'smile',
    }),
    160: 'laugh',
    [END - 6]: 'smile',
  },
  motion: {
    head: {
      ...each<Stop>({ 0: {}, 9: { y: 9 }, 14: { y: 9, rotation: 2 }, 25: {}, 36: { rotation: 3 }, 48: { rotation: -3 } }),
      [END]: {},
    },
  },
  holds: [
    {
      show: { layers: [sandwich], frames: END + 1 },
      play: once(0),
      scaleX: 1.25,
      scaleY: 1.25,
      motion: each<Stop>({ 0: { x: 0, y: 56 }, 9: { y: 28 }, 16: { y: 28 }, 25: { y: 56 } }),
    },
  ],
  arms: Object.fromEntries(
    (['left', 'right'] as const).map((side) => [
      side,
      {
        reach: {
          ...each({ 0: lowered, 9: atMouth, 16: atMouth, 25: lowered }),
          ...(side === 'right' && {
            145: tummy,
            150: { ...tummy, x: 2, y: 72 },
            155: { ...tummy, y: 80 },
            160: { ...tummy, x: 2, y: 72 },
            165: tummy,
          }),
          ...(side === 'left' && { 148: lap }),
          [END]: lap,
        },
        hand: { 0: hands.grip, 140: side === 'left' ? hands.rest : hands.flat, [END - 6]: hands.rest },
      },
    ]),
  ),
};

export const tableActs: Symbols = {
  bodyBabynormalsiteLATjewelrybox: { layers: sitting('dress', curious), scripts: { 58: tells('lookJBox') } },

  comb001: {
    layers: [{ show: 'combcopy', play: during(0, 79, free), scaleX: SIZE, scaleY: SIZE, motion: there(8, { rotation: -6 }, 80) }],
    frames: 81,
  },
  /** The hand that gives the comb away, and the one that takes it: meanwhile it stays upright. */
  'combing-hand': {
    layers: [
      { ...heldComb({ 0: ACROSS, 25: ACROSS, 33: GIVEN }), play: { 0: free, 1: off } },
      { ...heldComb({ 0: GIVEN, 8: ACROSS }), play: { 0: off, 1: free } },
      { show: 'c_finger_1', play: single(hands.grip) },
    ],
  },
  bodyBabynormalsitecopy3: {
    layers: [
      ...combed({
        eyes: { 0: 'ahead', 70: ['downRight', single(0)], [UP]: 'ahead' },
        mouth: { 0: 'smile', [UP]: 'laugh', 94: 'smile' },
        motion: {
          head: {
            0: {},
            4: { rotation: -7 },
            11: { rotation: -3 },
            18: { rotation: -7 },
            25: { rotation: -2 },
            41: { rotation: 3 },
            48: { rotation: 7 },
            55: { rotation: 3 },
            61: { rotation: 7 },
            67: { rotation: 2 },
            74: { rotation: -3, y: 2 },
            80: { y: 4 },
            [UP + 2]: { y: -6 },
            91: { y: 1 },
            96: {},
          },
        },
        arms: combing,
      }),
      tossed,
      ...sparkles,
    ],
    scripts: { 0: combs, 9: () => cues.dog1Come(), 28: combs, 58: combs, 80: combIsBack, 96: tells('combDone') },
  },

  bodyBabynormalstep3eatsthebread: {
    layers: [{ show: { layers: sitting('bow', bites), frames: END + 1 } }],
    frames: 60,
    scripts: {
      19: plays('eatSound', 'eatSND'),
      59: rounds(3, silences('eatSND', tells('sandwichDone'))),
    },
  },
};
