// Her heads, whose hair swings, and the mouth that speaks.
import type { ClipForm, Drawing, Layer, Symbols } from '../../engine/symbol';
import { free, single } from '../../engine/symbol';
import { during, move, there } from '../motion';
import { pose } from '../pose';

/** Hanging hair and pigtails by where they grow. */
type Hair = { readonly [symbol: string]: readonly [x: number, y: number, half: number] };

/** A head that shows on one frame only. Its hair swings by itself, each side in its own time. */
function head(id: string, frame: number, frames: number, hair: Hair): ClipForm {
  const swing = (layer: Layer): Layer => {
    const root = hair[layer.show as string];
    if (!root) return layer;
    const [x, y, half] = root;
    const side = (layer.x || x) < 0 ? -1 : 1;
    return { show: { layers: move([layer], [Math.abs(x) * side, y], there(side < 0 ? half + 3 : half, { rotation: -1.8 * side })) } };
  };
  return { frames, layers: pose(id).map((layer) => ({ ...swing(layer), play: during(frame, frame, free) })) };
}

const strands = { _92: [-90, -60, 34], Bitmap6: [90, -60, 31] } as const;

/** Her nose wrinkles when she laughs; it lies over the one of her face. */
const nose: Drawing = {
  shapes: [
    { path: 'M-10 0a10 6 0 1 0 20 0a10 6 0 1 0-20 0z', fill: '#f59c7c', opacity: 0.85 },
    { path: 'M-6 -2.4a4 2 0 1 0 8 0a4 2 0 1 0-8 0z', fill: '#fff', opacity: 0.6 },
    { path: 'M-13 -10q4 -3.5 7 .5M13 -10q-4 -3.5 -7 .5', stroke: '#e99b78', width: 2 },
  ],
};

export const faceClips: Symbols = {
  Babyface1: head('Babyface1-6', 6, 8, { hairshape01: [97, -66, 20], hairpin01: [97, -66, 20] }),
  Babyface1pony_1: head('Babyface1pony_1', 0, 6, strands),
  Babyface1ponycopy: head('Babyface1ponycopy', 0, 1, strands),
  Babyface1copyB: { layers: pose('Babyface1copyB-6'), frames: 8 }, // under a towel cap
  nose01: nose,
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
