// What she says to the class, to the mom and to each child: a bubble, lips that move, and arms that lead.
import type { ByFrame, Layer, Script, Symbols } from '../../engine/symbol';
import { once } from '../../engine/symbol';
import { state } from '../../story/state';
import { acted } from '../figure/figure';
import { plays, repeat, tells } from '../scripts';
import type { Times } from '../talk';
import { bubble, sentences } from '../talk';
import type { Eyes, Mouth } from './body';
import { hands } from './body';
import type { Stance } from './dance';
import { dancing } from './dance';
import { before } from './lesson';

/** Beside her mouth; what she says lies up and to the left. */
const TAIL = { x: -78, y: -106, scaleX: -0.8, scaleY: 0.8 };

/** A frame of the bubble, when it grows, is full, shrinks and is gone, and from when to when her lips move. */
export type Sentence = readonly [says: number, times: Times, lips: readonly [number, number]];
type Whom = Extract<Eyes, string>;

/** She looks at one after the other, each from a frame on: her eyes turn behind closed lids. */
function gaze(turns: ByFrame<Whom>): ByFrame<Eyes> {
  const all = Object.entries(turns).map(([at, whom]) => [Number(at), whom] as const);
  return Object.assign(
    {},
    ...all.map(([at, whom], i) => (i ? { [at - 4]: [all[i - 1]![1], once(4)], [at]: [whom, once(8)], [at + 6]: whom } : { [at]: whom })),
  );
}

export const speaks = (said: readonly Sentence[]): ByFrame<Mouth> =>
  Object.assign({ 0: 'smile' }, ...said.map(([, , [from, to]]) => ({ [from]: 'talk', [to + 1]: 'smile' })));
export const bubbles = (said: readonly Sentence[]): Layer[] =>
  said.map(([sentence, times]) => bubble('texbteacher', TAIL, sentence, times));

interface Talk {
  readonly said: readonly Sentence[];
  readonly at: ByFrame<Whom>;
  readonly stances: ByFrame<Stance>;
  readonly mouth?: ByFrame<Mouth>;
  /** The hand with which she speaks; open if not given. */
  readonly hand?: number;
  readonly scripts: ByFrame<Script>;
  readonly labels?: { readonly [label: string]: number };
}

/** Her hands open before she speaks, and close when she is done. */
function talk({ said, at, stances, mouth = speaks(said), hand = hands.open, scripts, labels }: Talk) {
  const end = Math.max(...Object.keys(scripts).map(Number));
  const speaking = (hand: number) => ({ 0: hands.rest, 5: hand, [end - 6]: hands.rest });
  return acted(
    () => [...dancing(stances, { eyes: gaze(at), mouth, hands: { left: speaking(hands.open), right: speaking(hand) } }), ...bubbles(said)],
    { frames: end + 1, scripts, ...(labels && { labels }) },
  );
}

/** The times of a bubble that is full on frame 18, as her lips begin to move, and of one a little earlier. */
const FIRST = [13, 18, 49, 54] as const;
const EARLY = [10, 15, 49, 54] as const;
const SECOND = [59, 64, 103, 108] as const;
const LIPS = [18, 48] as const;

const again = { startTalk: 18, ba1: 19 };

