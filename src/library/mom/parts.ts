// The lively parts of her figure: the braid that swings, the mouth that speaks, and her hands.
import type { Layer, Symbols } from '../../engine/symbol';
import { off, single } from '../../engine/symbol';
import { move, there } from '../motion';
import { choices, inTurn } from '../pose';

/** The frames of `mom-hand`, all for the arm on the viewer's right. */
export const hands = { rest: 0, open: 1, edge: 2, wave: 3 } as const;
const HANDS: readonly Layer[] = [{ show: '_23', scaleX: -1 }, { show: '_38' }, { show: '_41', scaleX: -1 }, { show: '_38', scaleX: -1 }];

export const partClips: Symbols = {
  mouthmcopy: choices({ 0: '_21', 1: '_43', 4: '_35', 5: '_37' }, 7), // her mouths
  hand_1: choices({ 0: 'hand_1', 1: '_38', 3: 'hand_1-3' }, 6), // hands
  mh2copy2_1: choices({ 0: '_41', 3: '_23', 6: 'mh2copy2_1-6' }),
  mzxzxzxz: choices({ 2: '_28' }), // forearms
  mh1copy: choices({ 0: '_24', 1: '_28' }),
  mh5: choices({ 0: 'mh5' }, 2), // upper arms
  mh6copy: choices({ 0: 'mh6copy', 1: 'mh6copy' }),
  mh6copy4: choices({ 0: 'mh6copy4', 1: 'mh6copy4' }),
  zzacvdefdfdcopy: choices({ 0: 'zzacvdefdfdcopy' }, 2), // upper arms
  zzacvdefdfdcopy2: choices({ 0: 'zzacvdefdfdcopy2' }, 2),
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
  /** All that her mouth can do; it rests on the first frame when she has spoken. */
  mouthmtalk: {
    frames: 31,
    layers: inTurn({ 0: '_21', 4: '_43', 8: '_35', 13: '_37', 18: '_21' }),
  },
};
