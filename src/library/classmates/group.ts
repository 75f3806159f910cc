// They tap their toes across the floor, fall and laugh it off, and dance together.
import type { ByFrame, ClipForm, Layer, Stop, Symbols } from '../../engine/symbol';
import { free, single, synched } from '../../engine/symbol';
import { during } from '../motion';
import { rest } from '../press';
import { becomes, tells } from '../talk';
import type { Girl } from './body';
import { acted, body } from './body';
import type { Stance } from './dance';
import { dance } from './dance';

/** One foot taps its toes before her, and then the other. */
function taps(girl: Girl, frames: number, arms: 'first' | 'second'): ClipForm {
  const last = frames - 1;
  const tap = (side: -1 | 1): Stance => ({
    body: { x: -3 * side, y: -4, rotation: -2 * side },
    head: { rotation: 4 * side },
    ...{ left: arms, right: arms },
    feet:
      side > 0
        ? { right: { x: 12, y: -12, point: 1 }, left: { point: 0.5 } }
        : { left: { x: -12, y: -12, point: 1 }, right: { point: 0.5 } },
  });
  const down: Stance = { body: { y: 2 }, left: arms, right: arms };
  return acted(
    () =>
      body(
        girl,
        dance(girl, {
          0: down,
          [Math.round(last / 4)]: tap(1),
          [Math.round(last / 2)]: down,
          [Math.round((last * 3) / 4)]: tap(-1),
          [last]: down,
        }),
      ),
    { frames },
  );
}

const seated: Stance = {
  body: { x: 12, y: 55, rotation: 4 },
  left: { x: 36, y: 48 },
  right: { x: 36, y: 50 },
  feet: { left: { x: -62, y: -14, point: 0.6 }, right: { x: -72, y: 2, point: 0.6 } },
};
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
            { 0: start, 6: thrown, 9: up, [frames - 1]: seated },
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

/** A girl and her shadow on their way over the floor. */
const going = (show: string, way: ByFrame<Stop>, play: Layer['play'] = free): Layer[] => [
  { ...SHADOW, play, motion: Object.fromEntries(Object.entries(way).map(([frame, { x = 0, y = 0 }]) => [frame, { x, y: y + SHADOW.y! }])) },
  { show, play, motion: way },
];

const FALL = 10;
const tapsAndFalls = (tapping: string, falling: string, sitting: string, to: Stop): ClipForm => ({
  layers: [
    ...going(tapping, { 0: { x: 0, y: 0 }, [FALL]: to }, during(0, FALL - 1, free)),
    { show: falling, ...to, play: during(FALL, 20, synched(0)) },
    { show: sitting, ...to, play: during(21, 21, free) },
  ],
  frames: 22,
  scripts: { 21: rest },
});

const across = (body: string, to: Stop): ClipForm => ({
  layers: going(body, { 0: { x: 0, y: 0 }, 19: to, 20: to, 39: { x: 0, y: 0 } }),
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
    layers: going('vinatapping', { 0: { x: 0, y: 0 }, 24: { x: 138.3, y: 18 } }),
    frames: 25,
    scripts: { 24: tells('tapDoneM') },
  },
  hgtrtrt: tapsAndFalls('J_normaltapping', 'J_normalfalldown', 'J_normalfallqwqw', { x: -30, y: -4 }),
  vvdgrrhh: tapsAndFalls('L_normaltapping', 'L_normaltappingcopy', 'L_normaltappingcopy3', { x: -36, y: -8 }),

  gfggfghhhrscopy: across('vinatappingcopy2', { x: 138.3, y: 18 }),
  hgtrtrtcopy: across('J_normaltappingcopy', { x: -110, y: 0 }),
  vvdgrrhhcopy: across('L_normaltappingcopy2', { x: -100, y: -22 }),
};
