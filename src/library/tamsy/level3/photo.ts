// Level 3: she steps into her new shoes, thanks her mom, and poses for the photo.
import type { ByFrame, Layer, Play, Symbols } from '../../../engine/symbol';
import { free, off, once, single, synched } from '../../../engine/symbol';
import type { Arm, Reach, Side } from '../../figure/arms';
import { acted } from '../../figure/figure';
import type { Step } from '../../figure/legs';
import { during } from '../../motion';
import { plays, rest, tells } from '../../scripts';
import { bubble, sentences } from '../../talk';
import { hands, side } from '../arms';
import type { Look } from '../body';
import { hugged, hugging } from '../figures';
import { repeat, TAIL } from '../talk';
import { holdsSkirt, standing } from '../wear';

// Each shoe waits beside its foot: where, and on which frame the foot is in it.
const SHOES: { readonly [side in Side]: { readonly show: string; readonly x: number; readonly on: number } } = {
  left: { show: 'fege', x: -36, on: 12 },
  right: { show: 'shoeq', x: 36, on: 24 },
};
/**
 * Added both to the height of the waiting shoes and to the step that lands in them, so that foot
 * and shoe meet at the same level.
 */
const NEARER = 8;

/** Up, down into the shoe, and home again. */
const stepsIn = ({ x, on }: { x: number; on: number }): ByFrame<Step> => ({
  0: {},
  [on - 10]: {},
  [on - 5]: { x: x * 0.8, y: -26, point: 0.6 },
  [on]: { x, y: NEARER },
  [on + 4]: { x: x * 0.6, y: -8, point: 0.3 },
  [on + 8]: {},
});
const balances: Reach = { x: 76, y: 68, bend: -30 };
/**
 * The arms are out by 7, when the left foot is at its highest, and stay out until 26, after the
 * right foot has landed at 24. They are home at 34, the last frame, two frames after that foot.
 */
const balancing: Arm = {
  reach: { 0: side, 7: balances, 26: balances, 34: side },
  hand: { 0: hands.rest, 4: hands.spread, 30: hands.rest },
};
/**
 * From `on` 12 the left foot leaves at 2, lands at 12 and is home at 20; from 24 the right leaves
 * at 14, lands at 24 and is home at 32. The body's sway to x -10 and 10 is written by hand for
 * those landings, so it must follow any change in SHOES. An `on` below 10 would put a stop before
 * frame 0.
 */
const stepping: Look = {
  eyes: { 0: ['down', synched(10)], 28: ['ahead', single(0)] },
  mouth: { 0: 'smile', 12: 'laugh' },
  motion: {
    whole: {
      0: {},
      6: { x: 6, rotation: 2 },
      12: { x: -10, y: 6 },
      18: { x: -6, rotation: -2 },
      24: { x: 10, y: 6 },
      30: { y: -10 },
      34: {},
    },
    head: { 0: {}, 6: { y: 5, rotation: -4 }, 12: { y: 8, rotation: -5 }, 18: { y: 5, rotation: 4 }, 24: { y: 8, rotation: 5 }, 30: {} },
  },
  legs: { left: stepsIn(SHOES.left), right: stepsIn(SHOES.right) },
  arms: { left: balancing, right: balancing },
};

/** What a layer shows until a frame, or from that frame on. */
const part = (layer: Layer, on: number, after: boolean): Layer => ({
  ...layer,
  play: Object.fromEntries(
    Object.entries(layer.play as ByFrame<Play>).map(([frame, play]) => [frame, Number(frame) >= on === after ? play : off]),
  ),
});
/**
 * She is drawn in stockings, and the feet of her shod figure are laid over that. Both figures take
 * the same `stepping`, so a foot changes on its landing frame without a jump.
 */
function stepsIntoShoes(): Layer[] {
  // Each shoe stands 21 further out than the foot's step, at x -57 and 57, and is gone on the
  // frame `on`, when the shod foot takes over: the left shows on frames 0 to 11, the right on 0 to
  // 23.
  const shoes = Object.values(SHOES).map(({ show, x, on }) => ({
    show,
    x: x + Math.sign(x) * 21,
    y: 211.3 + NEARER,
    play: during(0, on - 1, free),
  }));
  // The whole joint name must match. A layer with no joint, or with another one, gives undefined
  // and counts as no foot.
  const sideOf = (layer: Layer) => /^(left|right) foot$/.exec(layer.joint ?? '')?.[1] as Side | undefined;
  // Later layers lie on top: the waiting shoes, then she, then her shod feet, and the shoe fronts
  // last.
  return [
    ...shoes,
    ...standing('stockings', stepping).map((layer) => {
      // For the left foot a stop on 11 stays and one on 12 turns off. `part` only rewrites stops
      // that are there and adds none, so a foot layer must bring a `play` table with a stop on its
      // `on` frame.
      const foot = sideOf(layer);
      return foot ? part(layer, SHOES[foot].on, false) : layer;
    }),
    ...standing('shoes', stepping).flatMap((layer) => {
      // The empty list drops all but the feet; otherwise her body would be drawn twice.
      const foot = sideOf(layer);
      return foot ? part(layer, SHOES[foot].on, true) : [];
    }),
    // The front of a shoe hides the toes that slip into it.
    ...shoes.map((shoe) => ({ ...shoe, show: { layers: [{ show: '_191' }, { show: '_193' }] } })),
  ];
}

