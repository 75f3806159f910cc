// Level 2: her figure in the bathrobe, a towel around her hair.
import type { Layer } from '../../../engine/symbol';
import { figure } from '../../figure';
import { build } from '../arms';
import type { Look } from '../body';
import { rig } from '../body';

const robed: typeof rig = {
  ...rig,
  parts: { ...rig.parts, arm: /^(gr_towel_hand|hand$|c_finger_1$)/ },
  arms: {
    ...build,
    sleeves: { left: 'gr_towel_hand_r', right: 'gr_towel_hand_l' },
    lower: (hand) => [...build.lower(hand), { show: 'gr_towel_hand_l2' }],
  },
};

/** Her arms are free to move. */
export const inRobe = (look: Look): Layer[] => figure(robed, 'robed', look);
