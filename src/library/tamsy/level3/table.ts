// Level 3: she sits on the stool at the dressing table. One frame for each thing that she does there.
import type { Symbols } from '../../../engine/symbol';
import { free } from '../../../engine/symbol';
import { states } from '../../figure/states';
import { between, during } from '../../motion';
import { pose } from '../../pose';
import { both } from '../arms';
import type { Look } from '../body';
import { moods, moved } from '../moods';
import type { Piece } from '../wear';
import { sitting } from '../wear';
import { tense } from './bodies';
import { clapping } from './music';

/**
 * A row's place, counted from zero, is its frame number, and rows without a clip count too:
 * `normal_earRing` is 12 and `cry_comb` is 22, the very bounds of the hit area on her head in
 * `Mc_Babysite01`. A row put in or taken out above those two shifts them, so the bounds have to
 * move along. Clip names must match the keys in `table`, `tableActs` and `tableTalk` letter for
 * letter.
 */
const seated = states([
  ['normal', 'bodyBabynormalsite'],
  ['watch', 'bodyBabyhappysite'],
  ['tense', 'bodyBabywatchtensesite'],
  ['sob', 'bodyBabysobbingsite'],
  ['cry'],
  ['laugh', 'bodyBabylaughsite'],
  ['look_jwellery_box', 'bodyBabynormalsiteLATjewelrybox'],
  ['normal_necklace', 'bodyBabynormalsitecopy'],
  ['watch_necklace', 'bodyBabyhappysitecopy'],
  ['tense_necklace', 'bodyBabywatchtensesitecopy'],
  ['sob_necklace', 'bodyBabysobbingsitecopy'],
  ['cry_necklace'],
  ['normal_earRing', 'bodyBabynormalsitecopy2'],
  ['watch_earRing', 'bodyBabyhappysitecopy2'],
  ['tense_earRing', 'bodyBabywatchtensesitecopy2'],
  ['sob_earRing', 'bodyBabysobbingsitecopy2'],
  ['cry_earRing'],
  ['Dcomb', 'bodyBabynormalsitecopy3'],
  ['normal_comb', 'bodyBabynormalsitecopy4'],
  ['watch_comb', 'bodyBabyhappysitecopy3'],
  ['tense_comb', 'bodyBabywatchtensesitecopy3'],
  ['sob_comb', 'bodyBabysobbingsitecopy3'],
  ['cry_comb'],
  ['u_also_want', 'bodyBabyYoualsowant'],
  ['look_dog2', 'bodyBabynormalsitecopy5'],
  ['say_ok1', 'bodyBabyok'],
  ['laugh1', 'bodyBabylaughsitecopy3'],
  ['show_nails1', 'bodyBabynormalnailart'],
  ['wow_mom', 'bodyBabyYoualsowantcopy'],
  ['clap', 'bodyBabyclapingsitecopy3'],
  ['normal_bow', 'bodyBabynormalsitecopy6'],
  ['watch_bow', 'bodyBabyhappysitecopy4'],
  ['tense_bow', 'bodyBabywatchtensesitecopy4'],
  ['sob_bow', 'bodyBabysobbingsitecopy4'],
  ['cry_bow'],
  ['sandwich', 'bodyBabynormalstep3eatsthebread'],
  ['show_nails', 'bodyBabynormalnailartcopy'],
]);

/** She pats her skirt and can hardly wait. */
const watch: Look = { ...moods.watch, arms: both(between(12, { x: 34, y: 84, bend: 10 }, { x: 40, y: 74, bend: -6 })) };
/**
 * Read by position together with the rows of `WAITING`: the clip at index 2 of any row gets
 * `tense`. The first name in each row is empty and is skipped, so `moods.normal` only keeps the
 * other three in step. A new mood needs its place here and in all five rows.
 */
const MOODS = [moods.normal, watch, tense, moved.sob];

/** Her moods in that order, for all that she wears. Calm, she does more: see `admiring.ts`. */
const WAITING: { readonly [worn in Piece]?: readonly string[] } = {
  dress: ['', 'bodyBabyhappysite', 'bodyBabywatchtensesite', 'bodyBabysobbingsite'],
  necklace: ['', 'bodyBabyhappysitecopy', 'bodyBabywatchtensesitecopy', 'bodyBabysobbingsitecopy'],
  earrings: ['', 'bodyBabyhappysitecopy2', 'bodyBabywatchtensesitecopy2', 'bodyBabysobbingsitecopy2'],
  bun: ['', 'bodyBabyhappysitecopy3', 'bodyBabywatchtensesitecopy3', 'bodyBabysobbingsitecopy3'],
  bow: ['', 'bodyBabyhappysitecopy4', 'bodyBabywatchtensesitecopy4', 'bodyBabysobbingsitecopy4'],
};

/**
 * Only the first layer of this pose is taken, and `seated.bodies` gets it along with the instance
 * names.
 */
const [figure] = pose('Mc_Babysite01-18');

/**
 * The waiting clips are made by crossing what she wears with her mood: `bun` at index 1 gives
 * `bodyBabyhappysitecopy3`, which is `sitting('bun', watch)`. Empty names yield an empty list,
 * which `flatMap` drops. The cast is needed because `Object.entries` gives its keys back as plain
 * strings. Keys written out below the spread would win over a generated clip of the same name.
 */
export const table: Symbols = {
  ...Object.fromEntries(
    Object.entries(WAITING).flatMap(([worn, clips]) =>
      clips.flatMap((clip, i) => (clip ? [[clip, { layers: sitting(worn as Piece, MOODS[i]) }]] : [])),
    ),
  ),
  // She looks at her dog, or at her mom.
  bodyBabynormalsitecopy5: { layers: sitting('bun', { ...moods.normal, eyes: 'left', mouth: 'laugh' }) },
  bodyBabylaughsite: { layers: sitting('dress', moved.laugh) },
  bodyBabylaughsitecopy3: { layers: sitting('bun', moved.laugh) },
  bodyBabyclapingsitecopy3: { layers: sitting('bun', clapping) },

  Mc_Babysite01: seated.top([
    ...seated.bodies(figure, { bodyBabynormalnailart: { name: 'b3' }, bodyBabynormalnailartcopy: { name: 'b3_1' } }),
    // As large as her head: the comb finds her there.
    { show: 'hitForSoundBnMusic', name: 'head', x: -2.4, y: -140, scaleX: 3.46, scaleY: 2.86, play: during(12, 22, free) },
  ]),
};
