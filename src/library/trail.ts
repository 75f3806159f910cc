// What hangs from a body, such as hair and skirts, swings after it and comes to rest again.
import type { ByFrame, Layer, Stop } from '../engine/symbol';
import { once } from '../engine/symbol';
import { placer, timeline } from '../engine/timeline';
import type { Pivot } from './motion';
import { move } from './motion';

export interface Hanging {
  /** Where it is fastened, from its own joint. */
  readonly at: Pivot;
  /** How far it turns when the body moves to the side, and how much it shortens when the body drops. */
  readonly turns?: number;
  readonly lifts?: number;
}

/** How strongly it is drawn back to rest, and how soon it settles. */
const [PULL, CALM] = [0.12, 0.74];
/** Frames at either end of a clip within which it is at rest, so that it meets the next clip. */
const SEAM = 4;
/** It may hang down further than it may fly up. */
const [LOWEST, HIGHEST] = [-0.2, 0.12];

/** The swing of what is fastened at a point of a body that moves so. */
function swing({ turns = 0, lifts = 0 }: Hanging, body: Layer): ByFrame<Stop> {
  const last = timeline({ layers: [body] }).total - 1;
  const at = placer(body);
  const path = Array.from({ length: last + 1 }, (_, frame) => {
    const { x, y, rotation } = at(frame);
    return { x, y, rotation };
  });
  const stops: { [frame: number]: Stop } = {};
  let [turn, spin, lift, rise] = [0, 0, 0, 0];
  for (let frame = 0; frame <= last; frame++) {
    const now = path[frame]!;
    const before = path[frame - 1] ?? now;
    spin = (spin - turn * PULL + (now.x - before.x) * turns - (now.rotation - before.rotation) * 0.5) * CALM;
    rise = (rise - lift * PULL + (now.y - before.y) * lifts) * CALM;
    turn += spin;
    lift = Math.min(HIGHEST, Math.max(LOWEST, lift + rise));
    const share = Math.min(1, frame / SEAM, (last - frame) / SEAM);
    stops[frame] = { rotation: turn * share, scaleY: 1 - lift * share, scaleX: 1 + lift * share * 0.4 };
  }
  return stops;
}

/** The layer with a swing of its own, on top of its motion. */
export const trailing = (layer: Layer, hanging: Hanging): Layer => ({
  ...layer,
  show: { layers: move([{ show: layer.show }], hanging.at, swing(hanging, layer)) },
  play: once(0),
});
