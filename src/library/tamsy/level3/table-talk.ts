// Level 3: at the dressing table she asks her dog whether it wants to dress up, too, agrees with it, and thanks her mom for the sandwich.
import type { ByFrame, ClipForm, Stop, Symbols } from '../../../engine/symbol';
import { once, single } from '../../../engine/symbol';
import type { Arm, Reach } from '../../figure/arms';
import { plays, tells } from '../../scripts';
import { bubble, sentences } from '../../talk';
import { hands } from '../arms';
import type { Eyes, Look } from '../body';
import { hush, repeat, speak } from '../talk';
import { lap, sitting } from '../wear';

/** Her bubble grows to the other side than the one she speaks to. */
const TAIL = { x: 110, y: -60 };

interface Speech {
  readonly sentence: number;
  /** Her eyes on the one she speaks to. */
  readonly eyes: Eyes;
  /** The frames from which to which she speaks, round after round, and the one on which she has turned back. */
  readonly times: readonly [from: number, to: number, last: number];
  readonly head: ByFrame<Stop>;
  readonly arms: Look['arms'];
}

function speech({ sentence, eyes, times: [from, to, last], head, arms }: Speech): Pick<ClipForm, 'layers' | 'labels'> {
  const turned = { rotation: -3, x: -3 };
  return {
    layers: [
      ...sitting('bun', {
        eyes: {
          0: ['ahead', once(0)],
          7: [eyes, once(8)],
          15: [eyes, single(0)],
          [to + 1]: [eyes, once(0)],
          [to + 9]: ['ahead', once(8)],
          [last]: ['ahead', single(0)],
        },
        mouth: { 0: 'smile', 9: 'laugh', [from]: 'talk', [to]: 'laugh', [last - 6]: 'smile' },
        motion: { whole: { 0: {}, 5: { rotation: 1 }, 13: turned, [to + 2]: turned, [last]: {} }, head },
        arms,
      }),
      bubble('texbtamsy2', TAIL, sentence, [from - 5, from, to + 1, to + 6]),
    ],
    labels: { startTalk: from, ba1: from + 1 },
  };
}

const CHAT = [15, 42, 58] as const;

/** An open hand, held out to the dog and turned up with each word. */
const offers: Reach = { x: 84, y: 50, bend: -18 };
const toDog: Arm = {
  reach: {
    0: lap,
    4: lap,
    14: offers,
    21: { x: 90, y: 40, bend: -38 },
    28: offers,
    35: { x: 90, y: 40, bend: -38 },
    42: offers,
    47: offers,
    57: lap,
  },
  hand: { 0: hands.rest, 8: hands.open, 54: hands.rest },
};
/** The other hand shows her own necklace. */
const mine: Reach = { x: 17, y: 58, bend: 46 };
const onHerself: Arm = {
  reach: { 0: lap, 6: lap, 15: mine, 28: { ...mine, y: 54 }, 42: mine, 46: mine, 56: lap },
  hand: { 0: hands.rest, 10: hands.flat, 52: hands.rest },
};

/** Her hands fly up to her cheeks. */
const cheek: Reach = { x: 62, y: 16, bend: 24 };
const marvels: Arm = {
  reach: { 0: lap, 3: { ...lap, y: 92 }, 13: { ...cheek, y: 8 }, 15: cheek, 28: { x: 66, y: 12, bend: 18 }, 42: cheek, 46: cheek, 57: lap },
  hand: { 0: hands.rest, 7: hands.open, 53: hands.rest },
};

const lifted: Reach = { x: 78, y: 22, bend: -12 };
const agrees: Arm = {
  reach: { 0: lap, 4: lap, 15: lifted, 20: lifted, 26: { x: 82, y: 16, bend: 12 }, 32: lifted, 36: lifted, 46: lap },
  hand: { 0: hands.rest, 8: hands.open, 43: hands.rest },
};

export const tableTalk: Symbols = {
  texbtamsy2: sentences(['speech-dress-up-too', 'speech-okay', 'speech-wow-sandwich']),

  bodyBabyYoualsowant: {
    ...speech({
      sentence: 0,
      eyes: 'left',
      times: CHAT,
      head: {
        0: {},
        7: { y: 3 },
        15: { rotation: -6 },
        21: { rotation: -9, y: 2 },
        28: { rotation: -4 },
        35: { rotation: -9, y: 2 },
        42: { rotation: -6 },
        46: { rotation: -6 },
        58: {},
      },
      arms: { left: toDog, right: onHerself },
    }),
    scripts: { 14: speak, 42: repeat('startTalk', 4, hush), 58: tells('uWantDress') },
  },
  bodyBabyYoualsowantcopy: {
    ...speech({
      sentence: 2,
      eyes: 'upLeft',
      times: CHAT,
      head: {
        0: {},
        5: { y: 4 },
        13: { rotation: -5, y: -5 },
        21: { rotation: -1, y: -3 },
        28: { rotation: -7, y: -4 },
        35: { rotation: -1, y: -3 },
        42: { rotation: -5, y: -4 },
        46: { rotation: -5, y: -4 },
        58: {},
      },
      arms: { left: marvels, right: marvels },
    }),
    scripts: { 14: speak, 42: repeat('startTalk', 5, hush), 58: tells('wowMom') },
  },
  bodyBabyok: {
    ...speech({
      sentence: 1,
      eyes: 'left',
      times: [20, 32, 47],
      head: {
        0: {},
        8: { rotation: -4, y: -4 },
        14: { rotation: -4, y: 6 },
        20: { rotation: -4, y: -2 },
        26: { rotation: -4, y: 5 },
        32: { rotation: -4, y: -2 },
        36: { rotation: -4 },
        47: {},
      },
      arms: { left: agrees },
    }),
    scripts: { 16: plays('okSound'), 32: repeat('startTalk', 5), 47: tells('saidOK') },
  },
};
