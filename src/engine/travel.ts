// Lets a figure travel on from the pose in which it was cut short into what it does next, so that nothing jumps.
import type { Clip } from './clip';
import type { Matrix } from './part';
import { applied, inverted, within } from './part';

/** How long the old pose takes to wear off, and at most, for who stands up. */
const TICKS = [8, 16] as const;
const FIELDS = ['x', 'y', 'scaleX', 'scaleY', 'rotation'] as const;
const MATRIX = [0, 1, 2, 3, 4, 5] as const;
const DEGREES = 180 / Math.PI;

/** Those of a part, or of the matrix by which a body carries its parts. */
export type Numbers = { [key: string | number]: number };
export interface Joint {
  readonly numbers: Numbers;
  /** The point of its own about which it turns. */
  readonly pivot: readonly [x: number, y: number];
  /** The coordinates in which they count, as seen from around the clip that shows the figure. */
  readonly frame: Matrix;
  /** It turns on a body that carries it, and goes nowhere by itself. */
  readonly isFastened?: boolean;
}
interface Stand {
  readonly values: readonly number[];
  readonly frame: Matrix;
}
/** How a figure's joints stand, by name. */
export type Posture = ReadonlyMap<string, Stand>;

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
    [...clip.joints()].map(([name, { numbers, frame }]) => [name, { values: keysOf(numbers).map((key) => numbers[key]!), frame }]),
  );
}

const isMatrix = (numbers: Numbers | Matrix): numbers is Matrix => Array.isArray(numbers);
const keysOf = (numbers: Numbers): readonly (string | number)[] => (isMatrix(numbers) ? MATRIX : FIELDS);

/** Seen the other way round. */
const isTurned = ([a, b, c, d]: Matrix): boolean => a * d < b * c;

/** From one frame's coordinates to another's. */
function between(from: Matrix, to: Matrix): Matrix {
  const [x, y] = inverted(to, from[4], from[5]);
  const [rightX, rightY] = inverted(to, from[4] + from[0], from[5] + from[1]);
  const [downX, downY] = inverted(to, from[4] + from[2], from[5] + from[3]);
  return [rightX - x, rightY - y, downX - x, downY - y, x, y];
}

/** The numbers with which a joint stands as another one did. None for who has turned round: she would grow flat on the way, and vanish. */
function asBefore({ numbers, frame, isFastened }: Joint, { values, frame: old }: Stand): readonly number[] | undefined {
  const way = between(old, frame);
  if (isMatrix(numbers)) {
    const matrix = within([...values] as Matrix, way);
    return isTurned(matrix) === isTurned(numbers) ? matrix : undefined;
  }
  if (isTurned(way)) return undefined;
  const [x, y, scaleX, scaleY, rotation] = values as [number, number, number, number, number];
  const size = Math.hypot(way[0], way[1]);
  const turn = rotation + Math.atan2(way[1], way[0]) * DEGREES;
  // A turn of the same look may count more or fewer rounds.
  const rounds = Math.round((turn - numbers.rotation!) / 360);
  const place = isFastened ? [numbers.x!, numbers.y!] : applied(way, x, y);
  return [...place, scaleX * size, scaleY * size, turn - 360 * rounds];
}

/** The figure of a clip, which shows the first frame of what comes next, sets out from an earlier posture. */
export function travel(from: Posture, clip: Clip): void {
  const drifts: Drift[] = [];
  let far = 0;
  for (const [name, joint] of clip.joints()) {
    const known = from.get(name);
    const before = known && asBefore(joint, known);
    if (!before) continue;
    const { numbers, pivot } = joint;
    if (isMatrix(numbers)) {
      const [[x, y], [toX, toY]] = [applied(before as Matrix, ...pivot), applied(numbers, ...pivot)];
      far = Math.max(far, Math.hypot(toX - x, toY - y));
    }
    keysOf(numbers).forEach((key, i) => {
      const own = numbers[key]!;
      const set = before[i]!;
      if (!(Math.abs(set - own) > 1e-3)) return;
      // At once, so that what hangs from it is not sent back as well.
      numbers[key] = set;
      drifts.push({ numbers, key, off: set - own, own, set });
    });
  }
  if (drifts.length) travels.push({ clip, drifts, ticks: Math.min(Math.max(TICKS[0], far / 6), TICKS[1]), age: 0 });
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
