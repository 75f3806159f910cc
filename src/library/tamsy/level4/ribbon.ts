// Level 4: she discovers the ribbon, asks for it, and dances with it.
import type { Clip } from '../../../engine/clip';
import type { ClipForm, Drawing, Layer, Script, Symbols } from '../../../engine/symbol';
import { playSound, sounds } from '../../../story/sounds';
import { state } from '../../../story/state';
import type { Reach } from '../../figure/arms';
import { acted } from '../../figure/figure';
import { mirrored } from '../../figure/stances';
import { eachFrame, flipbook, move, towards } from '../../motion';
import { tells } from '../../scripts';
import { hands, side } from '../arms';
import { rig } from '../body';
import { sway } from '../moods';
import { hush, rounds, speak } from '../talk';
import type { Stance } from './body';
import { dance, raised, standing } from './body';
import { says } from './speech';

/** She swings the ribbon once round in so many frames, and dances for four bars of the music. */
const [ROUND, ROUNDS] = [13, 10];
const STICK = 90;
const CHIN = 26;

/** Her wrist and her stick on a frame. */
function swing(frame: number): Reach & { readonly tilt: number } {
  const { x, y } = towards((360 * frame) / ROUND, 1);
  return { x: 77 + 6 * x, y: -1 + 5 * y, bend: 8 * x, tilt: 27 + 12 * x };
}

/** The ribbon flies off the tip of the stick and winds round her, down to her knees. A drawing of what is before or behind her. */
function ribbon(frame: number, share: number, isBehind: boolean): Drawing {
  const { x, y, tilt } = swing(frame);
  const tip = towards(tilt - 90, STICK);
  const [POINTS, WINDINGS] = [66, 2.6];
  let path = '';
  let drawn = false;
  for (let i = 0; i <= POINTS * share; i++) {
    const way = i / POINTS;
    // It leaves the tip and is soon on its way round her.
    const out = Math.min(1, way * 5);
    const angle = 360 * (frame / ROUND - way * WINDINGS);
    const round = towards(angle, 104 + 14 * way);
    const px = (x + tip.x) * (1 - out) + round.x * out;
    const py = y + tip.y + way * 290 + round.y * 0.2 * out;
    // Never across her face.
    if ((round.y < 0 || py < CHIN) !== isBehind) {
      drawn = false;
      continue;
    }
    path += `${drawn ? 'L' : 'M'}${px.toFixed(1)} ${py.toFixed(1)}`;
    drawn = true;
  }
  return {
    shapes: isBehind
      ? [{ path, stroke: '#e0577e', width: 12 }]
      : [
          { path, stroke: '#ee5f88', width: 14 },
          { path, stroke: '#ff86a8', width: 11 },
          { path, stroke: '#ffdce5', width: 3.4 },
        ],
  };
}

/** In the first round it unfolds. */
const flying = (isBehind: boolean): ClipForm => ({
  layers: flipbook(Array.from({ length: 2 * ROUND }, (_, frame) => ribbon(frame, Math.min(1, (frame + 1) / ROUND), isBehind))),
  scripts: { [2 * ROUND - 1]: (clip) => clip.gotoAndPlay(ROUND) },
});

const stick: Layer = {
  show: 'fdfdfge',
  motion: eachFrame(ROUND * ROUNDS, (frame) => {
    const { x, y, tilt } = swing(frame);
    return { x, y, rotation: tilt, ease: 0 };
  }),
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
      0: { left: 'low' },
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
      129: { left: 'second' },
    },
    {
      eyes: 'ahead',
      mouth: 'laugh',
      arms: { right: { reach: eachFrame(ROUND * ROUNDS, (frame) => ({ ...swing(frame), ease: 0 })), hand: hands.thumb } },
      holds: [stick, { show: flying(false) }],
    },
  );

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

  bodyBabyribbonani: acted(
    () => {
      const look = dancing();
      return [{ show: { layers: [...move([{ show: flying(true) }], rig.seat, look.motion!.whole!), ...standing(look)] } }];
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
