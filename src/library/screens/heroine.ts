// The heroine as she shows on the title, instruction and level-up screens.
import type { ByFrame, Stop, Symbols } from '../../engine/symbol';
import { free, off, once, single } from '../../engine/symbol';
import { playSound, sounds, stopSound } from '../../story/sounds';
import { during, move, there } from '../motion';
import { pose } from '../pose';
import { rest } from '../press';
import { body } from '../tamsy/body';
import { laugh, sway } from '../tamsy/moods';

/** Hand 16 holds the brush of the nail polish, hand 18 shows its painted nails. */
const [BRUSH, NAILS] = [16, 18];

/** She looks at her nails, paints one after another, and laughs with joy. */
const painting = body('bodyBabynormalWELCOME', {
  eyes: {
    0: ['Eyefrontblink', once(1)],
    8: ['Eyefrontblinkdown', once(8)],
    17: ['Eyefrontblinkdown', single(0)],
    45: ['Eyefrontblinkdown', once(0)],
    51: ['Eyefrontblink', single(0)],
  },
  mouth: { 0: 1, 45: 7 },
  arms: {
    left: {
      hand: BRUSH,
      reach: {
        0: { x: 75, y: 46 },
        8: { x: 75, y: 46, ease: -0.5 },
        17: { x: 66, y: 52 },
        20: { x: 76, y: 40, bend: -12 },
        24: { x: 66, y: 52 },
        27: { x: 76, y: 40, bend: -12 },
        31: { x: 66, y: 52 },
        34: { x: 76, y: 40, bend: -12 },
        38: { x: 66, y: 52, ease: 0.6 },
        45: { x: 82, y: 22, ease: -0.5 },
        51: { x: 75, y: 40 },
        57: { x: 80, y: 28 },
        62: { x: 75, y: 40 },
        68: { x: 80, y: 28 },
        73: { x: 75, y: 40 },
        79: { x: 80, y: 28 },
        84: { x: 75, y: 46 },
      },
    },
    right: {
      hand: NAILS,
      reach: {
        0: { x: 75, y: 44 },
        8: { x: 75, y: 44, ease: -0.5 },
        17: { x: 62, y: 38, bend: 10 },
        24: { x: 64, y: 40, bend: -8 },
        31: { x: 62, y: 38, bend: 12 },
        38: { x: 64, y: 40, bend: -6, ease: 0.6 },
        45: { x: 82, y: 20, ease: -0.5 },
        51: { x: 75, y: 38 },
        57: { x: 80, y: 26 },
        62: { x: 75, y: 38 },
        68: { x: 80, y: 26 },
        73: { x: 75, y: 38 },
        79: { x: 80, y: 26 },
        84: { x: 75, y: 44 },
      },
    },
  },
  motion: {
    head: {
      0: { ease: -0.5 },
      8: { rotation: 6, y: 3 },
      17: { rotation: 6, y: 3 },
      24: { rotation: 8, y: 3 },
      31: { rotation: 5, y: 3 },
      38: { rotation: 7, y: 3 },
      45: { rotation: 5, y: 4, ease: 0.5 },
      51: { rotation: -2 },
      57: { rotation: -4, y: -2 },
      62: { rotation: -1 },
      68: { rotation: 3, y: -2 },
      73: {},
      79: { rotation: -3, y: -2 },
      84: {},
    },
  },
});

/** Three hops, after she has crouched a little. */
const hops: ByFrame<Stop> = {
  0: {},
  43: { ease: 0.5 },
  47: { scaleY: 0.97, ease: 0.5 },
  51: { ease: 0.8 },
  57: { y: -9, ease: -0.8 },
  62: { ease: 0.8 },
  68: { y: -9, ease: -0.8 },
  73: { ease: 0.8 },
  79: { y: -9, ease: -0.8 },
  84: {},
};
const FEET = [0, 185] as const;
const isLeg = ({ show }: { show: unknown }) => show === 'tmzleginbathroom';

export const heroine: Symbols = {
  Mc_Babywelcome: {
    layers: [
      { ...place('Mc_Babywelcome'), show: 'bodyBabynormalWELCOME', play: during(0, 0, free) },
      { ...place('Mc_Babywelcome'), show: 'bodyBabylaughsitecopy4', play: { 0: off, 1: free } },
    ],
    labels: { 'look at mom': 0, laugh: 1 },
    scripts: { 0: rest },
  },
  bodyBabynormalWELCOME: {
    layers: [
      ...painting.filter(isLeg),
      ...move(
        painting.filter((layer) => !isLeg(layer)),
        FEET,
        hops,
      ),
    ],
    scripts: {
      45: () => {
        sounds.SOUND_LAUGH = playSound('LaughSound', -1);
      },
      84: () => stopSound(sounds.SOUND_LAUGH),
    },
  },
  bodyBabylaughsitecopy4: {
    layers: body('bodyBabynormalWELCOME', {
      eyes: 'Eyefrontblink',
      mouth: 7,
      arms: { left: { reach: { x: 75, y: 40 } }, right: { reach: { x: 75, y: 40 } } },
      motion: laugh(),
    }),
  },

  // She waves to the one who reads.
  bodyBabyinstruction: {
    layers: [
      {
        show: {
          layers: body('bodyBabyinstruction', {
            arms: {
              left: { reach: { x: 62, y: 84 } },
              right: {
                hand: 3,
                reach: {
                  0: { x: 91, y: 10 },
                  8: { x: 80, y: -10, bend: 10 },
                  16: { x: 91, y: 10 },
                  24: { x: 80, y: -10, bend: 10 },
                  32: { x: 91, y: 10 },
                  70: { x: 91, y: 10 },
                },
              },
            },
            motion: sway(35),
          }),
        },
      },
    ],
    frames: 1,
  },

  // Happy with all that she has done.
  bodyBabyhappydressclipcopy2: {
    layers: body('bodyBabyhappydressclipcopy2', {
      motion: { head: there(12, { rotation: 5, y: -2 }), whole: there(6, { y: -5 }) },
    }),
    scripts: {
      24: (clip) => {
        clip.mouseEnabled = false;
        clip.mouseChildren = false;
      },
    },
  },
};

/** Where the only part of a pose stands. */
function place(id: string) {
  return pose(id)[0]!;
}
