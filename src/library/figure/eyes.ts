// Eyes that blink: the sheets draw them open, half closed and closed, and a clip says where they look and how they feel.
import type { ByFrame, ClipForm, Layer, Stop } from '../../engine/symbol';
import { free } from '../../engine/symbol';
import { poses } from '../art';
import { byFrame, during } from '../motion';
import { inTurn, pose } from '../pose';

export type Shift = readonly [x: number, y: number];

export interface Sight {
  /** Where the pupils are, from looking straight ahead. */
  readonly gaze?: Shift | ByFrame<Shift>;
  /** One eye alone, as the viewer sees it. Two of them, placed alike, make a pair. */
  readonly side?: 'left' | 'right';
  /** How the brows show a feeling. */
  readonly brows?: (brow: Layer) => Layer;
  readonly tears?: readonly Layer[];
  readonly frames?: number;
}

/** Now and then, much slower than they blink, the brows go up a little. */
const LIFT: ByFrame<Stop> = { 0: {}, 52: {}, 59: { y: -3 }, 76: { y: -2 }, 88: { y: 0 }, 131: {} };

/** In which rounds they blink. */
const BLINKS = [false, true, false, true, false];

/** Eyes by the poses that they go through in a blink, each from its frame on. What shows in all of them are the brows; the pupils have masks. */
export function eyes(
  lids: ByFrame<string>,
  { gaze = [0, 0], side, brows = (brow) => brow, tears = [], frames = 40 }: Sight = {},
): ClipForm {
  /** A drawing of both eyes as two, where only one is wanted. */
  const apart = (layer: Layer): Layer[] =>
    side && poses[layer.show as string]
      ? pose(layer.show as string).map((part) => ({ ...layer, ...part, x: (layer.x ?? 0) + part.x!, y: (layer.y ?? 0) + (part.y ?? 0) }))
      : [layer];
  const drawn = Object.values(lids).map((id) => pose(id).flatMap(apart));
  const isBrow = ({ show, mask }: Layer) => !mask && drawn.every((layers) => layers.some((other) => other.show === show));
  const looking = (layer: Layer): Layer => {
    const steps = Object.entries(byFrame(gaze)).map(([frame, [x, y]]) => [frame, { x: (layer.x ?? 0) + x, y: (layer.y ?? 0) + y }]);
    return { ...layer, ease: 'hold', motion: Object.fromEntries(steps) };
  };
  const layers = [
    ...inTurn(lids)
      .flatMap(apart)
      .filter((layer) => !isBrow(layer))
      .map((layer) => (layer.mask ? looking(layer) : layer)),
    ...drawn[0]!.filter(isBrow).map((brow, i): Layer => {
      const heights = drawn.map((layers) => ({ y: brows(layers.filter(isBrow)[i]!).y! }));
      const { show, ...placed } = brows(brow);
      const motion = Object.fromEntries(Object.keys(lids).map((frame, k) => [frame, heights[k]!]));
      return { ...placed, show: { layers: [{ show, ease: 'soft', motion: LIFT }] }, ease: 'hold', motion };
    }),
    ...tears,
  ];
  const [, [shuts] = ['0'], ...later] = Object.entries(lids);
  const [opens] = later.find(([, id]) => id === lids[0]) ?? [frames - 1];
  return {
    frames,
    layers: layers.filter(({ x = 0 }) => !side || x < 0 === (side === 'left')),
    scripts: {
      // Not in each round, but both eyes of a pair alike.
      [Number(shuts) - 1]: (clip) => {
        if (!BLINKS[Math.round(clip.age / frames) % BLINKS.length]) clip.gotoAndPlay(Number(opens));
      },
    },
  };
}

/** A big tear that wells up below an eye and runs down the cheek, over and over. */
export const tear = (x: number, y: number, from: number, size = 1): Layer => ({
  show: {
    layers: [
      {
        show: '_102',
        ease: 'soft',
        play: during(from, from + 26, free),
        motion: {
          [from]: { y: 0, scaleX: 0.2, scaleY: 0.2 },
          [from + 8]: { y: 4, scaleX: 0.95, scaleY: 0.95 },
          [from + 22]: { y: 30, scaleX: 0.9, scaleY: 1.1 },
          [from + 26]: { y: 38, alpha: 0 },
        },
      },
    ],
    frames: 48,
  },
  x,
  y,
  scaleX: size,
  scaleY: size,
});
