// Level 1: her figure in each mood and reaction, as the tub and the standing clip show it.
import type { ByFrame, Layer, Symbols } from '../../../engine/symbol';
import type { Reach } from '../../figure/arms';
import { living, move, there } from '../../motion';
import { clap, hands, shows, side } from '../arms';
import type { Look } from '../body';
import { body, NECK } from '../body';
import type { Figure } from '../figures';
import { crying, hearts, hugged, withDoll } from '../figures';
import { heave, laugh, moved, sway } from '../moods';

/**
 * The mood's arms are spread first and `right` is set after them, so her left arm keeps the
 * movement of the mood while the right one stays at `shows` with the thing in it. With the order
 * turned round, a mood that moves the right arm would take the hand away.
 */
const holding =
  (hand: number): Figure =>
  (mood) =>
    body('tub', { ...mood, arms: { ...mood.arms, right: { reach: shows, hand } } });

/**
 * Here the arms of the mood are replaced as a whole, since clapping needs both. Eyes, mouth and
 * motion still come from the mood that is passed in.
 */
const clapping =
  (pose: string): Figure =>
  (mood) =>
    body(pose, { ...mood, arms: clap });

/** She laughs so much that her nose wrinkles. */
const wrinkled = (figure: Figure): Layer[] => [
  ...figure(moved.laugh),
  ...move(move([{ show: 'nose01', y: -30.5 }], NECK, laugh.head), NECK, laugh.whole),
];

/**
 * The pose is fixed first and the mood comes later, so one pose can serve many clips. The mood
 * goes to `body` as it is, with its own arms.
 */
const figure =
  (pose: string): Figure =>
  (mood) =>
    body(pose, mood);
/**
 * From here on, each constant waits for a mood: `pinned(sob)` is `body('tub-pinned', sob)`.
 */
const pinned = figure('tub-pinned');
const loose = figure('tub');
const crowned = figure('tub-crowned');
const standing = figure('standing');
/**
 * `wrinkled` takes this function itself and not its layers, because it puts in the laughing mood
 * on its own.
 */
const standingCrowned = figure('standing-crowned');

/**
 * The laughing mood is left out on purpose: `laugh` is already the imported motion with `head` and
 * `whole`, which `wrinkled` needs. The mood is therefore written `moved.laugh` below.
 */
const { normal, watch, tense, sob } = moved;
/** Her mom has much to tell. She nods, and lets what she holds hop and dance meanwhile. */
const listens: Look = {
  mouth: { 0: 'smile', 34: 'laugh', 64: 'smile' },
  motion: {
    ...sway(12, 108),
    head: {
      0: {},
      14: { rotation: 2.7, y: -1 },
      30: {},
      38: { rotation: 4, y: -2 },
      47: { rotation: -3 },
      56: { rotation: 4, y: -2 },
      66: {},
      76: { y: 6, rotation: 1 },
      82: { y: -1 },
      88: { y: 5, rotation: 1 },
      96: {},
      108: {},
    },
  },
};
/**
 * A smaller y is higher: the toy is up at 38, 48 and 58 (y 12, 10, 14) and down at 43 and 53 (y
 * 32). It begins and ends at `shows`, so frame 108 joins frame 0 without a jump.
 */
const toyHops: ByFrame<Reach> = {
  0: shows,
  33: shows,
  38: { x: 92, y: 12, bend: -10 },
  43: { x: 100, y: 32, bend: 22 },
  48: { x: 94, y: 10, bend: -12 },
  53: { x: 100, y: 32, bend: 22 },
  58: { x: 92, y: 14, bend: -8 },
  64: shows,
  108: shows,
};
/** What a promise! */
const clasp: Reach = { x: 16, y: 52, bend: 58 };
/**
 * One table serves both arms, so the hands meet and part together. Clasped, they lift twice, from
 * y 52 to 46 and again to 47, and are back at her sides by 74, before the deep nods at 76 and 88.
 */
const clasps: ByFrame<Reach> = {
  0: side,
  33: side,
  42: clasp,
  49: { ...clasp, y: 46 },
  56: clasp,
  64: { ...clasp, y: 47 },
  74: side,
  108: side,
};
/**
 * Only the motion differs from `hugged`. The doll hops on the same frames as the toy in `toyHops`,
 * 38 to 58, and at 65 has the tilt and height of frame 0 again.
 */
const dollDances: Layer = {
  ...hugged,
  motion: {
    0: { rotation: 8, y: 36 },
    33: {},
    38: { rotation: 2, y: 29 },
    43: { rotation: 2, y: 36 },
    48: { rotation: 22, y: 28 },
    53: { rotation: 10, y: 36 },
    58: { rotation: 3, y: 30 },
    65: { rotation: 8, y: 36 },
  },
};
/**
 * Eyes and arms must come after the spread to replace those of `tense`. The standing clip that
 * looks at her mom keeps the tense arms, this one does not.
 */
