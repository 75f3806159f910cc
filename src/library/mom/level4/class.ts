// Level 4: the mom brings her daughter to the ballet class, presents her, and watches from her chair.
import type { Symbols } from '../../../engine/symbol';
import { free, off } from '../../../engine/symbol';
import type { Reach } from '../../figure/arms';
import { beating, living, move } from '../../motion';
import { pose } from '../../pose';
import { behindDoor } from '../../scenes/class-door';
import { plays, repeat, rest, tells } from '../../scripts';
import { bubble, sentences } from '../../talk';
import { hanging, sitting, standing, TAIL } from '../body';
import { atEase, clapping, laughing, worried } from '../moods';
import { hands } from '../parts';

const [shadow] = pose('mc_mom_step04');
const carried = pose('mc_momdragobjestep4');
const daughter = carried[carried.length - 1]!;

/** A hand on its way up or down. */
const beside: Reach = { x: 92, y: 20, bend: -20 };

export const ballet: Symbols = {
  // From the door, with her daughter beside her.
  momcome: {
    layers: move([{ show: behindDoor([shadow!, { show: 'momcomelaughing' }], 469, 0.3) }], [0, 366], {
      0: { x: 108, y: -30, scaleX: 0.84, scaleY: 0.84 },
      2: { x: 88, y: -30, scaleX: 0.87, scaleY: 0.87, rotation: -2 },
      5: { x: 46, y: -12, scaleX: 0.93, scaleY: 0.93, rotation: 2 },
      7: { x: 16, y: -10, scaleX: 0.98, scaleY: 0.98, rotation: -1 },
      9: {},
    }),
    scripts: { 0: rest, 10: tells('momCameIn') },
  },

  momcomenormalcopy8: living(24, standing(worried)),
  momcomenormalcopy2: living(24, standing({ ...atEase, eyes: 'aside' })),

  texbmom4: sentences(['speech-my-daughter']),
  // She waves to the teacher, and lays her hand on her heart; at her other side stands her daughter.
  momlookingHi: {
    layers: [
      ...standing({
        eyes: 'aside',
        mouth: { 0: 'laugh', 14: 'talk', 60: 'laugh' },
        motion: {
          whole: { 0: {}, 14: { rotation: 1 }, 36: { rotation: 2 }, 54: { rotation: 1 }, 67: {} },
          head: {
            0: {},
            6: { rotation: 5, y: 3 },
            14: { rotation: -2 },
            24: { rotation: 2 },
            36: { rotation: 8, y: 2 },
            54: { rotation: -2 },
            60: { rotation: 4, y: 2 },
            67: {},
          },
        },
        arms: {
          left: {
            reach: {
              0: hanging,
              // Close to her, as Mia sits beside her.
              5: beside,
              10: { x: 112, y: -44, bend: -14 },
              14: { x: 104, y: -42, bend: 14 },
              18: { x: 112, y: -44, bend: -14 },
              22: { x: 104, y: -42, bend: 14 },
              34: { x: -4, y: 24, bend: 20 },
              42: { x: -4, y: 20, bend: 20 },
              54: { x: 104, y: -42, bend: 14 },
              60: beside,
              67: hanging,
            },
            hand: { 0: hands.rest, 5: hands.wave, 28: hands.rest, 48: hands.wave, 62: hands.rest },
          },
        },
      }),
      bubble('texbmom4', TAIL, 0, [9, 14, 55, 60]),
    ],
    labels: { startTalk: 14, ba1: 15 },
    scripts: {
      13: plays('momHi'),
      54: repeat('loopCntM', 'startTalk', 2),
      67: tells('daughterH'),
    },
  },

  momcomenormalondofacopy2: living(24, sitting(atEase)),
  momcomenormalondofacopy4fgh: living(24, sitting({ ...atEase, eyes: 'aside' })),
  momcomenormalondofacopy5: living(15, sitting(laughing)),
  momcomenormalondofacopy3: beating(17, sitting(clapping)),

  // Hand in hand with her daughter, and alone.
  mc_momdragobjestep4: {
    layers: [
      { show: 'momcomenormalcopy', x: 3.5, y: -43.7, scaleX: 0.59, scaleY: 0.59 },
      { ...daughter, play: { 0: free, 1: off } },
    ],
    scripts: { 0: rest },
    frames: 2,
  },
};
