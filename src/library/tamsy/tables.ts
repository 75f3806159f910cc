// Tables of drawings, such as her mouths and hands: a body freezes one frame of them. What the sheets leave out stays empty.
import type { ClipForm, Symbols } from '../../engine/symbol';
import { poses } from '../art';
import { inTurn } from '../pose';

/** The frames of each. */
const FRAMES = { Babymouth01_1: 16, Babymouth01copy: 17, c_finger_1: 19, B_leg3_1: 9 };

function table(name: string, frames: number): ClipForm {
  const drawn: { [frame: number]: string | null } = {};
  for (const [id, { clip, frame = 0 }] of Object.entries(poses)) {
    if (clip !== name) continue;
    drawn[frame] = id;
    drawn[frame + 1] ??= null;
  }
  return { layers: inTurn(drawn), frames };
}

export const tables: Symbols = {
  ...Object.fromEntries(Object.entries(FRAMES).map(([name, frames]) => [name, table(name, frames)])),
  // The forearm, at rest and raised to the face.
  hand: { layers: inTurn({ 1: 'hand-1', 2: 'hand-4' }), frames: 7 },
};
