// She and Tamsy side by side, hand in hand: one clip shows both.
import type { Layer, Symbols } from '../../engine/symbol';
import { free, once } from '../../engine/symbol';
import { acted } from '../figure';
import { during, living, there } from '../motion';
import { repeat, tells } from '../talk';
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
  /** She swings from her hand, one foot in the air, and laughs. */
  bodyBabywatchtensedressclipcopy5: acted(
    () =>
      tamsy.standing('shoes', {
        eyes: 'Eyefrontblink',
        mouth: { 0: 1, 12: 7, 59: 1 },
        motion: {
          whole: {
            0: {},
            12: { rotation: -9, x: -4 },
            30: { rotation: -9, x: -4 },
            40: { rotation: -3 },
            49: { rotation: -9, x: -4 },
            59: {},
          },
          head: {
            0: {},
            13: { rotation: -7 },
            22: { rotation: -3, y: -2 },
            31: { rotation: -7 },
            41: { rotation: 3 },
            50: { rotation: -7 },
            59: {},
          },
        },
        arms: { right: { reach: { 0: held, 12: { x: 94, y: 22 }, 30: { x: 94, y: 22 }, 40: held, 49: { x: 94, y: 22 }, 59: held } } },
        legs: { left: { 0: {}, 12: { x: -26, y: -16 }, 30: { x: -26, y: -16 }, 40: { x: -6, y: -4 }, 49: { x: -26, y: -16 }, 59: {} } },
      }),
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
          ...{ 90: { ...holding, head: { rotation: -2 }, right: 'second' }, 112: { ...holding, right: 'offers' }, 122: {} },
        },
        { eyes: 'tamsy', mouth: speaks(said) },
      ),
      ...beside('bodyBabywatchtensedressclipcopy4').map((layer) => ({ ...layer, play: during(0, 121, free) })),
      ...bubbles(said),
    ],
    { frames: 123, labels: { startTalk: 71, b1: 72 }, scripts: { 114: repeat('loopCntT', 'startTalk', 2), 122: tells('dntWry') } },
  ),
  teachernormal11: acted(
    () => [
      ...dancing(
        {
          ...{
            0: holding,
            12: { ...holding, body: { rotation: -3 }, left: { x: 76, y: 44 } },
            30: { ...holding, body: { rotation: -3 }, left: { x: 76, y: 44 } },
          },
          ...{ 39: holding, 49: { ...holding, body: { rotation: -3 }, left: { x: 76, y: 44 } }, 59: holding },
        },
        { eyes: 'child', mouth: 'cheerful', motion: { torso: there(15, { scaleY: 1.01 }, 59) } },
      ),
      ...beside('bodyBabywatchtensedressclipcopy5').map((layer) => ({ ...layer, play: once(0) })),
    ],
    { frames: 60, scripts: { 59: tells('tamsyHoldHand') } },
  ),
};
