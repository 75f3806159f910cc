// Her eyes: each clip blinks by itself, looks ahead or aside, and may have worried brows.
import type { Symbols } from '../../engine/symbol';
import type { Sight } from '../figure/eyes';
import * as shared from '../figure/eyes';

const OPEN = 'mom_eye_01';
const BLINK = { 0: OPEN, 3: `${OPEN}-3`, 4: `${OPEN}-4`, 6: `${OPEN}-6`, 9: `${OPEN}-3`, 10: OPEN };

/**
 * `sight` is spread last, so its own `frames` wins over 35: the tense left and right eyes run for
 * 40, `mom_eye_tense` for 35.
 */
const eyes = (sight: Sight) => shared.eyes(BLINK, { frames: 35, ...sight });
const aside: Sight = { gaze: [4.5, 2.1] };
const tense: Sight = {
  // The sign of `x` tilts the brows in opposite ways, -9 on the left and 9 on the right. A
  // mirrored brow stays mirrored, as -1 becomes -1.15.
  brows: (brow) => ({ ...brow, show: '_36', rotation: Math.sign(brow.x!) * 9, scaleX: (brow.scaleX ?? 1) * 1.15, scaleY: 1.35 }),
};

export const eyeClips: Symbols = {
  mom_eye_01: eyes({}),
  mom_eye_01_L_Saide: eyes({ side: 'left' }),
  mom_eye_01_R_Saide: eyes({ side: 'right' }),
  mom_eye_left: eyes(aside),
  mom_eye_left_L_Saide_Look: eyes({ ...aside, side: 'left' }),
  mom_eye_left_R_Saide_look: eyes({ ...aside, side: 'right' }),
  mom_eye_tense: eyes(tense),
  mom_eye_tense_L_Saide_: eyes({ ...tense, side: 'left', frames: 40 }),
  mom_eye_tense_R_Saide: eyes({ ...tense, side: 'right', frames: 40 }),
};