const open: Stance = { head: { rotation: -3 }, left: 'offers', right: 'offers' };
const toMom: Stance = { body: { rotation: -1.5 }, head: { rotation: -4 }, left: 'offers' };
/** She bends down to Tamsy and holds out a hand. */
const toTamsy: Stance = { body: { x: -3, y: 4, rotation: -4 }, head: { rotation: -6, x: -2, y: 2 }, left: { x: 96, y: 14, bend: -34 } };
const touched: Stance = { head: { rotation: 5, y: -1 }, left: 'heart', right: 'heart' };
const toGirls: Stance = { body: { rotation: -2 }, head: { rotation: -5 }, left: 'offers', right: 'heart' };
/** She dances as she calls them; the arm at the bubble stays below it. */
const sways: Stance = { body: { x: -4, rotation: -2 }, head: { rotation: -5 }, left: 'second', right: 'high' };
const swaysBack: Stance = { body: { x: 4, rotation: 2 }, head: { rotation: 5 }, left: 'first', right: 'second' };
/** With the hand that is away from the bubble. */
const waving: Stance = { body: { rotation: -1 }, head: { rotation: -5 }, right: 'waving' };
const waved: Stance = { ...waving, head: { rotation: -2 }, right: 'waves' };
/** On its way up or down her hand passes beside her, and not before her face. */
const aside: Stance = { right: 'offers' };
/** She bends her knees, one foot behind the other, and her head. */
const curtsy: Stance = {
  body: { y: 13, rotation: -1 },
  head: { rotation: -5, y: 5 },
  left: { x: 92, y: 22, bend: -20 },
  right: { x: 92, y: 22, bend: -20 },
  feet: { right: { x: -20, y: -3, point: 0.5 } },
};
const scolds: Stance = { body: { rotation: -1.5 }, head: { rotation: -3 }, left: 'waist', right: { x: 78, y: -96, bend: 16 } };
/** One foot lifts off its toes and comes down on them. */
const tapping: Stance = { ...before, head: { rotation: -3 }, feet: { ...before.feet, right: { x: 4, y: -22, point: 1 } } };
const wags: Stance = { ...scolds, head: { rotation: 3 }, right: { x: 88, y: -92, bend: -24 } };

