// Level 4: she discovers the ribbon, asks for it, and dances with it.
import type { Clip } from '../../../engine/clip';
import { matrixInto } from '../../../engine/part';
import type { ClipForm, Layer, Script, Symbols } from '../../../engine/symbol';
import { single } from '../../../engine/symbol';
import { placer } from '../../../engine/timeline';
import { playSound, sounds } from '../../../story/sounds';
import { state } from '../../../story/state';
import type { Reach } from '../../figure/arms';
import { acted } from '../../figure/figure';
import { mirrored } from '../../figure/stances';
import { eachFrame, later, towards } from '../../motion';
import { tossed } from '../../scenes/class-toss';
import { tells } from '../../scripts';
import { hands, side } from '../arms';
import { sway } from '../moods';
import { hush, rounds, speak } from '../talk';
import type { Stance } from './body';
import { dance, raised, standing } from './body';
import { says } from './speech';
import type { Way } from './streamer';
import { streamer } from './streamer';
import { figure } from './tops';

/** She swings the ribbon once round in so many frames, and dances for four bars of the music. */
const [ROUND, ROUNDS] = [13, 10];
const END = ROUND * ROUNDS - 1;
/** From when until when the stick is up. */
const [UP, DOWN] = [9, END - 18];
/** She lets go of it as it has swung up once more. */
const FLIES = END - 9;

/** Her wrist draws circles in the air, and the stick larger ones. */
function swing(frame: number): Reach {
  const { x, y } = towards((360 * frame) / ROUND, 1);
  return { x: 79 + 7 * x, y: 7 * y, bend: 8 * y, ease: 0 };
}
const swings = {
  0: side,
  // Out to the side, and not across her face.
  5: { x: 92, y: 44 },
  ...later(
    UP,
    eachFrame(DOWN - UP + 1, (i) => swing(UP + i)),
  ),
  [DOWN]: swing(DOWN),
  [FLIES - 4]: { x: 88, y: 34, bend: -8 },
  [FLIES]: { x: 76, y: -14, bend: 20 },
  [END]: side,
};

/** On her toes, and from one foot to the other, which she stretches out. */
const up: Stance = { ...raised(0.8), head: { rotation: 4 }, left: 'second' };
const steps: Stance = {
  body: { x: 16, y: 4, rotation: 4 },
  head: { rotation: -7 },
  left: 'second',
  feet: { left: { x: -34, y: -2, point: 1 }, right: { x: 8 } },
};
const balances: Stance = {
  ...raised(1),
  head: { rotation: 5 },
  left: 'high',
  feet: { left: { x: 16, y: -58, point: 1 }, right: { x: -10, point: 1 } },
};
const leaps: Stance = {
  body: { y: -56, rotation: -5 },
  head: { rotation: 5 },
  left: 'high',
  feet: { left: { x: -68, y: -82, point: 1 }, right: { x: 48, y: -52, point: 1 } },
};
const dancing = () =>
  dance(
    {
      0: {},
      8: up,
      16: steps,
      22: { ...up, left: 'first' },
      29: mirrored(steps),
      36: { body: { y: 10 }, left: 'first' },
      42: balances,
      50: balances,
      56: { body: { y: 10 }, head: { y: 3 }, left: 'second' },
      65: { ...up, left: 'high' },
      73: mirrored(steps),
      82: { ...up, left: 'first' },
      90: steps,
      98: { body: { y: 14 }, head: { y: 3 }, left: 'first' },
      106: leaps,
      114: { body: { y: 14 }, head: { y: 4 }, left: 'second' },
      129: {},
    },
    {
      eyes: 'ahead',
      mouth: 'laugh',
      arms: { right: { reach: swings, hand: { 0: ['ribbon-hand', 0], [FLIES]: hands.open, [END - 3]: hands.rest } } },
    },
  );

/** How the stick lies in her hand, and where its tip is then. */
const GRIP = { x: 6, y: 3, rotation: 190 };
const TIP = towards(GRIP.rotation - 90, 88);

