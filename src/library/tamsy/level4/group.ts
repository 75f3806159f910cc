// Level 4: with the class she rises on her toes, taps them until she falls, and dances across the room.
import type { ByFrame, Layer, Play, Stop, Symbols } from '../../../engine/symbol';
import { free, off, once, single } from '../../../engine/symbol';
import { playSound, sounds } from '../../../story/sounds';
import { acted } from '../../figure';
import { during, move } from '../../motion';
import { mirrored } from '../../stances';
import { tells } from '../../talk';
import { hearts } from '../figures';
import { moods, moved } from '../moods';
import type { Look, Stance } from './body';
import { dance, raised, shadow, standing } from './body';

const toes: Stance = { ...raised(1), left: 'high', right: 'high' };
/** On her toes she sways a little, and rows with her arms. */
const wavers = (by: number): Stance => ({
  ...toes,
  body: { ...toes.body, rotation: by },
  head: { rotation: -2 * by },
  left: { x: 86, y: 4 + 5 * by, bend: 4 },
  right: { x: 86, y: 4 - 5 * by, bend: 4 },
});

const lands: Stance = { body: { y: 8 }, head: { y: 2 }, left: 'second', right: 'second' };
const jump: Stance = {
  body: { y: -44 },
  head: { y: -3 },
  left: 'high',
  right: 'high',
  feet: { left: { x: -10, y: -24, point: 1 }, right: { x: 10, y: -24, point: 1 } },
};

type Arms = 'first' | 'second';
/** Between two taps, with her hands before her or her arms open. */
const ready = (arms: Arms): Stance => ({ body: { y: 4 }, left: arms, right: arms });

/** One foot taps its toes before her, and then the other; an open arm swings up against it. */
function taps(arms: Arms): Look {
  const tap: Stance = {
    body: { x: -8, y: -10, rotation: -3 },
    head: { rotation: 5 },
    ...{ left: arms === 'second' ? 'high' : arms, right: arms },
    feet: { left: { point: 0.5 }, right: { x: 30, y: -24, point: 1 } },
  };
  return dance({ 0: ready(arms), 3: tap, 5: ready(arms), 8: mirrored(tap), 10: ready(arms) }, { mouth: 7 });
}

/** On the floor, her skirt over her legs and her soles before her. */
const SEATED = 74;
const soles: readonly Layer[] = [-1, 1].flatMap((side) => [
  { show: 'tamsy-stocking', x: 20 * side, y: 190, scaleX: side, scaleY: 0.6 },
  { show: '_271', x: 25 * side, y: 226, rotation: 9 * side, scaleX: side },
]);
/** Until she sits there, her feet are still below her. */
function onFloor(look: Look, from = 0): Layer[] {
  const layers = standing(look);
  const isLeg = ({ joint = '' }: Layer) => /thigh|shin|foot/.test(joint);
  return [
    ...(from ? [{ show: { layers: layers.filter(isLeg) }, play: during(0, from - 1, once(0)) }] : []),
    ...soles.map((sole) => ({ ...sole, play: from ? { 0: off, [from]: free } : free })),
    ...layers.filter((layer) => !isLeg(layer)),
  ];
}

/** One foot slips away. */
const slips: Stance = {
  body: { x: 4, y: 2, rotation: -9 },
  head: { rotation: 8 },
  left: 'high',
  right: 'high',
  feet: { left: { x: -34, y: -30, point: 0.7 }, right: { x: 14 } },
};
const thrown: Stance = { body: { y: SEATED + 8, scaleY: 0.94 }, head: { y: 9 }, left: 'high', right: 'high' };
const bounced: Stance = { body: { y: SEATED - 12, rotation: 4 }, head: { rotation: 6, y: -5 }, left: 'second', right: 'second' };
const sits: Stance = { body: { y: SEATED }, left: 'low', right: 'low' };

/** She and her shadow on their way over the floor: what she does, by the frame from which she does it. */
function going(way: ByFrame<Stop>, acts: ByFrame<readonly [show: Layer['show'], play: Play]>, frames: number): Layer[] {
  const starts = Object.keys(acts).map(Number);
  return move(
    [
      { ...shadow, play: during(0, frames - 1, free) },
      ...starts.map((start, i): Layer => {
        const [show, play] = acts[start]!;
        return { show, play: during(start, (starts[i + 1] ?? frames) - 1, play) };
      }),
    ],
    [0, 0],
    way,
  );
}

