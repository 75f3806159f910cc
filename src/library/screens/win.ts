// The win screen: the heroine turns pirouettes among her clapping friends.
import type { Layer, Symbols } from '../../engine/symbol';
import { states } from '../figure/states';
import { there } from '../motion';
import { pose } from '../pose';
import { pirouette } from '../tamsy/level4/pirouette';
import { withLinkBar } from './link-bar';
import { confetti, sparkles } from './sparkle';

/**
 * Kept as one object, since the screen below finds its layer by comparing with it.
 */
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

/**
 * Both results belong together: `bodies` takes the place of the dancing body's layer, and `top`
 * makes the clip from the layers that come out.
 */
const { top, bodies } = states([
  ['pose', 'gfgfyouwin'],
  ['', 'bodyBabyclapingdressclipcopy2'],
  ['', 'bodyBabylaughdressclipcopy2'],
]);

export const win: Symbols = {
  YouWinScreen: {
    layers: withLinkBar(pose('win', { you_winNew: { show: banner } })).flatMap((layer) => {
      // Later layers lie in front, so the paper falls behind this one but over those before it.
      if (layer.name === 'mia') return [confetti(36), layer];
      // This compares identity: an equal copy of the banner would not match, and the glitter would
      // be missing.
      return layer.show === banner ? [layer, glitter] : [layer];
    }),
    frames: 1,
  },
  Mc_Babywin: top(pose('Mc_Babywin').flatMap((layer) => (layer.show === 'bodyBabydance' ? bodies(layer) : [layer]))),
  gfgfyouwin: { layers: pirouette, frames: 53 }, // her pirouette
};
