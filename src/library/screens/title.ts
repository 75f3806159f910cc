// The title screen: the heroine and her dog on a little stage, on which the curtain has just opened.
import type { ByFrame, Layer, Stop, Symbols } from '../../engine/symbol';
import { disc, free } from '../../engine/symbol';
import { during, move, there } from '../motion';
import { pose } from '../pose';
import { rest } from '../scripts';
import { withLinkBar } from './link-bar';
import { sparkles } from './sparkle';

/** The heroine paints her nails and laughs in a round of this length, and the stage laughs with her. */
const ROUND = 85;

/** Things that move on their own while their place on the screen stays. */
const alive = (layers: readonly Layer[], frames?: number): Partial<Layer> => ({ show: { layers, ...(frames && { frames }) } });

/** The title rocks gently about its middle. */
const title = alive([
  { show: 'TITEL', x: 228, y: 78, regX: 228, regY: 78, motion: there(50, { rotation: 1.6, scaleX: 1.025, scaleY: 1.025 }) },
]);

/** The dog hops for joy when she laughs. */
const dog = alive(
  move([{ show: 'Dogmaincopy2' }], [0, 100], {
    0: {},
    46: {},
    50: { scaleX: 1.04, scaleY: 0.94 },
    56: { y: -16, scaleX: 0.98, scaleY: 1.03 },
    62: { scaleX: 1.03, scaleY: 0.96 },
    68: { y: -12, scaleX: 0.98, scaleY: 1.03 },
    74: { scaleX: 1.02, scaleY: 0.97 },
    79: {},
  }),
  ROUND,
);

/** The cushion of the stool gives way under her hops. */
const landing: Stop = { scaleX: 1.015, scaleY: 0.96 };
const stool = alive(
  move([{ show: 'mc_st01' }], [0, 30], { 0: {}, 47: landing, 54: {}, 62: landing, 67: {}, 73: landing, 78: {}, 84: {} }),
  ROUND,
);

/** The doll looks out from behind the box, and hides again. */
const doll = alive(
  move([{ show: 'dollcopy2' }], [0, 0], {
    0: { y: 150 },
    30: { y: 150 },
    42: { y: -64, rotation: -5 },
    48: { y: -40, rotation: -4 },
    74: { y: -40, rotation: 6 },
    100: { y: -40, rotation: -4 },
    122: { y: -40 },
    134: { y: 150 },
    170: { y: 150 },
  }),
  2 * ROUND,
);

/** A ring runs out from the play button each time it has swollen. */
const call: Layer = {
  show: {
    layers: [
      {
        show: { shapes: [{ path: disc(70), stroke: '#fffbe8', width: 7 }] },
        motion: { 0: { scaleX: 0.95, scaleY: 0.95, alpha: 0.9, ease: 0.5 }, 30: { scaleX: 1.3, scaleY: 1.3, alpha: 0 } },
      },
    ],
    frames: 42,
  },
};

/** Half of the curtain draws aside; its hem comes after. */
const half = (side: 1 | -1): Layer => ({
  show: 'drape',
  x: side === 1 ? 0 : 800,
  play: during(0, 39, free),
  motion: {
    0: { scaleX: 1.01 * side, skewX: 0 },
    9: { scaleX: 1.01 * side },
    18: { scaleX: 0.78 * side, skewX: -5 * side },
    30: { x: side === 1 ? -6 : 806, scaleX: 0.26 * side, skewX: -3 * side },
    39: { x: side === 1 ? -130 : 930, scaleX: 0.2 * side, skewX: 2 * side },
  },
  ease: 'soft',
});
const curtain: Layer = {
  show: { layers: [half(1), half(-1), { show: 'title-valance', play: during(0, 39, free) }], scripts: { 40: rest } },
};

/** The fairy lights glow up in turn. */
const bulbs = [214, 297, 379, 462, 544, 627].map((x, i): Layer => {
  const [start, y] = [1 + i * 20, [86, 80, 57, 71, 85, 82][i]!];
  return {
    show: '_119',
    x,
    y,
    ease: 'soft',
    motion: { 0: { alpha: 0 }, [start]: { alpha: 0 }, [start + 16]: { alpha: 1 }, [start + 40]: { alpha: 0 } },
  };
});

/** Hearts that rise from the stage and fade. */
const hearts = [112, 268, 420, 520, 700].map((x, i): Layer => {
  const start = 1 + i * 46;
  const motion: ByFrame<Stop> = {
    0: { x, y: 420, alpha: 0 },
    [start]: { x, y: 420, scaleX: 0.5, scaleY: 0.5, alpha: 0 },
    [start + 14]: { x: x + 12, y: 380, scaleX: 0.9, scaleY: 0.9, rotation: 10, alpha: 0.9 },
    [start + 34]: { x: x - 10, y: 310, rotation: -10, alpha: 0.8 },
    [start + 54]: { x: x + 8, y: 240, rotation: 8, alpha: 0 },
  };
  return { show: '_117', motion };
});

const glitter: readonly Layer[] = [
  sparkles([
    [66, 100, 0.3],
    [152, 74, 0.2],
    [290, 78, 0.34],
    [212, 196, 0.22],
    [452, 84, 0.26],
    [566, 152, 0.34],
    [690, 212, 0.28],
    [520, 206, 0.2],
  ]),
  { show: 'starwin', x: 296, y: 70, scaleX: 1.1, scaleY: 1.1 },
];

const scene = pose('title', { TITEL: title, Dogmaincopy2: dog, mc_st01: stool, doll });

export const titleScreen: Symbols = {
  Welcome: {
    layers: withLinkBar(scene).flatMap((layer) => {
      if (layer.show === title.show)
        return [{ show: { layers: bulbs, frames: 150 } }, { show: { layers: hearts, frames: 250 } }, curtain, layer, ...glitter];
      if (layer.name === 'BtnPlay') return [{ ...call, x: layer.x!, y: layer.y! }, layer];
      return [layer];
    }),
    frames: 1,
  },
};
