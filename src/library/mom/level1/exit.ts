// Level 1: she is carried to the door and walks out.
import type { Stop, Symbols } from '../../../engine/symbol';
import { free, off, rect } from '../../../engine/symbol';
import { eachFrame, move, there } from '../../motion';
import { rest, tells } from '../../scripts';
import { body } from '../body';

const SIZE = 0.62;
/** The room shows the clip in which she walks somewhat smaller; she is carried as she will walk. */
const CARRIED = SIZE * 0.8;
/** The edge of the doorway, which hides her. */
const doorway = rect(-200, -330, 257, 700);
const GONE = 15;

/** The story sets her going on this frame. */
const SET_OUT = 2;
const FAR = 126;

/** Three steps: she sways from foot to foot and rises on each. */
const steps = eachFrame<Stop>(GONE, (frame) => {
  const way = Math.max(0, frame - SET_OUT) / (GONE - 1 - SET_OUT);
  const step = way * 3 * Math.PI;
  return { x: way * FAR, y: -5 * Math.abs(Math.sin(step)), rotation: 3 * Math.sin(step) };
});

export const exit: Symbols = {
  momcomenormalcxzxz: { layers: body('momcomenormalcxzxz') }, // as she walks
  // She dangles from the pointer, with her feet in sight.
  mc_momdragpbjectstep1: {
    layers: [
      {
        show: { layers: move(body('momcomenormalcxzxz'), [0, 0], there(18, { rotation: 4, x: -3 })) },
        y: -70,
        scaleX: CARRIED,
        scaleY: CARRIED,
      },
    ],
    frames: 1,
  },
  GO: {
    layers: [
      {
        show: '_20',
        y: 186,
        scaleX: 0.4,
        scaleY: 0.4,
        play: { 0: free, [GONE]: off },
        mask: doorway,
        motion: { 0: { x: 4 }, [SET_OUT]: { x: 4 }, [GONE - 1]: { x: 4 + FAR } },
      },
      ...move([{ show: 'momcomenormalcxzxz', x: 3.7, y: -45.5, scaleX: SIZE, scaleY: SIZE }], [4, 186], steps).map((layer) => ({
        ...layer,
        play: { 0: free, [GONE]: off },
        mask: doorway,
      })),
    ],
    frames: GONE + 1,
    scripts: { 0: rest, [GONE]: tells('momGone') },
  },
};
