// Level 1: what she finds in the water for the word on the wall. Right letters she shows, wrong things she throws back.
import type { ByFrame, ClipForm, Layer, Stop, Symbols } from '../../engine/symbol';
import { free, once, rect, single } from '../../engine/symbol';
import { playSound, sounds, stopSound } from '../../story/sounds';
import type { Hand } from '../arms';
import { during } from '../motion';
import { pose } from '../pose';
import { tells } from '../talk';
import type { Reach } from './arms';
import { shows, side } from './arms';
import type { Eyes, Look } from './body';
import { body } from './body';
import { moods } from './moods';
import { balance, bent, bentHead, dipped } from './searching';
import { says } from './talk';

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

/** The wrong things: her hand with the thing, how she finds it, the thing as it flies, and the sentence in which she refuses it. */
const WRONG: readonly (readonly [hand: number, found: string, thrown: string, sentence: number])[] = [
  [0, 'bodyBabyremovesgreenleaveswrong', 'FDFcopy', 3],
  [2, 'bodyBabyremovesgreenleaveswrongM', 'FDFcopy2', 10],
  [6, 'bodyBabywrongsmileyface', 'FDF', 11],
];

/** The balloons in her hand: O, A, M, B, L, E, the smiley, R, I, N. */
const BALLOONS = [
  ...['sadcxccopy2dfgfd', 'sadcxccopy2hjkhj', 'sadcxccopy2ukhj', 'sadcxccopy2frdrtd', 'sadcxccopy2cvghh'],
  ...['sadcxccopy2zsase', 'sadcxccopy2eytui', 'sadcxccopy2llpo', 'sadcxccopy2mbvjh', 'sadcxccopy2ovxssc'],
];
const [palm, balloon, fingers] = pose('c_fingercopy_1') as [Layer, Layer, Layer];
const holding = (hand: number): Hand => ['c_fingercopy_1', hand];

// Until frame 41 all finds are alike: she ducks for it, up it pops, and she looks at it and then at the wall.
const findsEyes: ByFrame<Eyes> = {
  0: ['Eyefrontblinkdown', once(0)],
  10: ['Eyefrontblinkcoin', once(7)],
  18: ['Eyefrontblinkcoin', single(0)],
  24: ['Eyefrontblinkcoin', once(0)],
  32: ['EyefrontblinkGREEN', once(8)],
  41: ['EyefrontblinkGREEN', single(0)],
};
const findsMouth = { 0: 7, 24: 1 };
const findsWhole: ByFrame<Stop> = {
  0: { ease: -0.5 },
  5: { ...bent, ease: -0.3 },
  10: { x: -2, y: -16, rotation: -5, ease: -0.5 },
  18: { x: 0, y: 2, rotation: 0, ease: -0.5 },
  23: { y: 0 },
};
const findsHead: ByFrame<Stop> = {
  0: {},
  5: bentHead,
  10: { rotation: -6, ease: -0.5 },
  18: { rotation: 6 },
  25: { rotation: 5, ease: -0.5 },
  32: { rotation: 0 },
  41: { rotation: -4 },
};
/** The hand that finds it: the balloon hangs down from it until it is out of the water. */
const pulls: ByFrame<Reach> = {
  0: { ...side, bend: 70 },
  5: { ...dipped, bend: 70 },
  7: { x: 92, y: 50, bend: 10 },
  10: { x: 82, y: -12, bend: 58, ease: -0.5 },
  18: { ...shows, y: 37 },
  23: shows,
};
const balances: ByFrame<Reach> = { 0: side, 5: balance, 10: { x: 86, y: 6, bend: -10 }, 17: balance, 26: side };
const pullSounds = {
  0: () => {
    sounds.SOUND_PULLOUT = playSound('pullOutThing', true);
  },
  10: () => stopSound(sounds.SOUND_PULLOUT),
};

const splash = (x: number, from: number): Layer => ({
  ...{ show: 'mc_watersplash', x, y: 66, scaleX: 1.5, scaleY: 1.5 },
  play: during(from, from + 9, once(0)),
});

/** She is proud of it, and points to the wall: there it belongs. */
const right = (hand: number): ClipForm => ({
  layers: [
    ...body('tub-crowned', {
      eyes: {
        ...findsEyes,
        55: ['EyefrontblinkGREEN', once(0)],
        64: ['Eyefrontblinkcoin', once(8)],
        72: ['Eyefrontblinkcoin', single(0)],
        80: ['Eyefrontblinkcoin', once(0)],
        89: ['EyefrontblinkGREEN', single(0)],
        112: ['EyefrontblinkGREEN', once(0)],
        120: 'Eyefrontblink',
      },
      mouth: { ...findsMouth, 89: 7, 112: 1 },
      motion: {
        whole: { ...findsWhole, 80: { ease: -0.5 }, 89: { rotation: -4 }, 111: { ease: -0.5 }, 120: { rotation: 0 } },
        head: {
          ...findsHead,
          55: { ease: -0.5 },
          64: { rotation: 0 },
          72: { rotation: 6 },
          80: { ease: -0.5 },
          89: { rotation: -5 },
          112: { ease: -0.5 },
          120: { rotation: 0 },
        },
      },
      arms: {
        right: {
          reach: { ...pulls, 64: shows, 72: { ...shows, y: 24, bend: 16 }, 80: { ...shows, y: 24, bend: 16 }, 89: shows },
          hand: holding(hand),
        },
        left: {
          reach: {
            ...balances,
            80: { ...side, ease: -0.5 },
            89: { x: 84, y: 22 },
            97: { x: 84, y: 22, ease: -0.5 },
            101: { x: 97, y: 20 },
            104: { x: 86, y: 22, ease: -0.5 },
            108: { x: 97, y: 20 },
            112: { x: 97, y: 20, ease: -0.5 },
            120: side,
          },
          hand: { 0: 3, 18: 0, 89: 11, 116: 0 },
        },
      },
    }),
    splash(126, 5),
  ],
  scripts: { ...pullSounds, 120: tells('rightObjPick') },
});

