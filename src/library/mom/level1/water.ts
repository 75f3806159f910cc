// Level 1: she splashes her daughter, and is splashed back.
import type { Layer, Symbols } from '../../../engine/symbol';
import { once, single } from '../../../engine/symbol';
import { during } from '../../motion';
import { becomes, plays, silences } from '../../scripts';
import { drops } from '../../splash';
import { lap, seated } from '../body';
import { hands } from '../parts';

/** Her hand in the water is hidden by what it stirs up. */
const stirred: Layer = {
  show: '_101',
  x: 168,
  y: 36,
  play: during(4, 12, single(0)),
  motion: {
    4: { scaleX: 0.3, scaleY: 0.2, alpha: 0.6 },
    8: { scaleX: 1, scaleY: 1.1, alpha: 1 },
    12: { scaleX: 1.2, scaleY: 0.3, alpha: 0 },
  },
};

/**
 * In both seated clips the body, head and arms are home again by the last keyframe, 28 or 34,
 * where the script turns her to `look_baby2`; a longer movement needs that script moved too, or
 * she jumps. In the throw the hand dips at 8 and flings up by 13, so the spray starts at 8, near
 * the hand. The sound begun at 5 is stopped at 28 under the same key, `SplashSND`. In the splash
 * that hits her, each drop is wrapped in a drawing of its own, so that `scaleX: -1` mirrors its
 * whole flight and the drops fly to both sides.
 */
export const water: Symbols = {
  // The spray that leaves her hand, and the one that hits her.
  Symbol57: { layers: drops(8) },
  Symbol57copy3: {
    layers: [
      {
        show: 'dsbghfgh',
        motion: {
          0: { scaleX: 0.3, scaleY: 0.3, ease: 0.7 },
          3: { scaleX: 1.2, scaleY: 1.2 },
          6: { scaleX: 1.25, scaleY: 1.15 },
          10: { y: 22, scaleY: 0.8, alpha: 0.15 },
          14: { y: 26, scaleY: 0.7, alpha: 0 },
        },
      },
      ...drops(11, 0.6).map((drop) => ({ show: { layers: [drop] }, play: once(0), scaleX: -1 })),
      ...drops(11, 0.5).map((drop) => ({ show: { layers: [drop] }, play: once(0) })),
    ],
  },

  momtothrowwater: {
    layers: [
      ...seated({
        eyes: 'aside',
        mouth: { 0: 'smile', 8: 'laugh' },
        motion: {
          whole: {
            0: { ease: -0.6 },
            8: { rotation: 8 },
            13: { rotation: -5, ease: 0.6 },
            19: { rotation: -4 },
            28: { rotation: 0 },
          },
          head: { 0: { ease: -0.6 }, 8: { rotation: 4 }, 13: { rotation: -5 }, 19: { rotation: 2 }, 28: { rotation: 0 } },
        },
        arms: {
          right: {
            reach: {
              0: lap.right,
              6: { x: 146, y: -8, bend: 10 },
              8: { x: 142, y: 4, bend: 60 },
              13: { x: 152, y: -60, bend: -30, ease: 0.6 },
              19: { x: 128, y: -84, bend: -10 },
              23: { x: 116, y: 20, bend: 0 },
              28: lap.right,
            },
            hand: { 0: hands.rest, 4: hands.open, 24: hands.rest },
          },
        },
      }),
      stirred,
      { show: 'Symbol57', x: 152, y: -8, rotation: -8, play: during(8, 15, once(0)) },
    ],
    scripts: {
      5: plays('SplashSound', 'SplashSND'),
      28: silences('SplashSND', becomes('look_baby2')),
    },
  },

  momtamsythrowswater: {
    layers: [
      ...seated({
        // One blink, as the water comes.
        eyes: { 0: ['aside', single(0)], 14: ['aside', once(0)], 26: ['aside', single(0)] },
        mouth: { 0: 'smile', 6: 'laugh' },
        motion: {
          whole: {
            0: {},
            6: {},
            14: { rotation: -7 },
            18: { rotation: -10 },
            26: { rotation: -3 },
            34: { rotation: 0 },
          },
          head: {
            0: {},
            6: {},
            14: { rotation: -5 },
            18: { rotation: -9 },
            22: { rotation: 4 },
            26: { rotation: -4 },
            30: { rotation: 3 },
            34: { rotation: 0 },
          },
        },
        arms: {
          right: {
            reach: {
              0: lap.right,
              5: lap.right,
              13: { x: 70, y: -62, bend: 20 },
              17: { x: 60, y: -58, bend: 30 },
              25: { x: 66, y: -52, bend: 20 },
              34: lap.right,
            },
            hand: { 0: hands.rest, 8: hands.wave, 29: hands.rest },
          },
          left: {
            reach: {
              0: lap.left,
              5: lap.left,
              14: { x: -22, y: -8, bend: 20 },
              25: { x: -18, y: -2, bend: 20 },
              34: lap.left,
            },
            hand: { 0: hands.rest, 9: hands.open, 29: hands.rest },
          },
        },
      }),
      { show: 'Symbol57copy3', x: 72, y: -30, play: during(16, 30, once(0)) },
    ],
    scripts: { 34: becomes('look_baby2') },
  },
};
