// Level 3: she sits on the stool at the dressing table. One frame for each thing that she does there.
import type { ByFrame, Layer, Symbols } from '../../../engine/symbol';
import { free } from '../../../engine/symbol';
import type { Reach } from '../../arms';
import { during, there } from '../../motion';
import { pose } from '../../pose';
import { asOne } from '../../press';
import { states } from '../../states';
import type { Look } from '../body';
import { laugh, moods } from '../moods';
import type { Piece } from './wear';
import { sitting } from './wear';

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

/** Her hands go from one place to another and back, `half` frames each way. */
const between = (half: number, one: Reach, other: Reach): ByFrame<Reach> => ({ 0: one, [half]: other, [2 * half]: one });
const both = (reach: Reach | ByFrame<Reach>): Look['arms'] => ({ left: { reach }, right: { reach } });

/** She pats her skirt and can hardly wait. */
const watch: Look = { ...moods.watch, arms: both(between(12, { x: 34, y: 84, bend: 10 }, { x: 40, y: 74, bend: -6 })) };
/** Her hands hold each other in her lap. */
const tense: Look = { ...moods.tense, arms: both(between(12, { x: 9, y: 84, bend: 12 }, { x: 12, y: 81, bend: 20 })) };
const wipes: Look['arms'] = {
  left: {
    reach: { 0: { x: 50, y: -4, bend: 6 }, 5: { x: 42, y: 2, bend: 14 }, 9: { x: 50, y: -4, bend: 6 }, 18: { x: 50, y: -4, bend: 6 } },
    hand: 3,
  },
};
const sob: Look = { ...moods.sob, arms: wipes };

const apart: Reach = { x: 46, y: 54, bend: 62, ease: -0.6 };
const claps: ByFrame<Reach> = { 0: apart, 5: { x: 13, y: 50, bend: 62 }, 10: apart };
const clapping: Look = {
  ...moods.laugh,
  motion: { ...laugh(), whole: there(5, { y: -6 }) },
  arms: { left: { reach: claps, hand: 5 }, right: { reach: claps, hand: 1 } },
};

/** Each mood under its name, for all that she wears. */
const named = (worn: Piece, ...names: readonly [normal: string, watch: string, tense: string, sob: string]): [string, Layer[]][] =>
  [moods.normal, watch, tense, sob].map((mood, i) => [names[i]!, sitting(worn, mood)]);

const BODIES: { readonly [clip: string]: Layer[] } = {
  ...Object.fromEntries([
    ...named('dress', 'bodyBabynormalsite', 'bodyBabyhappysite', 'bodyBabywatchtensesite', 'bodyBabysobbingsite'),
    ...named(
      'necklace',
      ...(['bodyBabynormalsitecopy', 'bodyBabyhappysitecopy'] as const),
      ...(['bodyBabywatchtensesitecopy', 'bodyBabysobbingsitecopy'] as const),
    ),
    ...named(
      'earrings',
      ...(['bodyBabynormalsitecopy2', 'bodyBabyhappysitecopy2'] as const),
      ...(['bodyBabywatchtensesitecopy2', 'bodyBabysobbingsitecopy2'] as const),
    ),
    ...named(
      'bun',
      ...(['bodyBabynormalsitecopy4', 'bodyBabyhappysitecopy3'] as const),
      ...(['bodyBabywatchtensesitecopy3', 'bodyBabysobbingsitecopy3'] as const),
    ),
    ...named(
      'bow',
      ...(['bodyBabynormalsitecopy6', 'bodyBabyhappysitecopy4'] as const),
      ...(['bodyBabywatchtensesitecopy4', 'bodyBabysobbingsitecopy4'] as const),
    ),
  ]),
  // She looks at her dog, or at her mom.
  bodyBabynormalsitecopy5: sitting('bun', { ...moods.normal, eyes: 'EyefrontblinkGREEN', mouth: 7 }),
  bodyBabylaughsite: sitting('dress', moods.laugh),
  bodyBabylaughsitecopy3: sitting('bun', moods.laugh),
  bodyBabyclapingsitecopy3: sitting('bun', clapping),
};

const [figure] = pose('Mc_Babysite01-18');

export const table: Symbols = {
  ...Object.fromEntries(Object.entries(BODIES).map(([clip, layers]) => [clip, { layers }])),
  Mc_Babysite01: {
    frames: seated.frames,
    labels: seated.labels,
    layers: [
      ...seated.bodies(figure, { bodyBabynormalnailart: { name: 'b3' }, bodyBabynormalnailartcopy: { name: 'b3_1' } }),
      // As large as her head: the comb finds her there.
      { show: 'hitForSoundBnMusic', name: 'head', x: -2.4, y: -140, scaleX: 3.46, scaleY: 2.86, play: during(12, 22, free) },
    ],
    scripts: { 0: asOne },
  },
};
