// Level 1: how she stands beside the tub, and how she is carried into it.
import type { Layer, Symbols } from '../../../engine/symbol';
import { free } from '../../../engine/symbol';
import { states } from '../../figure/states';
import { during } from '../../motion';
import { pose } from '../../pose';
import { rest } from '../../scripts';
import { body } from '../body';
import { carried } from '../figures';
import { moods } from '../moods';

/**
 * The place in the list is the frame: normal is 0 and cry is 4. The row for cry names no body, and
 * the shadow's range of 0 to 3 below counts on exactly four rows before it.
 */
const waiting = states([
  ['normal', 'bodyBabynormal'],
  ['watch', 'bodyBabyhappy'],
  ['tense', 'bodyBabywatchtense'],
  ['sob', 'bodyBabysobbing'],
  ['cry'],
]);

/**
 * Taken by position: the first layer of the pose is the shadow, the second places her bodies.
 */
const [shadow, figure] = pose('Mc_Babystanding');

/** Drops on her legs: two spots on each. */
const [left, right] = pose('wet-heroine').filter(({ name }) => name === 'mc5' || name === 'mc6') as [Layer, Layer];
/**
 * The copies sit 50 higher. Each name differs, so one of the drops can be addressed alone.
 */
const wet: readonly Layer[] = [
  left,
  { ...right, name: 'mc6_2' },
  { ...left, show: 'water01copy', name: 'mc6', y: left.y! - 50 },
  { ...right, show: 'water01copy', name: 'mc6_1', y: right.y! - 50 },
];

/**
 * In the carried clip, a drop's name is moved to the outer layer, where it is found directly in
 * the clip. Frame 0 has her plain, frame 1 crowned and wet.
 */
export const standing: Symbols = {
  Mc_Babystanding: waiting.top([{ ...shadow!, play: during(0, 3, free) }, ...waiting.bodies(figure)]),
  MC_babytamsydragobjstep1: {
    frames: 2,
    layers: [
      { ...carried(body('bodyBabynormal', { mouth: 'laugh', motion: moods.normal.motion })), play: during(0, 0, free) },
      { ...carried(body('standing-crowned', { mouth: 'laugh' })), play: during(1, 1, free) },
      ...wet.map(({ name, ...drops }) => ({ ...carried([drops]), name: name!, play: during(1, 1, free) })),
    ],
    scripts: { 0: rest },
  },
};
