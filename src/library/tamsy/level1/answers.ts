// Level 1: she tells her mom what she has found, and agrees to what her mom says.
import type { ByFrame, ClipForm, Script, Stop, Symbols } from '../../../engine/symbol';
import { once, single } from '../../../engine/symbol';
import type { Arm } from '../../figure/arms';
import { plays, tells } from '../../scripts';
import { hands, shows, side } from '../arms';
import type { Eyes, Look } from '../body';
import { body } from '../body';
import { hugged, hugging } from '../figures';
import { hush, repeat, says, speak } from '../talk';

/** An open hand, lifted beside her face and waved twice. */
const waves = (last: number): Arm => ({
  reach: {
    0: side,
    8: { x: 92, y: 8, bend: -16 },
    14: { x: 90, y: 4, bend: 10 },
    20: { x: 94, y: 10, bend: -16 },
    26: { x: 90, y: 4, bend: 10 },
    [last - 12]: { x: 92, y: 10, bend: -10 },
    [last - 1]: side,
  },
  hand: { 0: hands.rest, 4: hands.open, [last - 3]: hands.rest },
});

/** Two clear nods towards her mom: even who hears nothing sees a yes. */
const nods = (last: number): ByFrame<Stop> => ({
  0: {},
  7: { rotation: 3, y: -5 },
  13: { rotation: 4, y: 7 },
  18: { rotation: 3, y: -4 },
  24: { rotation: 4, y: 6 },
  30: { rotation: 3, y: 0 },
  [last - 7]: { rotation: 3 },
  [last]: { rotation: 0 },
});

/** She turns to her mom, says it once, and turns back until the last frame. */
function answer(sentence: number, last: number, pose: string, look: Look, sound: Script, then: Script): ClipForm {
  const [falls, turns] = [last - 12, last - 7];
  const layers = body(pose, {
    eyes: {
      0: ['ahead', once(1)],
      7: ['right', once(8)],
      [turns]: ['right', once(2)],
      [last]: ['ahead', single(1)],
    },
    mouth: { 0: 'smile', 7: 'laugh', 14: 'talk', [falls]: 'laugh', [last]: 'smile' },
    motion: {
      head: nods(last),
      whole: { 0: {}, 8: { rotation: 4 }, [turns]: { rotation: 4 }, [last]: { rotation: 0 } },
    },
    ...look,
  });
  return { layers: [...layers, says(sentence, [0, 5, falls, turns])], scripts: { 14: sound, [last]: then } };
}

/** Her face while she tells her mom something, within 60 frames; before that her eyes are those of another clip. */
export const tellsMom = (before: Eyes): Look => ({
  eyes: {
    0: [before, once(0)],
    8: ['right', once(7)],
    15: ['right', single(0)],
    40: ['right', once(0)],
    49: ['ahead', once(8)],
    59: ['ahead', single(3)],
  },
  mouth: { 0: 'talk', 49: 'smile' },
});

export const answers: Symbols = {
  // Look what I have found: she lifts the toy and lets it dance while she speaks.
  bodyBabysaysmomgotcoin: {
    labels: { startTalk: 25, b1: 26 },
    layers: [
      ...body('tub', {
        ...tellsMom('held'),
        motion: {
          whole: {
            0: {},
            8: { y: 6 },
            16: { y: -4, rotation: 4 },
            49: { y: -4, rotation: 4 },
            59: { y: 0, rotation: 0 },
          },
          head: {
            8: {},
            16: { rotation: 4 },
            25: { rotation: 2 },
            31: { rotation: 7, y: -2 },
            37: { rotation: 1, y: 1 },
            43: { rotation: 6, y: -2 },
            48: { rotation: 2, y: 0 },
            59: { rotation: 0 },
          },
        },
        arms: {
          right: {
            reach: {
              0: shows,
              8: { ...shows, y: 42 },
              18: { x: 90, y: -2, bend: 30 },
              25: { x: 92, y: 2, bend: 30 },
              31: { x: 88, y: -6, bend: 48 },
              37: { x: 93, y: 6, bend: 14 },
              43: { x: 88, y: -6, bend: 48 },
              48: { x: 92, y: 2, bend: 30 },
              58: shows,
            },
            hand: hands.ballToy,
          },
          left: {
            reach: {
              0: side,
              8: side,
              18: { x: 78, y: 34, bend: -20 },
              25: { x: 76, y: 38, bend: -20 },
              36: { x: 80, y: 30, bend: -34 },
              48: { x: 76, y: 38, bend: -20 },
              58: side,
            },
            hand: { 0: hands.rest, 12: hands.open, 55: hands.rest },
          },
        },
      }),
      says(0, [0, 5, 47, 52]),
    ],
    scripts: { 5: speak, 47: repeat('startTalk', 3, hush), 59: tells('gotBallToy1') },
  },

  bodyBaby0kcopy: answer(2, 46, 'tub', { arms: { right: waves(46) } }, plays('okSound'), tells('OKBallToy1')),
  bodyBaby0kcopy2: answer(2, 49, 'tub-crowned', { arms: { right: waves(49) } }, plays('okSound', 'SOUND_OK'), tells('saidOKCrown')),
  bodyBaby0k: answer(
    8,
    46,
    'tub-crowned',
    { holds: [hugged], arms: { right: hugging.right, left: waves(46) } },
    plays('YesSound', 'yesSND'),
    tells('saidOK'),
  ),
};