/**
 * While she talks, the bend goes back and forth between -20 and 8, which makes the hand wave.
 */
const asks: Reach = { x: 88, y: 34, bend: -20 };

/**
 * Her talk runs from `startTalk` on 19 to 41, where `repeat` sends it back. Body, head and left
 * arm stand at 41 as they did at 16 or 17, so the jump hardly shows, and the bubble's stops, 15
 * and 42, lie outside the loop. The last clip ends in `rest` instead of telling the story, and its
 * final stops don't lead home: she holds the pose.
 */
export const photo: Symbols = {
  bodyBabynormalshoe: acted(() => stepsIntoShoes(), { frames: 35, scripts: { 34: tells('shoeDone') } }),

  texbmomcopy3: sentences(['speech-love-mom'], true),
  // She curtsies, tells her mom, and curtsies again.
  bodyBabynormalclipcopy5: acted(
    () => [
      ...standing('shoes', {
        eyes: {
          0: ['ahead', once(0)],
          8: ['mom', once(7)],
          15: ['mom', single(0)],
          42: ['mom', once(0)],
          49: ['ahead', once(7)],
          57: ['ahead', single(0)],
        },
        mouth: { 0: 'smile', 8: 'laugh', 19: 'talk', 42: 'laugh' },
        motion: {
          whole: { 0: {}, 8: { y: 14 }, 16: { rotation: -3 }, 30: { rotation: -4 }, 41: { rotation: -3 }, 49: { y: 14 }, 57: {} },
          head: {
            0: {},
            8: { y: 6, rotation: -3 },
            16: { rotation: -5 },
            23: { rotation: -1, y: -2 },
            30: { rotation: -6 },
            36: { rotation: -1, y: -2 },
            41: { rotation: -5 },
            49: { y: 6, rotation: 3 },
            57: {},
          },
        },
        legs: {
          right: { 0: {}, 8: { x: -6, y: -4, point: 0.7 }, 16: {}, 41: {}, 49: { x: -6, y: -4, point: 0.7 }, 57: {} },
        },
        arms: {
          left: {
            reach: {
              0: side,
              8: holdsSkirt,
              17: asks,
              24: { ...asks, bend: 8 },
              30: asks,
              36: { ...asks, bend: 8 },
              41: asks,
              49: holdsSkirt,
              57: side,
            },
            hand: { 0: hands.rest, 9: hands.open, 49: hands.rest },
          },
          right: { reach: { 0: side, 8: holdsSkirt, 41: holdsSkirt, 49: holdsSkirt, 57: side } },
        },
      }),
      bubble('texbmomcopy3', { ...TAIL, scaleX: -0.88, scaleY: 0.88 }, 0, [11, 15, 42, 46]),
    ],
    {
      labels: { startTalk: 19, ba1: 20 },
      scripts: { 18: plays('okSound'), 41: repeat('startTalk', 2), 57: tells('okMom') },
    },
  ),

  // Her doll at her cheek, her skirt held out, and a foot set daintily before her.
  bodyBabynormalclipdollpose: acted(
    () =>
      standing('shoes', {
        eyes: { 0: ['ahead', once(2)], 7: ['mom', once(9)], 12: ['mom', single(0)] },
        mouth: { 0: 'smile', 7: 'laugh' },
        motion: {
          whole: { 0: {}, 4: { y: 6 }, 12: { x: 4, rotation: 3 } },
          head: { 0: {}, 4: { y: 3 }, 12: { rotation: 6 } },
        },
        legs: { left: { 0: {}, 4: {}, 12: { x: -20, y: 2, point: 1 } } },
        holds: [{ ...hugged, motion: { 0: {}, 4: { y: hugged.y! + 4 }, 12: { x: 82, y: 30, rotation: -2 } } }],
        arms: {
          left: { reach: { 0: hugging.left.reach, 12: holdsSkirt } },
          right: { reach: { 0: hugging.right.reach, 12: { x: 86, y: 58, bend: 34 } } },
        },
      }),
    { scripts: { 12: rest } },
  ),
};
