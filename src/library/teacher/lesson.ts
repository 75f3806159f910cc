// What she shows in the lesson: hands on the waist, toes that tap, up on pointe, and hands before her. And she puts the music on.
import type { ByFrame, ClipForm, Script, Symbols } from '../../engine/symbol';
import { once } from '../../engine/symbol';
import { playSound, sounds, stopSound } from '../../story/sounds';
import { state } from '../../story/state';
import { acted } from '../figure/figure';
import { mirrored } from '../figure/stances';
import { move } from '../motion';
import { becomes, plays, rounds, tells } from '../scripts';
import type { Look, Mouth } from './body';
import { body, hands, resting } from './body';
import type { Stance } from './dance';
import { dancing } from './dance';

/** In the lesson nobody blinks in the middle of a step. */
const OPEN: Look = { eyes: ['class', once(12)] };

const last = (table: ByFrame<unknown>): number => Math.max(...Object.keys(table).map(Number));
const steps = (table: ByFrame<Stance>, then: Script, look?: Look): ClipForm =>
  acted(() => dancing(table, { ...OPEN, ...look }), { frames: last(table) + 1, scripts: { [last(table)]: then } });
/** She holds a stance, and breathes. */
const holds = (stance: Stance, breath: Stance, end: number, mouth: Mouth): ClipForm =>
  acted(() => dancing({ 0: stance, [Math.floor(end / 2)]: breath, [end]: stance }, { eyes: 'class', mouth }), { frames: end + 1 });

const waist: Stance = { left: 'waist', right: 'waist' };
const onWaist: Stance = { ...waist, head: { y: -1.5, rotation: 2 } };

/** High on her toes, one foot beside the other. */
const onToes: Stance = { body: { y: -16 }, feet: { left: { x: 6, point: 1 }, right: { x: -6, point: 1 } } };
const plie: Stance = { body: { y: 12 }, head: { y: 2, rotation: -3 }, left: 'low', right: 'low' };
const opens: Stance = {
  body: { y: -6 },
  left: 'second',
  right: 'second',
  feet: { left: { x: 3, point: 0.6 }, right: { x: -3, point: 0.6 } },
};
const stretched: Stance = { ...onToes, head: { rotation: -5 }, left: 'high', right: 'second' };
export const before: Stance = { ...onToes, head: { rotation: 3, y: 1 }, left: 'first', right: 'first' };

/** The foot on the viewer's right taps beside her with its toes, which land on the frame of the sound. */
const taps: Stance = {
  ...waist,
  body: { x: -5, y: 4, rotation: -2 },
  head: { rotation: 5 },
  feet: { right: { x: 32, point: 1 } },
};
const lifts: Stance = {
  ...taps,
  body: { x: -6, y: 0, rotation: -3 },
  head: { rotation: 3, y: -2 },
  feet: { right: { x: 36, y: -15, point: 1 } },
};
const tap: Script = plays('tappingSound');

const shadow = { show: 'shadowbbbb', y: 240, scaleX: 0.38, scaleY: 0.38 };

export const lesson: Symbols = {
  // Hands on the waist, and there they stay
  teachernormalcopy2: steps(
    { 0: {}, 9: { head: { rotation: -4, y: -2 }, left: 'second', right: 'second' }, 21: waist },
    tells('keptHandWaistT'),
  ),
  teachernormalcopy4: holds(waist, onWaist, 18, 'smile'),

  // Two taps to one side, and two to the other
  teachernormalcopy: acted(
    () => [
      ...move([shadow], [0, 240], { 0: {}, 4: { x: -4, scaleX: 0.92 }, 19: {}, 23: { x: 4, scaleX: 0.92 }, 38: {} }),
      ...dancing(
        {
          0: waist,
          4: lifts,
          8: taps,
          11: lifts,
          15: taps,
          19: waist,
          21: mirrored(lifts),
          25: mirrored(taps),
          28: mirrored(lifts),
          32: mirrored(taps),
          38: waist,
        },
        OPEN,
      ),
    ],
    { scripts: { 8: tap, 15: tap, 25: tap, 32: tap, 38: rounds('loopCntT', 2, tells('tapFeetT')) } },
  ),

  // Up on her toes
  teacher01pose: steps({ 0: {}, 3: plie, 7: opens, 12: { ...stretched, body: { y: -18 } }, 14: stretched }, becomes('normal1'), {
    mouth: 'cheerful',
  }),
  teacher01posefronthandcopy: holds(stretched, { ...stretched, head: { rotation: -7, y: -2 } }, 19, 'cheerful'),

  // Up again, and her hands before her
  teachernormalcopy6: steps({ 0: {}, 5: plie, 13: { ...onToes, left: 'second', right: 'second' }, 21: before }, tells('handInFront')),
  teachernormalcopy5: holds(before, { ...before, head: { rotation: 5, y: -1 } }, 18, 'cheerful'),

  // She points the remote at the player on the wall.
  teacherremoteon: {
    layers: body({
      eyes: ['mom', once(12)],
      motion: {
        whole: { 0: {}, 5: { rotation: 1 }, 8: { rotation: -2 }, 14: { rotation: -1.5 }, 21: {} },
        head: { 0: {}, 7: { rotation: -5, x: -2 }, 14: { rotation: -2 }, 21: {} },
      },
      arms: {
        left: {
          reach: {
            0: resting,
            5: { x: 112, y: -52, bend: -10 },
            7: { x: 138, y: -44 },
            9: { x: 130, y: -50, bend: -8 },
            14: { x: 128, y: -44, bend: -4 },
            21: { x: 136, y: -52 },
          },
          hand: hands.remote,
        },
      },
    }),
    scripts: {
      0: plays('musicOn'),
      7: () => {
        state.currentStep?.child('mp')?.gotoAndStop(1);
        stopSound(sounds.ingame4MSC);
        sounds.ingame4MSC = undefined;
        sounds.mpSND = playSound('mpSound', true);
      },
      21: tells('mp3Done'),
    },
  },
};
