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
  /** Where the hand points instead, whatever the forearm does: 0 degrees are down, 90 inward. */
  readonly aim?: number;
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

/** The turns of an arm's joints. Those of an elbow count on past half a turn where the forearm folds over the upper arm. */
type Turns = readonly [shoulder: number, elbow: number];

interface Way {
  readonly turns: Turns;
  readonly elbow: { readonly x: number; readonly y: number };
  /** How much higher and further in its elbow is than that of the other way; one before the chest counts more. */
  readonly odd: number;
}

/** The two ways to bend that bring the wrist of the arm on the right to a point, or as near as the arm is long; the better one first. */
function ways({ shoulder: from, upper, forearm: lower }: Build, { x, y }: Reach): readonly [Way, Way] {
  const [toX, toY] = [x - from.x, y - from.y];
  const distance = Math.hypot(toX, toY);
  const far = Math.min(Math.max(distance, upper - lower + 4), upper + lower - 0.5);
  const open = Math.acos((upper ** 2 + far ** 2 - lower ** 2) / (2 * upper * far)) * DEGREES;
  const bent = (side: number) => {
    const turn = turnTo(toX, toY) + side;
    const elbow = { x: -Math.sin(turn / DEGREES) * upper, y: Math.cos(turn / DEGREES) * upper };
    const forearm = turnTo((toX * far) / distance - elbow.x, (toY * far) / distance - elbow.y);
    // An arm comes up sideways, never across the chest.
    const shoulder = turn > 95 ? turn - 360 : turn;
    return { elbow, turns: [shoulder, nearest(0, forearm - shoulder)] as const, good: elbow.y + 0.7 * elbow.x };
  };
  const [one, other] = [bent(-open), bent(open)] as const;
  const [better, worse] = one.good < other.good ? [other, one] : [one, other];
  return [
    { ...better, odd: 0 },
    { ...worse, odd: better.good - worse.good + Math.max(0, -worse.elbow.x) },
  ];
}

/** The same turn, as near to another as full turns bring it. */
const nearest = (to: number, turn: number): number => turn - 360 * Math.round((turn - to) / 360);

/** Where the hands are in a pose of the sheet; `hand` is the clip that shows them there, that of the arm on the left first. */
export function resting(build: Build, id: string, hand: string): { readonly [side in Side]: Reach } {
  const { regX = 0, regY = 0 } = build.hand;
  const reach = ({ x = 0, y = 0, rotation = 0 }: Layer, mirror: number): Reach => {
    const turn = rotation * mirror;
    const [across, down] = [Math.cos(turn / DEGREES), Math.sin(turn / DEGREES)];
    const wrist = { x: x * mirror + across * regX - down * regY, y: y + down * regX + across * regY };
    const [shoulder, elbow] = ways(build, wrist)[0].turns;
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

type Stops = readonly (readonly [frame: number, reach: Reach])[];

/** How the joints of an arm stand at a stop. */
interface Stand {
  readonly turns: Turns;
  readonly bend: number;
  readonly ease?: number | 'hold';
}

/** What an elbow costs that is higher and further in than it could be, for a frame, as against the square of its way within a frame. */
const ODD = 4;
/** Within so many degrees an upper arm turns the short way, also over the head. */
const CLOSE = 60;

/** How the arm bends at each stop, so that its elbow changes sides where it is nearly straight, and not in the middle of a gesture. */
function bends(build: Build, stops: Stops): Turns[] {
  interface Chain {
    readonly way: Way;
    readonly cost: number;
    readonly before?: Chain;
  }
  let ends: readonly Chain[] = [];
  stops.forEach(([frame, reach], i) => {
    const both = ways(build, reach);
    const since = frame - (stops[i - 1]?.[0] ?? frame);
    const steps = (way: Way) =>
      ends.map((before): Chain => {
        const far = (way.elbow.x - before.way.elbow.x) ** 2 + (way.elbow.y - before.way.elbow.y) ** 2;
        return { way, before, cost: before.cost + far / since + ODD * since * way.odd };
      });
    // At rest the arm is as it is in all other clips.
    const choice = i && i < stops.length - 1 ? both : [both[0]];
    ends = choice.map((way) => (i ? steps(way).reduce((best, other) => (other.cost < best.cost ? other : best)) : { way, cost: 0 }));
  });
  const turns: Turns[] = [];
  for (let chain = ends[0]; chain; chain = chain.before) turns.unshift(chain.way.turns);
  return turns;
}

/**
 * Turns the joints from stop to stop, and evenly in between, which leads the hand along an arc, as arms move. An elbow that has to bend the
 * other way straightens or folds, whichever takes the hand there more directly.
 */
function joined(build: Build, reach: ByFrame<Reach>): ByFrame<Stand> {
  const stops = Object.entries(reach).map(([frame, stop]) => [Number(frame), stop] as const);
  const all = bends(build, stops);
  let [shoulder, elbow] = all[0]!;
  const stands = stops.map(([frame, to], i): [number, Stand] => {
    const from = stops[i - 1]?.[1] ?? to;
    const [turn, bent] = all[i]!;
    const before = shoulder;
    shoulder = Math.abs(nearest(before, turn) - before) < CLOSE ? nearest(before, turn) : turn;
    const detour = (next: number) => {
      const half = wrist(build, (before + shoulder) / 2, (elbow + next) / 2);
      return Math.hypot(half.x - (from.x + to.x) / 2, half.y - (from.y + to.y) / 2);
    };
    const short = nearest(elbow, bent);
    const long = short - 360 * Math.sign(short - elbow);
    elbow = detour(short) <= detour(long) ? short : long;
    const { aim, ease } = to;
    const bend = aim === undefined ? (to.bend ?? 0) : nearest(0, aim - shoulder - elbow);
    return [frame, { turns: [shoulder, elbow], bend, ...(ease !== undefined && { ease }) }];
  });
  return Object.fromEntries(stands);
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
  const stops = joined(build, byFrame(reach));
  const turns = (pick: (stand: Stand) => number): ByFrame<Stop> =>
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
      turns(({ bend }) => bend),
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
      turns((stop) => stop.turns[1]),
      3,
    ),
  };
  const { x, y } = build.shoulder;
  const shoulder: Omit<Layer, 'show'> = {
    x: x * mirror,
    y,
    scaleX: mirror,
    ease: 'soft',
    motion: turns((stop) => stop.turns[0] * mirror),
  };
  return {
    upper: { show: build.sleeves[side], joint: `${side} sleeve`, ...shoulder },
    front: { show: { layers: [forearm] }, joint: `${side} shoulder`, play: rests ? free : once(0), ...shoulder },
    raised: Object.values(byFrame(reach)).some(({ y }) => y < build.chin),
  };
}
