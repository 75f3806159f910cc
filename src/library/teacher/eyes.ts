// Her eyes: each clip blinks by itself and looks at somebody.
import type { Layer, Symbols } from '../../engine/symbol';
import type { Shift, Sight } from '../figure/eyes';
import * as shared from '../figure/eyes';

const OPEN = 'doc_01_eye';
const [HALF, NEARLY, CLOSED] = [4, 6, 8].map((frame) => `${OPEN}-${frame}`) as [string, string, string];
/**
 * Keyed by frame of the clip: the lids are shut on 8 and open again from 12 on. The talks and the
 * lesson count on these numbers, with once(8) to change her gaze behind closed lids and once(12)
 * to start past the blink.
 */
const BLINK = { 0: OPEN, 4: HALF, 6: NEARLY, 8: CLOSED, 10: NEARLY, 12: OPEN };

const eyes = (gaze: Shift, sight: Sight = {}) => shared.eyes(BLINK, { gaze, frames: 35, ...sight });
/**
 * The sign of scaleX tells a mirrored brow, which tilts by -8 where the other tilts by 8; a brow
 * without scaleX counts as 1.
 */
const worried = (brow: Layer): Layer => ({ ...brow, show: '_368', rotation: Math.sign(brow.scaleX ?? 1) * 8 });

const AHEAD: Shift = [0, 0];
const DOWN: Shift = [-2.4, 2.6];

export const eyeClips: Symbols = {
  doc_01_eye: eyes(AHEAD),
  doc_01_eye_L_SAide: eyes(AHEAD, { side: 'right' }),
  doc_01_eye_R_Saide: eyes(AHEAD, { side: 'left' }),
  doc_01_eyetense_L_Saide: eyes(AHEAD, { side: 'right', brows: worried }),
  doc_01_eyetense_R_Saide: eyes(AHEAD, { side: 'left', brows: worried }),
  doc_01_eyecopy: eyes([-4, 0.4]), // at the mom
  doc_01_eyedown: eyes(DOWN), // at Tamsy
  doc_01_eyedown_L_Saide: eyes(DOWN, { side: 'right' }),
  doc_01_eyedown_R_Saide: eyes(DOWN, { side: 'left' }),
  doc_01_eyemia: eyes([-1.6, 3]),
  doc_01_eyejas: eyes([3.6, 2.2]),
  doc_01_eyelaila: eyes([-4.6, 1.6]),
};
