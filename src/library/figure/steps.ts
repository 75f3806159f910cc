// What the four girls dance together: the same steps for all, so that each keeps time with the others and with the music, a waltz.
import type { ByFrame, ClipForm, Layer, Stop } from '../../engine/symbol';
import { move } from '../motion';
import type { Stance } from './stances';
import { mirrored } from './stances';

/** A beat of the music in the ballet room, in ticks; three make a bar. */
const BEAT = 65 / 6;
/** On a beat of a bar, each counted from 1. */
const on = (bar: number, beat = 1) => Math.round((3 * (bar - 1) + beat - 1) * BEAT);

/** From one tap of the toes to the next. */
export const TAP = Math.round(BEAT);
/** The waltz, and how often Tamsy's clip plays until it is over. */
export const [WALTZ, PASSES] = [240, 6];

/** How large somebody is drawn, and how much higher she stands on the tips of her toes. */
interface Build {
  readonly size: number;
  readonly toes: number;
}

/** Where she dances in the row. */
export interface Place {
  /** From the left. */
  readonly place: 0 | 1 | 2 | 3;
  /** The way to where she has room for open arms. */
  readonly way: Stop;
  /** Her clip is shown the other way round. */
  readonly isMirrored?: boolean;
}

type Steps = ByFrame<Stance<'first' | 'second' | 'high'>>;

/** Her hands before her, one foot taps its toes to the side, and then the other. */
export function toeTaps({ size }: Build): Steps {
  const arms = { left: 'first', right: 'first' } as const;
  const ready = { body: { y: 2 * size }, ...arms };
  const tap = {
    body: { x: -4 * size, y: -5 * size, rotation: -3 },
    head: { rotation: 5 },
    ...arms,
    feet: { left: { point: 0.5 }, right: { x: 18 * size, y: -14 * size, point: 1 } },
  };
  return { 0: ready, 5: tap, [TAP]: ready, [TAP + 5]: mirrored(tap), [2 * TAP]: ready };
}

function steps({ size, toes }: Build, place: number): Steps {
  const at = (x: number, y: number, point = 0) => ({ x: x * size, y: y * size, point });
  const open = { left: 'second', right: 'second' } as const;
  const ready = { body: { y: 2 * size }, ...open };
  const plie = { body: { y: 8 * size }, head: { y: 2 * size }, left: 'first', right: 'first' } as const;
  const up = { body: { y: -toes }, left: 'high', right: 'high', feet: { left: { point: 1 }, right: { point: 1 } } } as const;
  const leaps = {
    body: { y: -34 * size, rotation: 5 },
    head: { rotation: -5 },
    ...({ left: 'high', right: 'second' } as const),
    feet: { left: at(-30, -33, 1), right: at(40, -48, 1) },
  };
  const lands = { body: { y: 9 * size, rotation: 2 }, head: { y: 3 * size }, ...open };
  /** Over to one side, the other foot stretched out behind her. */
  const sways = {
    body: { x: 11 * size, y: 4 * size, rotation: 6 },
    head: { rotation: -8 },
    ...({ left: 'high', right: 'second' } as const),
    feet: { left: at(-21, -1, 1), right: at(8, 0) },
  };
  const jumps = {
    ...up,
    body: { y: -30 * size },
    head: { y: -2 * size },
    feet: { left: at(-7, -17, 1), right: at(7, -17, 1) },
  };
  const bows = {
    body: { y: 9 * size, rotation: -2 },
    head: { rotation: 5, y: 4 * size },
    ...open,
    feet: { right: at(-17, -2, 0.5) },
  };
  // One after the other they rise, like a wave.
  const wave = on(4) + 8 * place;
  // A row for each bar.
  return {
    ...{ 0: {}, 5: plie, 14: leaps, 22: lands, [on(2)]: ready },
    ...{ [on(2) + 8]: sways, [on(2, 3)]: { ...up, left: 'second' }, [on(3)]: ready },
    ...{ [on(3) + 8]: mirrored(sways), [on(3, 3)]: { ...up, right: 'second' }, [on(4) - 1]: ready },
    ...{ [wave]: ready, [wave + 5]: plie, [wave + 13]: up, [on(5, 2)]: up },
    ...{ [on(5, 2) + 6]: plie, [on(5, 3) + 5]: jumps, [on(6) + 2]: lands },
    ...{ [on(6, 2)]: plie, [on(6, 2) + 9]: mirrored(leaps), [on(6, 2) + 17]: mirrored(lands), [on(7)]: ready },
    ...{ [on(7, 2)]: bows, [on(7, 3) + 4]: bows, [on(8)]: {}, [WALTZ - 1]: {} },
  };
}

/** What she dances in the waltz, and her clip with it and her shadow on their way over the floor. */
export function waltz(build: Build, { place, way, isMirrored }: Place) {
  const seen = Object.entries(steps(build, place)).map(([frame, stance]) => [frame, isMirrored ? mirrored(stance) : stance] as const);
  /** The higher she leaps, the smaller is her shadow. */
  const shrinks = ([frame, { body = {} }]: (typeof seen)[number]) => {
    const share = 1 + Math.min(0, body.y ?? 0) / (110 * build.size);
    return [frame, { scaleX: share, scaleY: share }];
  };
  return {
    steps: Object.fromEntries(seen) as Steps,
    over: (shadow: Layer, dancer: string): ClipForm => ({
      layers: move([...move([shadow], [shadow.x ?? 0, shadow.y ?? 0], Object.fromEntries(seen.map(shrinks))), { show: dancer }], [0, 0], {
        0: {},
        5: {},
        22: way,
        [on(6, 2)]: way,
        [on(6, 2) + 17]: {},
        [WALTZ - 1]: {},
      }),
      frames: WALTZ,
    }),
  };
}
