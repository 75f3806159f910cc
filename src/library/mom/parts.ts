// The lively parts of her figure: the braid that swings, the mouth that speaks, and her hands.
import type { Layer, Symbols } from '../../engine/symbol';
import { off, single } from '../../engine/symbol';
import { move, there } from '../motion';

/** The frames of `mom-hand`, all for the arm on the viewer's right. */
export const hands = { rest: 0, open: 1, edge: 2, wave: 3 } as const;
const HANDS: readonly Layer[] = [{ show: '_23', scaleX: -1 }, { show: '_38' }, { show: '_41', scaleX: -1 }, { show: '_38', scaleX: -1 }];

export const partClips: Symbols = {
  'mom-braid': { layers: move([{ show: 'hjk' }], [0, 0], there(24, { rotation: -4, x: 1 })) },
  'mom-hand': { layers: HANDS.map((hand, i) => ({ ...hand, play: { 0: off, [i]: single(0), [i + 1]: off } })) },
  /** She speaks for as long as it shows. */
  mouthmlipssyn: {
    layers: [
      { show: '_21', play: { 0: single(0), 5: off } },
      {
        show: '_37',
        play: { 0: off, 5: single(0) },
        motion: { 5: { scaleX: 0.8, scaleY: 0.6, ease: 'hold' }, 7: { scaleX: 0.92, scaleY: 0.95 }, 9: { scaleX: 0.8, scaleY: 0.65 } },
      },
    ],
    frames: 10,
  },
};
