// The dog's eyes, which blink by themselves, and his mouths.
import type { Symbols } from '../../engine/symbol';
import { eyes } from '../figure/eyes';
import { choices } from '../pose';

const [OPEN, HALF, SHUT] = ['dogeyenormal', 'dogeyenormal-3', 'dogeyenormal-5'] as const;
const BLINK = { 0: OPEN, 3: HALF, 5: SHUT, 7: HALF, 9: OPEN };

const MOUTH = 'dogmouthcopy_1';

export const face: Symbols = {
  dogeyenormal: eyes(BLINK),
  dogeyenormalcopy2: eyes(BLINK),
  dogeyenormalcopy: eyes(BLINK),
  dogeyeTENCE: eyes(BLINK, { brows: (brow) => ({ ...brow, show: 'Symbol138' }) }),
  /** Towards Tamsy, who sits to his right as we see him. */
  dogeyenormalloktamsy: eyes(BLINK, { gaze: [4, 0] }),

  dogmouthcopy_1: choices({ 0: MOUTH, 1: `${MOUTH}-1`, 3: `${MOUTH}-3`, 5: `${MOUTH}-5`, 6: `${MOUTH}-6` }),
  dogmouth: choices({ 0: MOUTH, 5: `${MOUTH}-5` }, 9),
};
