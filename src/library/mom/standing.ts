// The mom on her feet, as she stands beside the instructions.
import type { Symbols } from '../../engine/symbol';
import { move, there } from '../motion';
import { pose } from '../pose';

const [hair, trunk, ...face] = pose('momcomenormalcopy');
const NECK = [0, -66] as const;
const sway = there(12, { rotation: 1.5, y: -1 });

export const standing: Symbols = {
  momcomenormalcopy: { layers: [...move([hair!], NECK, sway), trunk!, ...move(face, NECK, sway)] },
};
