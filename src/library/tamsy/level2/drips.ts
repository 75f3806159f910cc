// Level 2: water on her as she comes out from under the shower. It drips for a while; what is left stays until the towel wipes it off.
import type { ByFrame, ClipForm, Layer, Stop, Symbols } from '../../../engine/symbol';
import { hitArea, off, once } from '../../../engine/symbol';
import { pose } from '../../pose';
import { asOne, rest } from '../../scripts';

/** Falls straight down from a tip of her hair. */
const falling: ByFrame<Stop> = {
  0: { scaleX: 0.7, scaleY: 0.7, alpha: 0.9 },
  10: { scaleX: 1, scaleY: 1.1, ease: -0.9 },
  28: { y: 60, scaleX: 0.7, scaleY: 1.4, alpha: 0.5 },
};
/** Runs down along a strand, and stops there. */
const running: ByFrame<Stop> = {
  0: { alpha: 0.5 },
  12: { along: [0, 0, 10, 12, 8, 30, 6, 46, 14, 66], alpha: 0.9 },
  40: { alpha: 0.5 },
};

const lying = pose('wet-heroine');
/** What hangs in her hair, and what shines on it. */
const hanging = lying.filter(({ name }) => name?.startsWith('drop'));
const shine = lying.filter(({ show }) => show === 'water041copy');

const overlay: ClipForm = {
  layers: [...shine, { show: 'waterdrop' }, { show: hitArea(-104, -196, 208, 116) }],
  frames: 1,
  scripts: { 0: asOne },
};

export const drips: Symbols = {
  /** Her head with wet hair. */
  Babyface1ponywatercopy2: { layers: pose('Babyface1ponywatercopy2'), frames: 10 },
  water1: overlay,
  water1copyddd: overlay,
  waterdrop: {
    layers: [
      ...hanging,
      ...[-100, 104].map((x): Layer => ({ show: 'dropanimationcopy', x, y: 20, play: once(0) })),
      ...[-1, 1].map((side): Layer => ({ show: 'dropanimation', x: 78 * side, y: -140, scaleX: side, play: once(0) })),
    ],
    frames: 41,
    scripts: { 40: rest },
  },
  dropanimationcopy: { layers: [{ show: 'Symbol53', motion: falling, play: { 0: { mode: 'free' }, 29: off } }], frames: 30 },
  dropanimation: { layers: [{ show: 'Symbol53', motion: running, play: { 0: { mode: 'free' }, 41: off } }], frames: 42 },
};
