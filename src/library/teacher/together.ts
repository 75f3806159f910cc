// She and Tamsy side by side, hand in hand: one clip shows both.
import type { Layer, Symbols } from '../../engine/symbol';
import { free, once } from '../../engine/symbol';
import { acted } from '../figure';
import { during, living, move } from '../motion';
import { repeat, tells } from '../talk';
import { side } from '../tamsy/arms';
import * as tamsy from '../tamsy/level3/wear';
import { heave } from '../tamsy/moods';
import type { Stance } from './dance';
import { dancing } from './dance';
import type { Sentence } from './talks';
import { bubbles, speaks } from './talks';

/** Where Tamsy stands in the class, seen from the teacher at her side, and her shadow. */
const beside = (show: string): Layer[] => [
  { show: '_20', x: -125.5, y: 222.7, scaleX: 0.279, scaleY: 0.254 },
  { show, x: -126.2, y: 69.8, scaleX: 0.634, scaleY: 0.634 },
];

/** Her hand up in the teacher's, and the teacher's down at hers. */
const held = { x: 94, y: 22, bend: -14 };
const holding: Stance = { head: { rotation: -6, x: -2 }, left: { x: 60, y: 53, bend: -6 } };

const shy = (eyes: string) => living(25, tamsy.standing('shoes', { eyes, mouth: 0, motion: heave(12), arms: { right: { reach: held } } }));

const said: readonly Sentence[] = [
  [2, [15, 21, 56, 62], [21, 55]],
  [3, [65, 71, 114, 120], [71, 113]],
];

export const together: Symbols = {
  /** Tamsy looks about, and up to her teacher. */
  bodyBabywatchtensedressclipcopy3: shy('Babyst4tense'),
  bodyBabywatchtensedressclipcopy4: shy('eyes-up-to-teacher'),
  'eyes-up-to-teacher': { layers: [{ show: 'Eyefrontblinkleft_R_Up_SAide' }, { show: 'Eyefrontblinkleft_UP_SAide_Sad' }], frames: 1 },
  /** Off she skips to her own place, comforted. */
  'tamsy-skips-back': acted(
    () =>
      tamsy.standing('shoes', {
        eyes: 'Eyefrontblink',
        mouth: 1,
        motion: { whole: { 0: {}, 4: { y: -22, rotation: -6 }, 8: {} }, head: { 0: {}, 4: { rotation: 4 }, 8: {} } },
        arms: { right: { reach: { 0: held, 8: side } } },
        legs: { left: { 0: {}, 4: { x: -14, y: -26 }, 8: {} }, right: { 0: {}, 4: { x: 18, y: -32 }, 8: {} } },
      }),
    { frames: 9 },
  ),
  /** She takes the hand, swings from it, one foot in the air, and laughs. */
  bodyBabywatchtensedressclipcopy5: acted(
    () => {
      const swung = { rotation: -9, x: -4 };
      const reached = { x: 94, y: 22 };
      const foot = { x: -26, y: -16 };
      return tamsy.standing('shoes', {
        eyes: 'Eyefrontblink',
        mouth: { 0: 1, 12: 7, 59: 1 },
        motion: {
          whole: { 0: {}, 5: {}, 14: swung, 28: swung, 38: { rotation: 2 }, 47: swung, 57: {} },
          head: {
            0: {},
            5: { rotation: 4 },
            15: { rotation: -7 },
            22: { rotation: -3, y: -2 },
            29: { rotation: -7 },
            39: { rotation: 4 },
            48: { rotation: -7 },
            59: {},
          },
        },
        arms: { right: { reach: { 0: side, 7: held, 14: reached, 28: reached, 38: held, 47: reached, 53: held, 59: side } } },
        legs: { left: { 0: {}, 5: {}, 14: foot, 28: foot, 38: {}, 47: foot, 57: {} } },
      });
    },
    { frames: 60 },
  ),

  teachernormalwtamsy: living(22, [
    ...dancing({ 0: holding, 54: { ...holding, head: { rotation: -3, x: -1 } }, 109: holding }, { eyes: 'tamsy' }),
    ...beside('bodyBabywatchtensedressclipcopy3'),
  ]),
  // Do not worry: you will laugh and dance, and all of them will be your friends.
  teachernormalwtamsycopy: acted(
    () => [
      ...dancing(
        {
          ...{ 0: holding, 19: { ...holding, body: { rotation: -2 }, right: 'heart' }, 36: { ...holding, right: 'heart' } },
          ...{ 56: { ...holding, body: { rotation: -2 }, right: 'heart' }, 69: { ...holding, right: 'offers' } },
          ...{ 90: { ...holding, head: { rotation: -2 }, right: 'second' }, 111: { ...holding, right: 'offers' }, 122: {} },
        },
        { eyes: 'tamsy', mouth: speaks(said) },
      ),
      ...beside('bodyBabywatchtensedressclipcopy4').map((layer) => ({ ...layer, play: during(0, 113, free) })),
      ...move(beside('tamsy-skips-back'), [0, 0], { 114: {}, 122: { x: -153.8 } }).map((layer) => ({
        ...layer,
        play: during(114, 121, once(0)),
      })),
      ...bubbles(said),
    ],
    { frames: 123, labels: { startTalk: 71, b1: 72 }, scripts: { 114: repeat('loopCntT', 'startTalk', 2), 122: tells('dntWry') } },
  ),
  teachernormal11: acted(
    () => {
      const swung: Stance = { ...holding, body: { rotation: -3 }, left: { x: 76, y: 44 } };
      return [
        ...dancing(
          { 0: {}, 5: holding, 12: swung, 26: swung, 36: holding, 45: swung, 52: holding, 59: {} },
          { eyes: 'child', mouth: 'cheerful' },
        ),
        ...beside('bodyBabywatchtensedressclipcopy5').map((layer) => ({ ...layer, play: once(0) })),
      ];
    },
    { frames: 60, scripts: { 59: tells('tamsyHoldHand') } },
  ),
};
