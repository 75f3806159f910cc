// Level 1: what she finds in the water for the word on the wall. Right letters she shows, wrong things she throws back.
import type { ByFrame, ClipForm, Layer, Stop, Symbols } from '../../../engine/symbol';
import { free, once, rect, single } from '../../../engine/symbol';
import type { Hand, Reach } from '../../figure/arms';
import type { Led } from '../../motion';
import { during } from '../../motion';
import { pose } from '../../pose';
import { plays, silences, tells } from '../../scripts';
import { hands, shows, side } from '../arms';
import type { Look, Mouth } from '../body';
import { body } from '../body';
import { moods, sway } from '../moods';
import { isOut, pull, tugs } from '../pull';
import { refuses } from '../talk';
import { treasure } from './finds';

/** The right letters: her hand with the letter, how she finds it, and how she waits with it in each mood. */
const LETTERS: readonly (readonly [hand: number, found: string, normal: string, tense: string, sob: string])[] = [
  [3, 'bodyBabyremovesgreenleavesrightR', 'bodyBabyremovesgreenleaves_Normal', 'bodyBabyBtense', 'bodyBabyBsobbing'],
  [1, 'bodyBabyremovesgreenleavesright', 'bodyBabyanormal', 'bodyBabyatense', 'bodyBabyasobbing'],
  [4, 'bodyBabyremovesgreenleavesrightE', 'bodyBabyLnormal', 'bodyBabyLtense', 'bodyBabyLsobbing'],
  [5, 'bodyBabyremovesgreenleavesrightN', 'bodyBabyEnormal', 'bodyBabyEtense', 'bodyBabyEsobbing'],
  [7, 'bodyBabyremovesgreenleavesrightr1', 'bodyBabyRnormal', 'bodyBabyRtense', 'bodyBabyRsobbing'],
  [8, 'bodyBabyremovesgreenleavesrightI', 'bodyBabyInormalcopy', 'bodyBabyItense', 'bodyBabyIsobbing'],
  [9, 'bodyBabyremovesgreenleavesrightN_1', 'bodyBabyNnormal', 'bodyBabyNtense', 'bodyBabyNsobbing'],
];

/** The wrong things: her hand with the thing, how she finds it, and the thing as it flies. */
const WRONG: readonly (readonly [hand: number, found: string, thrown: string])[] = [
  [0, 'bodyBabyremovesgreenleaveswrong', 'FDFcopy'],
  [2, 'bodyBabyremovesgreenleaveswrongM', 'FDFcopy2'],
  [6, 'bodyBabywrongsmileyface', 'FDF'],
];

/** The balloons in her hand: O, A, M, B, L, E, the smiley, R, I, N. */
const BALLOONS = [
  'sadcxccopy2dfgfd',
  'sadcxccopy2hjkhj',
  'sadcxccopy2ukhj',
  'sadcxccopy2frdrtd',
  'sadcxccopy2cvghh',
  'sadcxccopy2zsase',
  'sadcxccopy2eytui',
  'sadcxccopy2llpo',
  'sadcxccopy2mbvjh',
  'sadcxccopy2ovxssc',
];
const [palm, balloon, fingers] = pose('c_fingercopy_1') as [Layer, Layer, Layer];
const holding = (hand: number): Hand => ['c_fingercopy_1', hand];

// When she has pulled it out, she looks at it and then at the wall. Until frame 41 all finds are alike.
const looks: ByFrame<Led> = {
  24: ['held', once(0)],
  32: ['left', once(8)],
  41: ['left', single(0)],
};
const smiles: ByFrame<Mouth> = { 24: 'smile' };
/** Held up high, it leans away from her face. */
const lifts: ByFrame<Reach> = { 9: { x: 95, y: 8, bend: 38, ease: 0.6 }, 13: { x: 96, y: 12, bend: 34 } };
const turns: ByFrame<Stop> = { 18: { rotation: 6, y: 0 }, 25: { rotation: 5 }, 32: { rotation: 0 }, 41: { rotation: -4 } };

