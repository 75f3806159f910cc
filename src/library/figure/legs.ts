// Legs that reach: tell where the feet stand, and hips, knees and ankles follow, joined at every frame.
import type { ByFrame, Layer, Stop } from '../../engine/symbol';
import { free, off } from '../../engine/symbol';
import { placer } from '../../engine/timeline';
import type { Pivot } from '../motion';
import { byFrame, DEGREES, mapped, move } from '../motion';
import type { Side } from './arms';

/** Where the tip of a foot is, from where it stands at rest: x to the right, y down. */
export interface Step {
  readonly x?: number;
  readonly y?: number;
  /** From the whole sole on the floor, 0, to the toes pointed in line with the leg, 1. */
  readonly point?: number;
  readonly ease?: number | 'hold';
}

export type Steps = { readonly [side in Side]?: Step | ByFrame<Step> };

/** How somebody's legs are built. All is told of the leg on the viewer's right; the other is its mirror image. */
export interface Build {
  readonly hip: { readonly x: number; readonly y: number };
  readonly thigh: { readonly show: string; readonly long: number };
  readonly shin: { readonly show: string; readonly long: number };
  /** From the flat foot to the pointed one; each hangs from the ankle, so high over the floor. */
  readonly feet: readonly { readonly show: string; readonly high: number }[];
}

/** Knees turn out, but not all the way: what is missing leads towards the viewer. */
const TURNOUT = 0.95;

interface Bones {
  readonly thigh: Stop;
  readonly shin: Stop;
  readonly foot: Stop;
  readonly shoe: number;
}

const bone = (from: Pivot, to: Pivot, long: number): Stop => ({
  x: from[0],
  y: from[1],
  rotation: Math.atan2(from[0] - to[0], to[1] - from[1]) * DEGREES,
  scaleY: Math.hypot(to[0] - from[0], to[1] - from[1]) / long,
});

/** The leg from a hip to the tip of a foot, as near as it is long. */
function reached({ thigh, shin, feet }: Build, mirror: number, hip: Pivot, tip: Pivot, point: number): Bones {
  const shoe = Math.min(feet.length - 1, Math.round(point * (feet.length - 1)));
  const high = feet[0]!.high + (feet[feet.length - 1]!.high - feet[0]!.high) * point;
  let ankle: Pivot = tip;
  let knee: Pivot = tip;
  let turn = Math.atan2(hip[0] - tip[0], tip[1] - hip[1]) * point;
  // The foot continues the shin, whose turn depends on where the foot puts the ankle: a few rounds bring them together.
  for (let round = 0; round < 4; round++) {
    const [x, y] = [tip[0] + Math.sin(turn) * high - hip[0], tip[1] - Math.cos(turn) * high - hip[1]];
    const far = Math.min(Math.max(Math.hypot(x, y), 1), thigh.long + shin.long);
    const angle = Math.atan2(y, x);
    const along = (far ** 2 + thigh.long ** 2 - shin.long ** 2) / (2 * far);
    const aside = Math.sqrt(Math.max(0, thigh.long ** 2 - along ** 2)) * TURNOUT * mirror;
    const at = (down: number, out: number): Pivot => [
      hip[0] + Math.cos(angle) * down + Math.sin(angle) * out,
      hip[1] + Math.sin(angle) * down - Math.cos(angle) * out,
    ];
    ankle = at(far, 0);
    knee = at(along, aside);
    turn = Math.atan2(knee[0] - ankle[0], ankle[1] - knee[1]) * point;
  }
  return {
    thigh: bone(hip, knee, thigh.long),
    shin: bone(knee, ankle, shin.long),
    foot: { x: ankle[0], y: ankle[1], rotation: turn * DEGREES, scaleY: high / feet[shoe]!.high },
    shoe,
  };
}

/** The legs of a body that moves about its seat, back to front. */
export function legs(build: Build, steps: Steps, seat: Pivot, body: ByFrame<Stop> = { 0: {} }): Layer[] {
  const { hip, thigh, shin, feet } = build;
  return (['left', 'right'] as const).flatMap((side) => {
    const mirror = side === 'left' ? -1 : 1;
    const stops = byFrame(steps[side] ?? {});
    const eased = (read: (step: Step) => Stop): ByFrame<Stop> =>
      mapped(stops, (step) => ({ ...read(step), ...(step.ease !== undefined && { ease: step.ease }) }));
    const follow = ([x, y]: Pivot, motion: ByFrame<Stop>, pivot: Pivot = [x, y]) => placer(move([{ show: '', x, y }], pivot, motion)[0]!);
    const hips = follow([hip.x * mirror, hip.y], body, seat);
    const tips = follow(
      [hip.x * mirror, hip.y + thigh.long + shin.long + feet[0]!.high],
      eased(({ x = 0, y = 0 }) => ({ x, y })),
    );
    const points = follow(
      [0, 0],
      eased(({ point = 0 }) => ({ x: point })),
    );
    const last = Math.max(0, ...Object.keys({ ...stops, ...body }).map(Number));
    const bones = Array.from({ length: last + 1 }, (_, frame) => {
      const from = hips(frame);
      const to = tips(frame);
      return reached(build, mirror, [from.x, from.y], [to.x, to.y], points(frame).x);
    });
    const part = (show: string, which: 'thigh' | 'shin' | 'foot'): Layer => ({
      show,
      joint: `${side} ${which}`,
      scaleX: mirror,
      motion: Object.fromEntries(bones.map((now, frame) => [frame, now[which]])),
    });
    return [
      part(thigh.show, 'thigh'),
      part(shin.show, 'shin'),
      ...feet.flatMap(({ show }, shoe) => {
        const worn = bones.map((now) => now.shoe === shoe);
        const play = Object.fromEntries(worn.map((is, frame) => [frame, is ? free : off]));
        return worn.includes(true) ? { ...part(show, 'foot'), play } : [];
      }),
    ];
  });
}
