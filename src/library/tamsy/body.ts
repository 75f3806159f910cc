// Her whole figure in any pose of the sheet.
import type { Layer } from '../../engine/symbol';
import { free, single } from '../../engine/symbol';
import type * as figures from '../figure/figure';
import { figure } from '../figure/figure';
import type { Pivot } from '../motion';
import { build, hanging } from './arms';

/** Where she looks, as the viewer sees it, and how she feels. */
const EYES = {
  ahead: 'Eyefrontblink',
  up: 'Eyefrontblinkup',
  upLeft: 'Eyefrontblinkright',
  upRight: 'Eyefrontblinkleft',
  left: 'EyefrontblinkGREEN',
  right: 'EyefrontblinkMOM',
  down: 'Eyefrontblinkdown',
  downLeft: 'Eyefrontblinkdowncopy',
  downRight: 'Eyefrontblinkcoincopy',
  /** At what she holds out. */
  held: 'Eyefrontblinkcoin',
  /** Up to who stands at her side. */
  mom: 'Eyefrontblink_L_Up',
  teacher: 'eyes-up-to-teacher',
  curious: 'Babyst4happy',
  tense: 'Babyst4tense',
  sad: 'Babyst4tensecopysdee',
  sadRight: 'Eyefrontblinkleftcopy',
  sob: 'Babycrysobing',
  cry: 'Babycryexpression',
} as const;
export type Eyes = keyof typeof EYES;
const MOUTHS = { sad: 0, smile: 1, open: 3, cry: 4, scream: 5, laugh: 7, wow: 8, blow: 15 } as const;
/** `'talk'` while she speaks; `'no'` stands in a table of its own. */
export type Mouth = keyof typeof MOUTHS | 'talk' | 'no';
export type Look = figures.Look<Eyes, Mouth>;

/** About which her head turns. */
export const NECK: Pivot = [0, 9.3];

export const rig: figures.Rig<Eyes, Mouth> = {
  neck: NECK,
  seat: [0, 125],
  arms: build,
  resting: hanging,
  parts: {
    head: /^(Babyface1|Tween58)/,
    onHead: /^(gr_towel_cap|Symbol196)/,
    eyes: /^(Eyefront|Babyst4|Babycry)/,
    mouth: /^Babymouth/,
    arm: /^([Bb]abyhand0\dcopy|hand$|c_finger_1$)/,
  },
  eyes: (eyes) => EYES[eyes],
  mouth(mouth) {
    if (mouth === 'talk') return ['Babymouth01lipsyn', free];
    return mouth === 'no' ? ['Babymouth01copy', single(16)] : ['Babymouth01_1', single(MOUTHS[mouth])];
  },
};

/** The layers of her figure, back to front. */
export const body = (pose: string, look?: Look): Layer[] => figure(rig, pose, look);
