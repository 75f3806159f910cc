// Level 4: her pirouette.
import type { ByFrame, Layer, Stop, Symbols } from '../../../engine/symbol';
import { free, off, single } from '../../../engine/symbol';
import { playSound, sounds, stopSound } from '../../../story/sounds';
import { during, move } from '../../motion';
import { tells } from '../../talk';
import { body } from '../body';

/** Her sides as she turns round twice, and the frames on which each shows. */
const SIDES: readonly (readonly [clip: string, mirrored: boolean, ...spans: (readonly [from: number, to: number])[]])[] = [
  ['bodyBaby34watchtablecopy', false, [16, 19], [35, 38]],
  ['bodyBaby34watchtablecopy2', true, [20, 21], [39, 40]],
  ['bodyBabybacknormal1copy', false, [22, 25], [41, 44]],
  ['bodyBaby34watchtablecopy3', false, [26, 28], [45, 47]],
  ['bodyBaby34watchtablecopy4', true, [29, 32], [48, 52]],
];

const side = ([show, mirrored, ...spans]: (typeof SIDES)[number]): Layer => ({
  show,
  play: Object.assign({}, ...spans.map(([from, to]) => during(from, to, free))),
  ...(mirrored && { scaleX: -1 }),
});

/** The whirl flies round her as she turns. */
const whirl: Layer = {
  show: 'fdfdtte',
  x: 4,
  y: 2,
  play: { 0: off, 15: free, 22: off, 26: free, 29: off, 35: free, 42: off, 48: free, 51: off },
  motion: {
    0: { x: 4, ease: 'hold' },
    19: { x: 24, ease: 'hold' },
    26: { x: 14, ease: 'hold' },
    35: { x: 4, ease: 'hold' },
    39: { x: 24, ease: 'hold' },
    48: { x: 14 },
  },
};

const FEET = [0, 235] as const;
/** Down to gather strength, and up again. */
const dip: ByFrame<Stop> = { 0: { ease: 0.8 }, 7: { scaleX: 1.03, scaleY: 0.93 }, 10: { scaleX: 1.03, scaleY: 0.93, ease: -0.8 }, 15: {} };

const hand = { 0: { x: 92, y: 8, ease: 0.6 }, 7: { x: 78, y: 66 }, 10: { x: 78, y: 66, ease: -0.6 }, 15: { x: 92, y: 8 } };

/** Twice round. */
export const pirouette: readonly Layer[] = [
  { show: 'bodyBabypose', play: { 0: free, 16: off, 33: single(0), 35: off } },
  ...SIDES.map(side),
  whirl,
];

const whirls = () => {
  stopSound(sounds.spinSND);
  sounds.spinSND = playSound('spinSound');
};

export const spinning: Symbols = {
  gfgf: {
    layers: pirouette,
    frames: 53,
    scripts: {
      15: whirls,
      35: whirls,
      52: (clip) => {
        stopSound(sounds.spinSND);
        tells('spinDone')(clip);
      },
    },
  },
  bodyBabypose: {
    layers: move(
      body('bodyBabydance', {
        mouth: { 0: 7, 7: 1, 15: 7 },
        arms: { left: { reach: hand }, right: { reach: hand } },
        motion: { head: { 0: { ease: 0.8 }, 7: { rotation: 5, y: 3 }, 10: { rotation: 5, y: 3, ease: -0.8 }, 15: {} } },
      }),
      FEET,
      dip,
    ),
  },
};
