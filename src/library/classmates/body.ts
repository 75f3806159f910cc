// The rig of the three girls: they are built alike, and differ in their pictures.
import type { Layer } from '../../engine/symbol';
import { free, single } from '../../engine/symbol';
import type { Reach } from '../figure/arms';
import type * as figures from '../figure/figure';
import { figure } from '../figure/figure';
import * as legs from '../figure/legs';
import { trailing } from '../figure/trail';
import type { Pivot } from '../motion';

export type Girl = 'mia' | 'jasmine' | 'laila';

export type Mouth = keyof typeof LIPS;
type Build = figures.Rig<string, Mouth>['arms'];

export interface Look extends figures.Look<string, Mouth> {
  /** Where her feet go, or `'seat'` as she sits on the bench; else they stay on the floor below her. */
  readonly legs?: legs.Steps | 'seat';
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
  /** Her back hair, if it is long enough to swing. */
  readonly hair?: string;
}

const PARTS: { readonly [girl in Girl]: Parts } = {
  mia: { sleeve: '_285', forearm: '_284_', hand: 'vinapam', smile: 'girllips', hair: 'vinahairb' },
  jasmine: { sleeve: '_309', forearm: '_308', hand: 'jasmine-hand', smile: 'j_lip' },
  laila: { sleeve: '_343', forearm: '_344', hand: 'laila-hand', smile: 'girllips', hair: 'jbackhair' },
};

/** All three wear the same tights and shoes. */
const LEGS: legs.Build = {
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

const LEG = /^(vinaleg|vinashose|leghhd)/;
const TUTU = /^(vinahip|\w+-tutu)$/;

function rig(girl: Girl): figures.Rig<string, Mouth> {
  const { sleeve, forearm, hand, smile } = PARTS[girl];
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
      seat: LEG,
    },
    eyes: (clip) => clip,
    mouth(mouth) {
      if (mouth === 'talk') return ['girllipssync', free];
      return mouth === 'smile' ? [smile, single(0)] : ['girllips', single(LIPS[mouth])];
    },
  };
}
const rigs: { readonly [girl in Girl]: figures.Rig<string, Mouth> } = { mia: rig('mia'), jasmine: rig('jasmine'), laila: rig('laila') };

/** The layers of her figure, back to front. */
export function body(girl: Girl, { legs: steps = {}, ...look }: Look = {}): Layer[] {
  const { hair } = PARTS[girl];
  const seated = steps === 'seat';
  const layers = figure(rigs[girl], `${girl}.${seated ? 'sit' : 'stand'}`, { arms: {}, eyes: EYES[girl], mouth: 'smile', ...look });
  const dressed = layers.map((layer) => {
    // Breathing alone swings nothing.
    if (!look.motion?.whole) return layer;
    if (layer.show === hair) return trailing(layer, { at: [0, -60], turns: 0.55 });
    return TUTU.test(String(layer.show)) ? trailing(layer, { at: [0, -16], turns: 0.8, lifts: 0.009 }) : layer;
  });
  if (seated) return dressed;
  const isLeg = ({ show }: Layer) => LEG.test(String(show));
  const below = dressed.findIndex(isLeg);
  return [
    ...dressed.slice(0, below),
    ...legs.legs(LEGS, steps, SEAT, look.motion?.whole),
    ...dressed.slice(below).filter((layer) => !isLeg(layer)),
  ];
}
