// Level 1: how she sits at the tub in each mood, with all the small things that one does while waiting.
import type { Symbols } from '../../../engine/symbol';
import { beating, living } from '../../motion';
import type { Look } from '../body';
import { lap, seated } from '../body';
import { atEase, clapping, laughing, worried } from '../moods';
import { hands } from '../parts';

/** She looks at her daughter and strokes her apron. */
const watching: Look = {
  ...atEase,
  eyes: 'aside',
  arms: {
    left: {
      reach: {
        0: lap.left,
        48: { x: -2, y: 121, bend: -14 },
        95: lap.left,
      },
    },
  },
};
/** She rubs her hands. */
const tense: Look = {
  ...worried,
  arms: {
    left: {
      reach: { 0: { x: 4, y: 108, bend: -20 }, 12: { x: 0, y: 112, bend: -26 }, 24: { x: 4, y: 108, bend: -20 } },
      hand: hands.edge,
    },
    right: {
      reach: { 0: { x: 18, y: 112, bend: 30 }, 12: { x: 22, y: 108, bend: 36 }, 24: { x: 18, y: 112, bend: 30 } },
      hand: hands.edge,
    },
  },
};

export const moodClips: Symbols = {
  momcomenormalondofa: living(24, seated(atEase)),
  momcomenormalondofa_With_Crawon: living(24, seated(atEase, true)),
  momcometense: { frames: 24, layers: seated(tense) },
  momcometense_Wid_Crwon: { frames: 24, layers: seated(tense, true) },
  momtoleft: living(24, seated(watching)),
  momtoleftlaugh: living(15, seated(laughing)),
  momcomenormalondofacopy: beating(17, seated(clapping)),
};
