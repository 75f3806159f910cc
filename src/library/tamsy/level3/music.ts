// Level 3: her gift is a music box. She looks at it, thinks of her doll, dances with it, and cheers.
import type { ByFrame, Layer, Stop, Symbols } from '../../../engine/symbol';
import { once, synched } from '../../../engine/symbol';
import type { Arm, Reach } from '../../figure/arms';
import { acted } from '../../figure/figure';
import { there } from '../../motion';
import { pose } from '../../pose';
import { tells } from '../../scripts';
import { both, clap, hands, side } from '../arms';
import type { Look } from '../body';
import { hearts, hugged, hugging } from '../figures';
import { laugh, moods } from '../moods';
import { rounds } from '../talk';
import { holdsSkirt, standing } from '../wear';

/** Folded under her chin. */
const folded: Reach = { x: 9, y: 50, bend: 36 };
/**
 * Two equal stops in a row keep the arms still: on her skirt from 6 to 21 while she swings, and
 * folded from 30 to 54 while she bends over. The hands turn flat at 27, before they meet at 30.
 * Both arms are home at 64, the frame on which `bodyBabylookingatthegift` tells the story that she
 * is done, so these stops and that clip's motion must be retimed together.
 */
const eager: Arm = {
  reach: { 0: side, 6: holdsSkirt, 21: holdsSkirt, 30: folded, 54: folded, 64: side },
  hand: { 0: hands.rest, 27: hands.flat, 58: hands.rest },
};

/** She bounces with each clap. */
export const clapping: Look = {
  ...moods.laugh,
  motion: { ...laugh, whole: there(5, { y: -10 }) },
  arms: clap,
};

/**
 * The first and last stops are the same, so the ten frames can run again without a jump.
 */
const delighted: Arm = {
  reach: { 0: { x: 55, y: 22, bend: 34 }, 5: { x: 57, y: 16, bend: 26 }, 10: { x: 55, y: 22, bend: 34 } },
  hand: hands.flat,
};
/** Her doll in one arm, she waves with the other. */
const waving: Look = {
  ...moods.laugh,
  motion: { ...laugh, whole: there(5, { y: -13, rotation: 2 }) },
  holds: [{ ...hugged, motion: there(5, { rotation: 16 }) }],
  arms: {
    left: { reach: { 0: { x: 88, y: 4, bend: -26 }, 5: { x: 84, y: -6, bend: 16 }, 10: { x: 88, y: 4, bend: -26 } }, hand: hands.open },
    right: hugging.right,
  },
};

// The dance: to one side, to the other, and a hop with the doll in her arms.
const BEAT = 5;
/**
 * Stop i falls on frame i * BEAT: 0, 5, 10 and so on to 30. The tuple type refuses a track with
 * too few or too many stops, which keeps body, legs, doll and shadow on one beat. The script of
 * the dance clip names frame 30 by hand, so a change of BEAT must be made there too.
 */
const beats = <T>(...stops: readonly [T, T, T, T, T, T, T]): ByFrame<T> => Object.fromEntries(stops.map((stop, i) => [i * BEAT, stop]));
/**
 * The `!` only quiets the compiler: `hugged` must really set all three, as the dance starts and
 * ends on them.
 */
const home = { x: hugged.x!, y: hugged.y!, rotation: hugged.rotation! };
/**
 * This one track moves the doll and, through `holding`, both hands. With the doll at x -30, y 58,
 * the left hand reaches x 17 + 30 = 47 and the right 17 - 30 = -13, both at y 76, which is 17 to
 * each side of her. `holding` knows the resting stops by their x alone, so no other stop may share
 * `home.x`, or the hands would let go there.
 */
const swung = beats<Stop & { x: number; y: number }>(
  home,
  { x: -30, y: 58, rotation: 24 },
  { x: 0, y: 72, rotation: 0 },
  { x: 34, y: 58, rotation: -24 },
  { x: 4, y: 74, rotation: 0 },
  { x: 30, y: 40, rotation: 12 },
  home,
);
/** Each hand holds the doll from its side. */
const holding = (mirror: 1 | -1, rest: Reach): Arm => ({
  reach: Object.fromEntries(
    Object.entries(swung).map(([frame, { x, y }]) => [frame, x === home.x ? rest : { x: 17 + x * mirror, y: y + 18, bend: 26 }]),
  ),
});
/**
 * Each track ends on the stop it began with, so the rounds join smoothly. On frame 5 she leans one
 * way and the right leg kicks, on 15 the other way with the left, and on 25 the body rises by 22
 * with both feet drawn up.
 */
const dance: Look = {
  eyes: ['ahead', synched(10)], // no blink
  mouth: 'laugh',
  holds: [{ ...hugged, motion: swung }],
  motion: {
    whole: beats({}, { x: -12, y: -4, rotation: -7 }, { y: 6 }, { x: 12, y: -4, rotation: 7 }, { y: 6 }, { y: -22 }, {}),
    head: beats({}, { rotation: -6 }, { y: 3 }, { rotation: 6 }, { y: 3 }, { rotation: 6, y: -3 }, {}),
  },
  legs: {
    left: beats({}, {}, {}, { x: -34, y: -26, point: 0.9 }, {}, { x: -4, y: -16, point: 1 }, {}),
    right: beats({}, { x: 34, y: -26, point: 0.9 }, {}, {}, {}, { x: 4, y: -16, point: 1 }, {}),
  },
  arms: { left: holding(-1, hugging.left.reach), right: holding(1, hugging.right.reach) },
};
/**
 * The cast is not checked when the program runs: the pose must give the shadow first and the
 * figure second. `standing.ts` reads the same pair.
 */