export const talks: Symbols = {
  texbteacher: sentences(
    [
      'speech-beautiful',
      'speech-dance-with-us',
      'speech-do-not-worry',
      'speech-friends',
      'speech-well-done',
      'speech-love-to-dance',
      'speech-all-together',
      'speech-tap-toes',
      null,
      'speech-danced-well',
      'speech-do-not-laugh',
      'speech-class-begins',
      'speech-good-morning-laila',
      'speech-follow-me',
      'speech-music',
      'speech-hello-mom',
    ],
    true,
  ),

  // The class begins.
  teachernormalOhsheiscutecopy: talk({
    said: [[11, FIRST, LIPS]],
    at: { 0: 'class', 10: 'mom', 34: 'tamsy', 60: 'class' },
    stances: {
      0: {},
      8: { body: { y: 3 }, left: 'low', right: 'low' },
      16: open,
      31: { ...open, head: { rotation: 4 } },
      46: open,
      67: {},
    },
    labels: again,
    scripts: { 48: repeat('loopCntT', 'startTalk', 2), 67: tells('letsStart') },
  }),
  // She waves to the mom, and curtsies.
  teachernormalOhsheiscutecopy4: talk({
    said: [[15, FIRST, LIPS]],
    at: { 0: 'mom' },
    stances: { 0: {}, 4: aside, 8: waved, 13: waving, 18: waved, 23: waving, 28: waved, 40: curtsy, 48: curtsy, 67: {} },
    scripts: { 17: plays('teacherHi'), 67: tells('teacherSaidHi') },
  }),
  // How cute she is! And does she want to dance?
  teachernormalOhsheiscute: talk({
    said: [
      [0, FIRST, LIPS],
      [1, SECOND, [67, 102]],
    ],
    at: { 0: 'mom', 59: 'tamsy', 113: 'class' },
    stances: {
      0: {},
      16: touched,
      32: { ...touched, head: { rotation: -4 } },
      49: touched,
      65: toTamsy,
      84: { ...toTamsy, left: 'offers' },
      103: toTamsy,
      119: {},
    },
    scripts: {
      18: plays('teacherHi'),
      67: () => state.currentStep?.child('baby2')?.gotoAndStop('look_teacher1'),
      119: tells('beginDance'),
    },
  }),
  // To Mia first, and then to all who love to dance
  teachernormalwelldone: talk({
    said: [
      [4, FIRST, [16, 59]],
      [5, SECOND, [70, 110]],
    ],
    at: { 0: 'mia', 62: 'tamsy', 113: 'class' },
    stances: {
      0: {},
      16: toGirls,
      34: { ...toGirls, head: { rotation: 2 }, left: 'beckons' },
      50: toGirls,
      68: touched,
      86: open,
      103: touched,
      119: {},
    },
    scripts: { 119: tells('wellDone') },
  }),
  // She waves to Laila at the door.
  teachernormalgoodm: talk({
    said: [[12, [11, 16, 56, 61], [16, 62]]],
    at: { 0: 'class', 8: 'laila', 66: 'class' },
    stances: { 0: {}, 4: aside, 8: waved, 14: waving, 20: waved, 26: waving, 32: waved, 38: aside, 44: toMom, 56: toMom, 73: {} },
    scripts: { 73: tells('gudMrngT') },
  }),
  // She shows how the arms go, and all shall do it too.
  teachernormalOhsheiscutecopy2: talk({
    said: [[13, [13, 18, 70, 75], [18, 69]]],
    at: { 0: 'class', 12: 'tamsy', 80: 'class' },
    stances: {
      0: {},
      10: { body: { y: 4 }, left: 'low', right: 'low' },
      24: { left: 'first', right: 'first', head: { rotation: -4 } },
      31: { left: 'second', right: 'second', head: { rotation: -4 } },
      38: { body: { y: -2 }, left: 'second', right: 'high', head: { rotation: -4, y: -2 } },
      54: { left: 'second', right: 'second', head: { rotation: -5 } },
      70: open,
      88: {},
    },
    scripts: { 88: tells('followMySteps') },
  }),
  // Let us dance to the music!
  teachernormalOhsheiscutecopy3: talk({
    said: [[14, FIRST, LIPS]],
    at: { 0: 'class', 10: 'tamsy', 60: 'class' },
    stances: { 0: {}, 6: { body: { y: 5 }, left: 'low', right: 'low' }, 10: aside, 16: sways, 31: swaysBack, 46: sways, 57: aside, 67: {} },
    labels: again,
    scripts: { 17: plays('letsGo'), 48: repeat('loopCntT', 'startTalk', 2), 67: tells('letsGrpDance') },
  }),

  // Come, dance with them: she beckons.
  teacherNevergiveup: talk({
    said: [[6, EARLY, LIPS]],
    at: { 0: 'mom', 10: 'tamsy', 57: 'mom' },
    stances: {
      0: {},
      16: toTamsy,
      24: { ...toTamsy, left: 'beckons', head: { rotation: -2 } },
      31: toTamsy,
      39: { ...toTamsy, left: 'beckons' },
      46: toTamsy,
      65: {},
    },
    labels: again,
    scripts: { 48: repeat('loopCntT', 'startTalk', 3), 65: tells('grpDance') },
  }),
  // How well you danced!
  teacher_udancesowell: talk({
    said: [[9, EARLY, LIPS]],
    at: { 0: 'mom', 10: 'tamsy', 57: 'mom' },
    stances: { 0: {}, 16: touched, 31: { ...toTamsy, right: 'heart' }, 46: touched, 65: {} },
    labels: again,
    scripts: { 48: repeat('loopCntT', 'startTalk', 3), 65: tells('danceWell') },
  }),
  // No, no: she wags a finger, not too sternly.
  teacher_nono: talk({
    said: [[10, EARLY, LIPS]],
    at: { 0: 'mom', 10: 'tamsy', 57: 'mom' },
    mouth: { 0: 'smile', 18: 'scolding', 49: 'smile' },
    hand: hands.finger,
    stances: { 0: {}, 5: aside, 10: scolds, 16: scolds, 22: wags, 27: scolds, 32: wags, 37: scolds, 49: scolds, 57: aside, 65: {} },
    scripts: {
      18: plays('teacherNoNo'),
      65: (clip) => {
        state.loopCntT = 0;
        tells('scoldHM')(clip);
      },
    },
  }),
  // Her hands are before her, and one foot taps as it is meant.
  teacher01tapthetoes: acted(
    () => [
      ...dancing(
        { 0: before, 10: { ...before, body: { y: -12 } }, 19: before, 24: tapping, 29: before, 34: tapping, 39: before, 56: {} },
        { eyes: { 0: 'class' }, mouth: { 0: 'cheerful', 19: 'talk', 53: 'cheerful' } },
      ),
      ...bubbles([[7, [14, 19, 52, 56], [19, 52]]]),
    ],
    { frames: 57, scripts: { 56: tells('saidTapToe') } },
  ),
};