/** A few frames of a longer dance. */
const phrase = (stances: ByFrame<Stance>, mouth = 7) => [{ layers: standing(dance(stances, { mouth })) }, once(0)] as const;

const leap: Stance = {
  body: { y: -58, rotation: 6 },
  head: { rotation: -5 },
  ...{ left: 'high', right: 'second' },
  feet: { left: { x: -46, y: -50, point: 1 }, right: { x: 70, y: -84, point: 1 } },
};

/** Where Mia dances, and whom she follows there. */
const NEXT = { x: 230, y: 6 };
const FALL = 10;

export const group: Symbols = {
  // She rises, and wavers on her toes for as long as she stands there.
  bodyBabyposecopy: acted(
    () => [
      {
        show: {
          layers: standing(
            dance(
              {
                0: {},
                3: { body: { y: 9 }, head: { y: 3 }, left: 'low', right: 'low' },
                9: toes,
                16: wavers(2.4),
                23: wavers(-2),
                30: wavers(1.4),
                38: toes,
              },
              { mouth: { 0: 1, 8: 7 } },
            ),
          ),
        },
      },
    ],
    { frames: 10, scripts: { 9: tells('onToes') } },
  ),
  bodyBabylaughdressclipcopy3: acted(
    () =>
      standing(
        dance(
          {
            0: toes,
            5: { ...toes, body: { y: -15 }, head: { rotation: 4, y: -5 }, left: { x: 88, y: 8 }, right: { x: 88, y: 8 } },
            10: toes,
          },
          { ...moods.laugh, motion: { mouth: moods.laugh.motion.mouth! } },
        ),
      ),
    {},
  ),
  bodyBabylaughdressclipcopy2: acted(() => standing(moved.laugh), {}),
  // She did it! She jumps for joy, and hearts rise around her.
  bodyBabylaughfinaldressclipcopy3: acted(
    () => [
      ...hearts,
      ...standing(
        dance({ 0: lands, 5: jump, 10: lands }, { eyes: 'Eyefrontblink', mouth: 7, motion: { mouth: moods.laugh.motion.mouth! } }),
      ),
    ],
    {},
  ),

  bodyBabytapping: acted(() => standing(taps('first')), {}),
  bodyBabytappingcopy2: acted(() => standing(taps('second')), {}),
  bodyBabyfalldown: acted(
    () =>
      onFloor(
        dance(
          { 0: ready('first'), 2: slips, 5: thrown, 8: bounced, 11: sits },
          {
            eyes: { 0: ['Eyefrontblink', single(0)], 4: ['Eyefrontblink', single(7)], 8: ['Eyefrontblink', single(0)] },
            mouth: { 0: 7, 1: 5 },
          },
        ),
        4,
      ),
    {},
  ),
  bodyBabysobbing_1: acted(
    () => onFloor(dance({ 0: sits, 9: { ...sits, head: { rotation: 3, y: -4 } }, 18: sits }, { eyes: 'Babycrysobing', mouth: 4 })),
    {},
  ),

  djyujtu: {
    layers: going(
      { 0: {}, [FALL]: { x: 36, y: 6 }, 21: { x: 36, y: 6 } },
      { 0: ['bodyBabytapping', free], [FALL]: ['bodyBabyfalldown', once(0)], 21: ['bodyBabysobbing_1', free] },
      22,
    ),
    frames: 22,
    labels: { lFrame: 21 },
    scripts: {
      11: () => {
        sounds.SOUND_FALL = playSound('fallSound');
      },
      13: () => {
        sounds.SOUND_FALL1 = playSound('fall1Sound');
      },
      21: tells('tapDoneH'),
    },
  },

  // A leap with the others, some steps, and back home.
  djyujtucopy: acted(
    () =>
      going(
        { 0: {}, 4: {}, 15: NEXT, 20: NEXT, 36: {} },
        {
          0: phrase({
            0: {},
            4: { body: { y: 14 }, head: { y: 3 }, left: 'first', right: 'first' },
            10: leap,
            15: { body: { y: 14, rotation: 2 }, head: { y: 4 }, left: 'second', right: 'second', feet: { left: { point: 0.4 } } },
            20: ready('second'),
          }),
          20: ['bodyBabytappingcopy2', free],
          33: phrase({ 0: ready('second'), 6: {} }),
        },
        40,
      ),
    { frames: 40, scripts: { 39: tells('dance2Done') } },
  ),
};
