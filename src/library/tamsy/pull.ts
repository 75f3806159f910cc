// She pulls something out of the bath water, and may burst a balloon between her hands.
import type { ByFrame, Layer, Script, Stop } from '../../engine/symbol';
import { free, once, single } from '../../engine/symbol';
import { playSound, sounds, stopSound } from '../../story/sounds';
import type { Hand, Reach } from '../figure/arms';
import type { Led } from '../motion';
import { during } from '../motion';
import { silences } from '../scripts';
import { hands, shows, side } from './arms';
import type { Mouth } from './body';
import { body } from './body';

/** Her hand in the water. */
export const dipped: Reach = { x: 92, y: 66 };

/** What a clip adds to the pull, or has otherwise, by its frames. */
interface Changes {
  readonly eyes?: ByFrame<Led>;
  readonly mouth?: ByFrame<Mouth>;
  readonly whole?: ByFrame<Stop>;
  readonly head?: ByFrame<Stop>;
  readonly left?: ByFrame<Reach>;
  readonly right?: ByFrame<Reach>;
  readonly hands?: { readonly left?: ByFrame<Hand>; readonly right?: ByFrame<Hand> };
  readonly holds?: readonly Layer[];
}

/** She tugs, it gives way, and she throws it up into the air, all eyes; on frame 18 she holds it out. */
export function pull(pose: 'tub' | 'tub-crowned', hand: Hand, then: Changes = {}): Layer[] {
  return [
    ...body(pose, {
      eyes: {
        0: ['down', single(0)],
        2: ['down', single(7)],
        7: ['held', single(0)],
        ...then.eyes,
      },
      mouth: { 0: 'open', 6: 'laugh', ...then.mouth },
      motion: {
        whole: {
          4: { x: 10, y: 18, rotation: 15 },
          9: { x: -4, y: -24, rotation: -7, ease: 0.6 },
          13: { x: -2, y: -16, rotation: -5 },
          18: { x: 0, y: 0, rotation: 0 },
          ...then.whole,
        },
        head: { 4: { rotation: 8 }, 9: { rotation: 4, y: -4 }, 13: { rotation: 6 }, 18: { rotation: 0, y: 0 }, ...then.head },
      },
      arms: {
        left: {
          reach: {
            4: { x: 78, y: 56, bend: -10 },
            9: { x: 82, y: 2, bend: -20 },
            13: { x: 84, y: 10, bend: -10 },
            18: side,
            ...then.left,
          },
          hand: { 0: hands.fist, 6: hands.open, 16: hands.rest, ...then.hands?.left },
        },
        right: {
          reach: {
            4: dipped,
            9: { x: 95, y: 8, bend: 24, ease: 0.6 },
            13: { x: 96, y: 12, bend: 22 },
            18: shows,
            ...then.right,
          },
          hand: { 0: hands.rest, 7: hand, ...then.hands?.right },
        },
      },
      holds: then.holds,
    }),
    { show: 'mc_watersplash', x: 132, y: 70, scaleX: 2, scaleY: 1.5, play: during(4, 13, once(0)) },
  ];
}

export const tugs =
  (loop: boolean): Script =>
  () => {
    stopSound(sounds.searchhLetterSND);
    stopSound(sounds.SOUND_PULLOUT);
    sounds.SOUND_PULLOUT = playSound('pullOutThing', loop);
  };
export const isOut = silences('SOUND_PULLOUT');

/** The balloon between her hands: pressed, it grows thin and tall, and bursts. */
const pressed: Layer = {
  show: 'sadcxccopy',
  play: during(19, 51, free),
  motion: {
    // As her right hand held it
    19: { x: 142, y: 30, rotation: -80, scaleX: 0.9, scaleY: 0.9 },
    24: { x: 0, y: 44, rotation: 0 },
    38: {},
    48: { y: 46, scaleX: 0.66, scaleY: 1.2 },
    50: { scaleX: 1.3, scaleY: 1.3, alpha: 0.7 },
    51: { scaleX: 1.5, scaleY: 1.5, alpha: 0.3 },
  },
};
const presses: ByFrame<Reach> = {
  24: { x: 44, y: 52, bend: 20 },
  38: { x: 44, y: 52, bend: 20 },
  48: { x: 36, y: 60, bend: 20 },
  50: { x: 44, y: 52, bend: 20, ease: 0.7 },
  54: { x: 84, y: 8, bend: -20 },
  57: { x: 82, y: 14, bend: -10 },
  62: side,
};

/** From frame 18 on she presses the balloon between her hands, until it bursts on frame 51. */
export const squeezes: Changes = {
  whole: { 48: { y: 0, ease: 0.7 }, 53: { y: -14 }, 60: { y: 0 } },
  left: { 19: side, ...presses },
  right: { 19: shows, ...presses },
  hands: { left: { 19: hands.cupped, 51: hands.open, 60: hands.rest }, right: { 19: hands.cupped, 51: hands.open, 60: hands.rest } },
  holds: [pressed],
};
export const bursts: Layer = {
  show: 'dfdfwerbbf',
  y: 26,
  play: during(51, 54, free),
  motion: { 51: { scaleX: 1.1, scaleY: 1.1 }, 54: { scaleX: 2.3, scaleY: 2.3, alpha: 0.6 } },
};
