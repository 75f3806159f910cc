// Level 4: her figure in the ballet class, and how she dances from stance to stance.
import type { ByFrame, Layer } from '../../../engine/symbol';
import { synched } from '../../../engine/symbol';
import type { Reach } from '../../figure/arms';
import * as stances from '../../figure/stances';
import { trailing } from '../../figure/trail';
import { pose } from '../../pose';
import { side } from '../arms';
import type { Look } from '../body';
import * as wear from '../wear';

/** What swings after her head, and how far. */
const HANGING: { readonly [symbol: string]: number } = { earringsASA: 2.2, fedfew: 0.5 };
const HEAD = 'Babyface1ponycopy5';
const swinging = (head: Layer): Layer[] =>
  pose(HEAD).map((part) => {
    const turns = HANGING[part.show as string];
    const worn = { ...head, show: { layers: [part] } };
    return turns ? trailing(worn, { at: [part.x ?? 0, part.y ?? 0], turns }) : worn;
  });

/** The layers of her figure, back to front. */
export const standing = (look: Look = {}): Layer[] =>
  wear.standing('shoes', look).flatMap((layer) => (layer.show === HEAD && look.motion?.whole ? swinging(layer) : layer));

/** Ballet arms: low and round, on her waist, rounded before her, out to the side, and up beside her head. */
export const positions = {
  rest: side,
  low: { x: 66, y: 78, bend: -16 },
  waist: { x: 47, y: 83, bend: 60 },
  first: { x: 10, y: 72, bend: 34 },
  second: { x: 92, y: 40, bend: -12 },
  high: { x: 84, y: -5, bend: 10 },
} satisfies { [position: string]: Reach };

export type Stance = stances.Stance<keyof typeof positions>;

/** How deep the floor lies under her chin, and her shadow on it. */
export const FLOOR = 241;
export const shadow: Layer = { show: 'Symbol33', y: FLOOR, scaleX: 0.44, scaleY: 0.4 };

/** From here on her eyes stay open for a while: nobody blinks in the middle of a leap. */
const OPEN = 14;

/** Her look as she goes from stance to stance. */
export const dance = (table: ByFrame<Stance>, more: Look = {}): Look =>
  stances.through({ positions, late: 1 }, table, { eyes: ['ahead', synched(OPEN)], ...more });

/** On the balls of her feet, or on the very tips of her toes. */
export const raised = (point: number): Pick<Stance, 'body' | 'feet'> => ({
  body: { y: -22.5 * point },
  feet: { left: { point }, right: { point } },
});
