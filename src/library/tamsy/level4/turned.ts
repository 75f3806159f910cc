// Level 4: beside her mom's chair she stands turned to the other girls. Her rig from that side, and the parts it chooses from.
import type { ClipForm, Layer, Symbols } from '../../../engine/symbol';
import { free, single } from '../../../engine/symbol';
import type { Sight } from '../../figure/eyes';
import { eyes } from '../../figure/eyes';
import type * as figures from '../../figure/figure';
import { figure } from '../../figure/figure';
import { choices, inTurn } from '../../pose';
import { rig as front } from '../body';
import { built } from '../wear';

/** The far eye and the near one. */
const EYES = {
  normal: ['Eyebkink001', 'Eyeblink002'],
  mia: ['Eyebkink001copy', 'Eyeblink002copy'],
  watch: ['Eyebkinkwatch', 'Eyeblinkwacth1'],
  tense: ['Eyebkinkwatchtense', 'Eyeblinkwacthtense1'],
  sob: ['Eyebkinksobbing', 'Eyeblinksobbing1'],
  cry: ['Eye02copy', 'Eye01copy'],
} as const;
type Eyes = keyof typeof EYES;
/** The frames of her mouth table. */
const MOUTHS = { smile: 0, laugh: 1, cry: 2, sad: 3, open: 5 } as const;
type Mouth = keyof typeof MOUTHS | 'talk';
export type Look = figures.Look<Eyes, Mouth>;

const rig: figures.Rig<Eyes, Mouth> = {
  ...front,
  far: 'left',
  arms: {
    ...front.arms,
    shoulder: { x: 29, y: 33 },
    sleeves: { left: '_260', right: '_260' },
    hand: { ...front.arms.hand, show: 'painted-hand' },
    lower: (hand) => [{ show: 'bhand', play: single(0) }, ...hand],
  },
  parts: { head: /^baby_face/, onHead: /^bhair/, eyes: /^Eyeb/, mouth: /^leaps34/, arm: /^b(arm|hand|paw)/, seat: /^(B_leg|babyleg)/ },
  legs: built('shoes'),
  eyes: (eyes, symbol) => EYES[eyes][symbol === EYES.normal[0] ? 0 : 1],
  mouth: (mouth) => (mouth === 'talk' ? ['leaps34sync', free] : ['leaps34', single(MOUTHS[mouth])]),
};

/** The layers of her figure, back to front. With `folded` arms both are before her. */
export const turned = (look: Look, folded = false): Layer[] =>
  figure(folded ? { ...rig, far: undefined } : rig, 'bodyBaby34normaltable', { arms: {}, eyes: 'normal', mouth: 'smile', ...look });

export const turnedParts: Symbols = {
  leaps34: choices({ 0: '_273', 1: '_253', 2: '_272', 3: '_274', 5: '_277' }, 7),
  leaps34sync: {
    layers: inTurn({ 0: '_273', 3: '_278', 6: '_279_' }),
    frames: 9,
  },
  bpaw: choices({ 0: '_1', 1: 'hand013', 3: '_110', 5: '_280_', 13: '_276', 14: '_259', 16: '_127' }),
  bhand: choices({ 0: '_255', 1: '_255', 3: '_255' }),
  handcopy: choices({ 1: '_255' }, 7),
  babylegL: choices({ 5: 'tamsy-shoe' }),
  barm: choices({ 4: '_260', 5: '_260' }),
};

const LIDS = ['Eyebkink001', 'Eyeblink002'].map((eye) => ({ 0: eye, 4: `${eye}-4`, 7: `${eye}-7`, 10: eye }));
/** The inner ends of her brows go up: that of the far eye turns one way, that of the near eye the other. */
const worried = (turn: number, lower: number): readonly Sight['brows'][] =>
  [-1, 1].map((side) => (brow: Layer) => ({
    ...brow,
    rotation: brow.rotation! + turn * side,
    y: brow.y! + lower,
    scaleY: brow.scaleY! * 1.2,
  }));

/** To the other girls and back to her mom. */
const glance: Sight['gaze'] = {
  0: [0, 0],
  16: [-3, 0],
  19: [-6, 0],
  29: [-3, 0],
  32: [0, 0],
  42: [3, 0],
  46: [7, 0],
  57: [3, 0],
  60: [0, 0],
};
const tear: Layer = { show: 'teardrop', x: 4, y: 26, scaleX: 1.6, scaleY: 1.6 };

const pair = (mood: keyof typeof EYES, sight: Sight, brows?: readonly Sight['brows'][]): Symbols =>
  Object.fromEntries(EYES[mood].map((eye, i) => [eye, eyes(LIDS[i]!, { ...sight, ...(brows && { brows: brows[i]! }) })]));
/** Squeezed shut towards her nose, with tears that run down over the cheek. `side` is -1 for the eye on the viewer's left. */
const crying = (side: number, wide: number): ClipForm => ({
  layers: [
    { show: '_19', scaleX: -side * wide, scaleY: 1.3 },
    { show: 'eyedrops', x: 10 * side, y: 12, scaleX: side, rotation: 65 * side },
  ],
  frames: 1,
});

export const turnedEyes: Symbols = {
  ...pair('normal', {}),
  ...pair('mia', { gaze: [-5, -4] }),
  ...pair('watch', { gaze: glance, frames: 73 }),
  ...pair('tense', { gaze: glance, frames: 73 }, worried(14, 2)),
  ...pair('sob', { tears: [tear] }, worried(18, 3)),
  Eye01copy: crying(1, 1.25),
  Eye02copy: crying(-1, 1.1),
};
