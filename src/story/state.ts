// The controller's state: one record, whose start and reset values stand in one table. Frame scripts use a few of its values too.
import { Clip } from '../engine/clip';
import type { ClipForm } from '../engine/symbol';

type Part = Clip | undefined;

/** The empty clip on which every screen and level stands. */
export const Pirouella: ClipForm = { layers: [], frames: 1 };

/** What a level starts with, and the title screen too. */
const reset = () => ({
  /** The level has ended: it thinks no further. */
  endGame: false,
  /** The level-up panel is shown. */
  levelupDone: false,
  /** The title's settings fan is open. */
  setting_open: false,

  /** The hint code of the open task; empty when there is none. */
  nextAction: '',

  // Marks of the characters: H is the heroine, M the mom (in level 4 Mia), N the mom of level 4, T the teacher, J Jasmine, L Laila.
  // Her hint bubble is asked for, and how many ticks ago.
  showBubbleH: false,
  showBubbleM: false,
  showBubbleN: false,
  showBubbleT: false,
  showBubbleJ: false,
  showBubbleL: false,
  hintCntH: 0,
  hintCntM: 0,
  hintCntN: 0,
  hintCntT: 0,
  hintCntJ: 0,
  hintCntL: 0,
  // She has no wish of her own and waits calmly, or how long she has waited for the player.
  isWaitingH: true,
  isWaitingM: true,
  isWaitingN: true,
  isWaitingT: true,
  isWaitingJ: true,
  isWaitingL: true,
  responseTimeH: 0,
  responseTimeM: 0,
  responseTimeN: 0,
  responseTimeT: 0,
  responseTimeJ: 0,
  responseTimeL: 0,

  // Passes of a repeated animation: the heroine's, the mom's or Mia's, the teacher's, Laila's.
  loopCntH: 0,
  loopCntM: 0,
  loopCntT: 0,
  loopCntL: 0,

  /** What hangs on the pointer. */
  dragObject: undefined as Part,
  /** The instance of the scene that stands for the heroine. */
  currentBaby: undefined as Part,

  /** Level 1: what she will find in the water. */
  goTo: '',
  // Level 1: the mom's first wishes, the letters and wrong things, the cheers and the words of praise that are not drawn yet.
  randArray: [] as string[],
  balloonArray: [] as string[],
  babyArray: ['laugh_crown1', 'clap_crown', 'hurray_crown'],
  momArray: ['nice', 'good', 'superb'],
  /** Level 1: the letter drawn, by its place in the pool, the letters placed, and the word of praise drawn. */
  b1: 0,
  balloonCnt: 0,
  expM: '',
});

export const state = {
  ...reset(),

  // What a reset leaves alone.
  root: new Clip(Pirouella, 'Pirouella'),
  // The screens, while they are shown.
  welcome: undefined as Part,
  instruction: undefined as Part,
  creditScreen: undefined as Part,
  tutorial: undefined as Part,
  levelUp: undefined as Part,
  youWin: undefined as Part,
  // The levels, and the one that is open.
  step1: undefined as Part,
  step2: undefined as Part,
  step3: undefined as Part,
  step4: undefined as Part,
  currentStep: undefined as Part,
  /** The pointer hand follows the pointer on desktop. */
  showHand: true,
  /** The level starts again, and its music too. */
  isReplayCalled: false,

  // The instances that stand for the other characters.
  currentMom: undefined as Part,
  currentTeacher: undefined as Part,
  currentMia: undefined as Part,
  currentJas: undefined as Part,
  currentLaila: undefined as Part,
};

/** The names of the values of that type. */
export type Names<T> = { [K in keyof typeof state]: (typeof state)[K] extends T ? K : never }[keyof typeof state];

export const resetScore = (): void => {
  Object.assign(state, reset());
};
