// The dog sits, dressed or not, and sleeps. He lives in longer rounds than the clips that hold him.
import type { ClipForm, Symbols } from '../../engine/symbol';
import { off, once, single } from '../../engine/symbol';
import { atFirst } from '../figure/states';
import { during, later, there } from '../motion';
import type { Look } from './body';
import { dog } from './body';

const living = (frames: number, id: string, look: Look): ClipForm => ({
  layers: [{ show: { layers: dog(id, look), frames: look.frames } }],
  frames,
});

const SIT = 230;
const wag = there(5, { rotation: 24 }, 60);
/** He breathes and wags, tilts his head to either side, and shakes his ears. */
const sits: Look = {
  frames: SIT,
  body: there(23, { scaleY: 1.015 }, SIT),
  head: {
    0: {},
    12: {},
    22: { rotation: 9, x: 2 },
    58: { rotation: 8 },
    68: { rotation: -2, x: 0 },
    96: { rotation: 0 },
    104: { rotation: -10, x: -2 },
    142: { rotation: -9 },
    150: { rotation: 0, x: 0, y: 2 },
    153: { rotation: 11 },
    156: { rotation: -11 },
    159: { rotation: 10 },
    162: { rotation: -9 },
    165: { rotation: 5 },
    170: { rotation: 0, y: 0 },
  },
  tail: { ...wag, ...later(90, wag), ...later(172, there(5, { rotation: 20 }, 50)) },
};

/** How fine! He hops up for joy in what he has just been given, and shakes himself. */
const JOY = 36;
const rejoices: Look = {
  frames: JOY,
  mouth: 6,
  body: {
    0: {},
    5: { scaleY: 0.88, scaleX: 1.05 },
    10: { y: -26, scaleY: 1.05 },
    15: { y: 0, scaleY: 0.9, scaleX: 1.04 },
    19: { scaleY: 1.02 },
    23: {},
  },
  head: {
    0: {},
    5: { y: 5 },
    11: { y: -6, rotation: -5 },
    16: { y: 6, rotation: 0 },
    20: { y: 0, rotation: 11 },
    23: { rotation: -11 },
    26: { rotation: 9 },
    29: { rotation: -6 },
    [JOY]: { rotation: 0 },
  },
  tail: there(4, { rotation: 26 }, 32),
};
const delighted = (id: string): ClipForm => ({
  layers: [
    {
      show: atFirst(
        JOY,
        () => dog(id, rejoices),
        () => dog(id, sits),
      ),
    },
  ],
  frames: 23,
});

/** His head sinks and his eyes close; then he lies down, and breathes from there on. */
const NODS = 13;
const LIES = 24;
const BREATH = 60;
const asleep: ClipForm = {
  layers: [
    ...dog('dog-sit', {
      frames: NODS,
      eyes: { 0: 'dogeyenormal', 9: ['dogeyenormalcopy2', single(5)] },
      mouth: { 0: 0, 9: 1 },
      head: { 0: {}, 4: { y: -4, rotation: -3 }, 12: { x: 10, y: 44, rotation: 6 } },
    }).map((layer) => ({ ...layer, play: during(0, NODS - 1, once(0)) })),
    ...dog('dog-sleep', {
      frames: LIES + BREATH,
      body: { 0: { scaleY: 1.16 }, 5: { scaleY: 0.96 }, ...later(LIES - NODS, there(15, { scaleY: 1.03 }, BREATH)) },
      head: { 0: { x: -8, y: -30 }, 5: { x: 0, y: 2 }, ...later(LIES - NODS, there(15, { y: -2, rotation: -1 }, BREATH)) },
    }).map((layer) => ({ ...layer, play: { 0: off, [NODS]: once(0) } })),
  ],
  frames: LIES + BREATH,
  scripts: { [LIES + BREATH - 1]: (clip) => clip.gotoAndPlay(LIES) },
};

export const resting: Symbols = {
  dognormal1copy: living(23, 'dog-sit', sits),
  dognormal1dress: delighted('dog-dress'),
  dognormal1dresswithbow: delighted('dog-dress-bow'),
  dogtence: {
    layers: dog('dog-sit', { frames: 26, eyes: 'dogeyeTENCE', mouth: 5, head: there(12, { y: 5, rotation: -3 }) }),
    frames: 26,
  },
  dognormal1eatingbonecopy2: { layers: [{ show: asleep }], frames: 20 },
};