/** She shakes her head, waves it off, and flings it back with a laugh. */
const wrong = (hand: number, thrown: string, sentence: number): ClipForm => ({
  layers: [
    ...body('tub-crowned', {
      eyes: {
        ...findsEyes,
        52: ['EyefrontblinkGREEN', once(0)],
        61: ['Eyefrontblink', once(8)],
        69: ['Eyefrontblink', single(0)],
      },
      mouth: { ...findsMouth, 61: 'no', 76: 1, 84: 7 },
      motion: {
        whole: { ...findsWhole, 76: { ease: -0.5 }, 84: { rotation: -6, ease: -0.5 }, 89: { rotation: 5 }, 97: { rotation: 2 } },
        head: {
          ...findsHead,
          52: { ease: -0.5 },
          61: { rotation: 0, ease: -0.5 },
          65: { rotation: -6, x: -3, ease: -0.5 },
          69: { rotation: 6, x: 3, ease: -0.5 },
          73: { rotation: -6, x: -3, ease: -0.5 },
          77: { rotation: 4, x: 2, ease: -0.5 },
          82: { rotation: 0, x: 0 },
          89: { rotation: 5 },
        },
      },
      arms: {
        right: {
          reach: {
            ...pulls,
            76: { ...shows, ease: -0.5 },
            84: { x: 84, y: -12, bend: 62, ease: -0.7 },
            89: { x: 96, y: 22 },
            97: { x: 96, y: 30 },
          },
          hand: { 0: holding(hand), 89: 2 },
        },
        left: {
          reach: {
            ...balances,
            51: { ...side, ease: -0.5 },
            61: { x: 82, y: 2, ease: -0.5 },
            65: { x: 74, y: -4, bend: 20, ease: -0.5 },
            69: { x: 90, y: 4, bend: -10, ease: -0.5 },
            73: { x: 74, y: -4, bend: 20, ease: -0.5 },
            77: { x: 90, y: 4, bend: -10, ease: -0.5 },
            84: { x: 88, y: 20 },
          },
          hand: { 0: 3, 18: 0, 61: 10 },
        },
      },
    }),
    splash(126, 5),
    {
      ...{ show: thrown, scaleX: 1.8, scaleY: 1.8 },
      play: during(89, 97, free),
      // It sinks into the water, not before it.
      mask: rect(0, -200, 400, 282),
      motion: {
        89: { x: 136, y: -20, rotation: 25 },
        91: { x: 160, y: -10, rotation: 60, ease: -0.5 },
        94: { x: 178, y: 150, rotation: 115 },
      },
    },
    splash(176, 92),
    says(sentence, [55, 60, 79, 84]),
  ],
  scripts: {
    ...pullSounds,
    61: () => {
      sounds.noSND = playSound('noSound');
    },
    79: () => stopSound(sounds.noSND),
    89: () => {
      sounds.SplashSND = playSound('SplashSound');
    },
    97: (clip) => {
      stopSound(sounds.SplashSND);
      tells('wrongObjDrop')(clip);
    },
  },
});

/** She holds the letter up until the player takes it, and lifts it a little with each breath. */
const waiting = (hand: number, mood: Look, half: number): ClipForm => {
  const reach: ByFrame<Reach> = { 0: { ...shows, ease: -0.5 }, [half]: { ...shows, y: 29, bend: 15, ease: -0.5 }, [2 * half]: shows };
  return { layers: body('tub-crowned', { ...mood, arms: { right: { reach, hand: holding(hand) } } }) };
};

export const letters: Symbols = {
  c_fingercopy_1: {
    layers: [palm, ...BALLOONS.map((show, hand): Layer => ({ ...balloon, show, play: during(hand, hand, free) })), fingers],
    scripts: { 0: (clip) => clip.stop() },
  },
  FDF: { layers: [{ show: 'dsdswdwcopyxcbnm' }] },
  FDFcopy: { layers: [{ show: 'Symbol178' }] },
  FDFcopy2: { layers: [{ show: 'dsdswdwcopyp' }] },
  ...Object.fromEntries(
    LETTERS.flatMap(([hand, found, normal, tense, sob]) => [
      [found, right(hand)],
      [normal, waiting(hand, moods.normal, 12)],
      [tense, waiting(hand, moods.tense, 12)],
      [sob, waiting(hand, moods.sob, 9)],
    ]),
  ),
  ...Object.fromEntries(WRONG.map(([hand, found, thrown, sentence]) => [found, wrong(hand, thrown, sentence)])),
};
