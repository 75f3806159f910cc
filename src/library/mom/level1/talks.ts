// Level 1: her talks. She gestures while the bubble shows what she says, plays the talking stretch again, and tells the story.
import type { ByFrame, ClipForm, Layer, Script, Stop, Symbols } from '../../../engine/symbol';
import { free } from '../../../engine/symbol';
import { state } from '../../../story/state';
import type { Arm, Reach, Side } from '../../figure/arms';
import { during, later } from '../../motion';
import { becomes, repeat, silences, tells } from '../../scripts';
import type { Times } from '../../talk';
import { bubble } from '../../talk';
import type { Mouth } from '../body';
import { lap, seated } from '../body';
import { hands } from '../parts';

/** The tip of her bubble's tail, beside her head. */
const TAIL = { x: 79, y: -118, scaleX: 0.8, scaleY: 0.8 };
export const says = (sentence: number, times: Times): Layer => bubble('texbmom', TAIL, sentence, times);

export const again = (from: string, times: number, then?: Script): Script => repeat('loopCntM', from, times, then);

/** What an arm does: where the wrist is, by frames from the start of the gesture. Then the hand goes back to her lap. */
type Beats = { readonly hand: number; readonly reach: ByFrame<Reach> };
type Gesture = { readonly [side in Side]?: Beats };
const BACK = 37;

const offers: Beats = {
  hand: hands.open,
  reach: {
    8: { x: 108, y: 52, bend: -30 },
    15: { x: 118, y: 60, bend: -44 },
    22: { x: 110, y: 50, bend: -30 },
    28: { x: 114, y: 56, bend: -36 },
  },
};
const folded: Beats = {
  hand: hands.edge,
  reach: {
    8: { x: 12, y: 40, aim: 164 },
    15: { x: 12, y: 33, aim: 160 },
    22: { x: 12, y: 40, aim: 164 },
    28: { x: 12, y: 36, aim: 162 },
  },
};
const gestures = {
  /** Holds out an open hand. */
  offer: { right: offers },
  /** Opens both arms. */
  welcome: {
    right: offers,
    left: { ...offers, reach: { 9: { x: 100, y: 62, bend: -30 }, 16: { x: 106, y: 68, bend: -40 }, 28: { x: 100, y: 62, bend: -30 } } },
  },
  /** Shows over to the tub and the wall behind it. */
  there: {
    right: {
      hand: hands.open,
      reach: { 9: { x: 150, y: 14, bend: -10 }, 14: { x: 142, y: 22 }, 19: { x: 152, y: 10, bend: -10 }, 28: { x: 148, y: 14 } },
    },
  },
  /** Folds her hands before her chest: I have something for you. */
  promise: { left: folded, right: folded },
  /** Lays her hand on her heart. */
  heart: {
    left: { hand: hands.rest, reach: { 9: { x: -6, y: 34, bend: 20 }, 18: { x: -8, y: 30, bend: 20 }, 28: { x: -6, y: 34, bend: 20 } } },
    right: offers,
  },
  /** Waves her hand. */
  wave: {
    right: {
      hand: hands.wave,
      reach: {
        8: { x: 98, y: -26, bend: -14 },
        13: { x: 104, y: -24, bend: 16 },
        18: { x: 98, y: -26, bend: -14 },
        23: { x: 104, y: -24, bend: 16 },
        28: { x: 98, y: -26, bend: -14 },
      },
    },
  },
} satisfies { [name: string]: Gesture };

function gesturing(side: Side, at: ByFrame<keyof typeof gestures>): Arm {
  const rest = lap[side];
  const reach: { [frame: number]: Reach } = { 0: rest };
  const hand: { [frame: number]: number } = { 0: hands.rest };
  for (const [frame, name] of Object.entries(at)) {
    const beats = (gestures[name] as Gesture)[side];
    if (!beats) continue;
    const start = Number(frame);
    Object.assign(reach, later(start, { 0: rest, ...beats.reach, [BACK]: rest }));
    hand[start + 4] = beats.hand;
    hand[start + BACK - 4] = hands.rest;
  }
  return { reach, hand };
}

/** She nods and leans towards her daughter with each gesture. */
const moving = (starts: readonly number[], beats: ByFrame<Stop>): ByFrame<Stop> =>
  Object.assign({ 0: {} }, ...starts.map((start) => later(start, beats)));
const NOD = {
  0: { rotation: 0, y: 0 },
  6: { rotation: 5, y: 2 },
  12: { rotation: -1, y: -1 },
  19: { rotation: 4, y: 2 },
  27: { rotation: 1, y: 0 },
  [BACK]: { rotation: 0 },
};
const LEAN = { 0: { rotation: 0 }, 10: { rotation: 3 }, 26: { rotation: 2.4 }, [BACK]: { rotation: 0 } };