/** The way of her shoulder and of the tip of the stick. */
function waysOf(layers: readonly Layer[]): Way[] {
  const inner = ({ show }: Layer, joint: string) => (show as ClipForm).layers.find((layer) => layer.joint === joint)!;
  const shoulder = layers.find(({ joint }) => joint === 'right shoulder')!;
  const elbow = inner(shoulder, 'right elbow');
  const limbs = [shoulder, elbow, inner(elbow, 'right hand')].map(placer);
  return Array.from({ length: END + 1 }, (_, frame) => {
    const placed = limbs.map((limb) => matrixInto([1, 0, 0, 1, 0, 0], limb(frame)));
    const [x, y] = placed.reduceRight(
      ([x, y], [a, b, c, d, e, f]) => [a * x + c * y + e, b * x + d * y + f],
      [GRIP.x + TIP.x, GRIP.y + TIP.y],
    );
    const [, , , , left, top] = placed[0]!;
    return { body: { x: left, y: top }, tip: { x: x - left, y: y - top } };
  });
}

/** The others clap along from the second round on. */
const clap: Script = () => {
  for (const name of ['mom3', 'mia2', 'jas3', 'laila3', 'teacher1'])
    (state.currentStep as Clip | undefined)?.child(name)?.gotoAndStop('clap');
  sounds.clap1SND = playSound('clap1Sound', true);
};

/** Her hands find each other under her chin: oh, that ribbon! */
const longing: Reach = { x: 12, y: 48, bend: 50 };

export const ribbonDance: Symbols = {
  bodyBabynormallookribboncopy2: acted(
    () =>
      standing({
        eyes: 'downLeft',
        mouth: 'laugh',
        motion: { ...sway(), head: { 0: { rotation: -6, y: 2 }, 12: { rotation: -8, y: 4 }, 24: { rotation: -6, y: 2 } } },
        arms: { left: { reach: longing }, right: { reach: longing } },
      }),
    { scripts: { 24: rounds(3, tells('lookRibbon')) } },
  ),

  bodyBabynormallookribboncopy3: acted(
    () => [
      ...standing({
        eyes: 'ahead',
        mouth: { 0: 'smile', 17: 'talk', 59: 'smile' },
        motion: {
          whole: { 0: {}, 8: { y: 4 }, 17: { rotation: 2 }, 40: { rotation: -1 }, 58: { rotation: 2 }, 76: {} },
          head: { 0: {}, 8: { rotation: -4 }, 17: { rotation: 6 }, 30: { rotation: 1 }, 44: { rotation: 6 }, 58: { rotation: 3 }, 76: {} },
        },
        arms: {
          right: {
            reach: {
              0: side,
              17: { x: 92, y: 8, bend: -10 },
              26: { x: 88, y: 2, bend: 14 },
              35: { x: 92, y: 8, bend: -10 },
              44: { x: 88, y: 2, bend: 14 },
              58: { x: 92, y: 8, bend: -10 },
              76: side,
            },
            hand: { 0: hands.rest, 9: hands.open, 68: hands.rest },
          },
        },
      }),
      says('speech-my-ribbon', [11, 17, 59, 64]),
    ],
    { scripts: { 17: speak, 58: hush, 76: tells('letMeShow') } },
  ),

  'ribbon-hand': {
    layers: [
      { show: 'fdfdfge', ...GRIP },
      { show: 'c_finger_1', play: single(hands.thumb) },
    ],
  },
  bodyBabyribbonani: acted(
    () => {
      const layers = standing(dancing());
      const { behind, before } = streamer(waysOf(layers), UP, DOWN);
      const back = tossed({ thing: 'ribbon', who: 'baby2', figure, from: { x: 84, y: -34 }, size: 1 }, FLIES, END);
      return [{ show: { layers: [{ show: behind }, ...layers, { show: before }, back], frames: END + 1 } }];
    },
    {
      frames: ROUND,
      scripts: {
        [ROUND - 1]: (clip) => {
          if (state.loopCntH === 1) clap(clip);
          rounds(ROUNDS, tells('ribbonDone'))(clip);
        },
      },
    },
  ),
};
