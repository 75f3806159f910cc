// She and Tamsy side by side, hand in hand: one clip shows both.
import type { Layer, Symbols } from '../../engine/symbol';
import { free, once } from '../../engine/symbol';
import { acted } from '../figure/figure';
import { during, living, move } from '../motion';
import { repeat, tells } from '../scripts';
import type { Eyes } from '../tamsy/body';
import * as tamsy from '../tamsy/level4/body';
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
const holding: Stance = { head: { rotation: -6, x: -2 }, left: { x: 53, y: 57, bend: -6 } };

const shy = (eyes: Eyes) => living(25, tamsy.standing({ eyes, mouth: 'sad', motion: heave(12), arms: { right: { reach: held } } }));

/** She hangs from the hand, one foot in the air. */
const swings: tamsy.Stance = {
  body: { rotation: -9, x: -4 },
  head: { rotation: -7 },
  right: { x: 94, y: 22 },
  feet: { left: { x: -26, y: -16, point: 1 } },
};
const skips: tamsy.Stance = {
  body: { y: -24, rotation: -6 },
  head: { rotation: 4 },
  right: 'second',
  feet: { left: { x: -14, y: -24, point: 1 }, right: { x: 18, y: -34, point: 1 } },
};

const said: readonly Sentence[] = [
  [2, [15, 21, 56, 62], [21, 55]],
  [3, [65, 71, 114, 120], [71, 113]],
];

export const together: Symbols = {
  /** Tamsy looks about, and up to her teacher. */
  bodyBabywatchtensedressclipcopy3: shy('tense'),
  bodyBabywatchtensedressclipcopy4: shy('teacher'),
  'eyes-up-to-teacher': { layers: [{ show: 'Eyefrontblinkleft_R_Up_SAide' }, { show: 'Eyefrontblinkleft_UP_SAide_Sad' }], frames: 1 },
  /** Comforted, she skips back to her own place. */
  'tamsy-skips-back': acted(() => tamsy.standing(tamsy.dance({ 0: { right: held }, 4: skips, 8: {} }, { mouth: 'smile' })), { frames: 9 }),
  /** She takes the hand, swings from it, and laughs. */
  bodyBabywatchtensedressclipcopy5: acted(
    () =>
      tamsy.standing(
        tamsy.dance(
          {
            0: {},
            6: { right: held },
            14: swings,
            21: { ...swings, head: { rotation: -3, y: -2 } },
            28: swings,
            38: { body: { rotation: 2 }, head: { rotation: 4 }, right: held },
            47: swings,
            53: { right: held },
            59: {},
          },
          { eyes: 'ahead', mouth: { 0: 'smile', 12: 'laugh', 59: 'smile' } },
        ),
      ),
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
          0: holding,
          19: { ...holding, body: { rotation: -2 }, right: 'heart' },
          36: { ...holding, right: 'heart' },
          56: { ...holding, body: { rotation: -2 }, right: 'heart' },
          69: { ...holding, right: 'offers' },
          90: { ...holding, head: { rotation: -2 }, right: 'second' },
          111: { ...holding, right: 'offers' },
          122: {},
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
      const swung: Stance = { ...holding, body: { rotation: -3 }, left: { x: 68, y: 47 } };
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
