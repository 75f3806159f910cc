// Level 4: her pirouette. She is seen from one side after another, and her arms and legs go round with her.
import type { ByFrame, ClipForm, Layer, Stop, Symbols } from '../../../engine/symbol';
import { free, off, once, rect, single } from '../../../engine/symbol';
import { acted } from '../../figure/figure';
import { DEGREES, during } from '../../motion';
import { pose } from '../../pose';
import { plays, silences, tells } from '../../scripts';
import { repeat } from '../talk';
import type { Stance } from './body';
import { dance, raised, standing } from './body';

/** By how much she turns in a frame, and by how much she is taller on the tips of her toes. */
const [TURN, TALLER] = [19, 23];

/** A point of her body: to the viewer's right, down, and towards the viewer, from the axis about which she turns. */
type Point = readonly [x: number, y: number, z: number];
/** From joint to joint, to the tip of a hand or foot. */
type Limb = readonly [Point, Point, Point, Point];

/** One arm up, and the other out. */
const UP: Limb = [
  [33, 31, 0],
  [63, 15, 6],
  [84, -6, 10],
  [94, -16, 12],
];
const OUT: Limb = [
  [-33, 31, 0],
  [-62, 48, 8],
  [-90, 40, 12],
  [-104, 36, 13],
];
/** One foot under her, and the other at its knee. */
const UNDER: Limb = [
  [10, 117, 0],
  [6, 165, 2],
  [2, 211, 0],
  [0, 257, 0],
];
const KNEE: Limb = [
  [-14, 117, 0],
  [-60, 126, 18],
  [-31, 161, 14],
  [-3, 197, 8],
];

const HAND: ClipForm = { layers: [{ show: 'painted-hand', play: single(0), x: -6.2, y: 14.3 }] };
/** What each piece shows, and how long that is drawn. */
const ARM = [
  ['_260', 34],
  ['_255', 30],
  [HAND, 14],
] as const;
const LEG = [
  ['_187', 48],
  ['tamsy-stocking', 46],
  ['tamsy-tips-shoe', 46],
] as const;

const turned = ([x, y, z]: Point, by: number): Point => {
  const [cos, sin] = [Math.cos(by / DEGREES), Math.sin(by / DEGREES)];
  return [x * cos - z * sin, y, x * sin + z * cos];
};

/** A limb while she turns: `near` where it passes before her, else where it is behind. */
function limb(joints: Limb, pieces: typeof ARM | typeof LEG, turns: readonly number[], near: boolean): Layer[] {
  const play = Object.fromEntries(turns.map((turn, frame) => [frame, turned(joints[2], turn)[2] >= 0 === near ? free : off]));
  return pieces.map(([show, long], i) => {
    const stops = turns.map((turn): Stop => {
      const [from, to] = [turned(joints[i]!, turn), turned(joints[i + 1]!, turn)];
      const [x, y] = [to[0] - from[0], to[1] - from[1]];
      // What points at the viewer is short, but never flat.
      return {
        x: from[0],
        y: from[1],
        rotation: Math.atan2(-x, y) * DEGREES,
        scaleY: Math.max(0.5, Math.hypot(x, y) / long),
        ease: 'hold',
      };
    });
    return { show, play, motion: { ...stops } };
  });
}

const part = (id: string, mirrored: boolean): Layer => ({ show: { layers: pose(id) }, scaleX: mirrored ? -1 : 1 });

/** Her skirt flies, and its frills run round. */
const skirt: Layer = {
  show: { layers: [{ show: 'tamsy-tutu-flying', motion: { 0: { scaleX: 1, ease: 'hold' }, 2: { scaleX: -1 } } }], frames: 4 },
  y: 89.3,
};

/** How she is seen from one side, from a turn on; her head stays with us for as long as it can, and is back before her. */
function side(from: number, torso: string, heads: ByFrame<string>, frames: number, mirrored = false): ClipForm {
  const layers = () => {
    const turns = Array.from({ length: frames }, (_, frame) => from + frame * TURN);
    const starts = Object.keys(heads).map(Number);
    // It may pass before her face, but not over the back of her head.
    const raisedArm = limb(UP, ARM, turns, true);
    const fromBehind = torso === 'leaving-torso' || torso === 'away-torso';
    return [
      ...(fromBehind ? raisedArm : []),
      ...limb(UP, ARM, turns, false),
      ...limb(OUT, ARM, turns, false),
      ...limb(KNEE, LEG, turns, false),
      ...limb(UNDER, LEG, turns, true),
      ...limb(UNDER, LEG, turns, false),
      ...limb(KNEE, LEG, turns, true),
      part(torso, mirrored),
      skirt,
      ...limb(OUT, ARM, turns, true),
      ...starts.map((start, i) => ({
        ...part(heads[start]!, mirrored && heads[start] !== 'facing-head'),
        play: during(start, (starts[i + 1] ?? frames) - 1, free),
      })),
      ...(fromBehind ? [] : raisedArm),
    ];
  };
  return acted(() => [{ show: { layers: layers(), frames }, y: -TALLER }], { frames: 1 });
}

