// Mia says hello to Tamsy from the bench, and Laila good morning to the teacher.
import type { Symbols } from '../../engine/symbol';
import { once } from '../../engine/symbol';
import type { Arm, Reach } from '../figure/arms';
import { acted } from '../figure/figure';
import { plays, tells } from '../scripts';
import { bubble, sentences } from '../talk';
import { body, resting } from './body';
import { hands } from './parts';

/** On its way up or down her hand passes beside her, and not before her face. */
const aside: Reach = { x: 52, y: 24, bend: -10 };
/** A wave of the hand beside her face. */
const wave = (rest: Reach, up: number, down: number): Arm => ({
  reach: {
    0: rest,
    [up - 5]: aside,
    [up]: { x: 46, y: -4, bend: -14 },
    [up + 6]: { x: 50, y: -2, bend: 16 },
    [up + 12]: { x: 46, y: -4, bend: -14 },
    [up + 18]: { x: 50, y: -2, bend: 16 },
    [up + 24]: { x: 46, y: -4, bend: -14 },
    [down - 7]: aside,
    [down]: rest,
  },
  hand: { 0: hands.rest, 5: hands.open, [down - 5]: hands.rest },
});

export const greetings: Symbols = {
  texbmia: { ...sentences(['speech-hello']), frames: 1 },
  texbtamsy4copy2: { ...sentences(['speech-good-morning'], true), frames: 1 },

  vinanormalcopy2: acted(
    () => [
      ...body('mia', {
        isSeated: true,
        eyes: 'vinagirleyescopy',
        mouth: { 0: 'smile', 19: 'talk', 39: 'smile' },
        arms: { left: wave(resting.mia, 10, 55) },
        motion: { head: { 0: {}, 9: { rotation: 2 }, 19: { rotation: -5, x: -1 }, 39: { rotation: -5, x: -1 }, 58: {} } },
      }),
      bubble('texbmia', { x: -46, y: -82, scaleX: -0.95, scaleY: 0.95 }, 0, [13, 19, 39, 44]),
    ],
    { frames: 59, scripts: { 18: plays('miaHi'), 58: tells('miaHi') } },
  ),

  L_normalcopy9: acted(
    () => [
      ...body('laila', {
        // Her eyes turn to the teacher and back behind closed lids.
        eyes: { 0: ['laylaeye', once(0)], 9: ['laylaeyetcopy', once(7)], 49: ['laylaeyetcopy', once(0)], 58: ['laylaeye', once(7)] },
        mouth: { 0: 'smile', 22: 'small', 26: 'smile', 30: 'small', 34: 'smile', 38: 'small', 42: 'smile', 46: 'small', 49: 'smile' },
        arms: { left: wave(resting.laila, 18, 64) },
        motion: {
          head: { 0: {}, 9: { rotation: -1.6, scaleY: 1.02 }, 18: { rotation: -5 }, 49: { rotation: -5 }, 67: {} },
        },
      }),
      bubble('texbtamsy4copy2', { x: -60, y: -46, scaleX: -1.05, scaleY: 1.05 }, 0, [13, 18, 49, 54]),
    ],
    { frames: 68, scripts: { 22: plays('lailaHi'), 67: tells('gudMrng') } },
  ),
};
