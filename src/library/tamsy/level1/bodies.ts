// Level 1: her figure in each mood and reaction, as the tub and the standing clip show it.

import type { Layer, Symbols } from '../../../engine/symbol';
import { move, there } from '../../motion';
import { clap, shows } from '../arms';
import type { Look } from '../body';
import { body, NECK } from '../body';
import type { Figure } from '../figures';
import { crying, hearts, withDoll } from '../figures';
import { heave, laugh, moved } from '../moods';

const holding =
  (hand: number): Figure =>
  (mood) =>
    body('tub', { ...mood, arms: { ...mood.arms, right: { reach: shows, hand } } });

const clapping =
  (pose: string): Figure =>
  (mood) =>
    body(pose, { ...mood, arms: clap });

/** She laughs so much that her nose wrinkles. */
const wrinkled = (figure: Figure): Layer[] => {
  const { head, whole } = laugh();
  return [...figure(moved.laugh), ...move(move([{ show: 'nose01', y: -30.5 }], NECK, head!), NECK, whole!)];
};

const figure =
  (pose: string): Figure =>
  (mood) =>
    body(pose, mood);
const pinned = figure('tub-pinned');
const loose = figure('tub');
const crowned = figure('tub-crowned');
const standing = figure('standing');
const standingCrowned = figure('standing-crowned');

const { normal, watch, tense, sob } = moved;
const looksAtMom: Look = { ...normal, eyes: 'EyefrontblinkMOM' };
const sadToMom: Look = { ...tense, eyes: 'Eyefrontblinkleftcopy', arms: {} };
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
  bodyBabylaughsitOPH: loose(moved.laugh),
  bodyBaby_sadlookingatmomstep1: loose(sadToMom),

  bodyBabynormalcoin: ballToy(normal),
  bodyBabywatchtensecoin: ballToy(tense),
  bodyBabysobbing1: ballToy(sob),
  bodyBabynormallook_mom1step1: ballToy(looksAtMom),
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
  bodyBabynormalsitcap_look_mom1step1: crowned(looksAtMom),
  bodyBabyclapingsitcap: clapping('tub-crowned')(moved.laugh),
  // She bounces with each clap.
  bodyBabyclapingsitnecklacecopy: clapping('tub-crowned')({ ...moved.laugh, motion: { ...laugh(), whole: there(5, { y: -10 }) } }),

  bodyBabynormalPAT: withDoll(normal),
  bodyBabywatchtensesitdollcopy: withDoll(tense),
  bodyBabysobbingsit_withdollstep2: withDoll({ ...sob, motion: heave(12) }),
  bodyBabynormalPATcopy: withDoll({ ...normal, eyes: 'Eyefrontblinkleft' }),
  bodyBabylaughsitcapcopy2: withDoll(moved.laugh),
  bodyBabylaughsitcapcopy: [...hearts, ...withDoll(moved.laugh)],

  // Standing in the tub after the scare
  bodyBabynormalOPH: standingCrowned(normal),
  bodyBabyhappyOPH: standingCrowned(watch),
  bodyBabywatchtenseOPH: standingCrowned(tense),
  bodyBabysobbingOPH: standingCrowned(sob),
  bodyBabycryOPH: body('standing-crowned', crying),
  // Not yet comforted
  bodyBabynormalOPHlook_mom1step1: standingCrowned({ ...tense, eyes: 'Eyefrontblinkleftcopy' }),
  bodyBabylaughOPH: wrinkled(standingCrowned),
  bodyBabylaughfinalOPH: [...hearts, ...wrinkled(standingCrowned)],
  bodyBabyclapingOPH: wrinkled(clapping('standing-crowned')),
};

export const bodies: Symbols = Object.fromEntries(Object.entries(BODIES).map(([clip, layers]) => [clip, { layers }]));
