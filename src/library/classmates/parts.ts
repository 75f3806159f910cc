// Choices of the girls' parts, one a frame: hands, mouths, and how the lips move in speech.
import type { Symbols } from '../../engine/symbol';
import { free, off } from '../../engine/symbol';
import { choices, inTurn } from '../pose';

/** Relaxed, closed around a thing, and open flat. */
export const hands = { rest: 0, closed: 2, open: 5 } as const;
const handsOf = (relaxed: string, closed: string, open: string) => choices({ 0: relaxed, 2: closed, 5: open });

export const parts: Symbols = {
  vinapam: handsOf('_283_', '_302', '_301'),
  'jasmine-hand': handsOf('_307', '_326', 'jasmine-palm'),
  'laila-hand': handsOf('_307_laila', '_302_laila', 'laila-palm'),
  bpaw41: choices({ 5: '_301_laila', 16: '_302_laila' }), // Laila's hands, clapping

  /** Smile, small open mouth, large one, laugh, sad mouth. */
  girllips: {
    layers: [
      ...choices({ 0: '_287', 3: '_304', 4: '_299' }).layers,
      {
        show: '_298',
        play: { 0: off, 1: free, 3: off },
        motion: { 1: { scaleX: 1, scaleY: 1, ease: 'hold' }, 2: { scaleX: 1.2, scaleY: 1.2 } },
      },
    ],
    frames: 8,
  },
  girllipssync: { layers: inTurn({ 0: '_287', 3: '_323_', 6: '_298' }), frames: 9 },
  j_lip_diloge: { layers: inTurn({ 0: '_306', 5: '_323_', 10: '_306', 15: '_323_', 20: '_306' }), frames: 21 },
};
