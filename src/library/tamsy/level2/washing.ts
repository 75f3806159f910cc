// Level 2: she washes her doll: under the hand shower, with soap, with the sponge, and under the shower again.
import type { ByFrame, ClipForm, Layer, Play, Stop, Symbols } from '../../../engine/symbol';
import { free, once, single } from '../../../engine/symbol';
import { placementAt } from '../../../engine/timeline';
import type { Hand, Reach } from '../../figure/arms';
import { during, flipbook, towards } from '../../motion';
import { hose } from '../../scenes/showers';
import { hands } from '../arms';
import type { Look } from '../body';
import { body } from '../body';
import { hugged, hugging, withDoll } from '../figures';
import { heave, moods } from '../moods';
import { thrice } from '../talk';

/** Where suds lie on the doll, and how big. */
const SUDS = [
  [-84, -200, 2.2],
  [84, -196, 2.2],
  [0, -232, 2.5],
  [58, 60, 2.2],
] as const;
/**
 * One layer for each place in SUDS, all with the same clip and the same play, so the four grow or
 * run down in step.
 */
const suds = (show: string, play: Play | ByFrame<Play>): Layer[] =>
  SUDS.map(([x, y, size]) => ({ show, x, y, scaleX: size, scaleY: size, play }));
/**
 * Foam is listed after the doll and so lies over it; called with nothing, this gives the bare
 * doll.
 */
const doll = (...foam: readonly Layer[]): ClipForm => ({ layers: [{ show: 'doll_2' }, ...foam] });

/**
 * Frame 29 is the last of Symbol97, where its puffs have come to rest, so this foam is full from
 * the start and does not grow again.
 */
const soapy = doll(...suds('Symbol97', single(29)));
/**
 * The holds come after the spread, so the soapy doll replaces whatever the mood would have her
 * hold.
 */
const withSoapyDoll = (mood: Look): Layer[] => withDoll({ ...mood, holds: [{ ...hugged, show: soapy }] });

/** The doll sits in the foam before her, clear of her mouth, and is back on her arm at the end. */
const held = (show: ClipForm, end: number, y: number): Layer => ({
  ...hugged,
  show,
  play: once(0),
  motion: {
    0: {},
    10: { x: -2, y, rotation: -4 },
    24: { rotation: 4 },
    38: { rotation: -4 },
    [end - 10]: { x: -2, y, rotation: 2 },
    [end]: { x: hugged.x!, y: hugged.y!, rotation: hugged.rotation! },
  },
});

/**
 * The last frame of the act. Its closing keys count back from here, but those up to 52 are fixed,
 * so a much smaller number would make them run into each other.
 */
const SHOWERED = 71;
/** Where the hand shower hangs on the wall, and where the hose comes out of it. */
const HOLDER = { x: 154, y: -211, scaleX: 1.6, scaleY: 1.6 };
const TAP = { x: 211, y: -133 };
const INHAND = { x: 95, y: 54, scaleX: 1.25, scaleY: 1.25 };

/**
 * The shower head and its jet share these keys and so stay together. In her grip the right arm in
 * showering keeps its y 2 greater at the same frames (54 and 56, 47 and 49, 56 and 58); change
 * both or the handle slips out of her hand.
 */
const sprinkles: ByFrame<Stop> = {
  0: HOLDER,
  9: { ...INHAND, rotation: 0 },
  22: { y: 47, rotation: 4 },
  35: { y: 56, rotation: -6 },
  48: { y: 47, rotation: 4 },
  [SHOWERED - 9]: { ...INHAND, rotation: 0 },
  [SHOWERED]: HOLDER,
};
const shower: Layer = { show: '_78', motion: sprinkles };
/** Behind the doll, so that its face stays in sight. */
const jet: Layer = {
  show: { layers: [{ show: 'waterflow_sidecopyS', x: -14, y: -24, play: during(9, SHOWERED - 10, free) }] },
  motion: sprinkles,
};

/** As big as on the wall. */
const WALL = 1.6;
/**
 * The hose is drawn anew for each of the 72 frames, 0 to 71, because its shape depends on where
 * the handle is.
 */
const hoses: Layer = {
  show: {
    layers: flipbook(
      Array.from({ length: SHOWERED + 1 }, (_, frame) => {
        // This reads the placement on every frame, also between two keys, so the end of the hose
        // keeps to the moving handle.
        const { x, y, scaleY } = placementAt(shower, frame);
        // The layer is set at TAP and enlarged by WALL, so both are taken out again here. On frame
        // 0 the handle gives x (154 + 6 - 211) / 1.6 = -31.875 and y (-211 + 43.2 + 133) / 1.6 =
        // -21.75.
        const handle = { x: (x + 6 - TAP.x) / WALL, y: (y + 27 * scaleY - TAP.y) / WALL };
        return hose(handle, { x: 0, y: 0 });
      }),
    ),
  },
  ...TAP,
  scaleX: WALL,
  scaleY: WALL,
};

/**
 * The order in holds is the depth: hose and jet behind the doll, the shower head in front of it.
 * Both arms begin and end in the hug, so the act joins up with itself and with the poses around
 * it.
 */
