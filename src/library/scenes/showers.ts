// The two showers over the tub.
import type { ByFrame, Drawing, Stop, Symbols } from '../../engine/symbol';
import { synched } from '../../engine/symbol';
import { placementAt } from '../../engine/timeline';
import { flipbook, move } from '../motion';
import { inTurn, pose } from '../pose';
import { asOne } from '../scripts';

/** The hand shower comes out of its holder, sprays, and goes home. */
const AWAY = { x: -62, y: -18, rotation: 34 };
const outing: ByFrame<Stop> = { 0: { ease: 1 }, 14: AWAY, 24: { ...AWAY, ease: 1 }, 39: {}, 47: {} };

const [tap, holder, ...shower] = pose('FGFE');
const top = shower.length - 1;
const handle = shower[top]!;
const moving = move(shower, [handle.x!, handle.y!], outing);

type Point = { readonly x: number; readonly y: number };
/** The hose hangs between the tap and the end of the handle, wherever that is. */
export function hose(handle: Point, tap: Point): Drawing {
  const path = `M${handle.x} ${handle.y}C${handle.x} ${handle.y + 76} ${tap.x} ${tap.y + 76} ${tap.x} ${tap.y}`;
  return {
    shapes: [
      { path, stroke: '#93a4dc', width: 5 },
      { path, stroke: '#e2e9fb', width: 3 },
    ],
  };
}
const hoses = flipbook(Array.from({ length: 48 }, (_, frame) => hose(placementAt(moving[top]!, frame), { x: tap!.x!, y: tap!.y! })));

export const showers: Symbols = {
  // The overhead shower, off and on; its streaks run one after the other.
  sasadsdcvxfsd: { layers: inTurn({ 0: 'sasadsdcvxfsd', 1: 'sasadsdcvxfsd-1' }), scripts: { 0: asOne } },
  waterflow_sidecopy: {
    layers: pose('waterflow_sidecopy').map((layer, i) => (layer.show === 'water_side' ? { ...layer, play: synched(i % 4) } : layer)),
    frames: 24,
  },
  water_side: {
    layers: [
      { show: 'Bitmap28', motion: { 0: { x: 8, y: -11, alpha: 0.3 }, 1: { alpha: 1 }, 2: { alpha: 1 }, 3: { x: -10, y: 14, alpha: 0.2 } } },
    ],
  },

  // The hand shower in its holder, spraying, and taken.
  VDFD: { layers: inTurn({ 0: 'VDFD', 1: 'VDFD-1', 2: 'VDFD-2' }), scripts: { 0: asOne } },
  FGFE: { layers: [holder!, ...hoses, tap!, ...moving], frames: 48 },
};
