// Motions over layers: a few parts that move as one, and stretches of frames on which something shows.
import type { Matrix } from '../engine/part';
import type { ByFrame, Layer, Placement, Play, Stop } from '../engine/symbol';
import { off } from '../engine/symbol';
import { composed, matrixOf, placementAt } from '../engine/timeline';

/** Shows as `play` from one frame to another, both included, and not at all before and after. */
export function during(from: number, to: number, play: Play): ByFrame<Play> {
  const shown = { [from]: play, [to + 1]: off };
  return from > 0 ? { 0: off, ...shown } : shown;
}

/** One value for all frames, or values by the frame from which they hold. */
export function byFrame<T>(value: T | ByFrame<T>): ByFrame<T> {
  const isTable = typeof value === 'object' && value !== null && /^\d+$/.test(Object.keys(value)[0] ?? '') && !Array.isArray(value);
  return isTable ? (value as ByFrame<T>) : { 0: value as T };
}

/**
 * Moves layers as one body about a pivot. The stops tell how far the body is from its rest: a shift (x, y), a turn,
 * a stretch, a factor for the opacity. Layers that move by themselves keep doing so, carried along.
 */
export function move(layers: readonly Layer[], pivot: readonly [x: number, y: number], stops: ByFrame<Stop>): Layer[] {
  const body: Layer = { show: '', x: pivot[0], y: pivot[1], regX: pivot[0], regY: pivot[1], motion: shifted(stops, pivot) };
  return layers.map((layer) => {
    const frames = keys(body.motion!, layer.motion ?? {});
    const motion: { [frame: number]: Stop } = {};
    let turn = placementAt(layer, 0).rotation;
    for (const frame of frames) {
      const group = placementAt(body, frame);
      const own = placementAt(layer, frame);
      const placed = composed(matrixOf(group) as Matrix, own, turn);
      turn = placed.rotation!;
      const ease = body.motion?.[frame]?.ease ?? layer.motion?.[frame]?.ease;
      motion[frame] = { ...placed, alpha: group.alpha * own.alpha, ...(ease !== undefined && { ease }) };
    }
    return { ...layer, motion };
  });
}

const shifted = (stops: ByFrame<Stop>, [x, y]: readonly [number, number]): ByFrame<Stop> =>
  Object.fromEntries(
    Object.entries(stops).map(([frame, stop]) => [
      frame,
      { rotation: 0, skewX: 0, skewY: 0, scaleX: 1, scaleY: 1, alpha: 1, ...stop, x: x + (stop.x ?? 0), y: y + (stop.y ?? 0) },
    ]),
  );

/** All frames at which one of the motions turns; a motion that jumps gets a stop on the frame before too. */
function keys(...motions: readonly ByFrame<Stop>[]): number[] {
  const frames = new Set<number>([0]);
  for (const motion of motions) {
    const starts = Object.keys(motion).map(Number);
    starts.forEach((start, i) => {
      frames.add(start);
      const next = starts[i + 1];
      if (motion[start]?.ease === 'hold' && next !== undefined) frames.add(next - 1);
    });
  }
  return [...frames].sort((a, b) => a - b);
}

/** From rest to a peak and back, in `half` frames each way and softly at both ends, with a frame at rest before it begins anew. */
export function there(half: number, peak: Placement): ByFrame<Stop> {
  const middle = Object.fromEntries(
    Object.entries(peak).map(([field, value]) => [field, /^scale|^alpha$/.test(field) ? (1 + value) / 2 : value / 2]),
  );
  const quarter = half / 2;
  return {
    0: { ease: -1 },
    [Math.floor(quarter)]: { ...middle, ease: 1 },
    [half]: { ...peak, ease: -1 },
    [half + Math.ceil(quarter)]: { ...middle, ease: 1 },
    [2 * half]: {},
  };
}
