// Lets a figure travel on from the pose in which it was cut short into what it does next, so that nothing jumps.
import type { Clip } from './clip';

/** How long the old pose takes to wear off. */
const TICKS = 8;
const FIELDS = ['x', 'y', 'scaleX', 'scaleY', 'rotation'] as const;
const MATRIX = [0, 1, 2, 3, 4, 5] as const;

/** A part, or the matrix by which a body carries its parts. */
export type Joint = { [key: string | number]: number };
/** The numbers of a figure's joints, by name. */
export type Posture = ReadonlyMap<string, readonly number[]>;

/** One number of a joint, which is off by what is left of the old pose. */
interface Drift {
  readonly joint: Joint;
  readonly key: string | number;
  readonly off: number;
  /** What its own motion wants, and what it was set to instead. */
  own: number;
  set: number;
}

interface Travel {
  readonly clip: Clip;
  readonly drifts: readonly Drift[];
  age: number;
}

let travels: Travel[] = [];

const keysOf = (joint: Joint): readonly (string | number)[] => (Array.isArray(joint) ? MATRIX : FIELDS);

export function posture(clip: Clip): Posture {
  // On its way it has moved in this tick already, but not travelled.
  for (const one of travels) if (one.clip === clip) apply(one);
  return new Map([...clip.joints()].map(([name, joint]) => [name, keysOf(joint).map((key) => joint[key]!)]));
}

/** The figure of a clip, which shows the first frame of what comes next, sets out from an earlier posture. */
export function travel(from: Posture, clip: Clip): void {
  const drifts: Drift[] = [];
  for (const [name, joint] of clip.joints()) {
    const before = from.get(name);
    keysOf(joint).forEach((key, i) => {
      const own = joint[key]!;
      const off = before ? before[i]! - own : 0;
      if (Math.abs(off) > 1e-3) drifts.push({ joint, key, off, own, set: own });
    });
  }
  if (!drifts.length) return;
  const begun = { clip, drifts, age: 0 };
  travels.push(begun);
  apply(begun);
}

/** Ends the travel of a clip that is about to show something else. */
export function arrive(clip: Clip): void {
  for (const old of travels) {
    if (old.clip !== clip) continue;
    old.age = TICKS;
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
  travels = travels.filter(({ age }) => age < TICKS);
}

function apply({ drifts, age }: Travel): void {
  const way = age / TICKS;
  const left = (1 - way) * (1 - way) * (1 + 2 * way);
  for (const drift of drifts) {
    const now = drift.joint[drift.key]!;
    if (now !== drift.set) drift.own = now;
    drift.set = drift.own + drift.off * left;
    drift.joint[drift.key] = drift.set;
  }
}
