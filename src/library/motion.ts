// Motions over layers: a few parts that move as one, and stretches of frames on which something shows.
import type { Matrix } from '../engine/part';
import { matrixInto } from '../engine/part';
import type { ByFrame, Layer, Placement, Play, Stop } from '../engine/symbol';
import { off } from '../engine/symbol';
import type { Field, Placed } from '../engine/timeline';
import { neutral, placer } from '../engine/timeline';

/** Shows as `play` from one frame to another, both included, and not at all before and after. */
export function during(from: number, to: number, play: Play): ByFrame<Play> {
  const shown = { [from]: play, [to + 1]: off };
  return from > 0 ? { 0: off, ...shown } : shown;
}

export type Pivot = readonly [x: number, y: number];

/** One value for all frames, or values by the frame from which they hold. */
export function byFrame<T>(value: T | ByFrame<T>): ByFrame<T> {
  const isTable = typeof value === 'object' && value !== null && /^\d+$/.test(Object.keys(value)[0] ?? '') && !Array.isArray(value);
  return isTable ? (value as ByFrame<T>) : { 0: value as T };
}

/** The point that lies so far from the origin; 0 degrees lead to the right, 90 down. */
export function towards(degrees: number, far: number): { x: number; y: number } {
  const angle = (degrees * Math.PI) / 180;
  return { x: Math.cos(angle) * far, y: Math.sin(angle) * far };
}

export type Shown = readonly [symbol: string, play: Play];

/** One layer for each symbol that shows at that place, in turn. */
export function shown<T>(at: Layer, values: ByFrame<T>, read: (value: T) => Shown): Layer[] {
  const turns = Object.entries(values).map(([frame, value]) => [frame, read(value)] as const);
  const symbols = new Set(turns.map(([, [symbol]]) => symbol));
  return [...symbols].map((show) => ({
    ...at,
    show,
    play: Object.fromEntries(turns.map(([frame, [symbol, play]]) => [frame, symbol === show ? play : off])),
  }));
}

/**
 * Moves layers as one body about a pivot. The stops tell how far the body is from its rest: a shift (x, y), a turn,
 * a stretch, a factor for the opacity. Layers that move by themselves keep doing so, carried along.
 * A motion is worked out when its clip is first played: the game has thousands, and a child meets them one by one.
 */
export function move(layers: readonly Layer[], [x, y]: Pivot, stops: ByFrame<Stop>): Layer[] {
  let body: Layer | undefined;
  return layers.map((layer) => {
    let motion: ByFrame<Stop> | undefined;
    return {
      ...layer,
      get motion() {
        body ??= { show: '', x, y, regX: x, regY: y, motion: shifted(stops, [x, y]) };
        motion ??= carried(layer, body);
        return motion;
      },
    };
  });
}

/** The motion of a layer that goes along with a body. */
function carried(layer: Layer, body: Layer): ByFrame<Stop> {
  const bodyAt = placer(body);
  const ownAt = placer(layer);
  const motion: { [frame: number]: Stop } = {};
  let turn = ownAt(0).rotation;
  for (const frame of keys(body.motion!, layer.motion ?? {})) {
    const group = bodyAt(frame);
    const own = ownAt(frame);
    const placed: Stop = composed(group, own, turn);
    turn = placed.rotation!;
    placed.alpha = group.alpha * own.alpha;
    const ease = body.motion![frame]?.ease ?? layer.motion?.[frame]?.ease;
    if (ease !== undefined) placed.ease = ease;
    motion[frame] = placed;
  }
  return motion;
}

const matrixOf = (placed: Placed): Matrix => matrixInto([1, 0, 0, 1, 0, 0], placed);

/** A placement inside a moved body, as one placement outside it; its turn is the nearest to `turn`, so that a motion never whirls round. */
function composed(body: Placed, inner: Placed, turn: number): Placement {
  const [g, h, i, j, k, l] = matrixOf(inner);
  const [a, b, c, d, e, f] = matrixOf(body);
  const x: [number, number] = [a * g + c * h, b * g + d * h];
  const y: [number, number] = [a * i + c * j, b * i + d * j];
  const side = inner.scaleX < 0 ? -1 : 1;
  const near = (angle: number, to: number) => angle + 360 * Math.round((to - angle) / 360);
  const rotation = near((Math.atan2(x[1] * side, x[0] * side) * 180) / Math.PI, turn);
  const down = near((Math.atan2(-y[0], y[1]) * 180) / Math.PI, rotation);
  return {
    x: a * k + c * l + e + x[0] * inner.regX + y[0] * inner.regY,
    y: b * k + d * l + f + x[1] * inner.regX + y[1] * inner.regY,
    rotation,
    skewX: down - rotation,
    skewY: 0,
    scaleX: Math.hypot(...x) * side,
    scaleY: Math.hypot(...y),
  };
}

const shifted = (stops: ByFrame<Stop>, [x, y]: Pivot): ByFrame<Stop> =>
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

/**
 * From rest to a peak and back, in `half` frames each way and softly at both ends, with a frame at rest before it begins anew.
 * In a longer clip it goes on like that until frame `end`.
 */
export function there(half: number, peak: Placement, end = 2 * half): ByFrame<Stop> {
  const at = (share: number): Stop =>
    Object.fromEntries(
      Object.entries(peak).map(([field, value]) => {
        const rest = neutral(field as Field);
        return [field, rest + (value - rest) * share];
      }),
    );
  const stops: { [frame: number]: Stop } = {};
  let start = 0;
  for (; start < end; start += 2 * half) {
    stops[start] = { ...at(0), ease: -1 };
    stops[start + Math.floor(half / 2)] = { ...at(0.5), ease: 1 };
    stops[start + half] = { ...at(1), ease: -1 };
    stops[start + half + Math.ceil(half / 2)] = { ...at(0.5), ease: 1 };
  }
  stops[start] = at(0);
  return stops;
}
