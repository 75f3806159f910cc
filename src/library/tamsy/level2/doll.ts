// Level 2: in her robe with her doll: she rubs it dry, wraps it up, and holds it in her arm; she is given her gift, and laughs.
import type { ByFrame, Layer, Stop, Symbols } from '../../../engine/symbol';
import { free, single } from '../../../engine/symbol';
import type { Reach } from '../../figure/arms';
import { during } from '../../motion';
import { tells } from '../../scripts';
import type { Look } from '../body';
import { body } from '../body';
import { delighted, hearts } from '../figures';
import { heave, moods } from '../moods';
import { thrice } from '../talk';
import { inRobe } from './robe';

/**
 * These looks are shared with other clips, so the code below spreads them into new objects and
 * leaves the originals as they are.
 */
const { normal, tense, sob, laugh } = moods;
/**
 * The new motion replaces that of sob as a whole; eyes and mouth stay.
 */
const slowSob: Look = { ...sob, motion: heave(12) };

/** Before her, the towel around it. */
const doll: Layer = { show: 'doll_2', x: 0, y: 74, scaleX: 0.215, scaleY: 0.215 };
/**
 * The rubbing adds to this y, so it has to be set: a stroke of -20 puts the towel at 86.
 */
const towel: Layer = { show: 'Symbol60', x: 0, y: 106, scaleX: 0.62, scaleY: 0.5 };
/**
 * Both arms take the same numbers, as x counts outwards from her middle on either side. That is
 * why a stroke is added for the right arm and subtracted for the left.
 */
const around: Reach = { x: 24, y: 92, bend: 24 };
/**
 * Holds and arms come after the spread, so they win over those of the mood.
 */
const withDoll = (mood: Look): Layer[] =>
  inRobe({ ...mood, holds: [doll, towel], arms: { left: { reach: around }, right: { reach: around } } });

/** In her arm, wrapped up. */
const bundle: Layer = { show: 'dollcopy', x: 2, y: 72, rotation: 4, scaleX: 0.2, scaleY: 0.2 };
/**
 * Also the right arm's last key in the wrapping, so the clips that follow it begin in the same
 * pose.
 */
const cradles: Reach = { x: 4, y: 86, bend: 10 };
/**
 * The arms object replaces the mood's whole, left arm included.
 */
const withBundle = (mood: Look): Layer[] => inRobe({ ...mood, holds: [bundle], arms: { right: { reach: cradles } } });

/**
 * Goes through body instead of inRobe and adds no holds or arms.
 */
const withGift = (mood: Look): Layer[] => body('bodyBabynormalrobegift', mood);

/**
 * The strokes have keys 6, 11 and so on up to 51, and the return to the middle is at 65 - 4 = 61.
 * This has to stay above 55, or the return would overwrite a stroke or come before the last one.
 */
const DRIED = 65;
/** The towel goes to and fro over the doll, and the hands with it. */
const strokes = <T extends Stop | Reach>(at: (x: number, y: number) => T): ByFrame<T> => ({
  0: at(0, 0),
  ...Object.fromEntries(Array.from({ length: 10 }, (_, i) => [6 + 5 * i, at(i % 2 ? 12 : -12, -20 + (i % 4) * 4)])),
  [DRIED - 4]: at(0, 0),
});

/**
 * One offset drives all parts of the rubbing. At key 11 it is 12, -16: the towel goes to x 12, y
 * 90 and turns by 12, the doll by 6, her head by 3, while the right hand is at x 36 and the left
 * at x 12. In the wrapping, doll and towel end at frame 8 and the bundle takes their place at 9;
 * by 18 it has the position, turn and size of the bundle she then holds.
 */
export const dollClips: Symbols = {
  bodyBabynormalrobecopy4: { layers: withDoll(normal) },
  bodyBabynormalrobecopy5: { layers: withDoll(tense) },
  bodyBabynormalrobecopy6: { layers: withDoll(slowSob) },
  bodyBabynormalrobecopy7: { layers: withBundle(normal) },
  bodyBabynormalrobecopy8: { layers: withBundle(tense) },
  bodyBabynormalrobecopy9: { layers: withBundle(slowSob) },

  bodyBabynormalrobecopy3: thrice(
    22,
    'towel2Done',
    inRobe({
      eyes: { 0: ['ahead', single(0)], 5: 'down', [DRIED - 5]: ['ahead', single(0)] },
      mouth: { 0: 'smile', 8: 'laugh', [DRIED - 4]: 'smile' },
      motion: { head: strokes((x) => ({ rotation: x / 4 })) },
      holds: [
        { ...doll, motion: strokes((x) => ({ rotation: x / 2 })) },
        { ...towel, motion: strokes((x, y) => ({ x, y: towel.y! + y, rotation: x })) },
      ],
      arms: {
        left: { reach: strokes((x, y) => ({ ...around, x: around.x - x, y: around.y + y })) },
        right: { reach: strokes((x, y) => ({ ...around, x: around.x + x, y: around.y + y })) },
      },
    }),
  ),

  bodyBabynormalrobecopy2: {
    layers: inRobe({
      eyes: 'down',
      mouth: { 0: 'smile', 9: 'laugh' },
      motion: { head: { 0: {}, 9: { rotation: 4, y: 3 }, 18: { rotation: 0, y: 0 } } },
      holds: [
        { ...doll, play: during(0, 8, free) },
        {
          ...towel,
          play: during(0, 8, free),
          motion: { 0: {}, 4: { x: -14, y: 84, scaleX: 0.9, rotation: -14 }, 8: { x: 6, y: 70, scaleX: 0.8, scaleY: 0.8, rotation: 10 } },
        },
        {
          ...bundle,
          play: during(9, 18, free),
          motion: {
            9: { x: 0, scaleX: 0.25, scaleY: 0.2, rotation: 0 },
            13: { scaleX: 0.215, scaleY: 0.24 },
            18: { x: 2, scaleX: 0.2, scaleY: 0.2, rotation: 4 },
          },
        },
      ],
      arms: {
        left: { reach: { 0: around, 4: { x: 36, y: 76 }, 9: { x: -6, y: 82, bend: 40 }, 18: { x: 50, y: 92 } } },
        right: { reach: { 0: around, 4: { x: -4, y: 74, bend: 40 }, 9: { x: 34, y: 84 }, 18: cradles } },
      },
    }),
    scripts: { 18: tells('dollWrapped') },
  },

  bodyBabynormalrobegift: { layers: delighted(withGift({ ...normal, mouth: 'laugh' })), frames: 25 },
  bodyBabylaughfinalrobecopy: { layers: [...hearts, ...withGift(laugh)] },
};
