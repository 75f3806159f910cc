// What she says in level 1, one sentence a frame. There she is seen mirrored.
import type { Symbols } from '../../../engine/symbol';
import { sentences } from '../../talk';

export const speech: Symbols = {
  texbmom: {
    ...sentences(
      [
        'speech-flying-toy',
        'speech-search',
        'speech-only-a-toy',
        'speech-gift-for-word',
        'speech-good-girl',
        'speech-great-work',
        'speech-shower',
        'speech-costume',
        'speech-complete-word',
        'speech-do-not-be-angry',
      ],
      true,
    ),
    // An empty one behind the last.
    frames: 11,
  },
  /** A word of praise, which the story chooses. */
  texbmomcopy2: { ...sentences(['speech-nice', 'speech-good', 'speech-superb'], true), labels: { nice: 0, good: 1, superb: 2 } },
};
