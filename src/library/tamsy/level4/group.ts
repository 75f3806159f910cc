// Level 4: with the class she rises on her toes, taps them until she falls, and dances across the room.
import type { Layer, Symbols } from '../../../engine/symbol';
import { free, off, once, single } from '../../../engine/symbol';
import { acted } from '../../figure/figure';
import { PASSES, TAP, toeTaps, WALTZ, waltz } from '../../figure/steps';
import { during, move } from '../../motion';
import { plays, tells } from '../../scripts';
import type { Look } from '../body';
import { hearts } from '../figures';
import { moods, moved } from '../moods';
import { repeat, rounds } from '../talk';
import type { Stance } from './body';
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

/** How the steps that all dance are measured out for her. */
const BUILD = { size: 1.7, toes: 22.5 };
const together = waltz(BUILD, { place: 2, way: { x: 130, y: 10 } });

/** On the floor, her skirt over her legs and her soles before her. */
const SEATED = 74;
const soles: readonly Layer[] = (['left', 'right'] as const).flatMap((name) => {
  const side = name === 'left' ? -1 : 1;
  return [
    { show: 'tamsy-stocking', joint: `${name} thigh`, x: 20 * side, y: 190, scaleX: side, scaleY: 0.6 },
    { show: '_271', joint: `${name} foot`, x: 25 * side, y: 226, rotation: 9 * side, scaleX: side },
  ];
});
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

/** After the first tap, so many stretches of five frames go by until her feet slip away: five taps more. */
const STRETCHES = TAP;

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
              { mouth: { 0: 'smile', 8: 'laugh' } },
            ),
          ),
        },
      },
    ],
    { frames: 10, scripts: { 9: tells('onToes') } },
  ),
  bodyBabylaughdressclipcopy3: acted(() =>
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
  ),
  bodyBabylaughdressclipcopy2: acted(() => standing(moved.laugh)),
  // She did it! She jumps for joy, and hearts rise around her.
  bodyBabylaughfinaldressclipcopy3: acted(() => [
    ...hearts,
    ...standing(dance({ 0: lands, 5: jump, 10: lands }, { eyes: 'ahead', mouth: 'laugh', motion: { mouth: moods.laugh.motion.mouth! } })),
  ]),

  bodyBabytapping: acted(() => [{ show: { layers: standing(dance(toeTaps(BUILD), { mouth: 'laugh' })), frames: 2 * TAP } }], {
    frames: 11,
  }),
  bodyBabyfalldown: acted(() =>
    onFloor(
      dance(
        { 0: { left: 'first', right: 'first' }, 2: slips, 5: thrown, 7: bounced, 10: sits, 11: sits },
        {
          eyes: { 0: ['ahead', single(0)], 4: ['ahead', single(7)], 8: ['ahead', single(0)] },
          mouth: { 0: 'laugh', 1: 'scream' },
        },
      ),
      4,
    ),
  ),
  bodyBabysobbing_1: acted(() =>
    onFloor(dance({ 0: sits, 9: { ...sits, head: { rotation: 3, y: -4 } }, 18: sits }, { eyes: 'sob', mouth: 'cry' })),
  ),

  djyujtu: {
    layers: move(
      [
        shadow,
        { show: 'bodyBabytapping', play: during(0, TAP - 1, free) },
        { show: 'bodyBabyfalldown', play: during(TAP, 20, once(0)) },
        { show: 'bodyBabysobbing_1', play: during(21, 21, free) },
      ],
      [0, 0],
      { 0: {}, [TAP]: {}, [TAP + 6]: { x: 36, y: 6 }, 21: { x: 36, y: 6 } },
    ),
    frames: 22,
    labels: { lFrame: 21 },
    scripts: {
      [TAP - 1]: repeat(TAP - 6, 1 + STRETCHES),
      11: plays('fallSound', 'SOUND_FALL'),
      13: plays('fall1Sound', 'SOUND_FALL1'),
      21: tells('tapDoneH'),
    },
  },

  // With all the others
  bodyBabytappingcopy2: acted(() => [{ show: { layers: standing(dance(together.steps, { mouth: 'laugh' })) } }], { frames: 11 }),
  djyujtucopy: {
    layers: [{ show: together.over(shadow, 'bodyBabytappingcopy2') }],
    frames: WALTZ / PASSES,
    scripts: { [WALTZ / PASSES - 1]: rounds(PASSES, tells('dance2Done')) },
  },
};
