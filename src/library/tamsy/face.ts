// The lively parts of her head: hair that swings, and the mouth that speaks. Mouths and heads themselves stand in the sheets.
import type { ClipForm, Layer, Symbols } from '../../engine/symbol';
import { single } from '../../engine/symbol';
import { move, there } from '../motion';
import { pose } from '../pose';

/** Hanging hair and pigtails by where they grow: they swing by themselves, each side in its own time. */
function head(id: string, hair: { readonly [symbol: string]: readonly [x: number, y: number, half: number] }): ClipForm {
  const swing = (layer: Layer): Layer => {
    const root = hair[layer.show as string];
    if (!root) return layer;
    const [x, y, half] = root;
    const side = (layer.x || x) < 0 ? -1 : 1;
    return { show: { layers: move([layer], [Math.abs(x) * side, y], there(side < 0 ? half + 3 : half, { rotation: -1.8 * side })) } };
  };
  return { frames: 1, layers: pose(id).map(swing) };
}

const strands = { _92: [-90, -60, 34], Bitmap6: [90, -60, 31] } as const;

export const faceClips: Symbols = {
  Babyface1: head('Babyface1-6', { hairshape01: [97, -66, 20], hairpin01: [97, -66, 20] }),
  Babyface1pony_1: head('Babyface1pony_1', strands),
  Babyface1ponycopy: head('Babyface1ponycopy', strands),
  /** She speaks for as long as it shows. */
  Babymouth01lipsyn: {
    frames: 21,
    layers: [
      {
        show: 'Babymouth01_1',
        play: { 0: single(1), 4: single(3), 8: single(8), 12: single(1), 16: single(8), 20: single(1) },
        motion: { 0: { ease: 'hold' }, 8: { scaleX: 1.14, scaleY: 0.9, ease: 'hold' }, 12: { scaleX: 1, scaleY: 1 } },
      },
    ],
  },
};
