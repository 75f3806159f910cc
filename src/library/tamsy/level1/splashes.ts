// Level 1: the water fight with her mom, her hands slapping the water, and the shower from above.
import type { ByFrame, Layer, Symbols } from '../../../engine/symbol';
import { free, off, once, single } from '../../../engine/symbol';
import type { Arm, Reach } from '../../figure/arms';
import { arm } from '../../figure/arms';
import { during } from '../../motion';
import { pose } from '../../pose';
import { plays, rest, silences, tells } from '../../scripts';
import { drops } from '../../splash';
import { build, hands, side } from '../arms';
import { body } from '../body';
import { rounds } from '../talk';
import { spray } from '../water';

/**
 * One script serves two clips, at frame 10 of her throw and inside the script at frame 12 of the
 * slapping. The scripts that close those clips, at frames 45 and 14, name the same SplashSND, so
 * the name has to be changed in all of these places together.
 */
const splash = silences('SplashSND', plays('SplashSound', 'SplashSND'));

/** Her hands come up before her face, and go down when the water has hit her. */
const shield: Arm = {
  reach: {
    0: side,
    6: { x: 54, y: 82 },
    14: { x: 46, y: -24, bend: 16 },
    30: { x: 48, y: -20, bend: 22 },
    37: side,
  },
  hand: { 0: hands.rest, 12: hands.open, 36: hands.rest },
};

/** Both hands go up beside her face and slap down on the foam. */
const slap: ByFrame<Reach> = {
  0: { x: 76, y: 60, bend: 20 },
  6: { x: 78, y: -8, bend: -14, ease: -0.8 },
  11: { x: 80, y: 58, bend: 30 },
  14: { x: 76, y: 60, bend: 20 },
};
/**
 * The body clip uses this for both arms and bsplashinghand draws the same arms again, so a change
 * here moves both pictures alike and they stay on top of each other. The reach at key 14 equals
 * the one at key 0, x 76, y 60, bend 20, so a new round starts without a jump. The hand has a
 * single value, as it stays flat throughout.
 */
const slapping: Arm = { reach: slap, hand: hands.flat };

/**
 * The range given to during includes both its ends, and the window in the parent has to match the
 * frames of the child. Symbol57copy has 13 frames and shows from 14 to 26, mc_watersplash has 10
 * and shows from 9 to 18, and Symbol57copy2 has 16 and shows from 10 to 25. A shorter window would
 * cut the water off before its last frame. The windows also follow the arms: the shield is up at
 * key 14, just as the water reaches her, and the throwing hand rises between keys 8 and 11, where
 * the splash begins.
 */
