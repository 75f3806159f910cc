// What Mia and Jasmine dance alone. Mia counts aloud, proud of each step; Jasmine balances, tips over and sits on the floor.
import type { Clip } from '../../engine/clip';
import type { ByFrame, Script, Symbols } from '../../engine/symbol';
import { free, single } from '../../engine/symbol';
import { playSound } from '../../story/sounds';
import { state } from '../../story/state';
import { acted } from '../figure/figure';
import { plays, rounds, tells } from '../scripts';
import { body } from './body';
import type { Stance } from './dance';
import { dance } from './dance';

/**
 * The round is read when the script runs, not when the clip is built. In an even round frames 0
 * and 17 give `miaOne` and `miaTwo`, in an odd one `miaThree` and `miaFour`. Mia's toe taps in
 * group.ts use the same `loopCntM`.
 */
const counts =
  (even: string, odd: string): Script =>
  () => {
    playSound(state.loopCntM % 2 ? odd : even);
  };

/** On the toes of one foot, the other leg stretched out to the side. */
const stretched: Stance = {
  body: { x: -9, y: -10, rotation: -7 },
  head: { rotation: 6, x: 2 },
  left: 'high',
  right: 'second',
  feet: { left: { x: -2, point: 1 }, right: { x: 58, y: -34, point: 1 } },
};
/** The other foot drawn up to the knee. */
const drawnUp: Stance = {
  body: { x: 8, y: -11, rotation: 2 },
  head: { rotation: -5 },
  left: 'first',
  right: 'high',
  feet: { right: { x: 2, point: 1 }, left: { x: 19, y: -20, point: 1 } },
};
/**
 * Shared by Mia's steps and Jasmine's pose. Where a stance spreads it and gives a new body, the
 * whole body is replaced, not merged.
 */
const dip: Stance = { body: { y: 6 }, head: { y: 2, rotation: 2 }, left: 'first', right: 'first' };

/**
 * Two figures, each entered from a dip: out to the side until 17, then the foot at the knee. The
 * second stop of each goes a little further than the first, so that she doesn't freeze while she
 * holds it. Frame 17 is also where the second count sounds, and the empty stances at both ends let
 * one round run into the next.
 */
const steps: ByFrame<Stance> = {
  0: {},
  3: { ...dip, body: { x: -3, y: 5 } },
  8: stretched,
  13: { ...stretched, body: { x: -9, y: -11, rotation: -9 }, feet: { ...stretched.feet, right: { x: 60, y: -40, point: 1 } } },
  17: dip,
  22: drawnUp,
  29: { ...drawnUp, body: { x: 8, y: -12, rotation: 3 }, left: 'second' },
  34: {},
};

/** One leg drawn up, an arm high: look at me! */
const pose: Stance = {
  body: { x: -7, y: -3, rotation: -4 },
  head: { rotation: 8, x: 2 },
  left: 'high',
  right: 'second',
  feet: { right: { x: -19, y: -20, point: 1 } },
};

/**
 * Her head turns 16 against the 18 of her body, so it stays nearly upright while she leans.
 */
const balance: Stance = {
  body: { x: -14, y: -2, rotation: -18 },
  head: { rotation: 16, x: 4 },
  left: 'second',
  right: 'second',
  feet: { right: { x: 56, y: -46, point: 1 } },
};
/** On the floor, both legs stretched out before her. */
const onFloor: Stance = {
  body: { x: 4, y: 55, rotation: 5 },
  head: { rotation: 6 },
  left: { x: 36, y: 48 },
  right: { x: 36, y: 50 },
  feet: { left: { x: -70, y: -14, point: 0.6 }, right: { x: -80, y: 2, point: 0.6 } },
};

/**
 * She sways from -18 to -20 and back until 37, then tips to -33 on 41. She lands on 54 at y 60,
 * lower than she will sit, bounces up to 44 on 58 and comes to rest at 55 on 63. The eyes and
 * mouth of `J_normalpirouella` change on frames 54, 59 and 63, so they must be moved along with
 * these stops. `J_normalpirouellacopy` starts from the same `onFloor`, which hides the change of
 * clips.
 */
