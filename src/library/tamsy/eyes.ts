// Her eyes: they blink, look somewhere, glance about, and well up with tears. Bodies only choose a clip.
import type { ByFrame, ClipForm, Layer, Stop, Symbols } from '../../engine/symbol';
import { free, off } from '../../engine/symbol';
import { masks } from '../art';
import { byFrame, during, move, there, towards } from '../motion';
import { inTurn, pose } from '../pose';

type Shift = readonly [x: number, y: number];

interface Eyes {
  /** Where the pupils are, from looking straight ahead. */
  gaze?: Shift | ByFrame<Shift>;
  /** One eye alone, as the viewer sees it. Two of them, placed alike, make a pair. */
  side?: 'left' | 'right';
  /** Turns the brows inner ends up, and lowers them. */
  worry?: Shift;
  tears?: true;
  /** The frames on which a blink begins. */
  blinks?: readonly number[];
  frames?: number;
}

/** Half closed for three frames, closed for three: clips rely on it to change the gaze behind closed lids. */
function lids<T>(blinks: readonly number[], open: T, half: T, closed: T): ByFrame<T> {
  return Object.assign({ 0: open }, ...blinks.map((at) => ({ [at]: half, [at + 3]: closed, [at + 6]: open })));
}

const steps = (shifts: ByFrame<Shift>): ByFrame<Stop> =>
  Object.fromEntries(Object.entries(shifts).map(([frame, [x, y]]) => [frame, { x, y, ease: 'hold' }]));

function eyes({ gaze = [0, 0], side, worry: [turn, lower] = [0, 0], tears, blinks = [4], frames = 40 }: Eyes): ClipForm {
  const ofSide = (layers: readonly Layer[]) => layers.filter(({ x = 0 }) => !side || x < 0 === (side === 'left'));
  const parts = pose('Eyefrontblink');
  const showing = (symbol: string) => ofSide(parts.filter(({ show }) => show === symbol));
  const brows = showing('Symbol163').map((brow) => ({ ...brow, rotation: brow.rotation! + turn * Math.sign(brow.x!), y: brow.y! + lower }));
  return {
    frames,
    layers: [
      ...ofSide(inTurn(lids(blinks, 'Symbol164', 'Symbol165', 'Symbol166'))),
      {
        show: { layers: showing('Symbol208').map(({ mask, ...pupil }) => pupil) },
        play: lids(blinks, free, free, off),
        mask: lids(blinks, masks['tamsy-eye-opening']!, masks['tamsy-eye-opening-half']!, null),
        motion: steps(byFrame(gaze)),
      },
      ...move(brows, [0, 0], steps(lids(blinks, [0, 0], [0, 2.3], [0, 4.5]))),
      ...(tears ? ofSide(pose('Babycrysobing').filter(({ show }) => show === 'teardrop')) : []),
    ],
  };
}

/** Looking to one side and the other, then resting for the end of the loop. */
const glance: ByFrame<Shift> = {
  ...{ 0: [0, 0], 16: [-2, 0], 19: [-5, 0], 29: [-2.5, 0], 32: [0, 0], 42: [2.5, 0], 46: [6, 0], 57: [3, 0], 60: [0, 0] },
};
/** The same with smaller steps, and a longer rest, where each eye is a clip of its own. */
const smallGlance: ByFrame<Shift> = {
  ...{ 0: [0, 0], 16: [-2, 0], 20: [-4.5, 0], 27: [-2, 0], 30: [0, 0], 36: [2.5, 0], 40: [5, 0], 48: [2.5, 0], 52: [0, 0] },
};
const worried: Shift = [15, 1];
const sobbing: Shift = [19, 1.5];
const tense: Eyes = { gaze: glance, worry: worried, frames: 73 };
const watch: Eyes = { gaze: glance, frames: 73 };
const single: Eyes = { gaze: smallGlance, frames: 73 };
const sob: Eyes = { worry: sobbing, tears: true };

const FORMS: { readonly [clip: string]: Eyes } = {
  Eyefrontblink: {},
  Eyefrontblinkright: { gaze: [-6.5, -6.5] },
  EyefrontblinkMOM: { gaze: [6.5, -1] },
  Eyefrontblinkleft: { gaze: [6, -6] },
  EyefrontblinkGREEN: { gaze: [-5.5, -1] },
  Eyefrontblinkdown: { gaze: [0, 5] },
  Eyefrontblinkcoin: { gaze: [6, 1.5] },
  Eyefrontblinkup: { gaze: { 0: [1.5, -8], 4: [1.5, -2], 10: [1.5, -8] } },
  // Sad, towards her mom
  Eyefrontblinkleftcopy: { gaze: [5, 0], worry: worried },
  // Searching: down, up to one side, up to the other.
  Eyefrontblinksearchingthink: { gaze: { 0: [0, 4.5], 49: [-6.5, -7], 88: [8, -6.5] }, blinks: [16, 53, 92], frames: 110 },

  Eyefrontblink_R_SAide: { side: 'left' },
  Eyefrontblink_L_Saide: { side: 'right' },
  Eyefrontblink_R_SAidecopydfdf: { side: 'left' },
  Eyefrontblink_L_Saidecopysae: { side: 'right' },
  Eyefrontblink_R_SAide_Down: { side: 'left', gaze: [0, 2] },
  Eyefrontblink_L_Saide_Down: { side: 'right', gaze: [0, 2] },
  Eyefrontblink_R_Saide_Look: { side: 'left', gaze: [6.5, -1] },
  Eyefrontblink_L_Saide_look: { side: 'right', gaze: [6.5, -1] },

  Babyst4happy: watch,
  Babyst4happy_R_here_There: watch,
  Babyst4happy_L_Here_There: { ...watch, side: 'right' },
  Babyst4tense: tense,
  Babyst4tense_R_Saide_here_ThereSad: { ...single, side: 'left' },
  Babyst4tense_L_Saide_Here_There_Sad: { ...single, side: 'right' },
  Babycrysobingcopysee: sob,
  Babycrysobing_R_Saide: { ...sob, side: 'left' },
  Babycrysobing_L_Sadie: { ...sob, side: 'right' },
};

/** Tears that spurt to the viewer's right: groups of ever more drops, each further out. */
const SPURT = { Symbol49: [8, 2], Symbol50: [16, 3], Symbol51: [25, 4], Symbol52: [34, 7] } as const;

const tears = (far: number, count: number): ClipForm => ({
  frames: 1,
  layers: Array.from({ length: count }, (_, i) => {
    const angle = count > 1 ? -28 + (74 * i) / (count - 1) : 0;
    return { show: '_13', ...towards(angle, far - (i % 2) * 7), rotation: angle, scaleX: 0.6, scaleY: 0.6 };
  }),
});

const cry = (side: number): ClipForm => ({ layers: pose('Babycryexpression').filter(({ x = 0 }) => Math.sign(x) === side) });

export const eyeClips: Symbols = {
  ...Object.fromEntries(Object.entries(FORMS).map(([clip, form]) => [clip, eyes(form)])),
  /** Swells and shrinks at the lower lid. */
  teardrop: { layers: move([{ show: 'eyedropshspe01' }], [0, 0], there(6, { y: -1.2, scaleY: 0.69 })) },
  ...Object.fromEntries(Object.entries(SPURT).map(([clip, [far, count]]) => [clip, tears(far, count)])),
  eyedrops: { layers: Object.keys(SPURT).map((show, frame) => ({ show, play: during(frame, frame, free) })), frames: 4 },
  Babycryexpressioncopyl: cry(-1),
  BabycryexpressioncopyR: cry(1),
};
