// Level 3: the mom waits, with whatever she has in her hands.
import type { Symbols } from '../../../engine/symbol';
import { living, there } from '../../motion';
import type { Look } from '../body';
import { hanging, standing } from '../body';
import { atEase, laughing, worried } from '../moods';
import { hands } from '../parts';

/** One hand under the plate, and the other at its rim. */
const withPlate: Look = {
  arms: {
    left: { reach: { x: -20, y: 84, bend: 14 }, hand: hands.edge },
    right: { reach: { x: 98, y: 80, bend: 56 }, hand: hands.edge },
  },
  holds: [{ show: 'sandwichcopy', x: 66, y: 66, scaleX: 0.8, scaleY: 0.8 }],
};

/**
 * The showing clip in `visit.ts` uses this same pair, so the hand with the bow does not change
 * when she goes from waiting to showing.
 */
export const bowHand = ['mh2copy2_1', 6] as const;
/**
 * The showing clip starts and ends at this reach, at frames 0 and 40, so the arm joins the waiting
 * pose without a jump.
 */
export const bowUp = { x: 98, y: -8, bend: 10 };
/**
 * Spread after a mood, this replaces `arms` as a whole. `atEase` and `worried` set no arms, so
 * nothing of theirs is lost.
 */
const withBow: Look = { arms: { right: { reach: bowUp, hand: bowHand } } };

/**
 * The photo clip starts and ends with the camera here, and its `y` is also the zero point from
 * which `along` turns the hand.
 */
export const cameraDown = { x: 77, y: 166, rotation: 4 };
const withCamera: Look = { arms: { right: { reach: hanging } }, holds: [{ show: 'cam_1', ...cameraDown }] };

/** She laughs on both feet, one hand on her belly and the other on her heart. */
const merry: Look = {
  ...laughing,
  eyes: 'normal',
  motion: { ...laughing.motion, whole: there(15, { rotation: -1.2 }) },
  arms: {
    left: { reach: { 0: { x: 4, y: 62, bend: 12 }, 15: { x: 6, y: 57, bend: 12 }, 30: { x: 4, y: 62, bend: 12 } } },
    right: {
      reach: { 0: { x: 16, y: 8, bend: 20 }, 8: { x: 16, y: 2, bend: 24 }, 22: { x: 16, y: 3, bend: 24 }, 30: { x: 16, y: 8, bend: 20 } },
    },
  },
};

/**
 * The later spread wins, so what she holds goes after the mood, and `eyes: 'aside'` after
 * `atEase`. Plate, bow and camera each have a calm and a worried clip with the same arms, so a
 * change of mood leaves the thing in its place.
 */
export const idles: Symbols = {
  momcomewithplatecopy: living(24, standing({ ...atEase, ...withPlate })),
  momcomewithplatecopy2: living(24, standing({ ...worried, ...withPlate })),
  momcomenormalcopy4: living(24, standing({ ...atEase, ...withBow })),
  momcomenormalcopy5: living(24, standing({ ...worried, ...withBow })),
  momcomenormalcopy: living(24, standing(atEase)),
  momcomenormalcopy7: living(24, standing(worried)),
  momcomenormalcopy3: living(24, standing({ ...atEase, eyes: 'aside' })),
  momcomenormalcamera: living(24, standing({ ...atEase, ...withCamera })),
  momcomenormalcameracopy: living(24, standing({ ...worried, ...withCamera })),
  momcomelaughing: living(16, standing(merry)),
};
