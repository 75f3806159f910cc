// The lively parts of her figure: the braid that swings, the mouth that speaks, and her hands.
import type { ByFrame, ClipForm, Layer, Symbols } from '../../engine/symbol';
import { free, off, single } from '../../engine/symbol';
import { poses } from '../art';
import { during, move, shown, there } from '../motion';
import { pose } from '../pose';

/** The frames of `mom-hand`, all for the arm on the viewer's right. */
export const hands = { rest: 0, open: 1, edge: 2, wave: 3 } as const;
const HANDS: readonly Layer[] = [{ show: '_23', scaleX: -1 }, { show: '_38' }, { show: '_41', scaleX: -1 }, { show: '_38', scaleX: -1 }];

/** Clips whose frames are a choice: how many there are, and the picture or pose on each that is not empty. */
const CHOICES: { readonly [clip: string]: readonly [frames: number, shows: ByFrame<string>] } = {
  mouthmcopy: [7, { 0: '_21', 1: '_43', 4: '_35', 5: '_37' }],
  hand_1: [6, { 0: 'hand_1', 1: '_38', 3: 'hand_1-3' }],
  mh2copy2_1: [7, { 0: '_41', 3: '_23', 6: 'mh2copy2_1-6' }],
  mzxzxzxz: [3, { 2: '_28' }],
  mh1copy: [2, { 0: '_24', 1: '_28' }],
  mh5: [2, { 0: 'mh5' }],
  mh6copy: [2, { 0: 'mh6copy', 1: 'mh6copy' }],
  mh6copy4: [2, { 0: 'mh6copy4', 1: 'mh6copy4' }],
  zzacvdefdfdcopy: [2, { 0: 'zzacvdefdfdcopy' }],
  zzacvdefdfdcopy2: [2, { 0: 'zzacvdefdfdcopy2' }],
};

const choice = ([frames, shows]: (typeof CHOICES)[string]): ClipForm => ({
  frames,
  layers: Object.entries(shows).flatMap(([frame, id]) =>
    (poses[id] ? pose(id) : [{ show: id }]).map((layer) => ({ ...layer, play: during(Number(frame), Number(frame), free) })),
  ),
});

export const partClips: Symbols = {
  ...Object.fromEntries(Object.entries(CHOICES).map(([clip, frames]) => [clip, choice(frames)])),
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
    layers: shown({ show: '' }, { 0: '_21', 4: '_43', 8: '_35', 13: '_37', 18: '_21' }, (mouth) => [mouth, free]),
  },
};
