// Level 3: her figure in each mood, with all that she wears and holds.
import type { Layer, Symbols } from '../../../engine/symbol';
import { acted } from '../../figure/figure';
import { between } from '../../motion';
import { both } from '../arms';
import type { Look } from '../body';
import { body } from '../body';
import { delighted, hugged, hugging } from '../figures';
import { moods } from '../moods';
import type { Piece } from '../wear';
import { standing } from '../wear';

/** She swings her hips, her hands held out daintily over her tutu. */
const watch: Look = {
  ...moods.watch,
  motion: { ...moods.watch.motion, whole: { 0: { rotation: -1.6 }, 12: { rotation: 1.6 }, 24: { rotation: -1.6 } } },
  arms: both(between(12, { x: 66, y: 82, bend: -42 }, { x: 69, y: 78, bend: -50 })),
};
/** She plucks at her skirt. Arms across her waist would hide her dress, and she would look bare. */
export const tense: Look = { ...moods.tense, arms: both(between(12, { x: 27, y: 90, bend: 12 }, { x: 31, y: 85, bend: 24 })) };
const sob: Look = { ...moods.sob, arms: both(between(9, { x: 27, y: 90, bend: 12 }, { x: 31, y: 83, bend: 24 })) };

/** The doll sits on her arm. */
const withDoll = (worn: Piece, mood: Look): Layer[] => standing(worn, { holds: [hugged], ...mood, arms: hugging });

/** The gift lies in her arm, and so does her doll, who is dressed again after the bath. */
const withGift = (mood: Look): Layer[] =>
  body('bodyBabynormalrobegift', mood).map((layer) => (layer.show === 'dollcopy' ? { ...layer, show: 'doll_2' } : layer));

/** Her moods in that order, for all that she wears. Calm, she does more: see `admiring.ts`. */
const MOODS = [moods.normal, watch, tense, sob];
const WAITING: { readonly [worn in Piece]?: readonly string[] } = {
  dress: ['', 'bodyBabyhappydress', 'bodyBabywatchtensedress', 'bodyBabysobbingdress'],
  bow: ['bodyBabynormalclip', 'bodyBabyhappydressclip', 'bodyBabywatchtensedressclip', 'bodyBabysobbingdressclip'],
  stockings: ['', 'bodyBabyhappydressclipcopy', 'bodyBabywatchtensedressclipcopy', 'bodyBabysobbingdressclipcopy'],
  shoes: ['bodyBabynormalclipcopy2', 'bodyBabyhappydressclipcopy2', 'bodyBabywatchtensedressclipcopy2', 'bodyBabysobbingdressclipcopy2'],
};

export const bodies: Symbols = {
  'tamsy-with-her-gift': { layers: delighted(withGift({ ...moods.normal, mouth: 'laugh' })), frames: 25 },
  bodyBabywatchtenserobegiftcopy: { layers: withGift(moods.tense) },
  bodyBabysobbingrobegift: { layers: withGift(moods.sob) },

  ...Object.fromEntries(
    Object.entries(WAITING).flatMap(([worn, clips]) =>
      clips.flatMap((clip, i) => (clip ? [[clip, acted(() => standing(worn as Piece, MOODS[i]))]] : [])),
    ),
  ),
  bodyBabynormaldressdool: acted(() => withDoll('dress', moods.normal)),
  bodyBabywatchtensedresscopy: acted(() => withDoll('dress', moods.tense)),
  bodyBabysobbingdresscopy: acted(() => withDoll('dress', moods.sob)),
  bodyBabynormalclipdoll: acted(() => withDoll('shoes', moods.normal)),
};
