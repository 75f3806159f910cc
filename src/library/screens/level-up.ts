// The panel that drops in at the end of a level.
import type { Layer, Symbols } from '../../engine/symbol';
import { pose } from '../pose';
import { rest } from '../scripts';
import { sparkles } from './sparkle';

const heading: Layer = {
  show: { text: 'Level Up!', size: 36, color: '#fff', align: 'center', arc: 600 },
  x: 401,
  y: 50,
  shadow: { color: '#b5304b', x: 0, y: 2, blur: 0 },
};

const glitter = sparkles([
  [258, 150, 0.4],
  [546, 176, 0.36],
  [300, 52, 0.24],
  [508, 50, 0.28],
  [246, 296, 0.3],
  [560, 290, 0.34],
]);

/**
 * The panel waits 550 units up and the patch is fully transparent. The clip rests on frame 0 and
 * moves neither, so they are to be brought in by their names. Heading and glitter go in just
 * before BtnHome, which therefore lies over them.
 */
export const levelUp: Symbols = {
  Levelup: {
    layers: [
      { show: 'Symbol1_1', name: 'alphaPatch', scaleX: 1.108, scaleY: 0.848, alpha: 0 },
      { show: 'Mcjb', name: 'mc', y: -550 },
    ],
    scripts: { 0: rest },
  },
  Mcjb: {
    layers: pose('level-up').flatMap((layer) => (layer.name === 'BtnHome' ? [heading, glitter, layer] : [layer])),
    frames: 1,
  },
};
