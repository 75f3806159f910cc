// Level 1: how she sits at the tub in each mood, with all the small things that one does while waiting.
import type { ByFrame, ClipForm, Layer, Stop, Symbols } from '../../../engine/symbol';
import { single } from '../../../engine/symbol';
import { there } from '../../motion';
import type { Look } from '../body';
import { lap, seated } from '../body';
import { hands } from '../parts';

/** Once over to one side and back, while she breathes. */
const shifting: ByFrame<Stop> = {
  0: { ease: -0.8 },
  24: { rotation: 1, ease: 0.8 },
  40: { rotation: 1.6, ease: -0.8 },
  64: { rotation: 0.4, ease: 0.8 },
  88: { rotation: 0 },
  95: {},
};
const tilting: ByFrame<Stop> = {
  0: { ease: -0.8 },
  22: { rotation: -1.5, y: -1, ease: 0.8 },
  38: { rotation: -3, y: 0, ease: -0.8 },
  62: { rotation: 1, y: -1, ease: 0.8 },
  80: { rotation: 2, y: 0, ease: -0.8 },
  95: { rotation: 0 },
};
/** A motion several times over. */
const rounds = (times: number, length: number, stops: ByFrame<Stop>): ByFrame<Stop> =>
  Object.assign(
    {},
    ...Array.from({ length: times }, (_, i) =>
      Object.fromEntries(Object.entries(stops).map(([at, stop]) => [Number(at) + i * length, stop])),
    ),
  );

const atEase: Look = {
  eyes: 'normal',
  mouth: 'smile',
  motion: { whole: shifting, head: tilting, torso: rounds(3, 32, there(15, { scaleY: 1.014 })) },
};
/** She looks at her daughter and strokes her apron. */
const watching: Look = {
  ...atEase,
  eyes: 'aside',
  arms: {
    left: {
      reach: {
        0: { ...lap.left, ease: -0.8 },
        48: { x: -2, y: 121, bend: -14, ease: -0.8 },
        95: lap.left,
      },
    },
  },
};
/** She rubs her hands. */
const tense: Look = {
  eyes: 'tense',
  mouth: 'tense',
  motion: { whole: there(12, { rotation: 0.8 }), head: there(12, { y: 1.5, rotation: 1.5 }), torso: there(12, { scaleY: 1.015 }) },
  arms: {
    left: {
      reach: { 0: { x: 4, y: 108, bend: -20, ease: -0.5 }, 12: { x: 0, y: 112, bend: -26, ease: -0.5 }, 24: { x: 4, y: 108, bend: -20 } },
      hand: hands.edge,
    },
    right: {
      reach: { 0: { x: 18, y: 112, bend: 30, ease: -0.5 }, 12: { x: 22, y: 108, bend: 36, ease: -0.5 }, 24: { x: 18, y: 112, bend: 30 } },
      hand: hands.edge,
    },
  },
};

/** She shakes with laughter, one hand on her belly and the other before her chest, and closes her eyes over it. */
const laughing: Look = {
  eyes: { 0: ['aside', single(0)], 12: ['aside', single(4)], 13: ['aside', single(6)], 26: ['aside', single(9)], 27: ['aside', single(0)] },
  mouth: 'laugh',
  motion: {
    whole: there(15, { rotation: -5 }),
    torso: rounds(6, 5, { 0: {}, 2: { y: -3, scaleY: 1.02 } }),
    head: rounds(3, 10, { 0: { rotation: -3 }, 3: { rotation: -7, y: -4 }, 6: { rotation: 1, y: -1 }, 8: { rotation: 2, y: -4 } }),
    mouth: rounds(6, 5, { 0: {}, 2: { scaleX: 1.06, scaleY: 1.2 } }),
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

const together = { left: { x: 4, y: 26, bend: 40 }, right: { x: 4, y: 26, bend: 40 } };
const apart = { left: { x: 30, y: 34, bend: 20 }, right: { x: 36, y: 34, bend: 20 } };
const clapping: Look = {
  eyes: 'aside',
  mouth: 'laugh',
  motion: { whole: there(8, { rotation: 1.5 }), head: there(8, { rotation: 3, y: -3 }), torso: there(8, { scaleY: 1.015 }) },
  arms: {
    left: { reach: { 0: { ...apart.left, ease: -0.8 }, 8: { ...together.left, ease: 0.8 }, 16: apart.left }, hand: hands.edge },
    right: { reach: { 0: { ...apart.right, ease: -0.8 }, 8: { ...together.right, ease: 0.8 }, 16: apart.right }, hand: hands.open },
  },
};

const clip = (frames: number, layers: Layer[]): ClipForm => ({ frames, layers });
/** Her small movements take longer than the clip: they go on inside while it begins anew. */
const living = (frames: number, layers: Layer[]): ClipForm => clip(frames, [{ show: { layers } }]);

export const moodClips: Symbols = {
  momcomenormalondofa: living(24, seated(atEase)),
  momcomenormalondofa_With_Crawon: living(24, seated(atEase, true)),
  momcometense: clip(24, seated(tense)),
  momcometense_Wid_Crwon: clip(24, seated(tense, true)),
  momtoleft: living(24, seated(watching)),
  momtoleftlaugh: living(15, seated(laughing)),
  momcomenormalondofacopy: clip(17, seated(clapping)),
};
