// Level 1: what she pulls out of the water: her toys and her crown. One toy flies away, and a balloon bursts.
import type { ByFrame, Layer, Symbols } from '../../../engine/symbol';
import { free, off, once, single } from '../../../engine/symbol';
import { sounds, stopSound } from '../../../story/sounds';
import { state } from '../../../story/state';
import type { Reach } from '../../figure/arms';
import { during } from '../../motion';
import { glide } from '../../pose';
import { becomes, plays, rest, silences, tells } from '../../scripts';
import { hands, shows, side } from '../arms';
import { body } from '../body';
import { bursts, isOut, pull, squeezes, tugs } from '../pull';

/** A star that flashes up and is gone after ten frames. */
const glint = (x: number, y: number, from: number, size: number): Layer => ({
  show: 'Symbol22',
  x,
  y,
  play: during(from, from + 10, single(0)),
  motion: {
    [from]: { scaleX: 0, scaleY: 0, rotation: -40, ease: 0.6 },
    [from + 4]: { scaleX: size, scaleY: size, rotation: 0, ease: -0.4 },
    [from + 10]: { scaleX: 0, scaleY: 0, rotation: 40 },
  },
});
export const treasure = [glint(104, -84, 7, 1.2), glint(156, -48, 9, 1.6), glint(64, 20, 10, 0.9), glint(150, 22, 12, 1.2)];

/** Where the flying toy hovers when she lets it go, and how big it is. */
const HOVERS = { x: 0, y: 36, scaleX: 0.8, scaleY: 0.8 };
const around: Reach = { x: 44, y: 52, bend: 20 };
const apart: Reach = { x: 78, y: 10, bend: -10 };
const letsGo: ByFrame<Reach> = { 7: { ...around, x: 42, y: 56 }, 12: around, 18: { ...apart, y: 24 }, 24: apart };

export const finds: Symbols = {
  bodyBabyremovescoin: {
    frames: 19,
    layers: [...pull('tub', hands.ballToy), ...treasure],
    scripts: {
      0: tugs(true),
      18: silences('SOUND_PULLOUT', becomes('i_got_ballToy1')),
    },
  },

  // Her crown: she cannot take her eyes off it.
  bodyBabyremovesstarball: {
    layers: [
      ...pull('tub', hands.crown, {
        eyes: { 22: ['held', once(2)], 29: ['ahead', once(9)] },
        mouth: { 26: 'smile' },
        head: { 18: { rotation: 5, y: 0 }, 24: { rotation: 7 }, 33: { rotation: 0 } },
      }),
      ...treasure,
    ],
    scripts: {
      0: tugs(false),
      35: silences('SOUND_PULLOUT', tells('gotCrown')),
    },
  },

  // The flying toy: she lets it go, and it hovers until the level's own takes off from the same place.
  bodyBabyremovescoin_withcrown: {
    frames: 19,
    layers: [...pull('tub-crowned', hands.flyingToy), ...treasure],
    scripts: { 0: tugs(true), 10: isOut, 18: becomes('start_ballToy2') },
  },
  bodyBabyflyingtoy: {
    layers: body('tub-crowned', {
      eyes: { 0: 'down', 24: 'ahead' },
      mouth: { 0: 'smile', 12: 'laugh' },
      motion: { head: { 0: {}, 6: { y: 4, rotation: 2 }, 13: { y: -3, rotation: 0 }, 24: { y: 0 } } },
      arms: {
        left: { reach: { 0: side, ...letsGo }, hand: { 0: hands.points, 13: hands.open } },
        right: { reach: { 0: shows, ...letsGo }, hand: { 0: hands.grip, 13: hands.open } },
      },
      holds: [
        {
          show: 'flaytoy',
          ...HOVERS,
          play: during(0, 12, free),
          motion: { 0: { x: 110, y: 22 }, 7: { x: 0, y: 52 }, 12: { y: HOVERS.y } },
        },
        { show: 'fdwe', ...HOVERS, play: { 0: off, 13: free } },
      ],
    }),
    scripts: { 24: tells('startedBallToy2') },
  },
  flaytoycopy: { layers: glide({ 0: 'flying-toy', 2: 'flying-toy-flap', 4: 'flying-toy' }) },
  fdwe: {
    layers: [
      {
        show: 'flaytoycopy',
        // Once round her crown, and off over her mom.
        motion: {
          0: {},
          12: { along: [0, 0, -330, -120, -140, -390, 20, -600, 260, -420, 560, -180, 1150, -800], ease: -0.5 },
          59: { scaleX: 2.2, scaleY: 2.2, rotation: 28 },
        },
      },
    ],
    scripts: {
      0: rest,
      59: (clip) => {
        clip.stop();
        stopSound(sounds.SOUND_FLY1);
        clip.visible = false;
      },
    },
  },

  // Without her crown she is cross: she fishes out a balloon and presses it until it bursts.
  bodyBabyremovesstarballcopy2: {
    layers: [
      ...pull('tub', ['c_fingercopy4', 0], {
        ...squeezes,
        eyes: {
          19: ['right', once(7)],
          36: ['down', once(8)],
          42: ['down', once(4)],
          46: ['down', single(7)],
          51: ['ahead', single(0)],
        },
        mouth: { 0: 'sad', 6: 'sad', 51: 'cry', 60: 'sad' },
        head: {
          19: { rotation: 0 },
          25: { rotation: 6 },
          34: { rotation: 7 },
          40: { rotation: 0 },
          43: { rotation: -4, y: 2 },
          45: { rotation: 2, y: 3 },
          48: { rotation: -4, y: 5, ease: 0.7 },
          52: { rotation: 3, y: -8 },
          62: { rotation: 0, y: 0 },
        },
      }),
      bursts,
    ],
    scripts: {
      0: tugs(true),
      10: isOut,
      51: plays('balloonBlast', 'BalloonBlastSND'),
      62: (clip) => {
        stopSound(sounds.BalloonBlastSND);
        tells('burstBalloon')(clip);
        // Soon her mom gives the crown back.
        const crown = state.currentStep?.child('mom1')?.child('crown');
        if (crown) Object.assign(crown, { name: 'M_crown', mouseEnabled: true, mouseChildren: false });
      },
    },
  },
};
