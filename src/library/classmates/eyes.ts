// The girls' eyes: they blink, look somewhere, glance about, and well up with tears. Bodies only choose a clip.
import type { ClipForm, Symbols } from '../../engine/symbol';
import type { Sight } from '../figure/eyes';
import * as shared from '../figure/eyes';
import { pose } from '../pose';

/**
 * What one clip changes about a girl's eyes; whatever is left out stays as her own table has it.
 */
interface Look extends Pick<Sight, 'gaze' | 'frames'> {
  readonly worried?: true;
  readonly tears?: true;
}

/** What a girl's eyes are made of, and how they blink. */
interface Girl {
  /**
   * Also the stem of her lid pictures: "-4" and "-7" are added to it, so both must exist under
   * that name.
   */
  readonly open: string;
  /** Her brows when she is. */
  readonly worried: string;
  /** From which frame they are half closed, closed, half closed and open again. */
  readonly blink: readonly [number, number, number, number];
  /**
   * The length of a round, unless the look brings its own.
   */
  readonly frames: number;
}

const mia: Girl = {
  open: 'vinagirleyes',
  worried: 'Symbol131',
  blink: [4, 7, 10, 13],
  frames: 46,
};
/**
 * She blinks five frames later, but just as fast.
 */
const tenseMia: Girl = { ...mia, blink: [9, 12, 15, 18] };
const jasmine: Girl = {
  open: 'jaseye01',
  worried: 'Symbol103',
  blink: [4, 7, 11, 13],
  frames: 50,
};
const laila: Girl = {
  open: 'laylaeye',
  worried: 'Symbol109',
  blink: [4, 7, 11, 13],
  frames: 43,
};

/**
 * One list of layers, shared by the sobbing clips of all three girls.
 */
const tears = [...pose('tears'), shared.tear(-30, 18, 0, 0.62), shared.tear(30, 18, 20, 0.62)];

function eyes({ open, worried, blink: [half, closed, opening, back], frames }: Girl, look: Look = {}): ClipForm {
  // For Mia: open at 0, half at 4, closed at 7, half at 10, open at 13. The four frames must
  // differ and lie above 0, since an equal key would overwrite an earlier one.
  const lids = { 0: open, [half]: `${open}-4`, [closed]: `${open}-7`, [opening]: `${open}-4`, [back]: open };
  // The order counts: the look's frames replace the girl's, so 94 wins over 46, and the tears
  // below replace the look's mere flag with layers.
  return shared.eyes(lids, {
    frames,
    ...look,
    // Worried brows keep the rest of their placing, but sit 0.6 higher and are stretched. This
    // needs a brow with a y of its own.
    brows: (brow) => (look.worried ? { ...brow, show: worried, y: brow.y! - 0.6, scaleX: 1.06, scaleY: 1.45 } : brow),
    tears: look.tears ? tears : [],
  });
}

/**
 * Each gaze table that moves ends on the value it began with, so that the eyes don't jump when the
 * round starts again.
 */
export const eyeClips: Symbols = {
  vinagirleyes: eyes(mia),
  vinagirleyescopy: eyes(mia, { gaze: [-3.3, 0.55] }),
  vinagirleyesteacher: eyes(mia, { gaze: [3.3, -2.75] }),
  vinagirleyesdown: eyes(mia, { gaze: [0, 3.85] }),
  vinagirleyeswatch: eyes(mia, {
    gaze: { 0: [0, 0], 31: [2, 0], 34: [4.4, -0.4], 46: [2, 0], 49: [0, 0], 63: [-1.6, 0], 66: [-3.6, -0.4], 78: [-1.6, 0], 81: [0, 0] },
    frames: 94,
  }),
  vinagirleyeswatchtense: eyes(tenseMia, {
    gaze: { 0: [0, 0], 31: [1.6, 0], 34: [2.8, 0], 46: [4, 0], 49: [5.2, 0.4], 63: [2.6, 0.4], 66: [2.2, 0], 78: [0.8, 0], 81: [0, 0] },
    worried: true,
    frames: 94,
  }),
  vinagirleyessobbing: eyes(tenseMia, { gaze: [0, 0.55], worried: true, tears: true }),

  jaseye01: eyes(jasmine),
  jaseye01_left: eyes(jasmine, { gaze: [-1.65, -1.1] }),
  jaseye01_down: eyes(jasmine, { gaze: [0, 3.85] }),
  jaseye01Watch: eyes(jasmine, {
    gaze: { 0: [-1.65, -1.1], 32: [1.6, -0.4], 35: [4.4, -0.4], 59: [1.4, -0.6], 62: [-1.65, -1.1] },
    frames: 70,
  }),
  jaseye01_tence: eyes(jasmine, { worried: true }),
  jaseye01_sobbing: eyes(jasmine, { gaze: [0, 0.55], worried: true, tears: true }),

  laylaeye: eyes(laila),
  laylaeyewatch: eyes(laila, { gaze: { 0: [0, 0], 22: [1.6, -0.4], 25: [3.6, -1], 49: [4.6, -1], 53: [2, -0.4], 57: [0, 0] }, frames: 65 }),
  laylaeye_tence: eyes(laila, { worried: true }),
  laylaeye_sobbing: eyes(laila, { gaze: [0, 0.55], worried: true, tears: true }),
  laylaeyetcopy: eyes(laila, { gaze: [3.85, -2.75] }),
  laylaeyet: eyes(laila, { gaze: [-2.2, -3.3] }),
  laylaeyedown: eyes(laila, { gaze: [0, 3.85] }),
};
