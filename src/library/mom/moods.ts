// What the mom does in all her levels while she waits.
import type { ByFrame, Stop } from '../../engine/symbol';
import { single } from '../../engine/symbol';
import { over, there } from '../motion';
import type { Look } from './body';
import { hands } from './parts';

/** Once over to one side and back, while she breathes. */
const shifting: ByFrame<Stop> = { 0: {}, 40: { rotation: 1.6 }, 64: { rotation: 0.4 }, 95: {} };
const tilting: ByFrame<Stop> = { 0: {}, 38: { rotation: -3, y: -1 }, 80: { rotation: 2, y: 0 }, 95: {} };

export const atEase: Look = {
  eyes: 'normal',
  mouth: 'smile',
  motion: { whole: shifting, head: tilting, torso: over(3, 32, there(15, { scaleY: 1.014 })) },
};

export const worried: Look = {
  eyes: 'tense',
  mouth: 'tense',
  motion: { whole: there(12, { rotation: 0.8 }), head: there(12, { y: 1.5, rotation: 1.5 }), torso: there(12, { scaleY: 1.015 }) },
};

/** She shakes with laughter, one hand on her belly and the other before her chest, and closes her eyes over it. */
export const laughing: Look = {
  eyes: { 0: ['aside', single(0)], 12: ['aside', single(4)], 13: ['aside', single(6)], 26: ['aside', single(9)], 27: ['aside', single(0)] },
  mouth: 'laugh',
  motion: {
    whole: there(15, { rotation: -5 }),
    torso: over(6, 5, { 0: {}, 2: { y: -3, scaleY: 1.02 } }),
    head: over(3, 10, { 0: { rotation: -3 }, 3: { rotation: -7, y: -4 }, 6: { rotation: 1, y: -1 }, 8: { rotation: 2, y: -4 } }),
    mouth: over(6, 5, { 0: {}, 2: { scaleX: 1.06, scaleY: 1.2 } }),
  },
  arms: {
    left: { reach: { 0: { x: 2, y: 76, bend: 10 }, 15: { x: 4, y: 71, bend: 10 }, 30: { x: 2, y: 76, bend: 10 } } },
    right: {
      reach: {
        0: { x: 16, y: 22, bend: 20 },
        8: { x: 16, y: 15, bend: 24 },
        15: { x: 16, y: 22, bend: 20 },
        23: { x: 16, y: 15, bend: 24 },
        30: { x: 16, y: 22, bend: 20 },
      },
    },
  },
};

/** Her palms meet with their fingers up, and part again. */
const together = { x: 13, y: 30, aim: 166 };
const apart = { x: 27, y: 27, aim: 184 };
const claps = { 0: apart, 4: together, 8: apart, 12: together, 16: apart };
export const clapping: Look = {
  eyes: 'aside',
  mouth: 'laugh',
  motion: { whole: there(8, { rotation: 1.5 }), head: there(8, { rotation: 3, y: -3 }), torso: there(8, { scaleY: 1.015 }) },
  arms: {
    left: { reach: claps, hand: hands.edge },
    right: { reach: claps, hand: hands.edge },
  },
};
