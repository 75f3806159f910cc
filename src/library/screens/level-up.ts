// The panel that drops in at the end of a level.
import type { Symbols } from '../../engine/symbol';
import { pose } from '../pose';

export const levelUp: Symbols = {
  Levelup: {
    layers: [
      { show: 'Symbol1_1', name: 'alphaPatch', scaleX: 1.108, scaleY: 0.848, alpha: 0 },
      { show: 'Mcjb', name: 'mc', y: -550 },
    ],
    scripts: { 0: (clip) => clip.stop() },
  },
  Mcjb: { layers: pose('level-up'), frames: 1 },
};
