// Level 3: the mom comes in by the door, shows the bow that she has brought, and is carried to the front of the room.
import type { Symbols } from '../../../engine/symbol';
import { rect } from '../../../engine/symbol';
import { move } from '../../motion';
import { tells } from '../../scripts';
import { standing } from '../body';
import { bowHand, bowUp } from './idles';

/** In the size in which she is carried. */
const SIZE = 0.59;
/** The doorway, whose left jamb hides her. */
const doorway = rect(-107, -420, 340, 860);

export const visit: Symbols = {
  momcomeing: {
    layers: move([{ show: 'momcomewithplatecopy', mask: doorway }], [0, 360], {
      0: { x: -250, ease: 0.2 },
      3: { x: -150, y: -7, rotation: 2 },
      6: { x: -50, y: 0, rotation: -1 },
      8: { x: -6, y: -3 },
      9: {},
    }),
    scripts: { 9: tells('momCameIn') },
  },

  momcomenormalcopy6: {
    layers: standing({
      eyes: 'aside',
      mouth: 'smile',
      motion: {
        whole: { 0: {}, 10: { rotation: 1.6 }, 30: { rotation: 1.4 }, 40: {} },
        head: { 0: {}, 9: { rotation: 6, y: 1 }, 17: { rotation: 2, y: -2 }, 26: { rotation: 6 }, 40: {} },
      },
      arms: {
        right: {
          reach: {
            0: bowUp,
            4: { x: 92, y: 4, bend: 16 },
            11: { x: 142, y: -46, bend: -14 },
            17: { x: 138, y: -40, bend: 14 },
            23: { x: 142, y: -46, bend: -14 },
            30: { x: 140, y: -42, bend: 6 },
            40: bowUp,
          },
          hand: bowHand,
        },
      },
    }),
    scripts: { 40: tells('showBowDone') },
  },

  mc_momdragpbjectstep3: { layers: [{ show: 'momcomewithplatecopy', x: 3.5, y: -43.7, scaleX: SIZE, scaleY: SIZE }], frames: 1 },
};
