// Level 2: the shower from above.
import type { Layer, Symbols } from '../../../engine/symbol';
import { single, synched } from '../../../engine/symbol';
import { state } from '../../../story/state';
import type { Reach } from '../../arms';
import { there } from '../../motion';
import { spray } from '../water';
import { wet } from './bodies';

/** Under the shower her hands go up and down beside her, one after the other. */
const up: Reach = { x: 80, y: 4, bend: -10 };
const down: Reach = { x: 84, y: 36, bend: 10 };

export const shower: Symbols = {
  bodyBabynormalshower: {
    layers: [
      ...wet({
        eyes: ['Eyefrontblink', single(7)],
        mouth: 7,
        motion: { head: there(9, { rotation: 3, y: -2 }) },
        arms: { left: { reach: { 0: up, 9: down, 19: up }, hand: 15 }, right: { reach: { 0: down, 9: up, 19: down }, hand: 15 } },
      }),
      // It hits the top of her head and runs down all around her.
      {
        show: 'water_fall',
        y: -176,
        scaleX: -2.1,
        scaleY: 1.65,
        alpha: 0.38,
        mask: 'M-104 110V-70C-104 -140-60 -176 0 -176S104 -140 104 -70V110Z',
      },
      ...[0, 5].map((from, i): Layer => ({ show: { layers: spray }, x: 50 * i - 25, y: -160, scaleX: 1.6, play: synched(from) })),
    ],
    frames: 20,
    scripts: {
      19: () => {
        if (++state.loopCntH === 3) state.showBubbleH = true;
      },
    },
  },
};
