// Arms that reach: tell where a hand goes, and shoulder, elbow and hand follow, joined at every frame.
import type { ByFrame, Layer, Stop } from '../../engine/symbol';
import { free, once, single } from '../../engine/symbol';
import { byFrame, DEGREES, mapped, shown } from '../motion';
import { pose } from '../pose';

/**
 * Where the wrist is: y down from the origin of the body's coordinates, x outward to the arm's own side, so that one gesture
 * serves both arms. The hand bends inward against the forearm by `bend` degrees.
 */
export interface Reach {
  readonly x: number;
  readonly y: number;
  readonly bend?: number;
  readonly ease?: number | 'hold';
}

/** A frame of the hand table, or of a table of its own for hands that hold something. */
export type Hand = number | readonly [table: string, frame: number];

export interface Arm {
  readonly reach: Reach | ByFrame<Reach>;
  /** The resting hand if not given. */
  readonly hand?: Hand | ByFrame<Hand>;
}

export type Side = 'left' | 'right';

/** How somebody's arms are built. All is told of the arm on the viewer's right; the other is its mirror image. */
export interface Build {
  readonly shoulder: { readonly x: number; readonly y: number };
  /** From the shoulder to the elbow, and on to the wrist. */
  readonly upper: number;
  readonly forearm: number;
  /** The upper arms, hanging from their joint. */
  readonly sleeves: { readonly [side in Side]: string };
  /** The hand table; a hand hangs from its joint. */
  readonly hand: Layer;
  /** The forearm as it hangs from the elbow, with its hand before or behind it. */
  readonly lower: (hand: readonly Layer[]) => readonly Layer[];
  /** Above this a hand is at the face and lies before it. */
  readonly chin: number;
}

/** The turn that points a limb, which hangs down by itself, along a direction. */
const turnTo = (x: number, y: number): number => Math.atan2(-x, y) * DEGREES;

/** The turns of shoulder and elbow that bring the wrist of the arm on the right to a point, or as near as the arm is long. */
function bent({ shoulder: from, upper, forearm: lower }: Build, { x, y }: Reach): [shoulder: number, elbow: number] {
  const [toX, toY] = [x - from.x, y - from.y];
  const distance = Math.hypot(toX, toY);
  const far = Math.min(Math.max(distance, upper - lower + 4), upper + lower - 0.5);
  const open = Math.acos((upper ** 2 + far ** 2 - lower ** 2) / (2 * upper * far)) * DEGREES;
  const elbows = [-open, open].map((side) => {
    const turn = turnTo(toX, toY) + side;
    return { turn, x: -Math.sin(turn / DEGREES) * upper, y: Math.cos(turn / DEGREES) * upper };
  });
  // Of the two ways to bend, the one with the elbow lower and further out.
  const elbow = elbows.sort((a, b) => b.y + 0.7 * b.x - a.y - 0.7 * a.x)[0]!;
  const forearm = turnTo((toX * far) / distance - elbow.x, (toY * far) / distance - elbow.y);
  // An arm comes up sideways, never across the chest.
  const shoulder = elbow.turn > 95 ? elbow.turn - 360 : elbow.turn;
  return [shoulder, ((((forearm - shoulder + 180) % 360) + 360) % 360) - 180];
}

/** Where the hands are in a pose of the sheet; `hand` is the clip that shows them there, that of the arm on the left first. */
export function resting(build: Build, id: string, hand: string): { readonly [side in Side]: Reach } {
  const { regX = 0, regY = 0 } = build.hand;
  const reach = ({ x = 0, y = 0, rotation = 0 }: Layer, mirror: number): Reach => {
    const turn = rotation * mirror;
    const [across, down] = [Math.cos(turn / DEGREES), Math.sin(turn / DEGREES)];
    const wrist = { x: x * mirror + across * regX - down * regY, y: y + down * regX + across * regY };
    const [shoulder, elbow] = bent(build, wrist);
    return { ...wrist, bend: turn - shoulder - elbow };
  };
  const [left, right] = pose(id).filter(({ show }) => show === hand);
  return { left: reach(left!, -1), right: reach(right!, 1) };
}

/** Where the wrist is when shoulder and elbow are turned so. */
function wrist({ shoulder: { x, y }, upper, forearm }: Build, shoulder: number, elbow: number): { x: number; y: number } {
  const [above, below] = [shoulder / DEGREES, (shoulder + elbow) / DEGREES];
  return {
    x: x - Math.sin(above) * upper - Math.sin(below) * forearm,
    y: y + Math.cos(above) * upper + Math.cos(below) * forearm,
  };
}

