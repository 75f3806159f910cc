// How she moves from stance to stance: long arms that lead, and a head that follows them.
import type { ByFrame, Layer } from '../../engine/symbol';
import type { Arm, Reach, Side } from '../figure/arms';
import * as stances from '../figure/stances';
import type { Look } from './body';
import { body, hands as HANDS, resting } from './body';

export type Stance = stances.Stance<keyof typeof POSITIONS>;

/** Ballet arms, and the gestures with which she speaks. */
const POSITIONS = {
  rest: resting,
  /** Before her, low and at her chest, out to the side, and up beside her head. */
  low: { x: 14, y: 42, bend: 16 },
  first: { x: 19, y: -4, bend: 12 },
  second: { x: 134, y: -16, bend: -16 },
  high: { x: 86, y: -154, bend: 10 },
  waist: { x: 40, y: 2, bend: 14 },
  /** On her heart, held out to somebody, and drawn back to her. */
  heart: { x: 4, y: -32, bend: 26 },
  offers: { x: 100, y: -22, bend: -34 },
  beckons: { x: 66, y: -40, bend: 16 },
  waves: { x: 92, y: -112, bend: -16 },
  waving: { x: 84, y: -114, bend: 16 },
} satisfies { [position: string]: Reach };

interface Dressing extends Omit<Look, 'arms' | 'legs'> {
  /** A dancer's hands if not given. */
  readonly hands?: { readonly [side in Side]?: Arm['hand'] };
}

/** The layers of her figure as she goes through a table of stances. */
export function dancing(table: ByFrame<Stance>, { hands = {}, ...look }: Dressing = {}): Layer[] {
  const arms = { left: { hand: hands.left ?? HANDS.dances }, right: { hand: hands.right ?? HANDS.dances } };
  return body(stances.through({ positions: POSITIONS, late: 2 }, table, { ...look, arms }));
}
