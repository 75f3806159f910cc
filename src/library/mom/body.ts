// Her whole figure in any pose of the sheet.
import type { Layer } from '../../engine/symbol';
import { free, single } from '../../engine/symbol';
import type { Arm, Build, Reach } from '../figure/arms';
import { resting } from '../figure/arms';
import type * as figures from '../figure/figure';
import { figure } from '../figure/figure';

const PAIRS = {
  normal: ['mom_eye_01_L_Saide', 'mom_eye_01_R_Saide'],
  /** Towards the viewer's right, where the tub is in level 1. */
  aside: ['mom_eye_left_L_Saide_Look', 'mom_eye_left_R_Saide_look'],
  tense: ['mom_eye_tense_L_Saide_', 'mom_eye_tense_R_Saide'],
} as const;

type Eyes = keyof typeof PAIRS;
const MOUTHS = { smile: 0, photo: 1, tense: 4, laugh: 5 } as const;
/** `'said'` is the smile after she has spoken. */
export type Mouth = keyof typeof MOUTHS | 'talk' | 'said';
export type Look = figures.Look<Eyes, Mouth>;

type Rig = figures.Rig<Eyes, Mouth>;

const build: Build = {
  shoulder: { x: 44, y: -3.5 },
  upper: 73.9,
  forearm: 66.9,
  sleeves: { left: 'mh6copy', right: 'mh6copy' },
  hand: { show: 'mom-hand' },
  lower: (hand) => [...hand, { show: 'mzxzxzxz', play: single(2) }],
  chin: -5,
};
/** Where her hands rest in her lap. */
export const lap = resting(build, 'momcomenormalondofa', 'mh2copy2_1');

const rig: Rig = {
  neck: [0, -51],
  seat: [0, 100],
  arms: build,
  resting: { reach: lap.right },
  parts: {
    head: /^motherface/,
    onHead: /^(mom_hair|crown)/,
    eyes: /^mom_eye/,
    mouth: /^mouthm/,
    arm: /^(zzacv|mh|mzx|hand_1)/,
    seat: /^Symbol175(copy)?$/,
  },
  eyes: (eyes, symbol) => PAIRS[eyes][/_L_/.test(symbol) ? 0 : 1],
  mouth(mouth) {
    if (mouth === 'talk') return ['mouthmlipssyn', free];
    return mouth === 'said' ? ['mouthmtalk', single(0)] : ['mouthmcopy', single(MOUTHS[mouth])];
  },
};

/** The layers of her figure, back to front. */
export const body = (pose: string, look?: Look): Layer[] => figure(rig, pose, look);

/** As she sits at the tub in level 1, with the crown or without; arms that are not told rest in her lap. */
export const seated = (look: Look, crown = false): Layer[] =>
  body(crown ? 'momcomenormalondofa_With_Crawon' : 'momcomenormalondofa', {
    ...look,
    arms: { left: { reach: lap.left }, right: { reach: lap.right }, ...look.arms },
  });

/** In the dress of levels 3 and 4, by the height of her neck and of what she rests on. */
const dressed = (neck: number, seat: number, resting: Arm): Rig => ({
  ...rig,
  neck: [0, neck],
  seat: [0, seat],
  arms: { ...rig.arms, shoulder: { x: 44, y: neck + 47.5 }, sleeves: { left: 'mh6copy2', right: 'mh6copy2' }, chin: neck + 46 },
  resting,
});
export const hanging: Reach = { x: 73, y: 116, bend: -4 };
const onFeet = dressed(-66, 360, { reach: hanging });
const onChair = dressed(-51, 100, { reach: lap.right });

/** On her feet in levels 3 and 4; arms that are not told hang down. */
export const standing = (look: Look): Layer[] => figure(onFeet, 'mom-standing', { arms: {}, ...look });
/** The tip of the tail of what she says there, beside her mouth. */
export const TAIL = { x: 86, y: -72, scaleX: 0.9, scaleY: 0.9 };

/** On her chair in level 4; arms that are not told rest in her lap. */
export const sitting = (look: Look): Layer[] =>
  figure(onChair, 'mom-chair', { ...look, arms: { left: { reach: lap.left }, right: { reach: lap.right }, ...look.arms } });
