// The title screen: the heroine and her dog on a little stage, and sparkles all around.
import type { Layer, Symbols } from '../../engine/symbol';
import { there } from '../motion';
import { pose } from '../pose';
import { withLinkBar } from './link-bar';
import { sparkles } from './sparkle';

/** The title rocks gently about its middle. */
const title: Layer['show'] = {
  layers: [{ show: 'TITEL', x: 228, y: 78, regX: 228, regY: 78, motion: there(50, { rotation: 1.6, scaleX: 1.025, scaleY: 1.025 }) }],
};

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
  { show: 'starwin', x: 242.5, y: 99.3, scaleX: 1.288, scaleY: 1.288 },
];

export const titleScreen: Symbols = {
  Welcome: {
    layers: withLinkBar(pose('title', { TITEL: { show: title } })).flatMap((layer) =>
      layer.show === title ? [layer, ...glitter] : [layer],
    ),
    frames: 1,
  },
};
