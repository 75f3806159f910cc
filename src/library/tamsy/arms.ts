// Her arms: tell where a hand goes, and shoulder, elbow and hand follow, joined at every frame.
import type { ByFrame, Layer, Stop } from '../../engine/symbol';
import { once, single } from '../../engine/symbol';
import { byFrame } from '../motion';

/**
 * Where the wrist is: y down from the middle of her body's coordinates, x outward to the arm's own side, so that one gesture
 * serves both arms. The hand bends inward against the forearm by `bend` degrees.
 */
export interface Reach {
  readonly x: number;
  readonly y: number;
  readonly bend?: number;
  readonly ease?: number | 'hold';
}

export interface Arm {
  readonly reach: Reach | ByFrame<Reach>;
  /** The frame of the hand table; the resting hand if not given. */
  readonly hand?: number | ByFrame<number>;
}

/** Hanging at her side. */
export const hanging: Arm = { reach: { x: 50, y: 92 } };

export type Side = 'left' | 'right';

const SHOULDER = { x: 33, y: 31.3 };
const UPPER = 34;
const FOREARM = 30;
/** The joints of the tables for forearm and hand. */
const ELBOW = { regX: 0, regY: -26.8 };
const WRIST = { regX: 6.2, regY: -14.3 };

/** Above this a hand is at her face and lies before it. */
const CHIN = 34;

const DEGREES = 180 / Math.PI;
/** The turn that points a limb, which hangs down by itself, along a direction. */
const turnTo = (x: number, y: number): number => Math.atan2(-x, y) * DEGREES;

/** The turns of shoulder and elbow that bring the wrist of her arm on the right to a point, or as near as the arm is long. */
function bent({ x, y }: Reach): [shoulder: number, elbow: number] {
  const [toX, toY] = [x - SHOULDER.x, y - SHOULDER.y];
  const distance = Math.hypot(toX, toY);
  const far = Math.min(Math.max(distance, UPPER - FOREARM + 4), UPPER + FOREARM - 0.5);
  const open = Math.acos((UPPER ** 2 + far ** 2 - FOREARM ** 2) / (2 * UPPER * far)) * DEGREES;
  const elbows = [-open, open].map((side) => {
    const turn = turnTo(toX, toY) + side;
    return { turn, x: -Math.sin(turn / DEGREES) * UPPER, y: Math.cos(turn / DEGREES) * UPPER };
  });
  // Of the two ways to bend, the one with the elbow lower and further out.
  const elbow = elbows.sort((a, b) => b.y + 0.7 * b.x - a.y - 0.7 * a.x)[0]!;
  const forearm = turnTo((toX * far) / distance - elbow.x, (toY * far) / distance - elbow.y);
  // An arm comes up sideways, never across the chest.
  const shoulder = elbow.turn > 95 ? elbow.turn - 360 : elbow.turn;
  return [shoulder, ((((forearm - shoulder + 180) % 360) + 360) % 360) - 180];
}

const mapped = <T, U>(values: ByFrame<T>, make: (value: T) => U): ByFrame<U> =>
  Object.fromEntries(Object.entries(values).map(([frame, value]) => [frame, make(value)]));

/** The upper arm, which lies behind her body, and the forearm with the hand before it; `raised` where the hand comes up to her face. */
export function arm(side: 'left' | 'right', { reach, hand = 0 }: Arm): { upper: Layer; front: Layer; raised: boolean } {
  const mirror = side === 'left' ? -1 : 1;
  const stops = byFrame(reach);
  const turns = (pick: (reach: Reach) => number): ByFrame<Stop> =>
    mapped(stops, (stop) => ({ rotation: pick(stop), ...(stop.ease !== undefined && { ease: stop.ease }) }));
  const palm: Layer = {
    show: 'c_finger_1',
    play: mapped(byFrame(hand), single),
    ...WRIST,
    y: FOREARM,
    motion: turns(({ bend = 0 }) => bend),
  };
  const forearm: Layer = {
    show: { layers: [{ show: 'hand', play: single(1), ...ELBOW }, palm] },
    play: once(0),
    y: UPPER,
    motion: turns((stop) => bent(stop)[1]),
  };
  const shoulder = { ...SHOULDER, x: SHOULDER.x * mirror, scaleX: mirror, motion: turns((stop) => bent(stop)[0] * mirror) };
  return {
    upper: { show: side === 'left' ? 'babyhand02copy2_1' : 'Babyhand01copy2_1', ...shoulder },
    front: { show: { layers: [forearm] }, play: once(0), ...shoulder },
    raised: Object.values(stops).some(({ y }) => y < CHIN),
  };
}
