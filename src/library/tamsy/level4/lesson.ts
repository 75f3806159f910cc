// Level 4: she does as the teacher does, until it is her feet's turn: no! A drink helps.
import type { ByFrame, Symbols } from '../../../engine/symbol';
import { once, single } from '../../../engine/symbol';
import { playSound, sounds, stopSound } from '../../../story/sounds';
import type { Reach } from '../../arms';
import { mirrored } from '../../stances';
import { becomes, tells } from '../../talk';
import { side } from '../arms';
import { moods, sway } from '../moods';
import { repeat, rounds } from '../talk';
import type { Look, Stance } from './body';
import { dance, positions, raised, standing } from './body';
import { says } from './speech';

/** Both arms do the same. */
const both = (reach: Reach | ByFrame<Reach>): Look['arms'] => ({ left: { reach }, right: { reach } });
const waist = both(positions.waist);

/** Her arms before her, her heels off the floor. */
const gathered: Stance = { ...raised(0.5), left: 'first', right: 'first' };

const squat: Stance = { body: { y: 9 }, head: { y: 4 }, left: 'low', right: 'low' };
/** On one leg, the other foot up high; then it comes down with a tap. */
const hop: Stance = {
  body: { x: 10, y: -16, rotation: 5 },
  head: { rotation: -5 },
  left: 'low',
  right: 'second',
  feet: { left: { x: -14, y: -34, point: 1 }, right: { point: 0.7 } },
};
const stamp: Stance = { ...squat, body: { x: -4, y: 7, rotation: -4 }, head: { rotation: 6, y: 3 } };

const tap = () => {
  playSound('tappingSound');
};

/** The can at her lips, held in both hands. */
const sips = (lower: number): Reach => ({ x: 13, y: 22 + lower, bend: 30 });

export const lesson: Symbols = {
  // All eyes and ears for the teacher
  bodyBabynormalclipcopy3: {
    layers: standing({
      eyes: 'Eyefrontblinkleft',
      mouth: 1,
      motion: { ...sway(), head: { 0: { rotation: 3 }, 12: { rotation: 5.5, y: -2 }, 24: { rotation: 3 } } },
    }),
  },
  bodyBabynormalhandbehindwaist: {
    layers: standing(
      dance(
        {
          0: {},
          5: { body: { y: 3 } },
          12: { head: { rotation: 4 }, left: 'second', right: 'second' },
          20: { body: { y: -4 }, head: { rotation: -3 }, left: 'waist', right: 'waist' },
          24: { left: 'waist', right: 'waist' },
        },
        { mouth: 1 },
      ),
    ),
    scripts: { 24: tells('keptHandWaistH') },
  },
  bodyBabynormalclipcopy6: { layers: standing({ ...moods.normal, motion: sway(11), arms: waist }) },
  bodyBabynormalclipcopy7: {
    layers: standing({
      eyes: 'Eyefrontblinkleft',
      mouth: 1,
      motion: { ...sway(11), head: { 0: { rotation: 4 }, 11: { rotation: 5, y: -3 }, 22: { rotation: 4 } } },
      arms: waist,
    }),
  },

  // She gathers her arms before her, and lifts her heels.
  bodyBabynormalclipcopy10: {
    layers: standing(
      dance(
        {
          0: {},
          7: { body: { y: 5 }, head: { rotation: 4 } },
          14: { head: { rotation: -2 }, left: 'second', right: 'second' },
          24: gathered,
        },
        { mouth: { 0: 1, 20: 7 } },
      ),
    ),
    scripts: { 24: tells('tookInFrontH') },
  },
  bodyBabynormalclipcopy8: {
    layers: standing(
      dance(
        { 0: gathered, 10: { ...gathered, ...raised(0.68), head: { rotation: 3 } }, 21: gathered },
        { eyes: 'Eyefrontblink', mouth: 7 },
      ),
    ),
  },

  // From one foot to the other, with a tap each time, and less and less willingly.
  bodyBabydance: {
    layers: [
      {
        show: 'Symbol31',
        y: 241,
        motion: { 0: { scaleX: 0.9, scaleY: 0.8 }, 7: { scaleX: 0.6 }, 12: { scaleX: 0.9 }, 21: { scaleX: 0.6 }, 26: { scaleX: 0.9 } },
      },
      ...standing(dance({ 0: {}, 3: squat, 7: hop, 11: stamp, 15: squat, 21: mirrored(hop), 25: mirrored(stamp), 33: {} }, { mouth: 0 })),
    ],
    scripts: { 11: tap, 25: tap, 33: rounds(2, becomes('dnt_want_dance')) },
  },

  // No! She shakes her head and wags her hand.
  bodyBabydanceno: {
    layers: [
      ...standing({
        eyes: {
          0: ['Eyefrontblink', once(3)],
          6: ['Eyefrontblinkleft', once(7)],
          12: ['Eyefrontblinkleft', single(0)],
          32: ['Eyefrontblinkleft', once(0)],
        },
        mouth: { 0: 4, 6: 'no', 24: 'talk' },
        motion: {
          head: {
            0: {},
            6: { rotation: -9, y: 3 },
            12: { rotation: 6, y: 3 },
            18: { rotation: -8, y: 3 },
            24: { rotation: 3 },
            36: { rotation: -4 },
            47: { rotation: 3 },
            54: {},
          },
          whole: { 0: {}, 6: { rotation: 2 }, 47: { rotation: 2 }, 54: {} },
        },
        arms: {
          left: {
            reach: {
              0: side,
              6: { x: 92, y: 22, bend: -24 },
              12: { x: 86, y: 18, bend: 22 },
              18: { x: 92, y: 22, bend: -24 },
              24: { x: 86, y: 18, bend: 22 },
              36: { x: 88, y: 24, bend: 4 },
              47: { x: 86, y: 18, bend: 22 },
              54: side,
            },
            hand: { 0: 0, 3: 10, 51: 0 },
          },
          right: { reach: { 0: side, 8: positions.waist, 47: positions.waist, 54: side } },
        },
      }),
      says(0, [0, 6, 48, 54]),
    ],
    labels: { startTalk: 24, ba1: 25 },
    scripts: {
      6: () => {
        playSound('noSound');
      },
      47: repeat('startTalk', 3),
      54: tells('dntWantDance'),
    },
  },

  // Three gulps, with the can in both hands.
  bodyBabyenergydrink: {
    layers: [
      {
        show: {
          layers: standing({
            eyes: 'Eyefrontblinkdown',
            mouth: 1,
            motion: { head: { 0: {}, 8: { rotation: 2, y: -3 }, 66: { y: -2 }, 74: {} } },
            arms: both({ 0: side, 8: sips(0), 16: sips(-4), 24: sips(0), 40: sips(-4), 49: sips(0), 58: sips(-4), 66: sips(0), 74: side }),
            holds: [{ show: 'tin', name: 'tin1', y: 20, rotation: 97 }],
          }),
          frames: 75,
        },
      },
    ],
    frames: 25,
    scripts: {
      0: () => {
        sounds.tamsyDrinks = playSound('drinkSound');
      },
      24: rounds(3, (clip) => {
        stopSound(sounds.tamsyDrinks);
        tells('drinkDone')(clip);
      }),
    },
  },
};