const sadToMom: Look = { ...tense, eyes: 'sadRight', arms: {} };
const crownInHand = holding(hands.crown);
const ballToy = holding(hands.ballToy);

/**
 * The keys are the names by which the clips are known, and they can mislead:
 * `bodyBabyhappystarballsobbing` sobs, and the ending `OPH` stands both for the bare tub pose
 * (`bodyBabynormalsitOPH`) and for standing with the crown (`bodyBabynormalOPH`). Go by the value,
 * not by the name.
 */
const BODIES: { readonly [clip: string]: Layer[] } = {
  bodyBabynormal: standing(normal),
  bodyBabyhappy: standing(watch),
  bodyBabywatchtense: standing(tense),
  bodyBabysobbing: standing(sob),

  bodyBabynormalsit: pinned(normal),
  bodyBabyhappysit: pinned(watch),
  bodyBabywatchtensesit: pinned(tense),
  bodyBabysobbingsit: pinned(sob),

  bodyBabynormalsitOPH: loose(normal),
  bodyBabyhappysitOPH: loose(watch),
  bodyBabywatchtensesitOPH: loose(tense),
  bodyBabysobbingsitOPH: loose(sob),
  bodyBabylaughsitOPH: loose(moved.laugh),
  bodyBaby_sadlookingatmomstep1: loose(sadToMom),

  bodyBabynormalcoin: ballToy(normal),
  bodyBabywatchtensecoin: ballToy(tense),
  bodyBabysobbing1: ballToy(sob),
  bodyBabylaugh1: ballToy(moved.laugh),

  bodyBabynormalstarball: crownInHand(normal),
  bodyBabywatchtensestarball: crownInHand(tense),
  bodyBabyhappystarballsobbing: crownInHand(sob),
  bodyBabynormalstarballlaugh: crownInHand(moved.laugh),

  bodyBabynormalsitcap: crowned(normal),
  bodyBabyhappysitcap: crowned(watch),
  bodyBabywatchtensesitcap: crowned(tense),
  bodyBabysobbingsitcap: crowned(sob),
  bodyBabylaughsitcap: crowned(moved.laugh),
  bodyBabyclapingsitcap: clapping('tub-crowned')(moved.laugh),
  // She bounces with each clap.
  bodyBabyclapingsitnecklacecopy: clapping('tub-crowned')({ ...moved.laugh, motion: { ...laugh, whole: there(5, { y: -10 }) } }),

  bodyBabynormalPAT: withDoll(normal),
  bodyBabywatchtensesitdollcopy: withDoll(tense),
  bodyBabysobbingsit_withdollstep2: withDoll({ ...sob, motion: heave(12) }),
  bodyBabylaughsitcapcopy2: withDoll(moved.laugh),
  bodyBabylaughsitcapcopy: [...hearts, ...withDoll(moved.laugh)],

  // Standing in the tub after the scare
  bodyBabynormalOPH: standingCrowned(normal),
  bodyBabyhappyOPH: standingCrowned(watch),
  bodyBabywatchtenseOPH: standingCrowned(tense),
  bodyBabysobbingOPH: standingCrowned(sob),
  bodyBabycryOPH: body('standing-crowned', crying),
  // Not yet comforted
  bodyBabynormalOPHlook_mom1step1: standingCrowned({ ...tense, eyes: 'sadRight' }),
  bodyBabylaughOPH: wrinkled(standingCrowned),
  bodyBabylaughfinalOPH: [...hearts, ...wrinkled(standingCrowned)],
  bodyBabyclapingOPH: wrinkled(clapping('standing-crowned')),
};

/** Here she listens, which takes longer than the clip. */
const LISTENING: typeof BODIES = {
  bodyBabynormallook_mom1step1: body('tub', {
    ...listens,
    eyes: 'right',
    arms: { right: { reach: toyHops, hand: hands.ballToy } },
  }),
  bodyBabynormalsitcap_look_mom1step1: crowned({
    ...listens,
    eyes: 'right',
    arms: { left: { reach: clasps, hand: hands.aslant }, right: { reach: clasps, hand: hands.flat } },
  }),
  bodyBabynormalPATcopy: withDoll({ ...listens, eyes: 'upRight', holds: [dollDances] }),
};

/**
 * Entries of the first table become clips of layers alone, while `living` builds the whole clip
 * for the listening ones. Should a name ever stand in both tables, the listening clip would win,
 * as it is spread last.
 */
export const bodies: Symbols = {
  ...Object.fromEntries(Object.entries(BODIES).map(([clip, layers]) => [clip, { layers }])),
  ...Object.fromEntries(Object.entries(LISTENING).map(([clip, layers]) => [clip, living(25, layers)])),
};