/** The frames of each side, in both turns. */
const SIDES: { readonly [clip: string]: readonly [first: number, again: number, frames: number] } = {
  bodyBaby34watchtablecopy: [16, 35, 4],
  bodyBaby34watchtablecopy2: [20, 39, 2],
  bodyBabybacknormal1copy: [22, 41, 4],
  bodyBaby34watchtablecopy3: [26, 45, 3],
  bodyBaby34watchtablecopy4: [29, 48, 4],
};

/** The whirl flies round her, first to one side and then to the other. */
const WHIRLS = [
  [15, 22],
  [26, 29],
  [35, 42],
  [48, 51],
] as const;
const whirl: Layer = {
  show: 'fdfdtte',
  x: 4,
  y: -8,
  alpha: 0.75,
  play: Object.assign({ 0: off }, ...WHIRLS.map(([from, to]) => ({ [from]: free, [to]: off }))),
  motion: Object.assign(
    {},
    ...Array.from({ length: 27 }, (_, i) => ({ [2 * i]: { scaleX: i % 2 ? -1 : 1, y: -8 + 6 * (i % 3), ease: 'hold' } })),
  ),
};

/** Its upper part flies behind her head, and the lower part before her. */
const NECK = 24;
const behind: Layer = { ...whirl, mask: rect(-200, NECK - 400, 400, 400) };
const before: Layer = { ...whirl, mask: rect(-200, NECK, 400, 400) };

/** She gathers strength, and turns twice and, in the class, twice more; between the turns and at the end she looks at us. */
export const pirouette: readonly Layer[] = [
  behind,
  { show: 'bodyBabypose', play: { 0: once(0), 16: off, 33: single(15), 35: off, 52: single(14) } },
  ...Object.entries(SIDES).map(([show, [first, again, frames]]) => ({
    show,
    play: { 0: off, [first]: free, [first + frames]: off, [again]: free, [again + frames]: off },
  })),
  before,
];

const whirls = silences('spinSND', plays('spinSound', 'spinSND'));

const coiled: Stance = {
  body: { y: 14, rotation: 4 },
  head: { rotation: -6, y: 4 },
  left: 'second',
  right: 'first',
  feet: { left: { x: -14 }, right: { x: -8 } },
};
const turning: Stance = {
  ...raised(1),
  left: 'second',
  right: 'high',
  feet: { left: { x: 18, y: -61, point: 1 }, right: { x: -21, point: 1 } },
};
/** On the win screen it follows on the turns before. */
const windUp: ByFrame<Stance> = {
  0: turning,
  4: { ...raised(1), left: 'high', right: 'high' },
  9: coiled,
  11: { ...coiled, body: { y: 15, rotation: 6 } },
  15: turning,
};

export const pirouettes: Symbols = {
  // Before the class she turns on and on.
  gfgf: {
    layers: pirouette,
    frames: 53,
    scripts: {
      15: whirls,
      35: whirls,
      52: repeat(33, 3, silences('spinSND', tells('spinDone'))),
    },
  },
  // On her toes with a smile, deep down, and up into the turn.
  bodyBabypose: acted(
    () => [
      { show: { layers: standing(dance(windUp, { mouth: { 0: 'laugh', 7: 'smile', 13: 'laugh' } })) }, play: { 0: once(0), 15: off } },
      { show: side(0, 'facing-torso', { 0: 'facing-head' }, 1), play: during(15, 15, free) },
    ],
    { frames: 16 },
  ),

  bodyBaby34watchtablecopy: side(TURN, 'turning-torso', { 0: 'facing-head', 2: 'turning-head' }, 4),
  bodyBaby34watchtablecopy2: side(6.5 * TURN, 'leaving-torso', { 0: 'leaving-head' }, 2, true),
  bodyBabybacknormal1copy: side(7.75 * TURN, 'away-torso', { 0: 'away-head' }, 4),
  bodyBaby34watchtablecopy3: side(11 * TURN, 'leaving-torso', { 0: 'leaving-head' }, 3),
  bodyBaby34watchtablecopy4: side(14 * TURN, 'turning-torso', { 0: 'turning-head', 2: 'facing-head' }, 4, true),
};
