// Level 2: her figure in the bathrobe, a towel around her hair.
import type { Layer } from '../../../engine/symbol';
import { figure } from '../../figure/figure';
import { build } from '../arms';
import type { Look } from '../body';
import { rig } from '../body';

const robed: typeof rig = {
  ...rig,
  arms: {
    ...build,
    sleeves: { left: 'gr_towel_hand_r', right: 'gr_towel_hand_l' },
    lower: (hand) => [...build.lower(hand), { show: 'gr_towel_hand_l2', y: -7, scaleX: 0.92, scaleY: 0.62 }],
  },
};

/** Her arms are free to move. */
export const inRobe = (look: Look): Layer[] => figure(robed, 'robed', look);
