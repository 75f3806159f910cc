// The ballet teacher: her whole figure, light on her feet, with a skirt that follows.
import type { Layer } from '../../engine/symbol';
import { free, single } from '../../engine/symbol';
import type { Reach } from '../figure/arms';
import type * as figures from '../figure/figure';
import { figure } from '../figure/figure';
import type { Build as Legs } from '../figure/legs';
import type { Pivot } from '../motion';

/** The clip of both eyes, or one for each: that on the viewer's left first. */
const EYES = {
  ahead: ['doc_01_eye_R_Saide', 'doc_01_eye_L_SAide'],
  tense: ['doc_01_eyetense_R_Saide', 'doc_01_eyetense_L_Saide'],
  child: ['doc_01_eyedown_R_Saide', 'doc_01_eyedown_L_Saide'],
  class: ['doc_01_eye'],
  mom: ['doc_01_eyecopy'],
  tamsy: ['doc_01_eyedown'],
  mia: ['doc_01_eyemia'],
  jasmine: ['doc_01_eyejas'],
  laila: ['doc_01_eyelaila'],
} as const;

/** Whom she looks at, or how. */
export type Eyes = keyof typeof EYES;
const MOUTHS = { cheerful: 0, smile: 1, tense: 2, scolding: 4 } as const;
export type Mouth = keyof typeof MOUTHS | 'talk';

export type Look = figures.Look<Eyes, Mouth>;

/** The frames of her hand table, for either arm, and the long hand of a dancer. */
export const hands = { rest: 0, remote: 1, open: 2, finger: 3, dances: ['teacher-hand-dance', 0] } as const;

const SEAT: Pivot = [0, 37.1];

const legs: Legs = {
  hip: { x: 13.9, y: SEAT[1] },
  thigh: { show: 'leg__00', long: 94 },
  shin: { show: '_379', long: 88.7 },
  feet: [
    { show: 'teacher-shoe', high: 25.8 },
    { show: 'teacher-shoe-half', high: 33.1 },
    { show: 'teacher-shoe-pointed', high: 42 },
  ],
};

export const resting: Reach = { x: 54.5, y: 54, bend: -4 };

const rig: figures.Rig<Eyes, Mouth> = {
  neck: [0, -96.65],
  seat: SEAT,
  arms: {
    shoulder: { x: 31.78, y: -59.58 },
    upper: 58.25,
    forearm: 59.6,
    sleeves: { left: 'doc_01_arm1', right: 'doc_01_arm1' },
    // The table is drawn for the arm on the viewer's left.
    hand: { show: 'tpalm', scaleX: -1 },
    lower: (hand) => [...hand, { show: '_355' }],
    chin: -84,
  },
  resting: { reach: resting },
  parts: {
    head: /^doc_head01/,
    onHead: /^doc_nose/,
    eyes: /^doc_01_eye/,
    mouth: /^doc_01_lips/,
    arm: /^(doc_01_(arm|hand|plam)|fdfdww1|tpalm)/,
    seat: /^(GFGFGR|GRRT|CXCXFDF|TTRFTRT4|teacher-shoe)/,
  },
  legs,
  hangs: { doc_01_hip: { at: [0, 0], turns: 0.5, lifts: 0.006 } },
  eyes: (eyes, symbol) => EYES[eyes][symbol === EYES.ahead[0] ? 0 : 1],
  mouth: (mouth) => (mouth === 'talk' ? ['doc_01_lipssync', free] : ['doc_01_lips', single(MOUTHS[mouth])]),
};

/** The layers of her figure, back to front. */
export const body = (look: Look = {}): Layer[] => figure(rig, 'teachernormal', { arms: {}, eyes: 'ahead', mouth: 'smile', ...look });
