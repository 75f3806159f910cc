// The controller's state: one record, whose start and reset values stand in one table. Frame scripts use a few of its values too.
import { Clip } from '../engine/clip';

type Part = Clip | undefined;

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

  // A hint bubble is asked for: in level 1 the heroine's, in the later ones hers, the mom's, Mia's, the teacher's, Laila's, Jasmine's.
  showBubble: false,
  showBubbleH: false,
  showBubbleM: false,
  showBubbleN: false,
  showBubbleT: false,
  showBubbleL: false,
  showBubbleJ: false,
  // Ticks since then.
  hintCntH: 0,
  hintCntM: 0,
  hintCntN: 0,
  hintCntT: 0,
  hintCntJ: 0,
  hintCntL: 0,

  // A character waits calmly: the heroine of level 1, her of the later ones, the mom, Mia, Jasmine, Laila, the teacher.
  isWaiting: true,
  isWaitingH: false,
  isWaitingM: true,
  isWaitingN: true,
  isWaitingJ: true,
  isWaitingL: true,
  isWaitingT: true,
  // Ticks until she loses patience. In level 4, M is Mia's and N the mom's.
  responseTime: 0,
  responseTimeH: 0,
  responseTimeM: 0,
  responseTimeN: 0,
  responseTimeJ: 0,
  responseTimeL: 0,
  responseTimeT: 0,

  /** A laugh or clap is running, and for how long. */
  isHappy: false,
  happyCnt: 0,
  // Steps of the story that come after a time, and the ticks that they share.
  isCan1: false,
  isCan2: false,
  isCan3: false,
  isCan4: false,
  isCan5: false,
  isCan6: false,
  isCan7: false,
  loopCnt: 0,
  /** The breath before a level's first hint, and how long it has taken. */
  canShow: true,
  orderWait: 0,

  // Passes of a repeated animation: the heroine's, the mom's or Mia's, the teacher's, Laila's.
  loopCntH: 0,
  loopCntM: 0,
  loopCntT: 0,
  loopCntL: 0,

  /** What hangs on the pointer, and what it was taken from. */
  dragObject: undefined as Part,
  targetObject: undefined as Part,
  /** What the set-up of a level is naming. */
  tempObj: undefined as Part,
  /** The instance of the scene that stands for the heroine. */
  currentBaby: undefined as Part,

  /** Level 1: the letter or wrong thing that she is searching for. */
  goTo: '',
  // Level 1: what is not yet drawn of the letters and wrong things, the cheers, the words of praise and the mom's first tasks,
  // and the place in its pool of what was drawn last.
  balloonArray: [] as string[],
  b1: 0,
  babyArray: ['laugh_crown1', 'clap_crown', 'hurray_crown'],
  rB: 0,
  momArray: ['nice', 'good', 'superb'],
  rM: 0,
  randArray: [] as string[],
  randomCnt: 0,
  /** Level 1: letters placed, and the word of praise drawn. */
  balloonCnt: 0,
  expM: '',

  /** Level 2: the spot that is rubbed, its foam, and the spots done. */
  currentS: '',
  currentF: '',
  shampooCnt: 0,

  /** Level 3: the nails still to paint, those painted in this colour, and whether the brush is at work. */
  nailArray: [] as string[],
  nailCnt: 0,
  naild: false,
});

export const state = {
  ...reset(),

  // What a reset leaves alone.
  /** Every screen and level stands on it. */
  root: new Clip({ layers: [], frames: 1 }, 'Pirouella'),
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

  // What each level sets for itself.
  /** Levels 2 and 4: things may be picked up. */
  canPick: true,
  // The instances that stand for the other characters.
  currentMom: undefined as Part,
  currentTeacher: undefined as Part,
  currentMia: undefined as Part,
  currentJas: undefined as Part,
  currentLaila: undefined as Part,
  /** Level 1: the cheer drawn. */
  expB: '',
  /** Level 2: the spots to rub. */
  shampooArr: [] as string[],
  /** Level 3: the nail that is painted. */
  currentNail: undefined as Part,
};

/** The names of the values of that type. */
export type Names<T> = { [K in keyof typeof state]: (typeof state)[K] extends T ? K : never }[keyof typeof state];

export const resetScore = (): void => {
  Object.assign(state, reset());
};