/** She is proud of it, and points to the wall: there it belongs. */
const right = (hand: number): ClipForm => ({
  layers: [
    ...pull('tub-crowned', holding(hand), {
      eyes: {
        ...looks,
        55: ['left', once(0)],
        64: ['held', once(8)],
        72: ['held', single(0)],
        80: ['held', once(0)],
        89: ['left', single(0)],
        112: ['left', once(0)],
        120: 'ahead',
      },
      mouth: { ...smiles, 89: 'laugh', 112: 'smile' },
      whole: { 80: {}, 89: { rotation: -4 }, 111: { rotation: -4 }, 120: { rotation: 0 } },
      head: {
        ...turns,
        55: { rotation: -4 },
        64: { rotation: 0 },
        72: { rotation: 6 },
        80: { rotation: 6 },
        89: { rotation: -5 },
        112: { rotation: -5 },
        120: { rotation: 0 },
      },
      right: { ...lifts, 64: shows, 72: { ...shows, y: 24, bend: 16 }, 80: { ...shows, y: 24, bend: 16 }, 89: shows },
      left: {
        80: side,
        89: { x: 84, y: 22 },
        97: { x: 84, y: 22 },
        101: { x: 97, y: 20 },
        104: { x: 86, y: 22 },
        108: { x: 97, y: 20 },
        112: { x: 97, y: 20 },
        120: side,
      },
      hands: { left: { 89: hands.points, 116: hands.rest } },
    }),
    ...treasure,
  ],
  scripts: { 0: tugs(true), 10: isOut, 120: tells('rightObjPick') },
});

/** She shakes her head, waves it off, and flings it back with a laugh. */
const wrong = (hand: number, thrown: string): ClipForm => ({
  layers: [
    ...pull('tub-crowned', holding(hand), {
      eyes: {
        ...looks,
        52: ['left', once(0)],
        61: ['ahead', once(8)],
        69: ['ahead', single(0)],
      },
      mouth: { ...smiles, 61: 'no', 76: 'smile', 82: 'laugh' },
      whole: { 72: {}, 81: { rotation: -6 }, 86: { rotation: 5 }, 97: { rotation: 0 } },
      head: {
        ...turns,
        52: { rotation: -4 },
        61: { rotation: 0 },
        65: { rotation: -6, x: -3 },
        69: { rotation: 6, x: 3 },
        73: { rotation: -6, x: -3 },
        77: { rotation: 4, x: 2 },
        81: { rotation: 0, x: 0 },
        86: { rotation: 5 },
        97: { rotation: 0 },
      },
      right: {
        ...lifts,
        72: shows,
        81: { x: 84, y: -12, bend: 62, ease: -0.7 },
        86: { x: 96, y: 22 },
        90: { x: 96, y: 30 },
        97: side,
      },
      left: {
        51: side,
        61: { x: 82, y: 2 },
        65: { x: 74, y: -4, bend: 20 },
        69: { x: 90, y: 4, bend: -10 },
        73: { x: 74, y: -4, bend: 20 },
        77: { x: 90, y: 4, bend: -10 },
        84: { x: 88, y: 20 },
        90: { x: 88, y: 20 },
        97: side,
      },
      hands: { left: { 61: hands.stop, 95: hands.rest }, right: { 86: hands.spread, 95: hands.rest } },
    }),
    {
      show: thrown,
      scaleX: 1.8,
      scaleY: 1.8,
      play: during(86, 93, free),
      // It sinks into the water, not before it.
      mask: rect(0, -200, 400, 282),
      motion: {
        86: { x: 136, y: -20, rotation: 25 },
        87: { x: 154, y: -12, rotation: 50, ease: -0.5 },
        91: { x: 178, y: 150, rotation: 115 },
      },
    },
    { show: 'mc_watersplash', x: 176, y: 66, scaleX: 1.5, scaleY: 1.5, play: during(88, 97, once(0)) },
    ...refuses(thrown, [55, 60, 79, 84]),
  ],
  scripts: {
    0: tugs(true),
    10: isOut,
    61: plays('noSound', 'noSND'),
    79: silences('noSND'),
    89: plays('SplashSound', 'SplashSND'),
    97: silences('SplashSND', tells('wrongObjDrop')),
  },
});

/** She holds the letter up until the player takes it, and lifts it a little with each breath. */
const waiting = (hand: number, mood: Look, half: number): ClipForm => {
  const reach: ByFrame<Reach> = { 0: shows, [half]: { ...shows, y: 29, bend: 15 }, [2 * half]: shows };
  return { layers: body('tub-crowned', { ...mood, arms: { right: { reach, hand: holding(hand) } } }) };
};

export const letters: Symbols = {
  c_fingercopy_1: {
    layers: [palm, ...BALLOONS.map((show, hand): Layer => ({ ...balloon, show, play: during(hand, hand, free) })), fingers],
  },
  ...Object.fromEntries(
    LETTERS.flatMap(([hand, found, normal, tense, sob]) => [
      [found, right(hand)],
      [normal, waiting(hand, moods.normal, 12)],
      [tense, waiting(hand, moods.tense, 12)],
      [sob, waiting(hand, moods.sob, 9)],
    ]),
  ),
  // With the first letter of the word she sways a little faster.
  bodyBabyremovesgreenleaves_Normal: waiting(3, { ...moods.normal, motion: sway(11) }, 11),
  ...Object.fromEntries(WRONG.map(([hand, found, thrown]) => [found, wrong(hand, thrown)])),
};
