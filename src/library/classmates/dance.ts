// How a dance is written: a table of stances by frame. Each girl dances it with a temper of her own.
import type { ByFrame, Stop } from '../../engine/symbol';
import { synched } from '../../engine/symbol';
import type { Reach, Side } from '../arms';
import type { Step } from '../legs';
import type { Girl, Look } from './body';
import { EYES, resting } from './body';

/** Ballet arms: before her, out to the side, and up beside her head. */
type Position = 'rest' | 'first' | 'second' | 'high';

/** Mia is exact. Jasmine throws her arms too high, Laila holds them close to herself. */
const POSITIONS: { readonly [girl in Girl]: { readonly [position in Position]: Reach } } = {
  mia: { rest: resting.mia, first: { x: 6, y: 36, bend: 14 }, second: { x: 56, y: 20, bend: -8 }, high: { x: 53, y: -7, bend: 8 } },
  jasmine: {
    rest: resting.jasmine,
    first: { x: 7, y: 35, bend: 14 },
    second: { x: 57, y: 10, bend: -22 },
    high: { x: 51, y: -9, bend: -24 },
  },
  laila: { rest: resting.laila, first: { x: 7, y: 40, bend: 18 }, second: { x: 51, y: 34, bend: -10 }, high: { x: 53, y: 2, bend: 10 } },
};

/** By how many frames her arms and her head come after her body. */
const LATE: { readonly [girl in Girl]: number } = { mia: 1, jasmine: 1, laila: 2 };

/** Where all of her is on a frame; what is missing is at rest. */
export interface Stance {
  /** How far she is moved and leans, about her seat. */
  readonly body?: Stop;
  readonly head?: Stop;
  readonly left?: Position | Reach;
  readonly right?: Position | Reach;
  readonly feet?: { readonly [side in Side]?: Step };
}

/** From here on her eyes stay open for a while: nobody blinks in the middle of a leap. */
export const OPEN = 14;

const HOME: Stop = { x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1 };

/** The look of a girl who goes from stance to stance. All of her is there on the last frame. */
export function dance(girl: Girl, stances: ByFrame<Stance>, more: Look = {}): Look {
  const keyed = Object.entries(stances).map(([frame, stance]) => [Number(frame), stance] as const);
  const last = keyed[keyed.length - 1]![0];
  const track = <T>(read: (stance: Stance) => T, late = 0): ByFrame<T> =>
    Object.fromEntries(keyed.map(([frame, stance]) => [frame && frame < last ? Math.min(frame + late, last - 1) : frame, read(stance)]));
  const arm = (side: Side) => ({
    reach: track((stance) => {
      const reach = stance[side] ?? 'rest';
      return typeof reach === 'string' ? POSITIONS[girl][reach] : reach;
    }, LATE[girl]),
    ...more.arms?.[side],
  });
  const foot = (side: Side) => track((stance) => stance.feet?.[side] ?? {});
  return {
    eyes: [EYES[girl], synched(OPEN)],
    ...more,
    motion: {
      whole: track((stance) => ({ ...HOME, ...stance.body })),
      head: track((stance) => ({ ...HOME, ...stance.head }), LATE[girl]),
      ...more.motion,
    },
    arms: { left: arm('left'), right: arm('right') },
    legs: { left: foot('left'), right: foot('right') },
  };
}

/** The same to the other side. */
export function mirrored({ body = {}, head = {}, left = 'rest', right = 'rest', feet = {} }: Stance): Stance {
  const turned = ({ x = 0, rotation = 0, ...rest }: Stop): Stop => ({ ...rest, x: -x, rotation: -rotation });
  const other = ({ x = 0, ...rest }: Step = {}): Step => ({ ...rest, x: -x });
  return {
    ...{ body: turned(body), head: turned(head), left: right, right: left },
    feet: { left: other(feet.right), right: other(feet.left) },
  };
}
