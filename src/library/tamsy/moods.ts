// Her moods: each has its eyes, its mouth and its own way to breathe.
import type { ByFrame, Stop } from '../../engine/symbol';
import type { Arm, Reach } from '../figure/arms';
import type { Motion } from '../figure/figure';
import { between, there } from '../motion';
import { hands } from './arms';
import type { Look } from './body';

const breath = (half: number, end?: number): ByFrame<Stop> => there(half, { scaleY: 1.012 }, end);

/** She sways her head, at ease: in `half` frames there and as many back, in a longer clip until frame `end`. */
export const sway = (half = 12, end?: number): Motion => ({
  head: there(half, { rotation: 2.7, x: 0.8, y: -1 }, end),
  torso: breath(half, end),
});
/** She lifts her head a little, all attention. */
const bob: Motion = { head: there(12, { y: -2 }), torso: breath(12) };
/** She hangs her head to one side, and her lip trembles. */
const droop: Motion = {
  head: between(12, { x: -2, y: 5, rotation: -5 }, { x: -1, y: 3, rotation: -3 }),
  torso: between(12, { scaleY: 0.985 }, { scaleY: 0.995 }),
  mouth: between(3, { scaleX: 1.25, scaleY: 1.25 }, { scaleX: 1.18, scaleY: 1.3 }, 24),
};
/** A sob lifts her head and shoulders, and her mouth quivers. */
export const heave = (half = 9): Motion => ({
  head: between(half, { y: 4, rotation: 3 }, { x: 1.5, y: -4, rotation: 1 }),
  torso: there(half, { scaleY: 1.03, skewX: 0.4 }),
  mouth: between(half, { scaleX: 0.62, scaleY: 0.5 }, { scaleX: 0.7, scaleY: 0.72 }),
});
/** All of her shakes with laughter, her head thrown back and her mouth wide open at the top. */
export const laugh = {
  head: there(5, { rotation: 4.5, y: -4 }),
  torso: there(5, { scaleY: 1.03 }),
  mouth: there(5, { scaleX: 1.08, scaleY: 1.28 }),
  whole: there(5, { y: -5 }),
} satisfies Motion;

/** She cries out loud, turning her head away. */
export const cry: Look = {
  eyes: 'cry',
  mouth: 'cry',
  motion: { head: there(8, { rotation: 2.2, y: -2 }), torso: breath(8), mouth: there(4, { scaleY: 0.9 }, 16) },
};

export const moods = {
  normal: { eyes: 'ahead', mouth: 'smile', motion: sway() },
  watch: { eyes: 'curious', mouth: 'laugh', motion: bob },
  tense: { eyes: 'tense', mouth: 'sad', motion: droop },
  sob: { eyes: 'sob', mouth: 'cry', motion: heave() },
  laugh: { eyes: 'ahead', mouth: 'laugh', motion: laugh },
} satisfies { [mood: string]: Look };

/** Her hands clasped under her chin: please! */
const pleads: Reach = { x: 15, y: 44, bend: 54 };
const wipes: Arm = {
  reach: { 0: { x: 50, y: -4, bend: 6 }, 5: { x: 42, y: 2, bend: 14 }, 9: { x: 50, y: -4, bend: 6 }, 18: { x: 50, y: -4, bend: 6 } },
  hand: hands.fist,
};
const delights: Arm = {
  reach: { 0: { x: 74, y: 34, bend: -6 }, 5: { x: 78, y: 20, bend: -16 }, 10: { x: 74, y: 34, bend: -6 } },
  hand: hands.open,
};

/** The moods with what her hands do, for bodies with arms to move. */
export const moved = {
  normal: { ...moods.normal, arms: {} },
  watch: { ...moods.watch, arms: {} },
  tense: { ...moods.tense, arms: { left: { reach: pleads, hand: hands.aslant }, right: { reach: pleads, hand: hands.flat } } },
  sob: { ...moods.sob, arms: { left: wipes } },
  laugh: { ...moods.laugh, arms: { left: delights, right: delights } },
} satisfies { [mood: string]: Look };