export const splashes: Symbols = {
  mc_watersplash: {
    frames: 10,
    layers: [
      {
        show: '_101',
        play: during(0, 6, single(0)),
        motion: {
          0: { scaleX: 0.45, scaleY: 0.4 },
          2: { scaleX: 0.95, scaleY: 1.25, ease: 0.5 },
          7: { y: 6, scaleX: 1.2, scaleY: 0.3, alpha: 0 },
        },
      },
      ...spray,
    ],
  },

  // Her mom's water as it reaches her, from the right.
  XAXCCXF: { layers: pose('XAXCCXF'), frames: 1 },
  Symbol57copy: {
    frames: 13,
    layers: [
      {
        show: 'DSDSFB',
        motion: {
          0: { scaleX: 0.3, scaleY: 0.3, ease: 0.7 },
          3: { scaleX: 1.7, scaleY: 1.7 },
          6: { y: 6, scaleX: 1.75, scaleY: 1.65, alpha: 0.9 },
          12: { y: 44, scaleX: 1.6, scaleY: 0.9, alpha: 0 },
        },
      },
      { show: { layers: drops(12, 0.7) }, scaleX: -1, play: once(0) },
      {
        show: 'XAXCCXF',
        scaleX: -1,
        play: during(0, 5, free),
        motion: { 0: { x: 40, scaleX: -1, scaleY: 1, ease: 0.5 }, 5: { x: -30, y: 14, scaleX: -1.5, scaleY: 1.4, alpha: 0 } },
      },
    ],
  },
  bodyBabynormalmomthrowwater: {
    layers: [
      ...body('tub', {
        eyes: {
          0: ['ahead', single(3)],
          8: ['ahead', once(0)],
          18: ['right', single(7)],
          32: ['right', once(7)],
          38: ['right', once(0)],
          48: ['ahead', single(0)],
        },
        mouth: { 0: 'smile', 8: 'laugh' },
        motion: {
          whole: {
            0: {},
            8: { rotation: 3 },
            16: { rotation: -3 },
            20: { rotation: -9 },
            30: { rotation: -5 },
            40: { rotation: 0 },
          },
          // She shakes the water off.
          head: {
            8: {},
            16: { rotation: -4 },
            20: { rotation: -9 },
            25: { rotation: -4 },
            28: { rotation: 6 },
            31: { rotation: -6 },
            34: { rotation: 4 },
            37: { rotation: -3 },
            41: { rotation: 0 },
          },
        },
        arms: { left: shield, right: shield },
      }),
      { show: 'Symbol57copy', x: 44, y: -30, play: during(14, 26, once(0)) },
      ...[-96, 96].map((x): Layer => ({ show: { layers: spray }, x, y: 24, play: during(27, 35, once(1)) })),
    ],
    scripts: { 48: tells('momThrowWater') },
  },

  // The spray that leaves her hand.
  Symbol57copy2: { frames: 16, layers: drops(16, 1.5) },
  bodyBabynormaltamsythrowwater: {
    layers: [
      ...body('tub', {
        eyes: {
          0: ['right', single(3)],
          8: ['right', once(0)],
          18: ['right', once(8)],
          29: ['right', single(0)],
          35: ['right', once(0)],
          45: ['ahead', single(0)],
        },
        mouth: 'laugh',
        motion: {
          whole: {
            0: {},
            8: { rotation: -8, y: 5 },
            13: { rotation: 9, y: -6 },
            18: { rotation: 7, y: -3 },
            29: { rotation: -2, y: 0 },
            36: { rotation: 0 },
          },
          head: {
            0: {},
            8: { rotation: -5 },
            13: { rotation: 6 },
            18: { rotation: 5 },
            29: { rotation: -3 },
            40: { rotation: 0 },
          },
        },
        arms: {
          right: {
            reach: {
              0: side,
              8: { x: 44, y: 92, bend: 20 },
              11: { x: 94, y: 46, bend: 10 },
              14: { x: 84, y: -4, bend: -20 },
              19: { x: 88, y: 4, bend: -10 },
              33: side,
            },
            hand: { 0: hands.rest, 8: hands.open, 29: hands.spread, 33: hands.rest },
          },
        },
      }),
      { show: 'mc_watersplash', x: 100, y: 62, scaleX: 1.4, scaleY: 1.4, play: during(9, 18, once(0)) },
      { show: 'Symbol57copy2', x: 122, y: 20, play: during(10, 25, once(0)) },
    ],
    scripts: {
      10: splash,
      45: silences('SplashSND', tells('babyThrowWater')),
    },
  },

  bodyBabysplashinganimstep1copy2: {
    layers: body('tub-crowned', {
      eyes: 'down',
      mouth: 'laugh',
      motion: { head: { 0: {}, 6: { y: -5, rotation: -2, ease: -0.8 }, 11: { y: 4, rotation: 2 }, 14: { y: 0, rotation: 0 } } },
      arms: { left: slapping, right: slapping },
    }),
    scripts: {
      // The hands fall from y -8 at key 6 to y 58 at key 11, so frame 12 is the first one after
      // they land. Sound and water both start from here; if the keys of the slap move, this frame
      // has to move with them.
      12: (clip) => {
        // A frame holds one script, and this one has two things to do, so the shared script is
        // called by hand with the same clip instead of standing in the table by itself.
        splash(clip);
        // The water is no child of this body but its neighbour in the tub, found by the layer name
        // given there. Where there is no parent or no such neighbour, the optional calls skip it
        // and the slap goes on without water. It starts at frame 1 because frame 0 shows nothing,
        // and a new slap sends it back there even if it is still running.
        clip.parent?.child('slapped')?.gotoAndPlay(1);
      },
      14: rounds(3, silences('SplashSND', tells('splashDone'))),
    },
  },
  // The same hands once more, as they come down: before the foam.
  bsplashinghand: {
    frames: 15,
    layers: (['left', 'right'] as const).map((which) => ({ ...arm(build, which, slapping).front, play: { 0: off, 8: once(8) } })),
  },
  // The water that they throw up. It stands in the tub by itself, as it is still falling when she has stopped.
  slapped: {
    frames: 11,
    layers: [-100, 100].map((x) => ({ show: 'mc_watersplash', x, y: 66, scaleX: 1.3, scaleY: 1.3, play: during(1, 10, once(0)) })),
    scripts: { 0: rest },
  },
};
