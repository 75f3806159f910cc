// What she does while others act: she waits, looks at them, worries, claps and laughs.
import type { ByFrame, Layer, Stop, Symbols } from '../../engine/symbol';
import type { Arm, Reach } from '../figure/arms';
import type { Motion } from '../figure/figure';
import { beating, between, living, there } from '../motion';
import type { Eyes, Look } from './body';
import { body, hands } from './body';

/** Her weight goes over to one foot and back, and her breath lifts her. */
const atEase: Motion = {
  whole: { 0: {}, 44: { x: 2, rotation: 0.8 }, 70: { x: 1, rotation: 0.3 }, 109: {} },
  torso: there(18, { scaleY: 1.012 }, 108),
};
const gently: ByFrame<Stop> = { 0: {}, 40: { rotation: -2.5, y: -1 }, 82: { rotation: 2 }, 109: {} };

const waits = (look: Look = {}): Layer[] => body({ ...look, motion: { ...atEase, head: gently, ...look.motion } });
/** Now and then she rises on her toes: a dancer never just stands. */
const rising: Look = {
  motion: { whole: { 0: {}, 44: { x: 2, rotation: 0.8 }, 66: {}, 73: { y: -9 }, 86: { y: -9 }, 95: {}, 109: {} } },
  legs: {
    left: { 66: {}, 73: { point: 0.6 }, 86: { point: 0.6 }, 95: {} },
    right: { 66: {}, 73: { point: 0.6 }, 86: { point: 0.6 }, 95: {} },
  },
};
/** She turns her head a little to whom she looks at. */
const looks = (eyes: Eyes, x: number, rotation: number) => {
  const turned = { x, rotation };
  const head = { 0: turned, 36: { x, rotation: rotation * 1.5, y: 1 }, 76: { x, rotation: rotation * 0.8, y: -1 }, 109: turned };
  return living(22, waits({ eyes, motion: { head } }));
};

/** Her hands meet once in eleven frames, as the applause is heard, and open wide in between. */
const apart: Reach = { x: 78, y: -44, aim: 194, ease: -0.6 };
const together: Reach = { x: 9, y: -50, aim: 168 };
const clap: Arm = { reach: between(5, apart, together), hand: hands.open };

export const moods: Symbols = {
  teachernormal: living(22, waits(rising)),
  teachertense: living(22, waits({ eyes: 'tense', mouth: 'tense' })),

  teachernormallookmom: looks('mom', -3, -3),
  teachernormallookmomcopy: looks('tamsy', -2, -6), // at Tamsy
  teachernormallookatlaila: looks('laila', -4, -4),
  teacherlookmia: looks('mia', -1, -5),
  teacherlookjasmine: looks('jasmine', 3, 6),

  // She claps.
  teachernormalcopy3: beating(
    17,
    body({
      eyes: 'tamsy',
      mouth: 'cheerful',
      arms: { left: clap, right: clap },
      motion: { head: there(5, { rotation: -4, y: 2 }), torso: there(5, { scaleY: 0.988 }) },
    }),
  ),
  teacherlaugh: {
    layers: body({
      eyes: 'class',
      mouth: 'cheerful',
      arms: {
        left: { reach: { 0: { x: 8, y: -20, bend: 30 }, 8: { x: 8, y: -24, bend: 34 }, 16: { x: 8, y: -20, bend: 30 } }, hand: hands.open },
      },
      motion: {
        head: there(8, { rotation: 5, y: -3 }),
        torso: there(4, { scaleY: 1.018 }, 16),
        mouth: there(4, { scaleX: 1.06, scaleY: 1.25 }, 16),
        whole: there(8, { rotation: -1.5 }),
      },
    }),
    frames: 17,
  },
};