const [floor, figure] = pose('Mc_BabystandingSTEP02copy') as [Layer, Layer];
/**
 * The clip is shown at the figure's place, so that offset is taken off again: a floor at x 10
 * under a figure at x 4 would need x 6 here. Only the place is undone, no scale or turn. The
 * shadow widens to 0.46 as she leans and shrinks to 0.32 at the hop on frame 25.
 */
const shadow: Layer = {
  ...floor,
  x: floor.x! - figure.x!,
  y: floor.y! - figure.y!,
  ease: 'soft',
  motion: beats(
    { scaleX: 0.39 },
    { scaleX: 0.46 },
    { scaleX: 0.39 },
    { scaleX: 0.46 },
    { scaleX: 0.41 },
    { scaleX: 0.32 },
    { scaleX: 0.39 },
  ),
};

/**
 * Scripts sit on the last stop of each motion, so a longer motion needs its script moved as well.
 * Two clips report `lookGiftDone`, the first after a single pass and the swaying one through
 * `rounds`. `standing.ts` finds these clips by their ids as plain strings, so the compiler won't
 * notice a renamed key. Layers listed first lie beneath: the dance's shadow and the hearts come
 * before her.
 */
export const music: Symbols = {
  // How her new skirt swings! Then she sees the gift, folds her hands, and bends over to it.
  bodyBabylookingatthegift: acted(
    () =>
      standing('dress', {
        eyes: {
          0: ['ahead', once(4)],
          3: ['down', once(7)],
          22: ['down', once(4)],
          25: ['downRight', once(7)],
          50: ['downRight', once(4)],
          53: ['ahead', once(7)],
        },
        mouth: { 0: 'smile', 4: 'laugh', 60: 'smile' },
        motion: {
          whole: {
            0: {},
            6: { x: 5, rotation: 4 },
            12: { x: -5, rotation: -4 },
            18: { x: 5, rotation: 4 },
            24: { y: 5 },
            30: { y: -13, rotation: 3 },
            37: { rotation: 4 },
            46: { rotation: 8, x: 6, y: 2 },
            52: { rotation: 8, x: 6, y: 2 },
            64: {},
          },
          head: {
            0: {},
            6: { rotation: -4, y: 5 },
            12: { rotation: 4, y: 5 },
            18: { rotation: -4, y: 5 },
            24: { y: 3 },
            30: { rotation: 5, y: -2 },
            46: { rotation: 8 },
            52: { rotation: 8 },
            64: {},
          },
        },
        arms: { left: eager, right: eager },
      }),
    { scripts: { 64: tells('lookGiftDone') } },
  ),

  // It plays on while she sways to its tune.
  bodyBabynormaldresscopy: acted(
    () =>
      standing('dress', {
        eyes: 'downRight',
        mouth: 'laugh',
        motion: {
          whole: { 0: { rotation: 3 }, 12: { rotation: -1 }, 24: { rotation: 3 } },
          head: { 0: { rotation: 5 }, 12: { rotation: 0 }, 24: { rotation: 5 } },
        },
        arms: both(holdsSkirt),
      }),
    { scripts: { 24: rounds(2, tells('lookGiftDone')) } },
  ),

  // Her finger taps at her cheek, and her toes on the floor.
  bodyBabynormaldressthinkinganimation1: acted(
    () =>
      standing('dress', {
        eyes: 'up',
        mouth: 'smile',
        motion: {
          whole: { 0: { rotation: -2 }, 12: { rotation: -3 }, 24: { rotation: -2 } },
          head: { 0: { rotation: 3 }, 12: { rotation: 7, y: -2 }, 24: { rotation: 3 } },
        },
        arms: {
          right: {
            reach: {
              0: { x: 52, y: 18, bend: 26 },
              6: { x: 52, y: 18, bend: 36 },
              12: { x: 52, y: 18, bend: 26 },
              18: { x: 52, y: 18, bend: 36 },
              24: { x: 52, y: 18, bend: 26 },
            },
            hand: hands.points,
          },
          left: { reach: { x: 47, y: 78, bend: 40 }, hand: hands.flat },
        },
        legs: { right: { 0: { x: 10 }, 6: { x: 10, y: -3, point: 0.3 }, 12: { x: 10 }, 18: { x: 10, y: -3, point: 0.3 }, 24: { x: 10 } } },
      }),
    { scripts: { 24: rounds(4, tells('think1Done')) } },
  ),

  bodyBabynormaldressdooldancing: acted(() => [shadow, ...standing('dress', dance)], { scripts: { 30: rounds(3, tells('dance1Done')) } }),

  // Her hands fly to her cheeks: that is what she will do!
  bodyBabylaughdress: acted(() => standing('dress', { ...moods.laugh, arms: { left: delighted, right: delighted } })),
  bodyBabyclapingdresscopy: acted(() => standing('dress', clapping)),
  bodyBabyclapingdressclipcopy2: acted(() => standing('shoes', clapping)),
  bodyBabylaughfinaldressclipcopy2: acted(() => [...hearts, ...standing('shoes', waving)]),
};
