// Level 2: she blows soap bubbles out of her hands.
import type { Clip } from '../../../engine/clip';
import type { ClipForm, Drawing, Layer, Symbols } from '../../../engine/symbol';
import { disc, free, once } from '../../../engine/symbol';
import { playSound } from '../../../story/sounds';
import { during, towards } from '../../motion';
import { rest } from '../../press';
import { tells } from '../../talk';
import { moods } from '../moods';
import { wet } from './bodies';

const soapBubble: Drawing = {
  shapes: [
    {
      path: disc(5),
      fill: {
        radial: [-1.5, -1.8, 0, 0, 0, 5],
        stops: [
          [0, '#ffffff10'],
          [0.6, '#d9f3ff40'],
          [0.82, '#c9b8ff80'],
          [0.93, '#ffc4dcb0'],
          [1, '#9fdcf5d0'],
        ],
      },
    },
    { path: 'M-3.4 -.9A3.500 3.500 0 0 1 -.9 -3.400', stroke: '#fff', width: 0.9 },
    { path: 'M2.300 1.900a.5 .5 0 1 0 1 0a.5 .5 0 1 0-1 0z', fill: '#fff' },
  ],
};

/** Three bubbles that part on their way; the middle one grows until it bursts. */
const group: ClipForm = {
  layers: [
    {
      show: 'bubble1',
      motion: {
        0: { scaleX: 0.6, scaleY: 0.6 },
        36: { along: [0, 0, -30, -20, -46, -60], scaleX: 2.2, scaleY: 2.2, alpha: 1 },
        44: { x: -50, y: -74, alpha: 0 },
      },
    },
    {
      show: 'bubble1',
      play: during(0, 43, free),
      motion: {
        0: { scaleX: 0.6, scaleY: 0.6 },
        41: { x: 30, y: -70, scaleX: 3.7, scaleY: 3.7, alpha: 1 },
        43: { scaleX: 6, scaleY: 6, alpha: 0 },
      },
    },
    { show: 'Symbol112', x: 30, y: -70, play: during(40, 44, once(0)) },
    {
      show: 'bubble1',
      motion: {
        0: { scaleX: 0.6, scaleY: 0.6 },
        32: { x: 60, y: -26, scaleX: 2.2, scaleY: 2.2, alpha: 1 },
        44: { x: 66, y: -54, alpha: 0 },
      },
    },
  ],
  scripts: { 44: rest },
};

/** The groups of a wave: where each starts, how big it is, and how it is turned. */
const WAVE = [
  [0, 0, 1.5, -10],
  [6, 4, 1.1, 30],
  [-4, -2, 2, 60],
] as const;
const wave = (from: number): Layer[] =>
  WAVE.map(([x, y, size, rotation]) => ({
    show: 'bubble_ani',
    x,
    y,
    scaleX: size,
    scaleY: size,
    rotation,
    play: during(from, from + 44, once(0)),
  }));

/** A spray of short strokes. */
const burst: ClipForm = {
  layers: [
    {
      show: {
        shapes: [
          {
            path: Array.from({ length: 9 }, (_, i) => {
              const { x, y } = towards(i * 40, 12);
              return `M${x} ${y}L${x * 1.5} ${y * 1.5}`;
            }).join(''),
            stroke: '#fff',
            width: 2.4,
          },
        ],
      },
      play: during(0, 3, free),
      motion: { 0: { scaleX: 0.7, scaleY: 0.7, alpha: 0 }, 1: { alpha: 0.9 }, 3: { scaleX: 1.4, scaleY: 1.4, alpha: 0.5 } },
    },
  ],
  frames: 5,
};

export const bubbles: Symbols = {
  bubble1: soapBubble,
  bubble_ani: group,
  Symbol112: burst,
  bubbleanimation: { layers: [...wave(0), ...wave(9)], frames: 50, scripts: { 0: rest, 49: rest } },

  bodyBabylaughsitOPHcopy7: {
    layers: wet(moods.normal),
    scripts: {
      23: () => playSound('blowBubble'),
      27: (clip) => (clip.parent as Clip).child('bubble')?.gotoAndPlay(1),
      77: tells('bubbleDone'),
    },
  },
};
