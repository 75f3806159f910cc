// Level 2: shampoo on her hair. A spot glows until the bottle comes to it, tips over and pours; a white patch stays to be rubbed.
import type { ClipForm, Drawing, Symbols } from '../../../engine/symbol';
import { free, single } from '../../../engine/symbol';
import { during, towards } from '../../motion';
import { pose } from '../../pose';
import { plays, rest, tells } from '../../scripts';

/** From the mouth of the bottle down to her hair. */
const stream: Drawing = {
  shapes: [
    { path: 'M-3.5 0C-5 14-2.5 30-6 48Q0 54 6 48C3 30 5 14 3.500 0Z', fill: '#fff' },
    { path: 'M1.500 2C3 16 1 32 3.500 47L6 48C3 30 5 14 3.500 0Z', fill: '#d3e4f9' },
  ],
};
const MOUTH = { x: 4, y: -48 };

/** The bottle hangs on the pointer, and leans away from her face; this far from the middle of her head it leans the most. */
const HEAD = { x: 344, half: 45 };
const LEAN = 55;
const carried = (lean = 0) => ({ ...towards(lean - 90, 44), rotation: lean - 174, scaleX: 1.6, scaleY: 1.6 });

/** The origin is where the drop lands; it lies aslant on the side of her head. */
const pouring = (bottle: string, slant = 0, lean = 0): ClipForm => ({
  layers: [
    { show: 'Hint', name: 'hint1', play: during(0, 0, free) },
    {
      show: '_167',
      rotation: slant,
      play: during(13, 41, single(0)),
      motion: {
        13: { scaleX: 0.2, scaleY: 0.2 },
        19: { scaleX: 0.95, scaleY: 0.7 },
        25: { scaleX: 1.25, scaleY: 1.05 },
        29: { scaleX: 1.1, scaleY: 1.1 },
      },
    },
    {
      show: stream,
      ...MOUTH,
      play: during(8, 27, single(0)),
      motion: {
        8: { scaleY: 0, scaleX: 0.6, ease: -0.6 },
        13: { scaleY: 1, scaleX: 1 },
        22: { ease: -0.5 },
        27: { y: 0, scaleX: 0.5, scaleY: 0 },
      },
    },
    {
      show: bottle,
      regY: -80,
      play: during(1, 41, single(0)),
      motion: {
        1: carried(lean),
        10: { ...MOUTH, rotation: -128, scaleX: 1.3, scaleY: 1.3 },
        13: { rotation: -118 },
        16: { rotation: -130, scaleY: 1.22 },
        19: { rotation: -120, scaleY: 1.3 },
        22: { rotation: -130, scaleY: 1.22 },
        27: { ...MOUTH, rotation: -122, scaleY: 1.3 },
        41: carried(lean),
      },
    },
  ],
  scripts: { 0: rest, 13: plays('CreamDropSound'), 41: tells('shampooDone') },
});

export const shampoo: Symbols = {
  conditionerani01copy2: pouring('conditioner1copy2', 42, LEAN),
  conditionerani01copy: pouring('conditioner1'),
  conditionerani01: pouring('conditioner1copy', 42, LEAN),
  hint00005: {
    layers: pose('hint00005'),
    scripts: {
      0: (clip) => {
        clip.rotation = LEAN * Math.max(-1, Math.min(1, (clip.x - HEAD.x) / HEAD.half));
      },
    },
  },
  /** Here goes the next drop. */
  Hint: {
    layers: [
      {
        show: 'High_light',
        motion: {
          0: { scaleX: 1.1, scaleY: 1.1, alpha: 0.8 },
          9: { scaleX: 1.5, scaleY: 1.5, alpha: 1 },
          19: { scaleX: 1.1, scaleY: 1.1, alpha: 0.8 },
        },
      },
    ],
  },
};
