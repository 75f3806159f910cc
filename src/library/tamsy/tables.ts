// Tables of drawings, such as her mouths and hands: a body freezes one frame of them. What the sheets leave out stays empty.
import type { ClipForm, Symbols } from '../../engine/symbol';
import { poses } from '../art';
import { choices, inTurn } from '../pose';

/** The poses that the sheets give to a clip, each on its frame. */
const table = (name: string, frames: number): ClipForm =>
  choices(Object.fromEntries(Object.entries(poses).flatMap(([id, { clip, frame = 0 }]) => (clip === name ? [[frame, id]] : []))), frames);

export const tables: Symbols = {
  Babymouth01_1: table('Babymouth01_1', 16),
  Babymouth01copy: table('Babymouth01copy', 17),
  c_finger_1: table('c_finger_1', 19),
  B_leg3_1: table('B_leg3_1', 9),
  // The forearm, at rest and raised to the face.
  hand: { layers: inTurn({ 1: 'hand-1', 2: 'hand-4' }), frames: 7 },
};
