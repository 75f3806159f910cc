// Level 3: what she does at the dressing table: she looks at the jewel box, combs her hair into a bun, and eats a sandwich.
import type { ByFrame, Layer, Play, Stop, Symbols } from '../../../engine/symbol';
import { free, off, once, rect, single } from '../../../engine/symbol';
import { cues } from '../../../story/cues';
import { state } from '../../../story/state';
import type { Reach } from '../../figure/arms';
import { during, over, towards } from '../../motion';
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

// She combs the hair on her left, hands the comb over, and combs that on her right.
const combs = plays('combSound', 'combSND');
/** The comb lies in the jewel box again. */
const combIsBack = (): void => {
  const comb = state.currentStep?.child('box')?.child('comb');
  if (comb) comb.visible = true;
};

/** Where her hand is at the root and at the end of her hair. */
const high: Reach = { x: 90, y: -14, bend: 6 };
const low: Reach = { x: 88, y: 34, bend: 10 };
const middle: Reach = { x: 14, y: 52, bend: 30 };
const SIZE = 0.72;
const atRoot: Stop = { x: 94, y: -62, rotation: 4, scaleX: SIZE, scaleY: SIZE };
const atEnd: Stop = { x: 94, y: -12, rotation: 8 };
const comb: ByFrame<Stop> = {
  0: { ...atRoot, y: -90, alpha: 1 },
  9: atRoot,
  18: atEnd,
  27: atRoot,
  37: atEnd,
  44: atRoot,
  52: atEnd,
  58: { x: 6, y: 30, rotation: 0, ease: 'hold' },
  59: { scaleX: -SIZE, ease: 'soft' },
  65: { x: -94, y: -62, rotation: -4 },
  73: { x: -94, y: -12, rotation: -8 },
  80: { x: -60, y: -130, rotation: 20, alpha: 0 },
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

  comb001: { layers: [{ show: 'combcopy', ease: 'soft', motion: comb }], frames: 81 },
  bodyBabynormalsitecopy3: {
    layers: [
      ...combed({
        eyes: 'ahead',
        mouth: { 0: 'smile', [UP]: 'laugh', 94: 'smile' },
        motion: {
          head: {
            0: {},
            9: { rotation: 7 },
            18: { rotation: 3 },
            27: { rotation: 7 },
            37: { rotation: 3 },
            44: { rotation: 7 },
            52: { rotation: 2 },
            65: { rotation: -7 },
            73: { rotation: -3 },
            80: { y: 4 },
            [UP + 2]: { y: -6 },
            91: { y: 1 },
            96: {},
          },
        },
        holds: [{ show: 'comb001', play: once(0) }],
        arms: {
          right: {
            reach: { 0: lap, 9: high, 18: low, 27: high, 37: low, 44: high, 52: low, 58: middle, 68: lap },
            hand: { 0: hands.rest, 5: hands.grip, 60: hands.rest },
          },
          left: {
            reach: { 0: lap, 48: lap, 58: middle, 65: high, 73: low, 84: lap },
            hand: { 0: hands.rest, 56: hands.grip, 76: hands.rest },
          },
        },
      }),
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