const showering = (washed: ClipForm): Layer[] =>
  body('tub-crowned', {
    eyes: { 0: ['ahead', single(0)], 8: 'down', [SHOWERED - 6]: ['ahead', single(0)] },
    mouth: { 0: 'smile', 10: 'laugh', [SHOWERED - 8]: 'smile' },
    motion: {
      head: {
        0: {},
        10: { rotation: 4 },
        24: { rotation: -2, y: 2 },
        38: { rotation: 4, y: 0 },
        52: { rotation: -2, y: 2 },
        [SHOWERED]: { rotation: 0, y: 0 },
      },
    },
    holds: [hoses, jet, held(washed, SHOWERED, 74), shower],
    arms: {
      left: {
        reach: {
          0: hugging.left.reach,
          10: { x: 18, y: 79, bend: 20 },
          [SHOWERED - 10]: { x: 18, y: 79, bend: 20 },
          [SHOWERED]: hugging.left.reach,
        },
      },
      right: {
        reach: {
          0: hugging.right.reach,
          5: { x: 90, y: 4, bend: 0 },
          9: { x: 92, y: 56, bend: 0 },
          22: { x: 92, y: 49, bend: 0 },
          35: { x: 92, y: 58, bend: 0 },
          48: { x: 92, y: 49, bend: 0 },
          [SHOWERED - 9]: { x: 92, y: 56, bend: 0 },
          [SHOWERED - 4]: { x: 90, y: 4, bend: 0 },
          [SHOWERED]: hugging.right.reach,
        },
        hand: { 0: hands.rest, 8: hands.grip, [SHOWERED - 8]: hands.rest },
      },
    },
  });

/**
 * The last frame of the rubbing. The circles end on the fixed frame 62 and the right arm sets off
 * for the hug at RUBBED - 10, which is 64, so a shorter act needs fewer circles too.
 */
const RUBBED = 74;
/** Round and round on the doll's hair and cheek, beside its face. */
const circles: ByFrame<Reach> = Object.fromEntries(
  Array.from({ length: 14 }, (_, i) => {
    // A quarter turn for each key at distance 1; 14 keys make 13 quarters, a little over three
    // rounds.
    const { x, y } = towards(i * -90, 1);
    // Keys fall every 4 frames from 10 to 62. The unit step is stretched to an oval around (34,
    // 67), 10 to either side and 12 up and down.
    return [10 + 4 * i, { x: 34 + 10 * x, y: 67 + 12 * y, bend: 50 }];
  }),
);

/** The right hand holds the doll, the left one rubs it. */
const rubbing = (hand: Hand, washed: ClipForm): Layer[] =>
  body('tub-crowned', {
    eyes: { 0: ['ahead', single(0)], 8: 'down', [RUBBED - 6]: ['ahead', single(0)] },
    mouth: { 0: 'smile', 10: 'laugh', [RUBBED - 6]: 'smile' },
    motion: {
      // She sits up over it.
      whole: { 0: {}, 10: { y: -14 }, [RUBBED - 10]: { y: -14 }, [RUBBED]: {} },
      head: {
        0: {},
        ...Object.fromEntries([10, 26, 42, 58].map((frame, i) => [frame, { rotation: i % 2 ? 3 : -3, y: 2 }])),
        [RUBBED]: { rotation: 0, y: 0 },
      },
    },
    holds: [held(washed, RUBBED, 82)],
    arms: {
      left: { reach: { 0: hugging.left.reach, ...circles, [RUBBED]: hugging.left.reach }, hand: { 0: hand, [RUBBED - 2]: hands.rest } },
      right: {
        reach: {
          0: hugging.right.reach,
          10: { x: 26, y: 92, bend: 50 },
          [RUBBED - 10]: { x: 26, y: 92, bend: 50 },
          [RUBBED]: hugging.right.reach,
        },
      },
    },
  });

/**
 * The four acts hand the foam on: the first shower has a bare doll, the soap lets the suds grow,
 * the sponge starts with them full, and the last shower takes them away. There the full suds stand
 * for frames 0 to 11, then Symbol97copy3 runs from 12 to 51, just its 40 frames, so it is not cut
 * short or begun again. Both showers report the same 'shower1Done'.
 */
export const washing: Symbols = {
  /** Her hand with the soap, which wears away. */
  c_fingercopy3: {
    layers: [
      { show: '_103', x: 6.2, y: -14.3 },
      { show: 'zezodarizevidizu2', x: 8, y: 14, rotation: 90, scaleX: 0.5, scaleY: 0.5, motion: { 0: { alpha: 1 }, 9: { alpha: 0 } } },
    ],
  },
  'hand-with-sponge': {
    layers: [
      { show: '_103', x: 6.2, y: -14.3 },
      { show: 'sponge', x: 8, y: 16, rotation: 90, scaleX: 0.7, scaleY: 0.7 },
    ],
  },

  bodyBabynormalPATsoap: { layers: withSoapyDoll(moods.normal) },
  bodyBabywatchtensesitdoll: { layers: withSoapyDoll(moods.tense) },
  bodyBabysobbingsitnecklacedoll: { layers: withSoapyDoll({ ...moods.sob, motion: heave(12) }) },

  bodyBabyshowercopy: thrice(24, 'shower1Done', showering(doll())),
  bodyBabyrubssoap1: thrice(25, 'soap1Done', rubbing(['c_fingercopy3', 0], doll(...suds('Symbol97', free)))),
  bodyBabyrubssponge: thrice(25, 'sponge1Done', rubbing(['hand-with-sponge', 0], soapy)),
  bodyBabyshower: thrice(
    24,
    'shower1Done',
    showering(doll(...suds('Symbol97', during(0, 11, single(29))), ...suds('Symbol97copy3', during(12, 51, once(0))))),
  ),
};
