// Choices of the girls' parts, one a frame: hands, mouths, and how the lips move in speech.
import type { ByFrame, ClipForm, Symbols } from '../../engine/symbol';
import { free, off } from '../../engine/symbol';

/** The pictures by the frames from which they show; null shows none. */
const table = (shows: ByFrame<string | null>, frames: number): ClipForm => ({
  layers: [...new Set(Object.values(shows))].flatMap((picture) =>
    picture === null
      ? []
      : {
          show: picture,
          play: Object.fromEntries(Object.entries(shows).map(([frame, shown]) => [frame, shown === picture ? free : off])),
        },
  ),
  frames,
});

/** Relaxed, closed around a thing, and open flat. */
const hands = (relaxed: string, closed: string, open: string) => table({ 0: relaxed, 1: null, 2: closed, 3: null, 5: open }, 6);

export const parts: Symbols = {
  vinapam: hands('_283_', '_302', '_301'),
  'jasmine-hand': hands('_307', '_326', 'jasmine-palm'),
  'laila-hand': hands('_307_laila', '_302_laila', 'laila-palm'),
  bpaw41: table({ 0: null, 5: '_301_laila', 6: null, 16: '_302_laila' }, 17), // Laila's hands, clapping

  /** Smile, small open mouth, large one, laugh, sad mouth. */
  girllips: {
    layers: [
      ...table({ 0: '_287', 1: null }, 8).layers,
      {
        show: '_298',
        play: { 0: off, 1: free, 3: off },
        motion: { 1: { scaleX: 1, scaleY: 1, ease: 'hold' }, 2: { scaleX: 1.2, scaleY: 1.2 } },
      },
      ...table({ 0: null, 3: '_304', 4: '_299', 5: null }, 8).layers,
    ],
    frames: 8,
  },
  girllipssync: table({ 0: '_287', 3: '_323_', 6: '_298' }, 9),
  j_lip_diloge: table({ 0: '_306', 5: '_323_', 10: '_306', 15: '_323_', 20: '_306' }, 21),
};
