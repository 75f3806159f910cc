// How a dance is written: a table of stances by frame. Each dancer has arms and a temper of her own.
import type { ByFrame, Stop } from '../../engine/symbol';
import type { Arm, Reach, Side } from './arms';
import type { Motion } from './figure';
import type { Step, Steps } from './legs';

/** Where all of her is on a frame; what is missing is at rest. */
export interface Stance<Position extends string> {
  /** How far she is moved and leans, about her seat. */
  readonly body?: Stop;
  readonly head?: Stop;
  readonly left?: Position | Reach;
  readonly right?: Position | Reach;
  readonly feet?: { readonly [side in Side]?: Step };
}

interface Dancer<Position extends string> {
  /** Where her hands go, by the names of the positions. */
  readonly positions: { readonly [position in Position | 'rest']: Reach };
  /** By how many frames her arms and her head come after her body. */
  readonly late: number;
}

const HOME: Stop = { x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1 };

interface Looks {
  readonly motion?: Motion;
  readonly arms?: { readonly [side in Side]?: Partial<Arm> };
}

/** How she looks as she goes from stance to stance, and what is special about it. All of her is there on the last frame. */
export function through<Position extends string, Special extends Looks>(
  { positions, late }: Dancer<Position>,
  stances: ByFrame<Stance<Position>>,
  more: Special,
) {
  const keyed = Object.entries(stances).map(([frame, stance]) => [Number(frame), stance] as const);
  const last = keyed[keyed.length - 1]![0];
  const track = <T>(read: (stance: Stance<Position>) => T, after = 0): ByFrame<T> =>
    Object.fromEntries(keyed.map(([frame, stance]) => [frame && frame < last ? Math.min(frame + after, last - 1) : frame, read(stance)]));
  const arm = (side: Side): Arm => ({
    reach: track((stance) => {
      const reach = stance[side] ?? 'rest';
      return typeof reach === 'string' ? positions[reach] : reach;
    }, late),
    ...more.arms?.[side],
  });
  const foot = (side: Side) => track((stance) => stance.feet?.[side] ?? {});
  const motion: Motion = {
    whole: track((stance) => ({ ...HOME, ...stance.body })),
    head: track((stance) => ({ ...HOME, ...stance.head }), late),
    ...more.motion,
  };
  const legs: Steps = { left: foot('left'), right: foot('right') };
  return { ...more, motion, arms: { left: arm('left'), right: arm('right') }, legs };
}

/** The same to the other side. */
export function mirrored<Position extends string>(stance: Stance<Position>): Stance<Position> {
  const { body = {}, head = {}, left, right, feet = {} } = stance;
  const turned = ({ x = 0, rotation = 0, ...rest }: Stop): Stop => ({ ...rest, x: -x, rotation: -rotation });
  const other = ({ x = 0, ...rest }: Step = {}): Step => ({ ...rest, x: -x });
  return {
    body: turned(body),
    head: turned(head),
    ...(right && { left: right }),
    ...(left && { right: left }),
    feet: { left: other(feet.right), right: other(feet.left) },
  };
}