const solo: ByFrame<Stance> = {
  0: {},
  12: { body: { x: -5, y: 4 }, left: 'first', right: 'first', head: { rotation: 4 } },
  23: balance,
  30: { ...balance, body: { x: -15, y: -3, rotation: -20 } },
  37: balance,
  // She loses it, and rows with her arms.
  41: { ...balance, body: { x: -22, y: 1, rotation: -33 }, head: { rotation: 8 }, left: { x: 42, y: 44 }, right: 'high' },
  44: { ...balance, body: { x: -20, y: -1, rotation: -29 }, head: { rotation: 14 }, left: 'high', right: { x: 46, y: 40 } },
  47: {
    ...balance,
    body: { x: -4, y: -2, rotation: 4 },
    head: { rotation: -10 },
    left: { x: 46, y: 42 },
    right: 'high',
    feet: { right: { x: 34, y: -20, point: 1 } },
  },
  50: {
    body: { x: -2, y: -8, rotation: -6, ease: -0.8 },
    head: { rotation: 8 },
    left: 'high',
    right: 'high',
    feet: { right: { x: 10, y: -26, point: 1 } },
  },
  54: { ...onFloor, body: { x: 4, y: 60, scaleY: 0.9 }, head: { y: 8 }, left: 'second', right: 'second' },
  58: { ...onFloor, body: { x: 6, y: 44, rotation: 8 }, head: { rotation: 12, y: -6 }, right: { x: 56, y: 24 } },
  63: onFloor,
};

/**
 * This runs on frame 19, while Jasmine holds her pose from 12 to 35. If there is no current step,
 * or it has no child called `door`, nothing happens and her dance goes on.
 */
const knocks: Script = () => {
  (state.currentStep as Clip | undefined)?.child('door')?.gotoAndStop(2);
};

/**
 * The scripts that tell the story a dance is over sit on its last frame: 47 of 48 for the pose, 63
 * for the fall. If a dance gets longer or shorter, its script has to move too, and so do the
 * sounds, such as the fall on 46, just before she lands.
 */
export const solos: Symbols = {
  vinanormalcopy10: acted(
    () => body('mia', dance('mia', steps, { mouth: { 0: 'open', 7: 'smile', 13: 'open', 24: 'smile', 30: 'open' } })),
    {
      frames: 35,
      scripts: { 0: counts('miaOne', 'miaThree'), 17: counts('miaTwo', 'miaFour'), 34: rounds('loopCntM', 4, tells('miaDance1')) },
    },
  ),
  J_normalballerinapose: acted(() => body('jasmine', dance('jasmine', { 0: {}, 4: dip, 12: pose, 35: pose, 47: {} })), {
    frames: 48,
    scripts: { 19: knocks, 47: tells('bPoseJ1') },
  }),
  J_normalpirouella: acted(
    () =>
      body(
        'jasmine',
        dance('jasmine', solo, {
          eyes: { 0: 'jaseye01_left', 54: ['jaseye01_left', single(7)], 59: ['jaseye01_tence', free], 63: ['jaseye01_sobbing', single(0)] },
          mouth: { 0: 'smile', 39: 'open', 59: 'sad' },
        }),
      ),
    {
      scripts: {
        46: plays('fallSound', 'SOUND_FALL'),
        63: tells('jasFall1'),
      },
    },
  ),
  /** She sits there and sobs. */
  J_normalpirouellacopy: acted(
    () =>
      body(
        'jasmine',
        dance(
          'jasmine',
          { 0: onFloor, 9: { ...onFloor, head: { rotation: 9, y: -2 } }, 19: onFloor },
          {
            eyes: ['jaseye01_sobbing', single(0)],
            mouth: 'sad',
          },
        ),
      ),
    { frames: 20 },
  ),
};
