// How something glides from stop to stop: worked out once as curves, so that a tick only looks up a few numbers.
import type { ByFrame, Ease, Placement, Stop } from './symbol';

export type Field = keyof Placement;
export const FIELDS: readonly Field[] = ['x', 'y', 'scaleX', 'scaleY', 'rotation', 'skewX', 'skewY', 'regX', 'regY', 'alpha'];
export type Placed = Record<Field, number>;
export const neutral = (field: Field): number => (field === 'scaleX' || field === 'scaleY' || field === 'alpha' ? 1 : 0);
export const valueAt = (placement: Placement, field: Field): number => placement[field] ?? neutral(field);

/** Values that hold from their frame until the next one's. */
export class Steps<T> {
  readonly starts: readonly number[];
  readonly values: readonly T[];

  constructor(byFrame: ByFrame<T>) {
    this.starts = Object.keys(byFrame).map(Number);
    this.values = Object.values(byFrame);
  }

  /** The step in force at a frame; -1 before the first. */
  at(frame: number): number {
    let step = this.starts.length - 1;
    while (step >= 0 && this.starts[step]! > frame) step--;
    return step;
  }
}

export interface Way {
  readonly stops: Steps<Stop>;
  /** The fields that the stops key. */
  readonly keyed: readonly Field[];
  /** For each stop, four numbers a field: the curve from there to the next stop. */
  readonly curves: readonly (readonly number[])[];
  readonly ease: Ease;
}

/** The way along stops. What a stop leaves out is as before it, from `start` on; without a start, it is at rest. */
export function way(motion: ByFrame<Stop>, ease: Ease, start?: Placement): Way {
  const stops = new Steps(motion);
  const keyed = FIELDS.filter((field) =>
    stops.values.some((stop) => stop[field] !== undefined || (stop.along && (field === 'x' || field === 'y'))),
  );
  const curves = stops.starts.map((): number[] => []);
  for (const field of keyed) {
    let last = valueAt(start ?? {}, field);
    const values = stops.values.map((stop) => {
      const value = stop[field] ?? (start ? last : neutral(field));
      last = value;
      return value;
    });
    bend(curves, stops, values, ease);
  }
  return { stops, keyed, curves, ease };
}

/** Adds the curves of one field, from stop to stop. */
function bend(curves: readonly number[][], { starts, values: stops }: Steps<Stop>, values: readonly number[], general: Ease): void {
  const easeAt = (i: number): Ease => (i < 0 || i + 1 >= stops.length ? 'hold' : (stops[i]!.ease ?? general));
  const change = (i: number): number => (easeAt(i) === 'hold' ? 0 : values[i + 1]! - values[i]!);
  const frames = (i: number): number => starts[i + 1]! - starts[i]!;

  /** The speed at a stop, where a soft way meets what lies on its other side: none where the value turns back or rests. */
  const passing = (i: number): number => {
    const [before, after] = [change(i - 1), change(i)];
    if (before * after <= 0) return 0;
    const [coming, going] = [before / frames(i - 1), after / frames(i)];
    const [last, next] = [easeAt(i - 1), easeAt(i)];
    if (typeof last === 'number') return slower(coming * (1 - last), 3 * going);
    if (typeof next === 'number') return slower(going * (1 + next), 3 * coming);
    const [long, short] = [2 * frames(i) + frames(i - 1), frames(i) + 2 * frames(i - 1)];
    return (long + short) / (long / coming + short / going);
  };

  stops.forEach((_, i) => {
    const ease = easeAt(i);
    const way = change(i);
    const [out, into] =
      typeof ease === 'number' ? [way * (1 + ease), way * (1 - ease)] : way ? [passing(i) * frames(i), passing(i + 1) * frames(i)] : [0, 0];
    curves[i]!.push(values[i]!, out, 3 * way - 2 * out - into, out + into - 2 * way);
  });
}

/** Of two speeds in the same direction. */
const slower = (one: number, other: number): number => (Math.abs(one) < Math.abs(other) ? one : other);

/** Puts something where its way has it at a frame. Only what the way keys is set, so that what code has set on the rest stays. */
export function place(placed: Placed, { stops, keyed, curves, ease: general }: Way, frame: number): void {
  const step = Math.max(0, stops.at(frame));
  const curve = curves[step]!;
  const start = stops.starts[step]!;
  const t = frame > start && step + 1 < curves.length ? (frame - start) / (stops.starts[step + 1]! - start) : 0;
  for (let i = 0, k = 0; i < keyed.length; i++, k += 4) {
    placed[keyed[i]!] = curve[k]! + t * (curve[k + 1]! + t * (curve[k + 2]! + t * curve[k + 3]!));
  }
  const { along, ease = general } = stops.values[step]!;
  if (along) follow(placed, along, ease === 'hold' ? 0 : ease === 'soft' ? t * t * (3 - 2 * t) : t + ease * t * (1 - t));
}

function follow(placed: Placed, along: readonly number[], progress: number): void {
  const curves = (along.length - 2) / 4;
  const curve = Math.min(curves - 1, Math.floor(progress * curves));
  const t = progress * curves - curve;
  const i = curve * 4;
  const bend = (k: number) => (1 - t) * (1 - t) * along[k]! + 2 * t * (1 - t) * along[k + 2]! + t * t * along[k + 4]!;
  placed.x = bend(i);
  placed.y = bend(i + 1);
}
