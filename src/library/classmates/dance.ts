// How the girls dance from stance to stance, each with a temper of her own.
import type { ByFrame } from '../../engine/symbol';
import { synched } from '../../engine/symbol';
import type { Reach } from '../figure/arms';
import * as stances from '../figure/stances';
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

export type Stance = stances.Stance<Position>;

/** From here on her eyes stay open for a while: nobody blinks in the middle of a leap. */
export const OPEN = 14;

/** The look of a girl who goes from stance to stance. */
export const dance = (girl: Girl, table: ByFrame<Stance>, more: Look = {}): Look =>
  stances.through({ positions: POSITIONS[girl], late: LATE[girl] }, table, { eyes: [EYES[girl], synched(OPEN)], ...more });
