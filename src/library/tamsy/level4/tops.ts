// Level 4: the heroine as the story knows her, in each place of the class, and carried.
import type { Layer, Symbols } from '../../../engine/symbol';
import { free } from '../../../engine/symbol';
import { states } from '../../figure/states';
import { during, move, there } from '../../motion';
import { pose } from '../../pose';
import { rest } from '../../scripts';
import type { Look } from '../body';
import { moods, moved } from '../moods';
import { standing } from './body';

/**
 * Label and symbol pairs that three of the four tables below spread in, so a change here reaches
 * all three. They come first there, and the door's shadow counts on that order and on there being
 * five.
 */
const feelings = [
  ['normal', 'bodyBabynormalclipcopy2'],
  ['watch', 'bodyBabyhappydressclipcopy2'],
  ['tense', 'bodyBabywatchtensedressclipcopy2'],
  ['sob', 'bodyBabysobbingdressclipcopy2'],
  ['cry', 'bodyBabycrydressclipcopy2'],
] as const;

/**
 * The later overrides go by the symbol, not the label: the name `b1` is given under `tamsycome`,
 * not under `come_in`.
 */
const atDoor = states([...feelings, ['come_in', 'tamsycome']]);
/**
 * The labels matter beyond this list: `still` drops the shared shadow wherever a label contains
 * go_behind, tap or dance2. So `tap_feet` and `tap_toe` lose it while `ribbon_dance` keeps it, and
 * a new label with "tap" in it would lose it too.
 */
const inClass = states([
  ...feelings,
  ['look_girls', 'bodyBabylookingatgirls'],
  ['look_teacher1', 'bodyBabynormalclipcopy3'],
  ['go_behind', 'tamsy_behindmom'],
  ['keep_hands_on_waist', 'bodyBabynormalhandbehindwaist'],
  ['hand_on_waist', 'bodyBabynormalclipcopy6'],
  ['look_teacher11', 'bodyBabynormalclipcopy7'],
  ['tap_feet', 'bodyBabydance'],
  ['dnt_want_dance', 'bodyBabydanceno'],
  ['Ddrink', 'bodyBabyenergydrink'],
  ['on_toe', 'bodyBabyposecopy'],
  ['laugh', 'bodyBabylaughdressclipcopy3'],
  ['laugh1', 'bodyBabylaughdressclipcopy2'],
  ['Dribbon', 'bodyBabyribbonani'],
  ['hand_front', 'bodyBabynormalclipcopy10'],
  ['hand_in_front', 'bodyBabynormalclipcopy8'],
  ['look_ribbon', 'bodyBabynormallookribboncopy2'],
  ['ribbon_dance', 'bodyBabynormallookribboncopy3'],
  ['tap_toe', 'djyujtu'],
  ['dance2', 'djyujtucopy'],
]);
/**
 * `laugh` here shows the symbol that `inClass` calls `laugh1`, so the same label does not mean the
 * same drawing in both.
 */
const inFront = states([
  ...feelings,
  ['pose1', 'gfgf'],
  ['end_laugh', 'bodyBabylaughfinaldressclipcopy3'],
  ['laugh', 'bodyBabylaughdressclipcopy2'],
]);
/**
 * The five moods keep their labels but have drawings of their own here, so `feelings` is not
 * spread in.
 */
const besideMom = states([
  ['normal', 'bodyBaby34normaltable'],
  ['watch', 'bodyBaby34watchtable'],
  ['tense', 'bodyBaby34tense_table'],
  ['sob', 'bodyBaby34sobingtable'],
  ['cry', 'bodyBaby34crytable'],
  ['hi_mia', 'bodyBaby34normalhi'],
  ['look_mia1', 'bodyBaby34normaltablecopy'],
  ['laugh', 'bodyBaby34laughtable'],
  ['clap', 'bodyBaby34clapingtablecopy'],
]);

/**
 * The order counts: the shadow is taken from the first layer of the pose and her figure from the
 * second. The cast only asserts that there are two.
 */
export const [shadow, figure] = pose('Mc_BabystandingSTEP04copy') as [Layer, Layer];
/** Where she moves about, she has a shadow of her own. */
const still = inClass.on(...Object.keys(inClass.labels).filter((label) => !/go_behind|tap|dance2/.test(label)));

/** She dangles from the pointer, held below the arms. */
const carried = (mood: Look): Layer => ({
  show: {
    layers: move(
      standing({ ...mood, legs: { left: { x: 3, y: 18, point: 1 }, right: { x: -3, y: 22, point: 1 } } }),
      [0, 40],
      there(16, { rotation: 5, x: -2 }),
    ),
    frames: 33,
  },
});

/**
 * At the door the shadow plays on frames 0 to 4, one for each of the five feelings, which leaves
 * `come_in`, the sixth entry, without it. Beside her mom the figure is mirrored by default, and
 * the two symbols for Mia set `scaleX` back to 1. When she is carried, frame 0 is the frightened
 * look and frame 1 the joyful one; `eyes` and `mouth` stand after the spread so that they replace
 * those of the mood.
 */
export const tops: Symbols = {
  Mc_BabystandingSTEP04: atDoor.top([{ ...shadow, play: during(0, 4, free) }, ...atDoor.bodies(figure, { tamsycome: { name: 'b1' } })]),
  Mc_BabystandingSTEP04copy: inClass.top([{ ...shadow, play: still }, ...inClass.bodies(figure, { djyujtu: { name: 'b2' } })]),
  Mc_BabystandingSTEP04copy2: inFront.top([shadow, ...inFront.bodies(figure)]),
  // She looks into the room, and turns round to the bench where Mia sits.
  Mc_Babystanding34_Rmakeuptable: besideMom.top([
    shadow,
    ...besideMom.bodies({ ...figure, scaleX: -1 }, { bodyBaby34normalhi: { scaleX: 1 }, bodyBaby34normaltablecopy: { scaleX: 1 } }),
  ]),

  // Afraid of the teacher, and full of joy.
  mc_tamsydragobjstep4copyrwee: {
    layers: [
      { ...carried({ ...moved.tense, eyes: 'sad' }), play: during(0, 0, free) },
      { ...carried({ ...moods.normal, mouth: 'laugh' }), play: during(1, 1, free) },
    ],
    frames: 2,
    scripts: { 0: rest },
  },
};
