// Level 1: what she pulls out of the water: her toys and her crown. One toy flies away, and a balloon bursts.

import type { ByFrame, Layer, Script, Stop, Symbols } from '../../../engine/symbol';
import { free, off, once, single } from '../../../engine/symbol';
import { playSound, sounds, stopSound } from '../../../story/sounds';
import { state } from '../../../story/state';
import type { Hand, Reach } from '../../arms';
import { during } from '../../motion';
import { glide } from '../../pose';
import { rest } from '../../press';
import { becomes, tells } from '../../talk';
import { shows, side } from '../arms';
import type { Eyes, Mouth } from '../body';
import { body } from '../body';
import { balance, bent, bentHead, dipped } from './searching';

/** What a clip adds to the pull, or has otherwise, by its frames. */
interface Changes {
  readonly eyes?: ByFrame<Eyes>;
  readonly mouth?: ByFrame<Mouth>;
  readonly whole?: ByFrame<Stop>;
  readonly head?: ByFrame<Stop>;
  readonly left?: ByFrame<Reach>;
  readonly right?: ByFrame<Reach>;
  readonly hands?: { readonly left?: ByFrame<Hand>; readonly right?: ByFrame<Hand> };
  readonly holds?: readonly Layer[];
}

/** How she is when she begins to pull. */
interface Start {
  readonly whole: Stop;
  readonly head: Stop;
  readonly left: Reach;
  readonly right: Reach;
}
export const seated: Start = { whole: { x: 0, y: 0, rotation: 0 }, head: { rotation: 0 }, left: side, right: side };
/** As a search without the crown leaves her. */
const searching: Start = { whole: bent, head: bentHead, left: balance, right: dipped };

/** She tugs, it gives way, and she throws it up into the air, all eyes; on frame 18 she holds it out. */
export function pull(pose: 'tub' | 'tub-crowned', from: Start, hand: Hand, then: Changes = {}): Layer[] {
  return [
    ...body(pose, {
      eyes: {
        0: ['Eyefrontblinkdown', single(0)],
        2: ['Eyefrontblinkdown', single(7)],
        7: ['Eyefrontblinkcoin', single(0)],
        ...then.eyes,
      },
      mouth: { 0: 3, 6: 7, ...then.mouth },
      motion: {
        whole: {
          0: { ...from.whole, ease: -0.3 },
          4: { x: 10, y: 18, rotation: 15, ease: -0.3 },
          9: { x: -4, y: -24, rotation: -7, ease: 0.6 },
          13: { x: -2, y: -16, rotation: -5, ease: -0.5 },
          18: { x: 0, y: 0, rotation: 0 },
          ...then.whole,
        },
        head: { 0: from.head, 4: { rotation: 8 }, 9: { rotation: 4, y: -4 }, 13: { rotation: 6 }, 18: { rotation: 0, y: 0 }, ...then.head },
      },
      arms: {
        left: {
          reach: {
            0: from.left,
            4: { x: 78, y: 56, bend: -10, ease: -0.3 },
            9: { x: 82, y: 2, bend: -20, ease: 0.5 },
            13: { x: 84, y: 10, bend: -10, ease: -0.5 },
            18: side,
            ...then.left,
          },
          hand: { 0: 3, 6: 15, 16: 0, ...then.hands?.left },
        },
        right: {
          reach: {
            0: from.right,
            4: { ...dipped, ease: -0.3 },
            9: { x: 95, y: 8, bend: 24, ease: 0.6 },
            13: { x: 96, y: 12, bend: 22, ease: -0.5 },
            18: shows,
            ...then.right,
          },
          hand: { 0: 0, 7: hand, ...then.hands?.right },
        },
      },
      holds: then.holds,
    }),
    { show: 'mc_watersplash', x: 132, y: 70, scaleX: 2, scaleY: 1.5, play: during(4, 13, once(0)) },
  ];
}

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

export const tugs =
  (loop: boolean): Script =>
  () => {
    stopSound(sounds.searchhLetterSND);
    stopSound(sounds.SOUND_PULLOUT);
    sounds.SOUND_PULLOUT = playSound('pullOutThing', loop);
  };
export const isOut = (): void => stopSound(sounds.SOUND_PULLOUT);

/** Where the flying toy hovers when she lets it go, and how big it is. */
const HOVERS = { x: 0, y: 36, scaleX: 0.8, scaleY: 0.8 };
const around: Reach = { x: 44, y: 52, bend: 20 };
const apart: Reach = { x: 78, y: 10, bend: -10 };
const letsGo = {
  reach: { 0: around, 6: { ...around, x: 42, y: 56, ease: -0.5 }, 12: around, 18: { ...apart, y: 24 }, 24: apart },
} as const;

