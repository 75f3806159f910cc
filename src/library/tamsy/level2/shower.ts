// Level 2: the shower from above.
import type { Drawing, Layer, Symbols } from '../../../engine/symbol';
import { single, synched } from '../../../engine/symbol';
import { state } from '../../../story/state';
import type { Reach } from '../../figure/arms';
import { flipbook, there } from '../../motion';
import { hands } from '../arms';
import { spray } from '../water';
import { wet } from './bodies';

/** Under the shower her hands go up and down beside her, one after the other. */
const up: Reach = { x: 80, y: 4, bend: -10 };
const down: Reach = { x: 84, y: 36, bend: 10 };

/** Water runs down before her in thin white lines, so that her colours stay as warm as they are: where each starts, and how long it is. */
const LINES = [
  [-92, 60, 44],
  [-74, 190, 30],
  [-58, 20, 36],
  [-40, 130, 52],
  [-22, 230, 30],
  [-4, 70, 40],
  [14, 170, 34],
  [31, 10, 48],
  [50, 110, 32],
  [68, 215, 44],
  [88, 50, 34],
] as const;
const FALL = 270;
const ROUND = 10;
const running = (frame: number): Drawing => ({
  shapes: [
    {
      path: LINES.map(([x, from, long]) => `M${x} ${-170 + ((from + (frame * FALL) / ROUND) % FALL)}v${long}`).join(''),
      stroke: '#fff',
      width: 2.6,
      opacity: 0.7,
    },
  ],
});

export const shower: Symbols = {
  bodyBabynormalshower: {
    layers: [
      // It hits the top of her head and runs down all around her.
      { show: 'water_fall', y: -176, scaleX: -2.1, scaleY: 1.65 },
      ...wet({
        eyes: ['ahead', single(7)],
        mouth: 'laugh',
        motion: { head: there(9, { rotation: 3, y: -2 }) },
        arms: {
          left: { reach: { 0: up, 9: down, 19: up }, hand: hands.open },
          right: { reach: { 0: down, 9: up, 19: down }, hand: hands.open },
        },
      }),
      { show: 'running-water', mask: 'M-104 110V-70C-104 -140-60 -176 0 -176S104 -140 104 -70V110Z' },
      ...[0, 5].map((from, i): Layer => ({ show: { layers: spray }, x: 50 * i - 25, y: -160, scaleX: 1.6, play: synched(from) })),
    ],
    frames: 20,
    scripts: {
      19: () => {
        if (++state.loopCntH === 3) state.showBubbleH = true;
      },
    },
  },
  'running-water': {
    layers: flipbook(Array.from({ length: ROUND }, (_, frame) => running(frame))),
  },
};
