// Level 3: her gift is a music box. She looks at it, thinks of her doll, dances with it, and cheers.
import type { ByFrame, Symbols } from '../../../engine/symbol';
import { once, single } from '../../../engine/symbol';
import type { Reach } from '../../arms';
import { there } from '../../motion';
import { tells } from '../../talk';
import { side } from '../arms';
import type { Look } from '../body';
import { hearts } from '../figures';
import { laugh, moods, sway } from '../moods';
import { rounds } from '../talk';
import { withDoll } from './bodies';
import { standing } from './wear';

const folded: Reach = { x: 8, y: 74, bend: 26 };

const apart: Reach = { x: 46, y: 54, bend: 62, ease: -0.6 };
const claps: ByFrame<Reach> = { 0: apart, 5: { x: 13, y: 50, bend: 62 }, 10: apart };
/** She bounces with each clap. */
const clapping: Look = {
  ...moods.laugh,
  motion: { ...laugh(), whole: there(5, { y: -8 }) },
  arms: { left: { reach: claps, hand: 5 }, right: { reach: claps, hand: 1 } },
};

export const music: Symbols = {
  // Her gift is for her: she folds her hands, and bends over to it twice.
  bodyBabylookingatthegift: {
    layers: standing('dress', {
      eyes: {
        0: ['Eyefrontblink', once(0)],
        9: ['Eyefrontblinkcoincopy', once(9)],
        46: ['Eyefrontblinkcoincopy', once(0)],
        54: ['Eyefrontblink', once(9)],
        64: ['Eyefrontblink', single(0)],
      },
      mouth: { 0: 1, 9: 7, 64: 1 },
      motion: {
        whole: { 0: {}, 9: { rotation: 4 }, 18: { rotation: 2 }, 46: { rotation: 2 }, 54: { rotation: 5 }, 64: {} },
        head: { 0: {}, 9: { rotation: 3 }, 18: { rotation: 6 }, 46: { rotation: 6 }, 64: {} },
      },
      arms: {
        left: { reach: { 0: side, 9: folded, 46: folded, 64: side } },
        right: { reach: { 0: side, 9: folded, 46: folded, 64: side } },
      },
    }),
    scripts: { 64: tells('lookGiftDone') },
  },

  bodyBabynormaldresscopy: {
    layers: standing('dress', { eyes: 'Eyefrontblinkcoincopy', mouth: 1, motion: sway() }),
    scripts: { 24: rounds(2, tells('lookGiftDone')) },
  },

  bodyBabynormaldressthinkinganimation1: {
    layers: standing('dress', {
      eyes: 'Eyefrontblinkup',
      mouth: 1,
      motion: sway(),
      arms: { right: { reach: { x: 52, y: 18, bend: 26 }, hand: 11 } },
    }),
    scripts: { 24: rounds(4, tells('think1Done')) },
  },

  bodyBabynormaldressdooldancing: {
    layers: withDoll('dress', { ...moods.normal, mouth: 7, motion: sway(15) }),
    scripts: { 30: rounds(3, tells('dance1Done')) },
  },

  bodyBabylaughdress: { layers: standing('dress', moods.laugh) },
  bodyBabyclapingdresscopy: { layers: standing('dress', clapping) },
  bodyBabyclapingdressclipcopy2: { layers: standing('shoes', clapping) },
  bodyBabylaughfinaldressclipcopy2: { layers: [...hearts, ...withDoll('shoes', moods.laugh)] },
};
