// The dog at rest, as it sits on the title screen.
import type { Symbols } from '../../engine/symbol';
import { glide, inTurn } from '../pose';

export const resting: Symbols = {
  // Tilts its head, and back.
  dognormal1copy: { layers: glide({ 0: 'dog-sit', 11: 'dog-sit-tilt', 22: 'dog-sit' }) },
  // Blinks once a round.
  dogeyenormal: {
    layers: inTurn({ 0: 'dogeyenormal', 3: 'dogeyenormal-3', 5: 'dogeyenormal-5', 7: 'dogeyenormal-3', 9: 'dogeyenormal' }),
    frames: 40,
  },
};
