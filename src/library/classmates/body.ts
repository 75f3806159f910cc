// The rig of the three girls: they are built alike, and differ in their pictures.
import type { Layer } from '../../engine/symbol';
import { free, single } from '../../engine/symbol';
import type { Reach } from '../figure/arms';
import type * as figures from '../figure/figure';
import { figure } from '../figure/figure';
import type { Build as Legs } from '../figure/legs';
import type { Hanging } from '../figure/trail';
import type { Pivot } from '../motion';

export type Girl = 'mia' | 'jasmine' | 'laila';

export type Mouth = keyof typeof LIPS;
type Build = figures.Rig<string, Mouth>['arms'];

export interface Look extends figures.Look<string, Mouth> {
  /** On the bench. */
  readonly isSeated?: true;
}

const NECK: Pivot = [0, 0];
const SEAT: Pivot = [0, 61.6];

/** On the floor below one who stands. */
export const SHADOW: Layer = { show: 'shadow000', y: 139.35, scaleX: 0.4, scaleY: 0.36 };

/** Where they look if nothing else is said. */
export const EYES: { readonly [girl in Girl]: string } = { mia: 'vinagirleyes', jasmine: 'jaseye01_left', laila: 'laylaeye' };
const LIPS = { smile: 0, small: 1, open: 2, laugh: 3, sad: 4, talk: -1 } as const;

interface Parts {
  readonly sleeve: string;
  readonly forearm: string;
  readonly hand: string;
  readonly smile: string;
  readonly skirt: string;
  /** Her back hair, if it is long enough to swing. */
  readonly hair?: string;
}

const PARTS: { readonly [girl in Girl]: Parts } = {
  mia: { sleeve: '_285', forearm: '_284_', hand: 'vinapam', smile: 'girllips', skirt: 'vinahip', hair: 'vinahairb' },
  jasmine: { sleeve: '_309', forearm: '_308', hand: 'jasmine-hand', smile: 'j_lip', skirt: 'jasmine-tutu' },
  laila: { sleeve: '_343', forearm: '_344', hand: 'laila-hand', smile: 'girllips', skirt: 'laila-tutu', hair: 'jbackhair' },
};

/** All three wear the same tights and shoes. */
const legs: Legs = {
  hip: { x: 10.73, y: SEAT[1] },
  thigh: { show: '_297', long: 31.9 },
  shin: { show: '_296', long: 31.35 },
  feet: [
    { show: '_295', high: 16.5 },
    { show: 'shoe-half', high: 21.2 },
    { show: 'shoe-pointed', high: 27.5 },
  ],
};

/** Where their hands are at rest: daintily on the tutu, loose at the sides, folded. */
export const resting: { readonly [girl in Girl]: Reach } = {
  mia: { x: 33, y: 53, bend: -30 },
  jasmine: { x: 45, y: 47 },
  laila: { x: 9, y: 52, bend: 24 },
};

/** How her skirt swings after her. */
const SKIRT: Hanging = { at: [0, -16], turns: 0.8, lifts: 0.009 };

function rig(girl: Girl): figures.Rig<string, Mouth> {
  const { sleeve, forearm, hand, smile, skirt, hair } = PARTS[girl];
  const arms: Build = {
    shoulder: { x: 18.7, y: 15.95 },
    upper: 22,
    forearm: 19.8,
    sleeves: { left: sleeve, right: sleeve },
    hand: { show: hand },
    lower: (hands) => [...hands, { show: forearm }],
    chin: 12,
  };
  return {
    neck: NECK,
    seat: SEAT,
    arms,
    resting: { reach: resting[girl] },
    parts: {
      head: /^(vinaface|jface)/,
      onHead: /^(vinahair|Symbol70$|jbackhair|jhair$)/,
      eyes: /^(vinagirleyes|jaseye|laylaeye)/,
      mouth: /^(girllips|j_lip|jmouth)/,
      arm: /^(vinahand|vinapam|jhand|juhand|jlhand|Tween20)/,
      seat: /^(vinaleg|vinashose|leghhd)/,
    },
    legs,
    hangs: { [skirt]: SKIRT, ...(hair && { [hair]: { at: [0, -60], turns: 0.55 } }) },
    eyes: (clip) => clip,
    mouth(mouth) {
      if (mouth === 'talk') return ['girllipssync', free];
      return mouth === 'smile' ? [smile, single(0)] : ['girllips', single(LIPS[mouth])];
    },
  };
}
const rigs: { readonly [girl in Girl]: figures.Rig<string, Mouth> } = { mia: rig('mia'), jasmine: rig('jasmine'), laila: rig('laila') };

/** The layers of her figure, back to front. */
export const body = (girl: Girl, { isSeated, ...look }: Look = {}): Layer[] =>
  figure(isSeated ? { ...rigs[girl], legs: undefined } : rigs[girl], `${girl}.${isSeated ? 'sit' : 'stand'}`, {
    arms: {},
    eyes: EYES[girl],
    mouth: 'smile',
    ...look,
  });
