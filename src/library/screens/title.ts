// The title screen: the heroine and her dog on a little stage, and sparkles all around.
import type { Drawing, Layer, Stop, Symbols } from '../../engine/symbol';
import { there } from '../motion';
import { pose } from '../pose';
import { withLinkBar } from './link-bar';

/** A star with four rays, `thin` times as thick in the middle as long. */
const star = (ray: number, thin: number): string => {
  const waist = ray * thin;
  return `M0 ${-ray}Q${waist} ${-waist} ${ray} 0Q${waist} ${waist} 0 ${ray}Q${-waist} ${waist} ${-ray} 0Q${-waist} ${-waist} 0 ${-ray}z`;
};

const glint: Drawing = {
  shapes: [
    {
      path: 'M-34 0a34 34 0 1 0 68 0a34 34 0 1 0-68 0z',
      fill: {
        radial: [0, 0, 0, 0, 0, 34],
        stops: [
          [0, '#fffc'],
          [0.4, '#fff5'],
          [1, '#fff0'],
        ],
      },
    },
    { path: star(46, 0.1), fill: '#fff', opacity: 0.5 },
    { path: star(34, 0.06), fill: '#fff' },
  ],
};

/** Where else it sparkles: over the title and the stage. */
const SPOTS = [
  [66, 100, 0.3],
  [152, 74, 0.2],
  [290, 78, 0.34],
  [212, 196, 0.22],
  [452, 84, 0.26],
  [566, 152, 0.34],
  [690, 212, 0.28],
  [520, 206, 0.2],
] as const;
const ROUND = 120;

/** A sparkle that lights up once a round, each at its own time. */
const twinkle = ([x, y, size]: (typeof SPOTS)[number], i: number): Layer => {
  const start = (i * 47) % (ROUND - 24);
  const dark: Stop = { scaleX: 0, scaleY: 0, rotation: 0 };
  return {
    show: 'starring',
    x,
    y,
    motion: {
      0: dark,
      [start + 1]: { ...dark, ease: 0.8 },
      [start + 10]: { scaleX: size, scaleY: size, rotation: 45 },
      [start + 22]: { ...dark, rotation: 90 },
    },
  };
};

/** The title floats. */
const floating: Layer['show'] = {
  layers: [{ show: 'TITEL', x: 228, y: 78, regX: 228, regY: 78, motion: there(50, { rotation: 1.6, scaleX: 1.025, scaleY: 1.025 }) }],
};

export const title: Symbols = {
  Welcome: {
    layers: withLinkBar(pose('title', { TITEL: { show: floating } })).flatMap((layer) =>
      layer.show === floating
        ? [
            layer,
            { show: { layers: SPOTS.map(twinkle), frames: ROUND } },
            { show: 'starwin', x: 242.5, y: 99.3, scaleX: 1.288, scaleY: 1.288 },
          ]
        : [layer],
    ),
    frames: 1,
  },
  // The large sparkle on the title, turning to and fro.
  starwin: {
    layers: [
      { show: 'starring', scaleX: 0.489, scaleY: 0.489, motion: { 0: { rotation: 90 }, 29: { rotation: 180 }, 59: { rotation: 90 } } },
    ],
  },
  starring: { layers: [{ show: glint }], frames: 1 },
};