/** The balloon between her hands: pressed, it grows thin and tall, and bursts. */
const pressed: Layer = {
  show: 'sadcxccopy',
  play: during(19, 51, free),
  motion: {
    19: { x: 60, y: 30, scaleX: 0.9, scaleY: 0.9, ease: 0.5 },
    24: { x: 0, y: 44 },
    38: { ease: -0.5 },
    48: { y: 34, scaleX: 0.66, scaleY: 1.2 },
    50: { scaleX: 1.3, scaleY: 1.3, alpha: 0.7 },
    51: { scaleX: 1.5, scaleY: 1.5, alpha: 0.3 },
  },
};
const presses: ByFrame<Reach> = {
  24: { x: 44, y: 52, bend: 20 },
  38: { x: 44, y: 52, bend: 20, ease: -0.5 },
  48: { x: 36, y: 52, bend: 20 },
  50: { x: 44, y: 52, bend: 20, ease: 0.7 },
  54: { x: 84, y: 8, bend: -20 },
  57: { x: 82, y: 14, bend: -10, ease: -0.5 },
  62: side,
};

/** From frame 18 on she presses the balloon between her hands, until it bursts on frame 51. */
export const squeezes: Changes = {
  whole: { 48: { y: 0, ease: 0.7 }, 53: { y: -14, ease: -0.5 }, 60: { y: 0 } },
  left: { 19: side, ...presses },
  right: { 19: shows, ...presses },
  hands: { left: { 19: 14, 51: 15, 60: 0 }, right: { 19: 14, 51: 15, 60: 0 } },
  holds: [pressed],
};
export const bursts: Layer = {
  show: 'dfdfwerbbf',
  y: 26,
  play: during(51, 54, free),
  motion: { 51: { scaleX: 1.1, scaleY: 1.1 }, 54: { scaleX: 2.3, scaleY: 2.3, alpha: 0.6 } },
};

export const finds: Symbols = {
  bodyBabyremovescoin: {
    frames: 19,
    layers: [...pull('tub', searching, 17), ...treasure],
    scripts: {
      0: tugs(true),
      18: (clip) => {
        isOut();
        becomes('i_got_ballToy1')(clip);
      },
    },
  },

  // Her crown: she cannot take her eyes off it.
  bodyBabyremovesstarball: {
    layers: [
      ...pull('tub', searching, 8, {
        eyes: { 22: ['Eyefrontblinkcoin', once(2)], 29: ['Eyefrontblink', once(9)] },
        mouth: { 26: 1 },
        head: { 18: { rotation: 5, y: 0 }, 24: { rotation: 7, ease: -0.5 }, 33: { rotation: 0 } },
      }),
      ...treasure,
    ],
    scripts: {
      0: tugs(false),
      35: (clip) => {
        isOut();
        tells('gotCrown')(clip);
      },
    },
  },

  // The flying toy: she lets it go, and it hovers until the level's own takes off from the same place.
  bodyBabyremovescoin_withcrown: {
    frames: 19,
    layers: [...pull('tub-crowned', seated, 7), ...treasure],
    scripts: { 0: tugs(true), 10: isOut, 18: becomes('start_ballToy2') },
  },
  bodyBabyflyingtoy: {
    layers: body('tub-crowned', {
      eyes: { 0: 'Eyefrontblinkdown', 24: 'Eyefrontblink' },
      mouth: { 0: 1, 12: 7 },
      motion: { head: { 0: { ease: -0.5 }, 6: { y: 4, rotation: 2, ease: -0.5 }, 13: { y: -3, rotation: 0 }, 24: { y: 0 } } },
      arms: { left: { ...letsGo, hand: { 0: 11, 13: 15 } }, right: { ...letsGo, hand: { 0: 4, 13: 15 } } },
      holds: [
        {
          show: 'flaytoy',
          ...HOVERS,
          play: during(0, 12, free),
          motion: { 0: { y: 46, ease: -0.5 }, 6: { y: 52, ease: -0.5 }, 12: { y: HOVERS.y } },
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
      ...pull('tub', seated, ['c_fingercopy4', 0], {
        ...squeezes,
        eyes: {
          19: ['EyefrontblinkMOM', once(7)],
          36: ['Eyefrontblinkdown', once(8)],
          42: ['Eyefrontblinkdown', once(4)],
          46: ['Eyefrontblinkdown', single(7)],
          51: ['Eyefrontblink', single(0)],
        },
        mouth: { 0: 0, 6: 0, 51: 4, 60: 0 },
        head: {
          19: { rotation: 0, ease: -0.5 },
          25: { rotation: 6 },
          34: { rotation: 7, ease: -0.5 },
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
      51: () => {
        sounds.BalloonBlastSND = playSound('balloonBlast');
      },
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
