// Level 3: the mom tells her daughter how beautiful she is, and takes a photo of her.
import type { ByFrame, Drawing, Layer, Stop, Symbols } from '../../../engine/symbol';
import { disc, single } from '../../../engine/symbol';
import { placer } from '../../../engine/timeline';
import type { Reach } from '../../figure/arms';
import { during, eachFrame, towards } from '../../motion';
import { plays, repeat, silences, tells } from '../../scripts';
import { bubble, sentences } from '../../talk';
import { hanging, standing, TAIL } from '../body';
import { hands } from '../parts';
import { cameraDown } from './idles';

/**
 * Frames of the photo clip: the camera is at her eye from 12 to 21 and hangs again at 28. The
 * flash has its own numbers, 19 to 21, which must stay inside that stretch.
 */
const [RAISED, LOWERED, DONE] = [12, 21, 28] as const;
/** Before her eye, and down again. */
const seen = { x: 34, y: -116, rotation: 0 };
/**
 * Farther out than both ends, x 122 against 77 and 34, so the camera swings in an arc before her
 * instead of rising straight through her.
 */
const onItsWay = { x: 122, y: 20, rotation: 8 };
/**
 * This one layer is both what she holds and what `along` measures, so a changed keyframe moves the
 * hand too.
 */
const camera: Layer = {
  show: 'cam_1',
  ease: 'soft',
  motion: { 0: cameraDown, 6: onItsWay, [RAISED]: seen, [LOWERED]: seen, 24: onItsWay, [DONE]: cameraDown },
};
/** The hand that goes along with the camera, its fingers always over it: from above as it hangs, from the side when she looks through it. */
function along(): ByFrame<Reach> {
  // Reads the place from the layer itself, easing included, so the hand keeps to the camera
  // between the keyframes as well.
  const at = placer(camera);
  // One more than `DONE`, as frames count from 0 and frame 28 needs a reach too.
  return eachFrame(DONE + 1, (frame) => {
    const { x, y } = at(frame);
    // Goes from 0 to 140 with the height of the camera: at y 166 it is 0, at y 20 it is 140 * 146
    // / 282, about 72, and at y -116 it is 140. It would divide by zero if both ends had the same
    // height.
    const aim = (140 * (cameraDown.y - y)) / (cameraDown.y - seen.y);
    // The length is negative, so the wrist lies 50 units back from the camera, on a side that
    // turns with the aim.
    const back = towards(90 + aim, -50);
    return { x: x + back.x, y: y + back.y, aim };
  });
}

/**
 * The last two stops share one colour and differ in opacity, so the glow fades out exactly at the
 * edge of the disc and shows no rim.
 */
const light: Drawing = {
  shapes: [
    {
      path: disc(100),
      fill: {
        radial: [0, 0, 0, 0, 0, 100],
        stops: [
          [0, '#fff'],
          [0.35, '#fffdf2'],
          [1, '#fffdf200'],
        ],
      },
    },
  ],
};
/**
 * The disc has a radius of 100, so a size of 0.9 gives a glow of 90 units and 4 gives one of 400.
 */
const flash = (size: number): Stop => ({ scaleX: size, scaleY: size });

/**
 * The talking stretch runs from `startTalk` at 15 to the repeat at 48. It has to stay between 14,
 * when the bubble is open, and 49, when it begins to close and her mouth turns to a laugh;
 * otherwise the bubble would flicker with each round. After the last round she plays on to 61,
 * where her arms hang again, and tells the story. In the photo clip the flash is small beside the
 * camera at 19 and leaps out large at 20; `hold` keeps it from sliding between the two places.
 */
export const praise: Symbols = {
  texbmomcopy: sentences(['speech-beautiful']),

  momlookingbeautiful: {
    layers: [
      ...standing({
        eyes: 'aside',
        mouth: { 0: 'laugh', 14: 'talk', 49: 'laugh' },
        motion: {
          whole: { 0: {}, 14: { rotation: 1 }, 31: { rotation: 2 }, 48: { rotation: 1 }, 61: {} },
          head: {
            0: {},
            6: { rotation: 6, y: 3 },
            14: { rotation: -3 },
            24: { rotation: 5 },
            36: { rotation: 1, y: -2 },
            48: { rotation: -3 },
            54: { rotation: 5, y: 3 },
            61: {},
          },
        },
        // She folds her hands with delight, and opens them towards her.
        arms: {
          left: {
            reach: {
              0: hanging,
              13: { x: 3, y: 16, bend: 34 },
              17: { x: 3, y: 16, bend: 34 },
              27: { x: 40, y: 40, bend: 10 },
              36: { x: 38, y: 36, bend: 10 },
              46: { x: 3, y: 16, bend: 34 },
              50: { x: 3, y: 16, bend: 34 },
              61: hanging,
            },
            hand: { 0: hands.rest, 5: hands.edge, 56: hands.rest },
          },
          right: {
            reach: {
              0: hanging,
              13: { x: 6, y: 16, bend: 34 },
              17: { x: 6, y: 16, bend: 34 },
              27: { x: 122, y: 26, bend: -30 },
              36: { x: 118, y: 34, bend: -40 },
              46: { x: 6, y: 16, bend: 34 },
              50: { x: 6, y: 16, bend: 34 },
              61: hanging,
            },
            hand: { 0: hands.rest, 5: hands.edge, 20: hands.open, 43: hands.edge, 56: hands.rest },
          },
        },
      }),
      bubble('texbmomcopy', TAIL, 0, [9, 14, 49, 54]),
    ],
    labels: { startTalk: 15, ba1: 16 },
    scripts: { 48: repeat('loopCntM', 'startTalk', 3), 61: tells('lookingBeautiful') },
  },

  momlookingbeautifulcopy: {
    layers: [
      ...standing({
        eyes: 'aside',
        mouth: 'photo',
        motion: {
          whole: { 0: {}, 5: { rotation: -0.6 }, 14: { rotation: 1.6 }, 22: { rotation: 1.6 }, 28: {} },
          head: { 0: {}, 13: { rotation: 3, y: 3 }, 22: { rotation: 3, y: 3 }, 28: {} },
        },
        arms: {
          // Look here, and smile!
          left: {
            reach: {
              0: hanging,
              4: hanging,
              13: { x: 108, y: -38, bend: -10 },
              16: { x: 102, y: -42, bend: 14 },
              19: { x: 108, y: -38, bend: -10 },
              [DONE]: hanging,
            },
            hand: { 0: hands.rest, 7: hands.wave, 25: hands.rest },
          },
          right: { reach: along() },
        },
        holds: [camera],
      }),
      {
        show: light,
        x: 40,
        y: -120,
        play: during(19, 21, single(0)),
        motion: {
          19: { ...flash(0.9), ease: 'hold' },
          20: { ...flash(4), x: 420, y: 60, ease: 'hold' },
          21: { ...flash(4.6), alpha: 0.5 },
        },
      },
    ],
    scripts: {
      6: plays('cameraSound', 'cameraSND'),
      [DONE]: silences('cameraSND', tells('picTook')),
    },
  },
};
