// Level 4: she does as the teacher does, until it is her feet's turn: no! A drink helps.
import type { ByFrame, Symbols } from '../../../engine/symbol';
import { free, once, single } from '../../../engine/symbol';
import type { Reach } from '../../figure/arms';
import { acted } from '../../figure/figure';
import { mirrored } from '../../figure/stances';
import { during } from '../../motion';
import { tossed } from '../../scenes/class-toss';
import { becomes, plays, silences, tells } from '../../scripts';
import { both, hands, side } from '../arms';
import { moods, sway } from '../moods';
import { repeat, rounds } from '../talk';
import type { Stance } from './body';
import { dance, positions, raised, shadow, standing } from './body';
import { says } from './speech';
import { figure } from './tops';

/**
 * Builds the clips she goes through in the lesson, from watching and copying arm positions to
 * stepping, refusing and drinking. For the movements she copies, stances keyed by frame go through
 * `dance` into `standing`, which gives the layers that `acted` wraps; the other clips hand
 * `standing` their eyes, mouth, motion and arms directly. Scripts on late frames report that a
 * movement is done, count rounds or switch to the next clip. Clips that follow on from each other
 * share constants such as these arms or `gathered`, so a pose changed in one place stays the same
 * where the next clip picks it up.
 */
const waist = both(positions.waist);

/** Her arms before her, her heels off the floor. */
const gathered: Stance = { ...raised(0.5), left: 'first', right: 'first' };

/**
 * The low point before each hop: `bodyBabydance` passes through it at frames 3 and 15, and goes
 * from there up into `hop` or its mirror image four or six frames later.
 */
const squat: Stance = { body: { y: 9 }, head: { y: 4 }, left: 'low', right: 'low' };
/** On one leg, the other foot up high; then it comes down with a tap. */
const hop: Stance = {
  body: { x: 10, y: -16, rotation: 5 },
  head: { rotation: -5 },
  left: 'low',
  right: 'second',
  feet: { left: { x: -14, y: -34, point: 1 }, right: { point: 0.7 } },
};
/**
 * The spread is shallow, so only the low arms come from `squat`; `body` and `head` are replaced
 * whole. Her body is at y 7 here, not 9 plus 7, and a change to the body or head of `squat` does
 * not reach this stance.
 */
const stamp: Stance = { ...squat, body: { x: -4, y: 7, rotation: -4 }, head: { rotation: 6, y: 3 } };

/**
 * Runs at frames 11 and 25 of `bodyBabydance`, the same frames that hold `stamp` and its mirror
 * image; if those keys move, the scripts have to move with them.
 */
const tap = plays('tappingSound');

/** The can in both hands, with its middle there: before her chest, held from its sides at her lips, and tipped up. */
const [CHEST, LIPS, TIPPED] = [61, 15, 6];
/**
 * The frames on which the gulps start. Each takes 12 frames: tipped from 4 to 9 frames in, and
 * level again at 12. The first runs from 8 to 20, well before 27, and starts must stay more than
 * 12 apart or the keys of two gulps would mix.
 */
const GULPS = [8, 27, 46];
/**
 * The can changes hands between layers here: the held one plays up to frame 63, and the tossed one
 * starts at 64 from x -88, y 36, the point the held one's motion is heading for. It must leave
 * room after the last gulp, which ends at 58, as the wind-up starts at 60.
 */
const FLIES = 64;
/**
 * The toss ends here and both her arms are back at her sides. It has to stay inside the 75 frames
 * of the inner timeline, whose last frame is 74.
 */
const LANDS = 73;
/**
 * Turns a height of the can into the reach of an arm, and serves both arms alike. At her chest the
 * reach is fixed; elsewhere the hand is 13 below the can's middle, so 15 at her lips gives y 28,
 * and 6 when tipped gives y 19.
 */
const can = (y: number): Reach => (y === CHEST ? { x: 17, y: 74, bend: 24 } : { x: 34, y: y + 13, bend: 50 });
/**
 * One timetable for everything that moves with the can: her head, torso, both arms and the can
 * itself pass their own `at` and so change on the same frames. Callers compare the height with
 * `CHEST` or `TIPPED` to choose a pose, so the three heights must stay different. For the gulp at
 * 8 the keys are 8, 12, 17 and 20.
 */
