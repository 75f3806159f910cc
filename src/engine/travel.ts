// Lets a figure travel on from the pose in which it was cut short into what it does next, so that nothing jumps.
import type { Clip } from './clip';
import type { Matrix } from './part';
import { inverted, within } from './part';

/** How long the old pose takes to wear off, and at most, for who stands up. */
const TICKS = [8, 16] as const;
const FIELDS = ['x', 'y', 'scaleX', 'scaleY', 'rotation'] as const;
const MATRIX = [0, 1, 2, 3, 4, 5] as const;

/** Those of a part, or of the matrix by which a body carries its parts. */
export type Numbers = { [key: string | number]: number };
export interface Joint {
  readonly numbers: Numbers;
  /** From the clip that it belongs to out to the one that shows the figure. */
  readonly outside: Matrix;
}
/** The numbers of a figure's joints, by name. */
export type Posture = ReadonlyMap<string, readonly number[]>;

/** One number of a joint, which is off by what is left of the old pose. */
interface Drift {
  readonly numbers: Numbers;
  readonly key: string | number;
  readonly off: number;
  /** What its own motion wants, and what it was set to instead. */
  own: number;
  set: number;
}

interface Travel {
  readonly clip: Clip;
  readonly drifts: readonly Drift[];
  readonly ticks: number;
  age: number;
}

let travels: Travel[] = [];

export function posture(clip: Clip): Posture {
  // On its way it has moved in this tick already, but not travelled.
  for (const one of travels) if (one.clip === clip) apply(one);
  return new Map(
    [...clip.joints()].map(([name, { numbers, outside }]) => [
      name,
      isMatrix(numbers) ? within([...numbers] as Matrix, outside) : FIELDS.map((field) => numbers[field]!),
    ]),
  );
}

const isMatrix = (numbers: Numbers | Matrix): numbers is Matrix => Array.isArray(numbers);

/** Seen the other way round. */
const isTurned = ([a, b, c, d]: readonly number[]): boolean => a! * d! < b! * c!;

/** A matrix of the clip that shows the figure as one of a clip in it. */
function inside([a, b, c, d, e, f]: readonly number[], outside: Matrix): Matrix {
  const [x, y] = inverted(outside, e!, f!);
  const [rightX, rightY] = inverted(outside, e! + a!, f! + b!);
  const [downX, downY] = inverted(outside, e! + c!, f! + d!);
  return [rightX - x, rightY - y, downX - x, downY - y, x, y];
}

/** The figure of a clip, which shows the first frame of what comes next, sets out from an earlier posture. */
export function travel(from: Posture, clip: Clip): void {
  const drifts: Drift[] = [];
  let far = 0;
  for (const [name, { numbers, outside }] of clip.joints()) {
    const known = from.get(name);
    if (!known) continue;
    const [keys, before] = isMatrix(numbers) ? [MATRIX, inside(known, outside)] : [FIELDS, known];
    // Who turns round would grow flat on the way, and vanish.
    if (isMatrix(numbers) && isTurned(numbers) !== isTurned(before)) continue;
    keys.forEach((key, i) => {
      const own = (numbers as Numbers)[key]!;
      const off = before[i]! - own;
      if (!(Math.abs(off) > 1e-3)) return;
      drifts.push({ numbers, key, off, own, set: own });
      if (isMatrix(numbers)) far = Math.max(far, Math.abs(off));
    });
  }
  if (!drifts.length) return;
  const begun = { clip, drifts, ticks: Math.min(Math.max(TICKS[0], far / 6), TICKS[1]), age: 0 };
  travels.push(begun);
  apply(begun);
}

/** Ends the travel of a clip that is about to show something else. */
export function arrive(clip: Clip): void {
  for (const old of travels) {
    if (old.clip !== clip) continue;
    old.age = old.ticks;
    apply(old);
  }
  travels = travels.filter((old) => old.clip !== clip);
}

/** One tick further, after all clips have moved. */
export function travelOn(): void {
  if (!travels.length) return;
  for (const one of travels) {
    one.age++;
    apply(one);
  }
  travels = travels.filter(({ age, ticks }) => age < ticks);
}

function apply({ drifts, age, ticks }: Travel): void {
  const way = Math.min(1, age / ticks);
  const left = (1 - way) * (1 - way) * (1 + 2 * way);
  for (const drift of drifts) {
    const now = drift.numbers[drift.key]!;
    if (now !== drift.set) drift.own = now;
    drift.set = drift.own + drift.off * left;
    drift.numbers[drift.key] = drift.set;
  }
}
