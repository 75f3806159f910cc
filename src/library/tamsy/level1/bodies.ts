// Level 1: her figure in each mood and reaction, as the tub and the standing clip show it.

import type { ByFrame, Layer, Symbols } from '../../../engine/symbol';
import type { Arm, Reach } from '../../arms';
import { move, there } from '../../motion';
import { shows } from '../arms';
import type { Look } from '../body';
import { body, NECK } from '../body';
import { cry, heave, laugh, moods, sway } from '../moods';

/** How she looks and what she holds. A mood adds its face and its breath. */
type Figure = (mood: Look) => Layer[];

const holding =
  (hand: number): Figure =>
  (mood) =>
    body('tub', { ...mood, arms: { right: { reach: shows, hand } } });

/** The doll on her arm, beside her cheek, where the foam does not hide it. */
export const hugged: Layer = { show: 'doll_2', x: 64, y: 36, rotation: 8, scaleX: 0.21, scaleY: 0.21 };
export const hugging = { left: { reach: { x: -24, y: 58 } }, right: { reach: { x: 74, y: 62, bend: 30 } } } as const;
export const withDoll: Figure = (mood) => body('tub-crowned', { holds: [hugged], ...mood, arms: hugging });

/** Hearts that rise from behind her, all around her head. */
export const hearts: readonly Layer[] = [
  { show: 'Heart001', x: -96, y: 30, scaleX: 1.1, scaleY: 1.1 },
  { show: 'Heart001', x: -62, y: -50, scaleX: 1.2, scaleY: 1.2 },
  { show: 'Heart001', x: 62, y: -60, scaleX: -1.3, scaleY: 1.3 },
  { show: 'Heart001', x: 100, y: 20, scaleX: -1.1, scaleY: 1.1 },
];

const apart: Reach = { x: 46, y: 54, bend: 62, ease: -0.6 };
const clap: ByFrame<Reach> = { 0: apart, 5: { x: 13, y: 50, bend: 62 }, 10: apart };
const clapping =
  (pose: string): Figure =>
  (mood) =>
    body(pose, { ...mood, arms: { left: { reach: clap, hand: 5 }, right: { reach: clap, hand: 1 } } });

/** Her fists at her eyes, rubbing in turn. */
const rubs = (first: Reach, then: Reach): Arm => ({ reach: { 0: first, 4: then, 8: first, 12: then, 16: first }, hand: 3 });
const inner: Reach = { x: 46, y: -2, bend: 8 };
const outer: Reach = { x: 53, y: -8, bend: 14 };

/** She laughs so much that her nose wrinkles. */
const wrinkled = (figure: Figure): Layer[] => {
  const { head, whole } = laugh();
  return [...figure(moods.laugh), ...move(move([{ show: 'nose01', y: -30.5 }], NECK, head!), NECK, whole!)];
};

/** Crying out loud, her fists at her eyes. */
export const crying: Look = { ...cry, arms: { left: rubs(inner, outer), right: rubs(outer, inner) } };

const figure =
  (pose: string): Figure =>
  (mood) =>
    body(pose, mood);
const pinned = figure('bodyBabynormalsit');
const loose = figure('bodyBabynormalsitOPH');
const crowned = figure('bodyBabynormalsitcap');
const standing = figure('bodyBabynormal');
const standingCrowned: Figure = (mood) => body('standing-crowned', mood);

const { normal, watch, tense, sob } = moods;
const looksAtMom: Look = { ...normal, eyes: 'EyefrontblinkMOM' };
const sadToMom: Look = { eyes: 'Eyefrontblinkleftcopy', mouth: 0, motion: sway() };
const crownInHand = holding(8);
const ballToy = holding(17);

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
  bodyBabylaughsitOPH: loose(moods.laugh),
  bodyBaby_sadlookingatmomstep1: loose(sadToMom),

  bodyBabynormalcoin: ballToy(normal),
  bodyBabywatchtensecoin: ballToy(tense),
  bodyBabysobbing1: ballToy(sob),
  bodyBabynormallook_mom1step1: ballToy(looksAtMom),
  bodyBabylaugh1: ballToy(moods.laugh),

  bodyBabynormalstarball: crownInHand(normal),
  bodyBabywatchtensestarball: crownInHand(tense),
  bodyBabyhappystarballsobbing: crownInHand(sob),
  bodyBabynormalstarballlaugh: crownInHand(moods.laugh),

  bodyBabynormalsitcap: crowned(normal),
  bodyBabyhappysitcap: crowned(watch),
  bodyBabywatchtensesitcap: crowned(tense),
  bodyBabysobbingsitcap: crowned(sob),
  bodyBabylaughsitcap: crowned(moods.laugh),
  bodyBabynormalsitcap_look_mom1step1: crowned(looksAtMom),
  bodyBabyclapingsitcap: clapping('tub-crowned')(moods.laugh),
  // She bounces with each clap.
  bodyBabyclapingsitnecklacecopy: clapping('tub-crowned')({ ...moods.laugh, motion: { ...laugh(), whole: there(5, { y: -10 }) } }),

  bodyBabynormalPAT: withDoll(normal),
  bodyBabywatchtensesitdollcopy: withDoll(tense),
  bodyBabysobbingsit_withdollstep2: withDoll({ ...sob, motion: heave(12) }),
  bodyBabynormalPATcopy: withDoll({ ...normal, eyes: 'Eyefrontblinkleft' }),
  bodyBabylaughsitcapcopy2: withDoll(moods.laugh),
  bodyBabylaughsitcapcopy: [...hearts, ...withDoll(moods.laugh)],

  // Standing in the tub after the scare
  bodyBabynormalOPH: standingCrowned(normal),
  bodyBabyhappyOPH: standingCrowned(watch),
  bodyBabywatchtenseOPH: standingCrowned(tense),
  bodyBabysobbingOPH: standingCrowned(sob),
  bodyBabycryOPH: body('standing-crowned', crying),
  bodyBabynormalOPHlook_mom1step1: standingCrowned(looksAtMom),
  bodyBabylaughOPH: wrinkled(standingCrowned),
  bodyBabylaughfinalOPH: [...hearts, ...wrinkled(standingCrowned)],
  bodyBabyclapingOPH: wrinkled(clapping('standing-crowned')),
};

export const bodies: Symbols = Object.fromEntries(Object.entries(BODIES).map(([clip, layers]) => [clip, { layers }]));
