// What hangs from a body, such as hair and skirts, swings after it and comes to rest again.
import type { ByFrame, Layer, Stop } from '../../engine/symbol';
import { once } from '../../engine/symbol';
import { placer, timeline } from '../../engine/timeline';
import type { Placed } from '../../engine/way';
import type { Pivot } from '../motion';
import { eachFrame, move } from '../motion';

export interface Hanging {
  /** Where it is fastened, from its own joint. */
  readonly at: Pivot;
  /** How far it turns when the body moves to the side, and how much it shortens when the body drops. */
  readonly turns?: number;
  readonly lifts?: number;
}

/** How a layer's child stands on each frame, also by what carries it along. */
export function track(layer: Layer, frames: number): Placed[] {
  const at = placer(layer);
  return Array.from({ length: frames }, (_, frame) => ({ ...at(frame) }));
}

/** The way of something on a spring, on which `pushes` act frame by frame; `pull` draws it back to rest. */
export function onSpring(
  pushes: readonly number[],
  pull: number,
  [least, most]: readonly [number, number] = [-Infinity, Infinity],
): number[] {
  let [at, speed] = [0, 0];
  return pushes.map((push) => {
    speed = 0.74 * speed - pull * at + push;
    at = Math.min(most, Math.max(least, at + speed));
    return at;
  });
}

/** How strongly it is drawn back to rest, and how strongly the body pushes it. */
const [PULL, PUSH] = [0.0888, 0.74];
/** Frames at either end of a clip within which it is at rest, so that it meets the next clip. */
const SEAM = 4;
/** It may hang down further than it may fly up. */
const LIFT = [-0.2, 0.12] as const;

/** The swing of what is fastened at a point of a body that moves so. */
function swing({ turns = 0, lifts = 0 }: Hanging, body: Layer): ByFrame<Stop> {
  const last = timeline({ layers: [body] }).total - 1;
  const path = track(body, last + 1);
  const steps = (read: (placed: Placed) => number) => path.map((now, frame) => read(now) - read(path[frame - 1] ?? now));
  const turn = onSpring(
    steps(({ x, rotation }) => PUSH * (x * turns - rotation * 0.5)),
    PULL,
  );
  const lift = onSpring(
    steps(({ y }) => PUSH * y * lifts),
    PULL,
    LIFT,
  );
  return eachFrame(last + 1, (frame) => {
    const share = Math.min(1, frame / SEAM, (last - frame) / SEAM);
    return { rotation: turn[frame]! * share, scaleY: 1 - lift[frame]! * share, scaleX: 1 + lift[frame]! * share * 0.4 };
  });
}

/** The layer with a swing of its own, on top of its motion. */
export const trailing = (layer: Layer, hanging: Hanging): Layer => ({
  ...layer,
  show: { layers: move([{ show: layer.show }], hanging.at, swing(hanging, layer)) },
  play: once(0),
});