/** One sentence or two: when her lips move, and from where she says it again. The second label of each tells that she is at it. */
const ONE = { mouth: { 0: 'talk', 56: 'said' }, labels: { startTalk: 5, b1: 6 } } as const;
const TWO = {
  mouth: { ...ONE.mouth, 69: 'talk', 127: 'smile' },
  labels: { ...ONE.labels, startTalk1: 74, b11: 75 },
} as const;

interface Talk {
  readonly says: readonly (readonly [sentence: number, times: Times])[];
  readonly gestures: ByFrame<keyof typeof gestures>;
  readonly mouth?: ByFrame<Mouth>;
  readonly crown?: true;
  readonly labels?: ClipForm['labels'];
  readonly scripts: ByFrame<Script>;
}

function talk({ says: sentences, gestures: at, mouth = ONE.mouth, crown, labels, scripts }: Talk, speak = says): ClipForm {
  const starts = Object.keys(at).map(Number);
  const figure = seated(
    {
      eyes: 'aside',
      mouth,
      motion: { head: moving(starts, NOD), whole: moving(starts, LEAN) },
      arms: { left: gesturing('left', at), right: gesturing('right', at) },
    },
    crown,
  );
  return { layers: [...figure, ...sentences.map(([sentence, times]) => speak(sentence, times))], ...(labels && { labels }), scripts };
}

const praise = (_: number, times: Times): Layer => ({
  ...bubble('texbmomcopy2', TAIL, 0, times),
  name: 'text_b',
  play: during(0, times[3], free),
});

const once: Times = [0, 5, 55, 60];
const first: Times = [0, 5, 60, 65];
const second: Times = [69, 74, 121, 128];

const heroine = () => state.currentStep?.child('baby2');

export const talks: Symbols = {
  // There is one more toy, and a gift for who finds it.
  momttalktotmz01: talk({
    says: [
      [0, first],
      [1, second],
    ],
    gestures: { 5: 'promise', 74: 'there' },
    ...TWO,
    scripts: {
      4: () => heroine()?.gotoAndStop('look_mom_ballToy1'),
      51: again('startTalk', 2),
      117: again('startTalk1', 3),
      128: tells('yesDear'),
    },
  }),
  // It is only a toy.
  momttalktotmz01copy: talk({
    says: [[2, first]],
    gestures: { 5: 'welcome' },
    ...ONE,
    scripts: {
      4: () => {
        const scare = heroine()?.currentLabel === 'got_lizard' ? heroine()?.child('b1') : undefined;
        if (scare?.currentLabel === 'endB') scare.child('b2')?.gotoAndStop('look_mom1');
      },
      51: again('startTalk', 1),
      65: tells('dntGetScared'),
    },
  }),
  // One more gift for the word,
  momttalktotmz01copy2: talk({
    says: [[3, once]],
    gestures: { 5: 'promise' },
    labels: { startTalk: 5, ba1: 6 },
    scripts: { 50: again('startTalk', 2, silences('TalkSND')), 64: becomes('complete_word') },
  }),
  // which has some gaps.
  momttalktotmz01copy3: talk({
    says: [[8, once]],
    gestures: { 5: 'there' },
    ...ONE,
    scripts: { 50: again('startTalk', 1), 64: tells('shallVPlay') },
  }),
  // A word of praise.
  momttalktotmz01copy4: talk({ says: [[0, once]], gestures: { 5: 'welcome' }, scripts: { 64: tells('tarifDone') } }, praise),
  // Great work.
  momttalktoNice: talk({
    says: [[5, [5, 10, 35, 40]]],
    gestures: { 6: 'welcome' },
    mouth: { 0: 'smile', 10: 'talk', 35: 'smile' },
    labels: { startTalk: 10, b1: 11 },
    scripts: { 34: again('startTalk', 1), 45: tells('niceBaby') },
  }),
  // Take your shower; I get your dress ready.
  momttalktoPLAY: talk({
    says: [
      [6, first],
      [7, second],
    ],
    gestures: { 5: 'offer', 74: 'wave' },
    ...TWO,
    scripts: { 50: again('startTalk', 1), 116: again('startTalk1', 2), 128: tells('iWlBBack') },
  }),
  // Do not be angry.
  momttalktotmz01copy5dd: talk({
    says: [[9, first]],
    gestures: { 5: 'heart' },
    crown: true,
    ...ONE,
    scripts: { 50: again('startTalk', 2), 65: tells('dntGetAngry') },
  }),
};
