// The door of the ballet class, and who waits behind it: its leaf uncovers them as it swings open.
import type { ClipForm, Layer } from '../../engine/symbol';
import { rect } from '../../engine/symbol';
import { placer } from '../../engine/timeline';
import { glide } from '../pose';
import { already, rest } from '../scripts';

const OPEN = 14;
/** Where it stands in the scene, and how wide it is. */
const [DOOR, WIDTH] = [467.6, 96.4];

export const openingDoor: ClipForm = { layers: glide({ 0: 'do220', [OPEN]: 'do220-1' }), scripts: { [OPEN]: rest } };

const SHUT = 7;
export const shuttingDoor: ClipForm = {
  layers: glide({ 0: 'do220-1', [SHUT]: 'do220' }),
  scripts: { 0: already(SHUT), [SHUT]: rest },
};

/** Who comes in, seen as far as the door is open; `x` and `size` tell where in the scene she stands meanwhile. */
export function behindDoor(layers: readonly Layer[], x: number, size: number): ClipForm {
  const leaf = placer(openingDoor.layers.find(({ show }) => show === '_386')!);
  const left = (DOOR - WIDTH / 2 - x) / size;
  const masks = Array.from({ length: OPEN }, (_, frame) => {
    const hinge = leaf(frame).x + WIDTH / 2;
    const uncovered = hinge - WIDTH * Math.max(0, leaf(frame).scaleX);
    return rect(left, -900, uncovered / size, 1800);
  });
  return { layers: layers.map((layer) => ({ ...layer, mask: { ...masks, [OPEN]: null } })), frames: OPEN + 1, scripts: { [OPEN]: rest } };
}
