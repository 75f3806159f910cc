// Her eyes: they blink, look somewhere, glance about, and well up with tears. Bodies only choose a clip.
import type { ByFrame, ClipForm, Layer, Symbols } from '../../engine/symbol';
import type { Shift, Sight } from '../figure/eyes';
import { eyes, tear } from '../figure/eyes';
import { flipbook, move, there, towards } from '../motion';
import { pose } from '../pose';

/** Half closed for three frames, closed for three: clips rely on it to change the gaze behind closed lids. */
const lids = (...blinks: readonly number[]): ByFrame<string> =>
  Object.assign(
    { 0: 'Eyefrontblink' },
    ...blinks.map((at) => ({ [at]: 'Eyefrontblink-4', [at + 3]: 'Eyefrontblink-7', [at + 6]: 'Eyefrontblink' })),
  );

/** Inner ends up, lower, and stronger, so that it is seen from afar. */
const worry =
  (turn: number, lower: number): Sight['brows'] =>
  (brow) => ({
    ...brow,
    rotation: brow.rotation! + turn * Math.sign(brow.x!),
    y: brow.y! + lower,
    scaleX: (brow.scaleX ?? 1) * 1.2,
    scaleY: 1.35,
  });

/** Looking to one side and the other, then resting for the end of the loop. */
const glance: ByFrame<Shift> = {
  0: [0, 0],
  16: [-2, 0],
  19: [-5, 0],
  29: [-2.5, 0],
  32: [0, 0],
  42: [2.5, 0],
  46: [6, 0],
  57: [3, 0],
  60: [0, 0],
};
/** The same with smaller steps, and a longer rest, where each eye is a clip of its own. */
const smallGlance: ByFrame<Shift> = {
  0: [0, 0],
  16: [-2, 0],
  20: [-4.5, 0],
  27: [-2, 0],
  30: [0, 0],
  36: [2.5, 0],
  40: [5, 0],
  48: [2.5, 0],
  52: [0, 0],
};
const worried = worry(24, 0);
const sobbing = worry(30, -1);

/** Pools at the lower lids, and one big tear after the other. */
const tears: readonly Layer[] = [
  ...pose('Babycrysobing')
    .filter(({ show }) => show === 'teardrop')
    .map((pool) => ({ ...pool, scaleX: pool.scaleX! * 1.3, scaleY: 1.5 })),
  tear(-42, 24, 0),
  tear(36, 24, 20),
];

const tense: Sight = { gaze: glance, brows: worried, frames: 73 };
const watch: Sight = { gaze: glance, frames: 73 };
const single: Sight = { gaze: smallGlance, frames: 73 };
const sob: Sight = { brows: sobbing, tears };

const FORMS: { readonly [clip: string]: Sight } = {
  Eyefrontblink: {},
  Eyefrontblinkright: { gaze: [-6.5, -6.5] },
  EyefrontblinkMOM: { gaze: [6.5, -1] },
  Eyefrontblinkleft: { gaze: [6, -6] },
  EyefrontblinkGREEN: { gaze: [-5.5, -1] },
  Eyefrontblinkdown: { gaze: [0, 5] },
  Eyefrontblinkdowncopy: { gaze: [-5, 4.5] }, // at the ribbon on the floor
  Eyefrontblinkcoin: { gaze: [6, 1.5] },
  Eyefrontblinkcoincopy: { gaze: [5.5, 4] },
  // Up to her mom
  Eyefrontblink_L_Up: { gaze: [-6, -5] },
  Eyefrontblinkup: { gaze: { 0: [1.5, -8], 4: [1.5, -2], 10: [1.5, -8] } },
  // Sad, towards her mom
  Eyefrontblinkleftcopy: { gaze: [5, 0], brows: worried },

  Eyefrontblink_R_SAide: { side: 'left' },
  Eyefrontblink_L_Saide: { side: 'right' },
  Eyefrontblink_R_SAidecopydfdf: { side: 'left' },
  Eyefrontblink_L_Saidecopysae: { side: 'right' },
  Eyefrontblink_R_SAide_Down: { side: 'left', gaze: [0, 2] },
  Eyefrontblink_L_Saide_Down: { side: 'right', gaze: [0, 2] },
  Eyefrontblink_R_Saide_Look: { side: 'left', gaze: [6.5, -1] },
  Eyefrontblink_L_Saide_look: { side: 'right', gaze: [6.5, -1] },
  // Sad, up to somebody tall
  Eyefrontblinkleft_R_Up_SAide: { side: 'left', gaze: [6, -6], brows: worried },
  Eyefrontblinkleft_UP_SAide_Sad: { side: 'right', gaze: [6, -6], brows: worried },

  Eyefrontblink_R_007: { side: 'left', gaze: [-6, -3] },
  Eyefrontblink_L_Look_L: { side: 'right', gaze: [-6, -3] },

  Babyst4happy: watch,
  Babyst4happy_R_here_There: watch,
  Babyst4happy_L_Here_There: { ...watch, side: 'right' },
  Babyst4tense: tense,
  Babyst4tensecopysdee: { brows: worried },
  Babyst4tense_R_Saide_here_ThereSad: { ...single, side: 'left' },
  Babyst4tense_L_Saide_Here_There_Sad: { ...single, side: 'right' },
  Babycrysobingcopysee: sob,
  Babycrysobing_R_Saide: { ...sob, side: 'left' },
  Babycrysobing_L_Sadie: { ...sob, side: 'right' },
};

/** Tears that spurt to the viewer's right: groups of ever more drops, each further out. */
const SPURT = { Symbol49: [8, 2], Symbol50: [16, 3], Symbol51: [25, 4], Symbol52: [34, 7] } as const;

const spurt = (far: number, count: number): ClipForm => ({
  frames: 1,
  layers: Array.from({ length: count }, (_, i) => {
    const angle = count > 1 ? -28 + (74 * i) / (count - 1) : 0;
    return { show: '_13', ...towards(angle, far - (i % 2) * 7), rotation: angle, scaleX: 0.6, scaleY: 0.6 };
  }),
});

const cry = (side: number): ClipForm => ({ layers: pose('Babycryexpression').filter(({ x = 0 }) => Math.sign(x) === side) });

export const eyeClips: Symbols = {
  ...Object.fromEntries(Object.entries(FORMS).map(([clip, sight]) => [clip, eyes(lids(4), sight)])),
  // Searching: down, up to one side, up to the other.
  Eyefrontblinksearchingthink: eyes(lids(16, 53, 92), { gaze: { 0: [0, 4.5], 49: [-6.5, -7], 88: [8, -6.5] }, frames: 110 }),
  /** Swells and shrinks at the lower lid. */
  teardrop: { layers: move([{ show: 'eyedropshspe01' }], [0, 0], there(6, { y: -1.2, scaleY: 0.69 })) },
  ...Object.fromEntries(Object.entries(SPURT).map(([clip, [far, count]]) => [clip, spurt(far, count)])),
  eyedrops: { layers: flipbook(Object.keys(SPURT)) },
  Babycryexpressioncopyl: cry(-1),
  BabycryexpressioncopyR: cry(1),
};
