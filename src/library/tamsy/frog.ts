// The wind-up frog: it swims across the tub and back, and then floats among its ripples.
import type { ClipForm, Drawing, Layer, Symbols } from '../../engine/symbol';
import { free, off } from '../../engine/symbol';
import { during, move, there } from '../motion';
import { pose } from '../pose';
import { asOne, rest } from '../scripts';

const turning = (from: number, to: number): Pick<Layer, 'motion'> => ({ motion: { 0: { rotation: from }, 19: { rotation: to } } });

/** Its rest above the water line, and what shines through from below. */
const afloat = (toy: string): Layer[] => [
  { show: toy, alpha: 0.35 },
  { show: toy, mask: 'M-60 -50H60V7Q45 10 30 7T0 7T-30 7T-60 7Z' },
];

const ring: Drawing = { shapes: [{ path: 'M-30 0A30 8 0 1 0 30 0A30 8 0 1 0 -30 0Z', stroke: '#fff', width: 1.6, opacity: 0.8 }] };
/** A ripple that spreads and fades within 28 frames; the second begins halfway. */
const ripple: Layer = {
  show: ring,
  y: 8,
  motion: { 0: { scaleX: 0.8, scaleY: 0.8, alpha: 1 }, 27: { scaleX: 1.6, scaleY: 1.5, alpha: 0 } },
};
const laterRipple: Layer = {
  ...ripple,
  motion: {
    0: { scaleX: 1.2, scaleY: 1.15, alpha: 0.5 },
    13: { scaleX: 1.6, scaleY: 1.5, alpha: 0, ease: 'hold' },
    14: { scaleX: 0.8, scaleY: 0.8, alpha: 1 },
    27: { scaleX: 1.2, scaleY: 1.15, alpha: 0.5 },
  },
};

/** A loop of 28 frames in a clip of half as many. */
const rocking = (layers: readonly Layer[]): Layer => ({ show: { layers, frames: 28 } });

/** The small waves that it pushes aside. */
const marks = (apart: number): ClipForm => ({
  frames: 1,
  layers: [-19, -3, 15, 25].map((x, i) => ({ show: '_86', x: x * apart, y: [11, 14, 12, 7][i]!, scaleX: 0.8, scaleY: 0.8 })),
});

const SWIM = 300;

export const frog: Symbols = {
  /** Paddling: both arms turn full circles, the legs kick. */
  Symbol4: {
    layers: pose('frog-still', {
      ds: turning(0, -342),
      dsvuy: turning(90, -252),
      gfnjpp: { motion: { 0: { rotation: 0 }, 8: { rotation: 18 }, 19: { rotation: 0 } } },
      dbpp: { motion: { 0: { rotation: 18 }, 8: { rotation: -2 }, 19: { rotation: 18 } } },
    }),
  },
  /** In her hand, and flying. */
  dsdscxcvjhkhjucopy: { layers: pose('frog-still'), scripts: { 0: asOne } },
  /** On the floor. */
  dsdscxcvjhkhju: { layers: [{ show: 'hopping-frog', name: 'hops' }], scripts: { 0: asOne } },
  /** From frame 1 it hops, as it lands. */
  'hopping-frog': {
    layers: move(pose('frog-floor'), [0, 18], {
      0: { ease: 'hold' },
      1: { scaleX: 1.2, scaleY: 0.6, ease: 0.5 },
      5: { scaleX: 1, scaleY: 1, y: -26, rotation: -24, ease: -0.5 },
      9: { y: 0, rotation: 0 },
      10: { scaleX: 1.12, scaleY: 0.8, ease: 0.5 },
      13: { scaleX: 1, scaleY: 1, y: -7, ease: -0.5 },
      16: { y: 0 },
    }),
    scripts: { 0: rest, 16: (clip) => clip.gotoAndStop(0) },
  },
  // It swims on the spot.
  dssgdd: {
    frames: 14,
    layers: [
      rocking([ripple, ...move(afloat('Symbol4'), [0, 0], there(14, { y: 3, rotation: -5 }))]),
      { show: 'Tween1', play: during(0, 12, free), motion: { 0: { y: -1 }, 12: { y: 1 } } },
      { show: 'Tween2', play: { 0: off, 13: free } },
      {
        show: 'Symbol18',
        motion: {
          0: { scaleX: 1, scaleY: 1 },
          6: { scaleX: 1.1, ease: 'hold' },
          7: { scaleX: 0.87, scaleY: 0.85 },
          13: { scaleX: 0.95, scaleY: 1.06 },
        },
      },
    ],
  },
  // It floats.
  dssgddcopy: { frames: 14, layers: [rocking([ripple, laterRipple, ...move(afloat('f1'), [0, 0], there(14, { y: 2, rotation: 2 }))])] },
  Tween1: marks(1), // waves
  Tween2: marks(1.25),
  Symbol18: marks(1.6),
  // Across the tub and back.
  dsdscxcvjhkhjuani: {
    layers: [
      {
        show: 'dssgdd',
        scaleX: 2,
        scaleY: 2,
        play: { 0: free, 160: off },
        motion: { 0: { ease: -0.3 }, 79: { x: -SWIM, ease: 'hold' }, 80: { x: -SWIM, scaleX: -2, ease: 0.3 }, 159: { x: 0 } },
      },
      { show: 'dssgddcopy', scaleX: 2, scaleY: 2, play: { 0: off, 160: free } },
    ],
    scripts: { 160: rest },
  },
};