const drinking = <T>(at: (y: number) => T): ByFrame<T> => ({
  0: at(CHEST),
  6: at(LIPS),
  ...Object.fromEntries(
    GULPS.flatMap((gulp) => [
      [gulp, at(LIPS)],
      [gulp + 4, at(TIPPED)],
      [gulp + 9, at(TIPPED)],
      [gulp + 12, at(LIPS)],
    ]),
  ),
});

/**
 * Several clips are built to loop or follow on without a jump. `bodyBabynormalclipcopy10` ends on
 * `gathered`, where `bodyBabynormalclipcopy8` starts and ends. In `bodyBabydanceno` the talk
 * repeats from 47 back to the label at 24, so head and both arms have the same pose on those two
 * frames. The drink has an outer timeline of 25 frames around an inner one of 75: three rounds
 * outside span the gulps and the toss once, so the two lengths and the count of rounds belong
 * together. The sound is started and silenced under one name, `tamsyDrinks`.
 */
export const lesson: Symbols = {
  // All eyes and ears for the teacher
  bodyBabynormalclipcopy3: acted(() =>
    standing({
      eyes: 'upRight',
      mouth: 'smile',
      motion: { ...sway(), head: { 0: { rotation: 3 }, 12: { rotation: 5.5, y: -2 }, 24: { rotation: 3 } } },
    }),
  ),
  bodyBabynormalhandbehindwaist: acted(
    () =>
      standing(
        dance(
          {
            0: {},
            5: { body: { y: 3 } },
            12: { head: { rotation: 4 }, left: 'second', right: 'second' },
            20: { body: { y: -4 }, head: { rotation: -3 }, left: 'waist', right: 'waist' },
            24: { left: 'waist', right: 'waist' },
          },
          { mouth: 'smile' },
        ),
      ),
    { scripts: { 24: tells('keptHandWaistH') } },
  ),
  bodyBabynormalclipcopy6: acted(() => standing({ ...moods.normal, motion: sway(11), arms: waist })),
  bodyBabynormalclipcopy7: acted(() =>
    standing({
      eyes: 'upRight',
      mouth: 'smile',
      motion: { ...sway(11), head: { 0: { rotation: 4 }, 11: { rotation: 5, y: -3 }, 22: { rotation: 4 } } },
      arms: waist,
    }),
  ),

  // She gathers her arms before her, and lifts her heels.
  bodyBabynormalclipcopy10: acted(
    () =>
      standing(
        dance(
          {
            0: {},
            7: { body: { y: 5 }, head: { rotation: 4 } },
            14: { head: { rotation: -2 }, left: 'second', right: 'second' },
            24: gathered,
          },
          { mouth: { 0: 'smile', 20: 'laugh' } },
        ),
      ),
    { scripts: { 24: tells('tookInFrontH') } },
  ),
  bodyBabynormalclipcopy8: acted(() =>
    standing(
      dance({ 0: gathered, 10: { ...gathered, ...raised(0.68), head: { rotation: 3 } }, 21: gathered }, { eyes: 'ahead', mouth: 'laugh' }),
    ),
  ),

  // From one foot to the other, with a tap each time, and less and less willingly.
  bodyBabydance: acted(
    () => [
      {
        ...shadow,
        show: 'Symbol31',
        motion: {
          3: { scaleX: 0.44 },
          7: { scaleX: 0.32 },
          11: { scaleX: 0.44 },
          15: { scaleX: 0.44 },
          21: { scaleX: 0.32 },
          25: { scaleX: 0.44 },
        },
      },
      ...standing(
        dance(
          { 0: {}, 3: squat, 7: hop, 11: stamp, 15: squat, 21: mirrored(hop), 25: mirrored(stamp), 33: {} },
          { eyes: 'down', mouth: 'sad' },
        ),
      ),
    ],
    { scripts: { 11: tap, 25: tap, 33: rounds(2, becomes('dnt_want_dance')) } },
  ),

  // No! She shakes her head and wags her hand.
  bodyBabydanceno: acted(
    () => [
      ...standing({
        eyes: {
          0: ['ahead', once(3)],
          6: ['upRight', once(7)],
          12: ['upRight', single(0)],
          32: ['upRight', once(0)],
        },
        mouth: { 0: 'cry', 6: 'no', 24: 'talk' },
        motion: {
          head: {
            0: {},
            6: { rotation: -9, y: 3 },
            12: { rotation: 6, y: 3 },
            18: { rotation: -8, y: 3 },
            24: { rotation: 3 },
            36: { rotation: -4 },
            47: { rotation: 3 },
            54: {},
          },
          whole: { 0: {}, 6: { rotation: 2 }, 47: { rotation: 2 }, 54: {} },
        },
        arms: {
          left: {
            reach: {
              0: side,
              6: { x: 92, y: 22, bend: -24 },
              12: { x: 86, y: 18, bend: 22 },
              18: { x: 92, y: 22, bend: -24 },
              24: { x: 86, y: 18, bend: 22 },
              36: { x: 88, y: 24, bend: 4 },
              47: { x: 86, y: 18, bend: 22 },
              54: side,
            },
            hand: { 0: hands.rest, 3: hands.stop, 51: hands.rest },
          },
          right: { reach: { 0: side, 8: positions.waist, 47: positions.waist, 54: side } },
        },
      }),
      says('speech-no-dancing', [0, 6, 48, 54]),
    ],
    {
      labels: { startTalk: 24, ba1: 25 },
      scripts: {
        6: plays('noSound'),
        47: repeat('startTalk', 3),
        54: tells('dntWantDance'),
      },
    },
  ),

  // Three gulps, with the can in both hands; then she swings it aside, and back to the table it flies.
  bodyBabyenergydrink: acted(
    () => [
      {
        show: {
          layers: [
            ...standing({
              eyes: {
                0: 'down',
                ...Object.fromEntries(
                  GULPS.flatMap((gulp) => [
                    [gulp + 2, ['ahead', single(7)]],
                    [gulp + 10, 'down'],
                  ]),
                ),
                [FLIES - 4]: ['ahead', single(0)],
              },
              mouth: { 0: 'smile', [FLIES - 4]: 'laugh' },
              motion: {
                head: drinking((y) => (y === TIPPED ? { y: -4, scaleY: 0.985 } : {})),
                torso: drinking((y) => (y === TIPPED ? { scaleY: 1.02 } : {})),
              },
              arms: {
                left: {
                  reach: {
                    ...drinking(can),
                    [FLIES - 3]: { x: 34, y: 84, bend: 30 },
                    [FLIES]: { x: 84, y: 48, bend: 10 },
                    [FLIES + 3]: { x: 94, y: 18 },
                    [LANDS]: side,
                  },
                  hand: { 0: hands.rest, [FLIES]: hands.open, [LANDS - 2]: hands.rest },
                },
                right: { reach: { ...drinking(can), [FLIES - 3]: { x: 6, y: 84, bend: 30 }, [LANDS]: side } },
              },
              holds: [
                {
                  show: 'tin',
                  name: 'tin1',
                  play: during(0, FLIES - 1, free),
                  rotation: 97.1,
                  scaleX: 0.62,
                  scaleY: 0.62,
                  regX: -41.2,
                  regY: 17.2,
                  motion: {
                    ...drinking((y) => ({ x: 0, y, rotation: y === TIPPED ? 91 : 97.1 })),
                    [FLIES - 3]: { x: -16, y: 72 },
                    [FLIES]: { x: -88, y: 36 },
                  },
                },
              ],
            }),
            tossed({ thing: 'drink1', who: 'baby2', figure, from: { x: -88, y: 36 }, size: 0.92 }, FLIES, LANDS),
          ],
          frames: 75,
        },
      },
    ],
    {
      frames: 25,
      scripts: {
        0: plays('drinkSound', 'tamsyDrinks'),
        24: rounds(3, silences('tamsyDrinks', tells('drinkDone'))),
      },
    },
  ),
};
