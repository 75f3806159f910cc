// The steps of the lesson that the girls do together: up on their toes, and their hands before them.
import type { Symbols } from '../../engine/symbol';
import { synched } from '../../engine/symbol';
import { acted } from '../figure/figure';
import { there } from '../motion';
import { becomes, rest } from '../scripts';
import type { Girl } from './body';
import { body, EYES } from './body';
import type { Stance } from './dance';
import { dance, OPEN } from './dance';

/**
 * All three girls share these feet, so a change here shows in each of their poses.
 */
const together = { left: { x: 3, point: 1 }, right: { x: -3, point: 1 } };

/** High on her toes, arms open. */
const toes: { readonly [girl in Girl]: Stance } = {
  mia: { body: { y: -11 }, head: { rotation: -4, y: -1 }, left: 'second', right: 'second', feet: together },
  jasmine: { body: { y: -11, rotation: 3 }, head: { rotation: 5 }, left: 'high', right: 'second', feet: together },
  laila: { body: { y: -11 }, head: { rotation: 5, y: 1 }, left: 'second', right: 'second', feet: together },
};
/**
 * y grows downwards: she sinks by 6 here before she rises to -11.
 */
const plie: Stance = { body: { y: 6 }, head: { y: 2 }, left: 'first', right: 'first' };

/**
 * The share of `last` sets the pace: with 10 she is lowest on frame 3, highest on frame 8 and
 * settled on 10; with 12 it is 4, 9 and 12.
 */
const rises = (girl: Girl, last: number) =>
  acted(
    () => {
      const up = toes[girl];
      // She blinks again as soon as she is up there.
      const eyes = { 0: [EYES[girl], synched(OPEN)], [last]: EYES[girl] } as const;
      // She overshoots by 2 and then settles. Spreading `up.body` keeps Jasmine's rotation of 3,
      // which a plain new body would lose.
      const over: Stance = { ...up, body: { ...up.body, y: -13 } };
      return body(girl, dance(girl, { 0: {}, [Math.round(last * 0.3)]: plie, [Math.round(last * 0.75)]: over, [last]: up }, { eyes }));
    },
    { frames: last + 1, scripts: { [last]: rest } },
  );

/** They laugh up there: all above their hips shakes, while their legs hold still. */
const laughs = (girl: Girl, frames: number) =>
  acted(
    () => {
      const up = toes[girl];
      const last = frames - 1;
      const { rotation = 0, y = 0 } = up.head ?? {};
      // The sign tips the head further to the side it leans to already: Mia goes from -4 to -8,
      // Jasmine from 5 to 9. A head without rotation would only be lifted.
      const shaken: Stance = { ...up, head: { rotation: rotation + Math.sign(rotation) * 4, y: y - 5 } };
      const motion = { torso: there(8, { scaleY: 1.05 }, last), mouth: there(8, { scaleX: 1.06, scaleY: 1.2 }, last) };
      // The clip begins and ends on the stance with which `rises` ends, so it joins on to that one
      // and to itself without a jump.
      return body(girl, dance(girl, { 0: up, 8: shaken, [last]: up }, { mouth: 'laugh', motion }));
    },
    { frames },
  );

/**
 * The last stance of `bringsHands` and the first of `holdsHands`: sharing it keeps the hands from
 * jumping between the two clips.
 */
const before: Stance = { head: { rotation: 3, y: 1 }, left: 'first', right: 'first' };

/**
 * The script on the last frame names the label under which states.ts lists the clips of
 * `holdsHands`, so a table with `hand_front` needs `hand_in_front` too.
 */
const bringsHands = (girl: Girl, last: number) =>
  acted(
    () => {
      const open: Stance = { body: { y: -1 }, head: { rotation: -4 }, left: 'second', right: 'second' };
      return body(girl, dance(girl, { 0: {}, [Math.round(last * 0.45)]: open, [last]: before }));
    },
    { frames: last + 1, scripts: { [last]: becomes('hand_in_front') } },
  );

const holdsHands = (girl: Girl, frames: number) =>
  acted(
    () => {
      // The arms are given by their reach here, not by a named position, so that they can stir a
      // little about `first`.
      const breath: Stance = {
        body: { y: -1 },
        head: { rotation: 5, y: -1 },
        left: { x: 9, y: 33, bend: 12 },
        right: { x: 9, y: 33, bend: 12 },
      };
      return body(girl, dance(girl, { 0: before, [Math.round(frames / 2)]: breath, [frames - 1]: before }, { eyes: EYES[girl] }));
    },
    { frames },
  );

/**
 * Mind the numbers: `rises` and `bringsHands` take the last frame, `laughs` and `holdsHands` the
 * count. So `vinapose` has 11 frames, but `vinahappy` has 19.
 */
export const lesson: Symbols = {
  vinapose: rises('mia', 10),
  J_normalpose: rises('jasmine', 12),
  L_normalpose: rises('laila', 12),

  vinahappy: laughs('mia', 19),
  J_normal04copy3: laughs('jasmine', 18),
  L_normalcopy4: laughs('laila', 18),

  vinanormalcopy9: bringsHands('mia', 15),
  J_normal04copy8: bringsHands('jasmine', 19),
  L_normalcopy10: bringsHands('laila', 19),

  vinanormalcopy5: holdsHands('mia', 18),
  J_normal04copy4: holdsHands('jasmine', 18),
  L_normalcopy5: holdsHands('laila', 19),
};
