// Her eyes: each clip blinks by itself, looks ahead or aside, and may have worried brows.
import type { ClipForm, Symbols } from '../../engine/symbol';
import { inTurn } from '../pose';

interface Eyes {
  /** One eye alone, as the viewer sees it. Two of them, placed alike, make a pair. */
  side?: 'left' | 'right';
  aside?: true;
  tense?: true;
  frames?: number;
}

const [OPEN, HALF, NEARLY, CLOSED] = ['mom_eye_01', 'mom_eye_01-3', 'mom_eye_01-4', 'mom_eye_01-6'] as const;
const BLINK = { 0: OPEN, 3: HALF, 4: NEARLY, 6: CLOSED, 9: HALF, 10: OPEN };

function eyes({ side, aside, tense, frames = 35 }: Eyes): ClipForm {
  return {
    frames,
    layers: inTurn(BLINK)
      .filter(({ x = 0 }) => !side || x < 0 === (side === 'left'))
      .map((layer) => {
        if (aside && layer.show === '_280') return { ...layer, x: layer.x! + 4.5, y: layer.y! + 2.1 };
        return tense && layer.show === '_34' ? { ...layer, show: '_36' } : layer;
      }),
  };
}

export const eyeClips: Symbols = {
  mom_eye_01: eyes({}),
  mom_eye_01_L_Saide: eyes({ side: 'left' }),
  mom_eye_01_R_Saide: eyes({ side: 'right' }),
  mom_eye_left: eyes({ aside: true }),
  mom_eye_left_L_Saide_Look: eyes({ side: 'left', aside: true }),
  mom_eye_left_R_Saide_look: eyes({ side: 'right', aside: true }),
  mom_eye_tense: eyes({ tense: true }),
  mom_eye_tense_L_Saide_: eyes({ side: 'left', tense: true, frames: 40 }),
  mom_eye_tense_R_Saide: eyes({ side: 'right', tense: true, frames: 40 }),
};
