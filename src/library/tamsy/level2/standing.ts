// Level 2: out of the bath. She stands beside the stool, wet, dry, in her robe, with her doll and with her gift; and how she is carried there.
import type { Layer, Symbols } from '../../../engine/symbol';
import { states } from '../../figure/states';
import { move } from '../../motion';
import { pose } from '../../pose';
import type { Look } from '../body';
import { body, NECK } from '../body';
import { carried, crying, delighted } from '../figures';
import { moods } from '../moods';

const { normal, watch, tense, sob } = moods;

/**
 * Each entry gives a label, then the clip that shows it; cry_dry and cry_robe carry a label alone.
 * Position counts as well as spelling: an entry put in between moves the frames of all later
 * labels.
 */
const after = states([
  ['normal_dry', 'bodyBabynormalOPHcopy2'],
  ['watch_dry', 'bodyBabyhappyOPHcopy2'],
  ['tense_dry', 'bodyBabywatchtenseOPHcopy2'],
  ['sob_dry', 'bodyBabysobbingOPHcopy2'],
  ['cry_dry'],
  ['normal_robe', 'bodyBabynormalrobe'],
  ['watch_robe', 'bodyBabyhappyrobe'],
  ['tense_robe', 'bodyBabywatchtenserobe'],
  ['sob_robe', 'bodyBabysobbingrobe'],
  ['cry_robe'],
  ['normal_towel2', 'bodyBabynormalrobecopy'],
  ['tense_towel2', 'bodyBabynormalrobetense'],
  ['sob_towel2', 'bodyBabynormalrobesobbing'],
  ['Ddoll1', 'bodyBabynormalrobecopy3'],
  ['normal_doll', 'bodyBabynormalrobecopy4'],
  ['tense_doll', 'bodyBabynormalrobecopy5'],
  ['sob_doll', 'bodyBabynormalrobecopy6'],
  ['wrap_doll', 'bodyBabynormalrobecopy2'],
  ['normal_doll1', 'bodyBabynormalrobecopy7'],
  ['tense_doll1', 'bodyBabynormalrobecopy8'],
  ['sob_doll1', 'bodyBabynormalrobecopy9'],
  ['normal_gift', 'bodyBabynormalrobegift'],
  ['end_laugh', 'bodyBabylaughfinalrobecopy'],
  ['normal', 'bodyBabynormalOPHcopy3'],
  ['watch', 'bodyBabyhappyOPHcopy3'],
  ['tense', 'bodyBabywatchtenseOPHcopy3'],
  ['sob', 'bodyBabysobbingOPHcopy3'],
  ['cry', 'bodyBabycryOPHcopy3'],
]);

/**
 * The first argument picks what she wears and the mood only how she bears it, so every dry mood is
 * built on the name of the calm clip. The same holds for the two below.
 */
const dried = (mood: Look) => body('bodyBabynormalOPHcopy2', mood);
const robed = (mood: Look) => body('bodyBabynormalrobe', mood);
const withTowel = (mood: Look) => body('bodyBabynormalrobecopy', mood);

/**
 * Only the placements whose name begins with "mc" are taken from the wet pose; one without a name
 * fails the test and drops out.
 */
const soaked = pose('wet-heroine').filter(({ name }) => name?.startsWith('mc'));
/** What the towel wipes off lies on her. */
const dripping = (mood: Look): Layer[] => [
  ...body('bodyBabynormalOPHcopy3', mood),
  ...move([{ show: 'water1', name: 'mc1' }], NECK, mood.motion?.head ?? {}),
  ...soaked,
];

/**
 * Only the calm mood of the dry, robe and towel sets goes through delighted; the wet set does not.
 * In the robe the watching mood has its eyes replaced by 'ahead', which works because eyes is
 * written after the spread.
 */
const BODIES: { readonly [clip: string]: Layer[] } = {
  bodyBabynormalOPHcopy3: dripping(normal),
  bodyBabyhappyOPHcopy3: dripping(watch),
  bodyBabywatchtenseOPHcopy3: dripping(tense),
  bodyBabysobbingOPHcopy3: dripping(sob),
  bodyBabycryOPHcopy3: dripping(crying),

  bodyBabynormalOPHcopy2: delighted(dried(normal)),
  bodyBabyhappyOPHcopy2: dried(watch),
  bodyBabywatchtenseOPHcopy2: dried(tense),
  bodyBabysobbingOPHcopy2: dried(sob),

  bodyBabynormalrobe: delighted(robed(normal)),
  bodyBabyhappyrobe: robed({ ...watch, eyes: 'ahead' }),
  bodyBabywatchtenserobe: robed(tense),
  bodyBabysobbingrobe: robed(sob),

  bodyBabynormalrobecopy: delighted(withTowel(normal)),
  bodyBabynormalrobetense: withTowel(tense),
  bodyBabynormalrobesobbing: withTowel(sob),
};

/**
 * Instance names for the five wet bodies, looked up by clip. The keys must match the clip names in
 * the list of states above.
 */
const WET = {
  bodyBabynormalOPHcopy3: { name: 'b2' },
  bodyBabyhappyOPHcopy3: { name: 'b2_1' },
  bodyBabywatchtenseOPHcopy3: { name: 'b2_2' },
  bodyBabysobbingOPHcopy3: { name: 'b2_3' },
  bodyBabycryOPHcopy3: { name: 'b2_4' },
};
/**
 * Taken by position: the first layer of the pose goes in ahead of the bodies, the second is the
 * placement they share.
 */
const [shadow, figure] = pose('Mc_Babystandingcopy-5');

/**
 * A body that comes down to one layer gets a length of 25 frames; with more layers the condition
 * spreads false, which adds nothing, and no length is set here.
 */
export const standing: Symbols = {
  ...Object.fromEntries(Object.entries(BODIES).map(([clip, layers]) => [clip, { layers, ...(layers.length === 1 && { frames: 25 }) }])),
  Mc_Babystandingcopy: after.top([shadow!, ...after.bodies(figure, WET)]),
  mc_babydragstep2: { layers: [carried(dripping({ mouth: 'laugh', motion: normal.motion }))], frames: 1 },
};