/**
 * Joints that turn evenly lead a hand along an arc, which is how arms move. Where an arm is folded close, the arc becomes a detour:
 * there the hand is led straight, by stops in between.
 */
function led(build: Build, stops: ByFrame<Reach>): ByFrame<Reach> {
  const way: { [frame: number]: Reach } = {};
  const frames = Object.keys(stops).map(Number);
  frames.forEach((start, i) => {
    const from = stops[start]!;
    way[start] = from;
    const end = frames[i + 1];
    if (end === undefined || from.ease === 'hold') return;
    const to = stops[end]!;
    const [one, other] = [bent(build, from), bent(build, to)];
    const half = wrist(build, (one[0] + other[0]) / 2, (one[1] + other[1]) / 2);
    const detour = Math.hypot(half.x - (from.x + to.x) / 2, half.y - (from.y + to.y) / 2);
    if (detour < 0.12 * (build.upper + build.forearm) + 0.3 * Math.hypot(to.x - from.x, to.y - from.y)) return;
    const step = Math.ceil((end - start) / 6);
    for (let frame = start + step; frame < end; frame += step) {
      const t = (frame - start) / (end - start);
      const share = from.ease === undefined ? t * t * (3 - 2 * t) : t + from.ease * t * (1 - t);
      const between = (a: number, b: number) => a + (b - a) * share;
      way[frame] = { x: between(from.x, to.x), y: between(from.y, to.y), bend: between(from.bend ?? 0, to.bend ?? 0) };
    }
    if (from.ease !== undefined) way[start] = { ...from, ease: 0 };
  });
  return way;
}

const STIR = {
  left: [
    [0, 0],
    [38, 1],
    [74, 0.4],
    [115, -0.5],
    [156, 0],
  ],
  right: [
    [0, 0],
    [49, -0.4],
    [92, 0.9],
    [131, 0.7],
    [172, 0],
  ],
} as const;

/** The upper arm, which lies behind the body, and the forearm with the hand before it; `raised` where the hand comes up to the face. */
export function arm(build: Build, side: Side, { reach, hand = 0 }: Arm): { upper: Layer; front: Layer; raised: boolean } {
  const mirror = side === 'left' ? -1 : 1;
  const stops = led(build, byFrame(reach));
  const turns = (pick: (reach: Reach) => number): ByFrame<Stop> =>
    mapped(stops, (stop) => ({ rotation: pick(stop), ...(stop.ease !== undefined && { ease: stop.ease }) }));
  /** An arm that does nothing stirs a little by itself, in its own time. */
  const rests = Object.keys(stops).length === 1 && Object.keys(byFrame(hand)).length === 1;
  const stirring = (motion: ByFrame<Stop>, by: number): ByFrame<Stop> => {
    if (!rests) return motion;
    const { rotation = 0 } = Object.values(motion)[0]!;
    const way = STIR[side].map(([frame, share]) => [frame, { rotation: rotation + share * by }]);
    return Object.fromEntries(way);
  };
  const palm: Layer = {
    ...build.hand,
    joint: `${side} hand`,
    y: build.forearm,
    ease: 'soft',
    motion: stirring(
      turns(({ bend = 0 }) => bend),
      4,
    ),
  };
  const hands = shown(palm, byFrame(hand), (value) => {
    const [table, frame] = typeof value === 'number' ? [String(palm.show), value] : value;
    return [table, single(frame)];
  });
  const forearm: Layer = {
    show: { layers: build.lower(hands) },
    play: rests ? free : once(0),
    joint: `${side} elbow`,
    y: build.upper,
    ease: 'soft',
    motion: stirring(
      turns((stop) => bent(build, stop)[1]),
      3,
    ),
  };
  const { x, y } = build.shoulder;
  const shoulder: Omit<Layer, 'show'> = {
    x: x * mirror,
    y,
    scaleX: mirror,
    ease: 'soft',
    motion: turns((stop) => bent(build, stop)[0] * mirror),
  };
  return {
    upper: { show: build.sleeves[side], joint: `${side} sleeve`, ...shoulder },
    front: { show: { layers: [forearm] }, joint: `${side} shoulder`, play: rests ? free : once(0), ...shoulder },
    raised: Object.values(stops).some((stop) => stop.y < build.chin),
  };
}
