// They tap their toes across the floor, fall and laugh it off, and dance together.

import type { ByFrame, ClipForm, Layer, Play, Stop, Symbols } from '../../engine/symbol';
import { free, once, single } from '../../engine/symbol';
import { acted } from '../figure';
import { during, move } from '../motion';
import { rest } from '../press';
import { mirrored } from '../stances';
import { becomes, tells } from '../talk';
import type { Girl, Mouth } from './body';
import { body } from './body';
import type { Stance } from './dance';
import { dance } from './dance';

type Arms = 'first' | 'second';
/** Between two taps, with her hands before her or her arms open. */
const ready = (arms: Arms): Stance => ({ body: { y: 2 }, left: arms, right: arms });

/** One foot taps its toes before her, and then the other; an open arm swings up against it. */
function taps(girl: Girl, frames: number, arms: Arms): ClipForm {
  const last = frames - 1;
  const tap: Stance = {
    body: { x: -4, y: -5, rotation: -3 },
    head: { rotation: 5 },
    ...{ left: arms === 'second' ? 'high' : arms, right: arms },
    feet: { left: { point: 0.5 }, right: { x: 18, y: -15, point: 1 } },
  };
  const at = (share: number) => Math.round(last * share);
  const beats = { 0: ready(arms), [at(0.25)]: tap, [at(0.5)]: ready(arms), [at(0.75)]: mirrored(tap), [last]: ready(arms) };
  return acted(() => body(girl, dance(girl, beats)), { frames });
}

const seated: Stance = {
  body: { x: 12, y: 55, rotation: 4 },
  left: { x: 36, y: 48 },
  right: { x: 36, y: 50 },
  feet: { left: { x: -62, y: -14, point: 0.6 }, right: { x: -72, y: 2, point: 0.6 } },
};
/** From Mia's place in the class to the one at the window, where her toes take her. */
const PLACE3 = { x: 138.3, y: 18 };
const SHADOW: Layer = { show: 'shadow000', y: 139.35, scaleX: 0.4, scaleY: 0.36 };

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

/** A figure of its own for a few frames of a longer dance, with open eyes. */
const phrase = (girl: Girl, stances: ByFrame<Stance>, mouth: Mouth = 'smile') =>
  [acted(() => body(girl, dance(girl, stances, { mouth })), {}), once(0)] as const;

/** From the taps to her usual stance, so that the next clip goes on from there. */
const closes = (girl: Girl, arms: Arms, frames: number) => phrase(girl, { 0: ready(arms), [frames]: {} });

/** A leap to the side, one foot under her and the other stretched ahead. */
const leaps = (girl: Girl, ahead: -1 | 1) => {
  const leap: Stance = {
    body: { y: -30, rotation: 6 },
    head: { rotation: -4 },
    ...{ left: 'high', right: 'second' },
    feet: { left: { x: 10, y: -42, point: 1 }, right: { x: 58, y: -54, point: 1 } },
  };
  const lands: Stance = { body: { y: 9, rotation: 2 }, head: { y: 3 }, left: 'second', right: 'second', feet: { left: { point: 0.4 } } };
  const side = (stance: Stance) => (ahead > 0 ? stance : mirrored(stance));
  return phrase(
    girl,
    { 0: {}, 4: { body: { y: 8 }, head: { y: 2 }, left: 'first', right: 'first' }, 10: side(leap), 15: side(lands), 20: ready('second') },
    'open',
  );
};

const FALL = 10;
const tapsAndFalls = (tapping: string, falling: string, sitting: string, to: Stop): ClipForm => ({
  layers: [
    ...going({ 0: {}, [FALL]: to }, { 0: [tapping, free] }, FALL),
    ...move(
      [
        { show: falling, play: during(FALL, 20, once(0)) },
        { show: sitting, play: during(21, 21, free) },
      ],
      [0, 0],
      { 0: to },
    ),
  ],
  frames: 22,
  scripts: { 21: rest },
});

/** She leaps across the floor and taps her way back, in time for frame `home`. */
const across = (girl: Girl, tapping: string, to: Stop, home: number): ClipForm => ({
  layers: going(
    { 0: {}, 4: {}, 15: to, 20: to, [home + 3]: {} },
    { 0: leaps(girl, to.x! > 0 ? 1 : -1), 20: [tapping, free], [home]: closes(girl, 'second', 39 - home) },
    40,
  ),
  frames: 40,
  scripts: { 39: becomes('normal') },
});

export const group: Symbols = {
  vinatapping: taps('mia', 9, 'first'),
  vinatappingcopy2: taps('mia', 9, 'second'),
  J_normaltapping: taps('jasmine', 10, 'first'),
  J_normaltappingcopy: taps('jasmine', 10, 'second'),
  L_normaltapping: taps('laila', 13, 'first'),
  L_normaltappingcopy2: taps('laila', 13, 'second'),

  J_normalfalldown: falls('jasmine', 'jaseye01_left', 15),
  J_normalfallqwqw: sits('jasmine', 'jaseye01_left'),
  L_normaltappingcopy: falls('laila', 'laylaeye', 14),
  L_normaltappingcopy3: sits('laila', 'laylaeye'),

  gfggfghhhrs: {
    layers: going({ 0: {}, 21: PLACE3 }, { 0: ['vinatapping', free], 18: closes('mia', 'first', 6) }, 25),
    frames: 25,
    scripts: { 24: tells('tapDoneM') },
  },
  hgtrtrt: tapsAndFalls('J_normaltapping', 'J_normalfalldown', 'J_normalfallqwqw', { x: -30, y: -4 }),
  vvdgrrhh: tapsAndFalls('L_normaltapping', 'L_normaltappingcopy', 'L_normaltappingcopy3', { x: -36, y: -8 }),

  gfggfghhhrscopy: across('mia', 'vinatappingcopy2', PLACE3, 33),
  hgtrtrtcopy: across('jasmine', 'J_normaltappingcopy', { x: -110, y: 0 }, 35),
  vvdgrrhhcopy: across('laila', 'L_normaltappingcopy2', { x: -100, y: -8 }, 33),
};
