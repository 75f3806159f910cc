// How thought pictures move. The sheet `thoughts.svg` draws them, and names the parts that take part.
import type { ByFrame, ClipForm, Layer, Stop } from '../../engine/symbol';
import { placementAt } from '../../engine/timeline';
import type { Edits } from '../pose';
import { pose } from '../pose';

const SET_OUT = 18;
const ARRIVE = 36;
const LEAVE = 72;
const ROUND = 84;

/** A little leap for joy when something arrives. */
const joy = (scale: number): ByFrame<Stop> => ({
  0: {},
  [ARRIVE]: { scaleY: scale, ease: 0.5 },
  [ARRIVE + 3]: { scaleY: scale * 0.94, ease: 0.5 },
  [ARRIVE + 7]: { scaleY: scale * 1.05, ease: -0.5 },
  [ARRIVE + 12]: { scaleY: scale },
});

/** The arrow nudges the way it points. */
function beckon({ x = 0, scaleX = 1 }: Layer): ByFrame<Stop> {
  const ahead: Stop = { x: x + 6 * Math.sign(scaleX), ease: -0.6 };
  return { 0: { x, ease: 0.6 }, 6: ahead, 12: { x, ease: 0.6 }, 18: ahead, 24: { x } };
}

/**
 * Something goes where it belongs, over and over. The pose shows it twice: `from` where it is taken, `to` where it belongs.
 * Whoever gets it is called `her`.
 */
export function carried(id: string, edits: Edits = {}): ClipForm {
  const layers = pose(id, edits);
  const place = (name: string) => placementAt(layers.find((layer) => layer.name === name)!, 0);
  const from = place('from');
  const to = place('to');
  const top = Math.min(from.y, to.y) - 40;
  const flight: ByFrame<Stop> = {
    0: { ...from },
    [SET_OUT - 6]: { ease: 0.5 },
    [SET_OUT - 2]: { scaleY: from.scaleY * 0.9, ease: 0.5 },
    [SET_OUT]: { ...from, along: [from.x, from.y, (from.x + to.x) / 2, top, to.x, to.y], ease: -0.3 },
    [ARRIVE]: { ...to },
    [LEAVE]: {},
    [LEAVE + 6]: { alpha: 0, ease: 'hold' },
    [LEAVE + 7]: { ...from, scaleX: from.scaleX * 0.3, scaleY: from.scaleY * 0.3, ease: 0.8 },
    [ROUND - 1]: { ...from },
  };
  return {
    layers: layers.flatMap((layer): Layer[] => {
      if (layer.name === 'from') return [];
      if (layer.name === 'to') return [{ ...layer, motion: flight }];
      if (layer.name === 'her') return [{ ...layer, motion: joy(layer.scaleY ?? 1) }];
      return [layer.show === 'thought-arrow' ? { ...layer, motion: beckon(layer) } : layer];
    }),
    frames: ROUND,
  };
}

/** Something happens at a frame, and what the pose calls `flung` flies out from there to its place and fades. */
export function burst(id: string, at: number, from: readonly [x: number, y: number], edits: Edits): ClipForm {
  const flying = (layer: Layer): Layer => {
    const { x = 0, y = 0, scaleX = 1, scaleY = 1 } = layer;
    const motion: ByFrame<Stop> = {
      0: { alpha: 0, ease: 'hold' },
      [at]: { x: from[0], y: from[1], scaleX: scaleX * 0.3, scaleY: scaleY * 0.3, alpha: 1, ease: 0.8 },
      [at + 11]: { x, y, scaleX, scaleY },
      [at + 20]: { y: y + 6, alpha: 0 },
    };
    return { ...layer, motion };
  };
  return { layers: pose(id, edits).map((layer) => (layer.name === 'flung' ? flying(layer) : layer)), frames: at + 28 };
}
