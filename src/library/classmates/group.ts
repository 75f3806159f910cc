// They tap their toes across the floor, fall and laugh it off, and dance together.
import type { ByFrame, ClipForm, Layer, Play, Stop, Symbols } from '../../engine/symbol';
import { free, once, single } from '../../engine/symbol';
import { acted } from '../figure/figure';
import type { Place } from '../figure/steps';
import { TAP, toeTaps, waltz } from '../figure/steps';
import { during, move } from '../motion';
import { rest, rounds, tells } from '../scripts';
import type { Girl } from './body';
import { body, SHADOW } from './body';
import type { Stance } from './dance';
import { dance } from './dance';

/** How the steps that all dance are measured out for the girls. */
const BUILD = { size: 1, toes: 11 };

const taps = (girl: Girl, frames: number): ClipForm =>
  acted(() => [{ show: { layers: body(girl, dance(girl, toeTaps(BUILD))), frames: 2 * TAP } }], { frames });

const seated: Stance = {
  body: { x: 12, y: 55, rotation: 4 },
  left: { x: 36, y: 48 },
  right: { x: 36, y: 50 },
  feet: { left: { x: -62, y: -14, point: 0.6 }, right: { x: -72, y: 2, point: 0.6 } },
};
/** From Mia's place in the class to the one at the window, where her toes take her. */
const PLACE3 = { x: 128.2, y: 18 };

const falls = (girl: Girl, eyes: string, frames: number): ClipForm =>
  acted(
    () => {
      const start: Stance = { left: 'first', right: 'first', body: { y: 2 } };
      const thrown: Stance = { ...seated, body: { x: 12, y: 58 }, left: 'high', right: 'high', head: { y: 5 } };
      const up: Stance = { ...seated, body: { x: 14, y: 46, rotation: 6 }, left: 'second', right: 'second', head: { rotation: 6, y: -4 } };
      return [
        { ...SHADOW, motion: { 0: { x: 0 }, 6: { x: 12, scaleX: 0.5 } } },
        ...body(
          girl,
          dance(
            girl,
            { 0: start, 6: thrown, 8: up, 11: seated, [frames - 1]: seated },
            { eyes: { 0: [eyes, single(0)], 5: [eyes, single(8)], 9: [eyes, single(0)] }, mouth: 'open' },
          ),
        ),
      ];
    },
    { frames, scripts: { [frames - 1]: () => {} } },
  );

const sits = (girl: Girl, eyes: string): ClipForm =>
  acted(
    () => [
      { ...SHADOW, x: 12, scaleX: 0.5 },
      ...body(
        girl,
        dance(girl, { 0: seated, 7: { ...seated, head: { rotation: 5, y: -3 } }, 14: seated }, { eyes: [eyes, single(0)], mouth: 'laugh' }),
      ),
    ],
    { frames: 15 },
  );

/** A girl and her shadow on their way over the floor: what she does, by the frame from which she does it. */
function going(way: ByFrame<Stop>, acts: ByFrame<readonly [show: Layer['show'], play: Play]>, frames: number): Layer[] {
  const starts = Object.keys(acts).map(Number);
  return [
    ...move([{ ...SHADOW, play: during(0, frames - 1, single(0)) }], [0, 0], way),
    ...starts.flatMap((start, i) => {
      const [show, play] = acts[start]!;
      return move([{ show, play: during(start, (starts[i + 1] ?? frames) - 1, play) }], [0, 0], way);
    }),
  ];
}

/** From the taps to her usual stance, so that the next clip goes on from there. */
const closes = [acted(() => body('mia', dance('mia', { 0: { body: { y: 2 }, left: 'first', right: 'first' }, 8: {} }))), once(0)] as const;

/** Two taps after Tamsy's feet have slipped away */
const CARES = 8 * TAP;
/** She taps until her feet slip away, laughs it off, and turns to Tamsy, who has fallen too. */
function tapsAndFalls(tapping: string, falling: string, sitting: string, cares: ClipForm, to: Stop, taps: number): ClipForm {
  const fall = taps * TAP;
  const acts = { 0: [tapping, free], [fall]: [falling, once(0)], [fall + 14]: [sitting, free], [CARES]: [cares, free] } as const;
  const layers = going({ 0: {}, [fall]: {}, [fall + 6]: to, [CARES]: to }, acts, CARES + 1);
  return { layers: [{ show: { layers, scripts: { [CARES]: rest } } }], frames: 22, scripts: { 21: rest } };
}

/** What a girl dances with all the others, and her clip, which begins anew until the story calls her back. */
function waltzes(girl: Girl, dancing: string, frames: number, whole: string, place: Place): Symbols {
  const { steps, over } = waltz(BUILD, place);
  return {
    [dancing]: acted(() => [{ show: { layers: body(girl, dance(girl, steps, { mouth: 'open' })) } }], { frames }),
    [whole]: { layers: [{ show: over(SHADOW, dancing) }], frames: 40 },
  };
}

/** Sitting there, she looks kindly at Tamsy. */
const cares = (girl: Girl, eyes: string): ClipForm =>
  acted(() => {
    const turned: Stance = { ...seated, head: { rotation: -6, x: -2 } };
    return [
      { ...SHADOW, x: 12, scaleX: 0.5 },
      ...body(
        girl,
        dance(girl, { 0: turned, 20: { ...turned, head: { rotation: -8, x: -2, y: 1 } }, 40: turned }, { eyes, mouth: 'smile' }),
      ),
    ];
  });

export const group: Symbols = {
  vinatapping: taps('mia', 9),
  J_normaltapping: taps('jasmine', 10),
  L_normaltapping: taps('laila', 13),

  J_normalfalldown: falls('jasmine', 'jaseye01_left', 15),
  J_normalfallqwqw: sits('jasmine', 'jaseye01_left'),
  L_normaltappingcopy: falls('laila', 'laylaeye', 14),
  L_normaltappingcopy3: sits('laila', 'laylaeye'),

  // Mia taps her way to the window, all by herself in the end.
  gfggfghhhrs: {
    layers: [
      {
        show: {
          layers: going({ 0: {}, 66: PLACE3, 75: PLACE3 }, { 0: ['vinatapping', free], 66: closes }, 75),
        },
      },
    ],
    frames: 25,
    scripts: { 24: rounds('loopCntM', 3, tells('tapDoneM')) },
  },
  // Jasmine, and Laila.
  hgtrtrt: tapsAndFalls('J_normaltapping', 'J_normalfalldown', 'J_normalfallqwqw', cares('jasmine', 'jaseye01_left'), { x: -30, y: -4 }, 5),
  vvdgrrhh: tapsAndFalls(
    'L_normaltapping',
    'L_normaltappingcopy',
    'L_normaltappingcopy3',
    cares('laila', 'laylaeyet'),
    { x: -36, y: -8 },
    4,
  ),

  ...waltzes('mia', 'vinatappingcopy2', 9, 'gfggfghhhrscopy', { place: 3, way: PLACE3 }),
  ...waltzes('jasmine', 'J_normaltappingcopy', 10, 'hgtrtrtcopy', { place: 1, way: { x: -44, y: 4 }, isMirrored: true }),
  ...waltzes('laila', 'L_normaltappingcopy2', 13, 'vvdgrrhhcopy', { place: 0, way: { x: -18, y: 12 }, isMirrored: true }),
};
