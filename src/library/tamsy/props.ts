// Small things in her hands and around her, that bodies, levels and thoughts share.
import type { ByFrame, ClipForm, Layer, Stop, Symbols } from '../../engine/symbol';
import { free, hitArea } from '../../engine/symbol';
import { during, towards } from '../motion';
import { pose } from '../pose';
import { asOne } from '../scripts';

/** Two hearts that rise one after the other, grow, and fade on their way. */
const rising = (from: number, sway: number): Layer => {
  const motion: ByFrame<Stop> = {
    [from]: { x: 0, y: 0, scaleX: 0.12, scaleY: 0.12, rotation: -20 * sway, alpha: 1, ease: 0.5 },
    [from + 24]: { x: -38 * sway, y: -60, scaleX: 0.42, scaleY: 0.42, rotation: 14 * sway, ease: 0 },
    [from + 46]: { x: -20 * sway, y: -130, scaleX: 0.5, scaleY: 0.5, rotation: -10 * sway },
    82: { x: -54 * sway, y: -230, scaleX: 0.36, scaleY: 0.36, rotation: 12 * sway, alpha: 0 },
  };
  return { show: '_107', play: during(from, 82, free), motion };
};

const burst: ClipForm = {
  frames: 1,
  layers: Array.from({ length: 15 }, (_, i) => {
    const angle = i * 24;
    const [far, long] = i % 2 ? [46, 0.42] : [56, 0.3];
    const { x, y } = towards(angle, far);
    return { show: '_128', x, y: y * 1.1, rotation: angle, scaleX: long, scaleY: 0.3 };
  }),
};

export const props: Symbols = {
  /** The soap bar, easy to hit. */
  zezodarizevidizu2: { layers: [...pose('zezodarizevidizu2'), { show: hitArea(-62, -60, 124, 100) }], scripts: { 0: asOne } },
  crown: { layers: [{ show: '_46' }], scripts: { 0: asOne } },
  doll_2: { layers: pose('doll-held'), scripts: { 0: asOne } },
  Heart001: { layers: [rising(0, 1), rising(10, 0.4)], frames: 83 },
  /** The pieces of a balloon that bursts. */
  dfffd: burst,
};
