// Level 1: she gets the second gift, and holds it up for her daughter.
import type { ByFrame, Symbols } from '../../../engine/symbol';
import type { Reach } from '../../figure/arms';
import { eachFrame, there } from '../../motion';
import { becomes, tells } from '../../scripts';
import type { Look } from '../body';
import { seated } from '../body';
import { again, says } from './talks';

const LAP = { x: 6, y: 84 };
const SHOWN = { x: 74, y: 8 };
const [SET_OUT, UP, DOWN, BACK] = [1, 9, 36, 45] as const;

/** How far up the gift is on a frame, with a little swing while she shows it. */
function lifted(frame: number): number {
  const share = Math.min(Math.max((frame - SET_OUT) / (UP - SET_OUT), 0), 1) - Math.min(Math.max((frame - DOWN) / (BACK - DOWN), 0), 1);
  const soft = share * share * (3 - 2 * share);
  return frame > UP && frame < DOWN ? 1 + 0.09 * Math.sin(((frame - UP) / (DOWN - UP)) * 4 * Math.PI) : soft;
}
/** The way of a thing that goes along with the gift: hands and box stay together on every frame. */
const along = <T>(place: (share: number) => T): ByFrame<T> => eachFrame(BACK + 1, (frame) => place(lifted(frame)));
const between = (from: number, to: number, share: number) => from + (to - from) * share;
const gift = (share: number) => ({ x: between(LAP.x, SHOWN.x, share), y: between(LAP.y, SHOWN.y, share) });

/** In her lap the hands hold the box at its sides; held up, it stands on the far hand. */
const near = (share: number): Reach => {
  const { x, y } = gift(share);
  return { x: 42 - x, y: y + 12, bend: 46 };
};
const far = (share: number): Reach => {
  const { x, y } = gift(share);
  return { x: x + between(42, -14, share), y: y + between(12, 46, share), bend: between(46, 0, share) };
};
const holding: Look = {
  eyes: 'aside',
  mouth: 'smile',
  arms: { left: { reach: near(0) }, right: { reach: far(0) } },
  holds: [{ show: 'gift', ...LAP }],
};

export const gifts: Symbols = {
  gift: { layers: [{ show: 'S_01' }] },

  momshowgift: {
    layers: seated({ ...holding, motion: { head: there(11, { rotation: 4, y: 2 }), torso: there(11, { scaleY: 1.015 }) } }),
    scripts: { 23: becomes('ur_gift2') },
  },

  momshowgiftcopy: {
    layers: [
      ...seated({
        ...holding,
        mouth: { 0: 'smile', [UP]: 'talk', [DOWN]: 'smile' },
        motion: {
          head: {
            0: {},
            1: { ease: -0.5 },
            9: { rotation: 5 },
            16: { rotation: 0, y: -2 },
            22: { rotation: 6, y: 1 },
            29: { rotation: 1, y: -1 },
            36: { rotation: 5, y: 0 },
            45: { rotation: 0 },
          },
        },
        arms: { left: { reach: along(near) }, right: { reach: along(far) } },
        holds: [{ show: 'gift', motion: along(gift) }],
      }),
      says(4, [4, 9, 36, 41]),
    ],
    labels: { startTalk: UP, b1: UP + 1 },
    scripts: { 35: again('startTalk', 2), 45: tells('hereUrGift2') },
  },
};
