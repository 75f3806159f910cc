// Part clips with frames of their own: small loops, hands and legs that show on one frame only, and areas without a picture.
import type { ClipForm, Symbols } from '../../engine/symbol';
import { disc, hitArea, rect, single } from '../../engine/symbol';
import { Pirouella } from '../../story/state';
import { move, there } from '../motion';
import { choices } from '../pose';
import { asOne } from '../scripts';

/** A car wheel, which turns once a round. */
const rolling: ClipForm = { layers: [{ show: 'wheel', motion: { 0: { rotation: 0 }, 12: { rotation: -360 } } }] };

/** A balloon that swings about the end of its string. */
const floating = (balloon: string, tilt: number, string = 38): ClipForm => ({
  layers: move([{ show: balloon }], [0, string], there(15, { rotation: tilt })),
  frames: 30,
});
/** The same on the wall, where balloons are half as big. */
export const onWall = (balloon: string, tilt: number): ClipForm => floating(balloon, tilt, 19);

const loops: Symbols = {
  carwheelcopy3: rolling,
  carwheelcopy4: rolling,
  carwheelcopy5: rolling,
  carwheelcopy6: rolling,
  carwheelcopy7: rolling,
  carwheelcopy8: rolling,

  Symbol177: floating('Symbol178', 4), // O
  mc_balloons_03copydfg: floating('dsdswdwcopyfgfdg', 7), // A
  mc_balloons_03copydtfyu: floating('dsdswdwcopyp', 7), // M
  mc_balloons_03copy: floating('dsdswdwcopybkuhjl', 7), // B
  gvgjio: floating('dsdswdwcopyuyuyij', 7), // L
  mc_balloons_03copylkp: floating('dsdswdwcopyryttuyiu', 7), // E
  mc_balloons_03copywqetui: floating('dsdswdwcopyxcbnm', 7), // the smiley
  mc_balloons_03copyxcnm: floating('dsdswdwcopyafhik', 7), // R
  mc_balloons_03copyzffyj: floating('dsdswdwcopyhjhilj', 7), // I
  mc_balloons_03copyqryxxza: floating('dsdswdwcopynctrwig', 7), // N
  mc_balloons_03copyFFGF: floating('dsdswdw', 7), // without a letter
  mc_balloonAstep1copyerrwtt: onWall('Tween32', 6), // A
  mc_balloonIstep1copyesrtert: onWall('Tween48', 1.7), // I

  // The dance ribbon, whirling about the tip of its stick.
  hhsyefr: { layers: [{ show: 'FDFDFEH', motion: { 0: { rotation: 0 }, 17: { rotation: -360 } } }] },
  // A flame, now tall, now low.
  light1copy: { layers: [{ show: '_131', motion: { 0: { ease: 'hold' }, 4: { y: 1, scaleX: 1.06, scaleY: 0.86 } } }], frames: 8 },
  // The bath water that laps at the side of the tub.
  Symbol188: { layers: move([{ show: 'Symbol189' }], [0, 0], there(10, { y: 3, skewX: 4, scaleY: 0.94 })), frames: 20 },
  // The glint on a nail still to be painted.
  Symbol222: { layers: [{ show: 'Symbol223', motion: { 0: { alpha: 1, ease: 0.62 }, 8: { alpha: 0.35, ease: 0.62 }, 15: { alpha: 1 } } }] },
};

/** Hands, legs, the dog's mouth and the doll's eyes, of which only frame 0 is drawn, and how many frames they have. */
const FIRST_ONLY: { readonly [clip: string]: readonly [picture: string, frames: number] } = {
  mh1copy2: ['_24', 2],
  mh1: ['_28', 2],
  mh1_1: ['_28', 2],
  c_finger: ['_1', 19],
  c_fingercopy: ['_1', 13],
  B_leg1copy: ['_187', 3],
  B_leg2copy: ['_188', 3],
  B_leg1copy2: ['_13_1', 3],
  B_leg1copy_1: ['_13_1', 3],
  B_leg2copy2: ['_14', 2],
  B_leg2copy_1: ['_14', 2],
  doll1neye: ['blink001', 40],
  dogmouthcopy: ['dogmouthcopy_1', 7],
};

const firstOnly: Symbols = Object.fromEntries(
  Object.entries(FIRST_ONLY).map(([clip, [picture, frames]]) => [clip, choices({ 0: picture }, frames)]),
);

/** One frame of a clip whose frames are a choice. */
const chosen = (clip: string, frame: number): ClipForm => ({ layers: [{ show: clip, play: single(frame) }] });

const stills: Symbols = {
  legfull01zxx: chosen('B_leg2copy_1', 0),
  jmouth_sad: chosen('girllips', 4),
  j_lip_sad: chosen('girllips', 4),

  // The same on all their frames.
  mom_hair_01: { layers: [{ show: '_32' }], frames: 16 },
  mom_hair_01_1: { layers: [{ show: '_32' }], frames: 16 },
  B_leg2copy2_1: { layers: [{ show: 'tamsy-stocking' }], frames: 2 },

  // The mom of level 1 who leaves through the door; the level plays `m1`.
  mc_mom_step01copy: { layers: [{ show: 'GO', name: 'm1' }] },
};

const area = (x: number, y: number, width: number, height: number): ClipForm => ({
  layers: [{ show: hitArea(x, y, width, height) }],
  bounds: [x, y, width, height],
});

/** A mark too small to be seen. */
const speck: ClipForm = { layers: [{ show: { shapes: [{ path: 'M0 0h.1', stroke: '#009', opacity: 0.4 }] } }], bounds: [-1, -1, 2, 2] };

const shapes: Symbols = {
  hitForSoundBnMusic: area(-38, -38, 76, 76), // an area to tap, stretched wherever it is needed
  // The areas of level 1: whatever presses them presses the whole.
  MC_soundPannel: { ...area(-18, -52, 36, 104), scripts: { 0: asOne } },
  Symbol150: area(-66.5, -39, 133, 78), // her head at the dressing table
  // Dims the stage behind a panel.
  Symbol1_1: { layers: [{ show: { shapes: [{ path: rect(0, 0, 722.2, 566), fill: '#2c1a45' }] } }], bounds: [0, 0, 722.2, 566] },
  // A pink dot on the gifts she thinks of.
  vsdsgdsg: {
    layers: [{ show: { shapes: [{ path: disc(2.2), fill: '#f39' }] } }],
    bounds: [-2.2, -2.2, 4.4, 4.4],
  },
  Tween14: speck,
  Tween14_1: speck,
  Tween1400: speck,
  // The dog on a frame that is never shown.
  dognormal1lookbark: { layers: [] },
};

export const clips: Symbols = { Pirouella, ...loops, ...firstOnly, ...stills, ...shapes };
