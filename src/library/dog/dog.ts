// The dog at rest, as it sits on the title screen.
import type { Symbols } from '../../engine/symbol';
import { glide, inTurn } from '../pose';
import { asOne } from '../press';

export const resting: Symbols = {
  Dogmaincopy2: {
    layers: inTurn({ 0: 'Dogmaincopy2', 1: 'Dogmaincopy2-1', 2: 'Dogmaincopy2-2', 3: 'Dogmaincopy2-3' }),
    labels: { normal: 0, dressB: 1, bowB: 2, sleep: 3 },
    scripts: { 0: asOne },
  },
  // Tilts its head, and back.
  dognormal1copy: { layers: glide({ 0: 'dog-sit', 11: 'dog-sit-tilt', 22: 'dog-sit' }) },
  // Blinks once a round.
  dogeyenormal: {
    layers: inTurn({ 0: 'dogeyenormal', 3: 'dogeyenormal-3', 5: 'dogeyenormal-5', 7: 'dogeyenormal-3', 9: 'dogeyenormal' }),
    frames: 40,
  },
};
