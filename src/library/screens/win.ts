// The win screen: the heroine turns pirouettes among her clapping friends.
import type { Layer, Symbols } from '../../engine/symbol';
import { free } from '../../engine/symbol';
import { during, there } from '../motion';
import { pose } from '../pose';
import { rest } from '../scripts';
import { pirouette } from '../tamsy/level4/pirouette';
import { withLinkBar } from './link-bar';
import { confetti, sparkles } from './sparkle';

const banner: Layer['show'] = {
  layers: [{ show: 'you_winNew', x: 104, y: 80, regX: 104, regY: 80, motion: there(14, { scaleX: 1.05, scaleY: 1.05 }) }],
  frames: 45,
};
const glitter = sparkles([
  [592, 98, 0.3],
  [752, 86, 0.36],
  [676, 74, 0.26],
  [606, 196, 0.22],
  [764, 176, 0.28],
]);

export const win: Symbols = {
  YouWinScreen: {
    layers: withLinkBar(pose('win', { you_winNew: { show: banner } })).flatMap((layer) => {
      if (layer.name === 'mia') return [confetti(36), layer];
      return layer.show === banner ? [layer, glitter] : [layer];
    }),
    frames: 1,
  },
  Mc_Babywin: {
    layers: pose('Mc_Babywin').flatMap((layer) =>
      layer.show === 'bodyBabydance'
        ? ['gfgfyouwin', 'bodyBabyclapingdressclipcopy2', 'bodyBabylaughdressclipcopy2'].map((show, i) => ({
            ...layer,
            show,
            play: during(i, i, free),
          }))
        : [layer],
    ),
    frames: 3,
    labels: { pose: 0 },
    scripts: { 0: rest },
  },
  gfgfyouwin: { layers: pirouette, frames: 53 }, // her pirouette
};
