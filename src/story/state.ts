// The controller's state: one record, whose start and reset values stand in one table. Frame scripts use a few of its values too.
import type { Clip } from '../engine/clip';

/** What every level starts with. */
const fresh = () => ({
  /** The level has ended: it thinks no further. */
  endGame: false,
  /** The level-up panel is shown. */
  levelupDone: false,
  /** The title's settings fan is open. */
  setting_open: false,

  /** The hint code of the open task; empty when there is none. */
  nextAction: '',

  // A character's hint bubble is asked for, and the ticks until it shows. In level 1 the heroine's request is `showBubble`.
  showBubble: false,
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

  // A character waits calmly; otherwise she grows impatient. In level 1 the heroine's flag is `isWaiting`.
  isWaiting: true,
  isWaitingH: false,
  isWaitingM: true,
  isWaitingN: true,
  isWaitingT: true,
  isWaitingJ: true,
  isWaitingL: true,

  // Ticks since a character's mood last changed. In level 1 the heroine's count is `responseTime`.
  responseTime: 0,
  responseTimeH: 0,
  responseTimeM: 0,
  responseTimeN: 0,
  responseTimeT: 0,
  responseTimeJ: 0,
  responseTimeL: 0,

  /** A laugh or clap runs, until the happy timer ends it. */
  isHappy: false,
  happyCnt: 0,

  // Steps of the story that follow after a time, and the count they share.
  isCan1: false,
  isCan2: false,
  isCan3: false,
  isCan4: false,
  isCan5: false,
  isCan6: false,
  isCan7: false,
  loopCnt: 0,

  /** The short wait before a level's first hint runs. */
  canShow: true,
  orderWait: 0,

  // Passes of a repeated animation: the heroine's, the mom's or Mia's, the teacher's, Laila's.
  loopCntH: 0,
  loopCntM: 0,
  loopCntT: 0,
  loopCntL: 0,

  /** What hangs on the pointer, and what it was taken from. */
  dragObject: undefined as Clip | undefined,
  targetObject: undefined as Clip | undefined,
  /** The instance of the heroine whose moods run. */
  currentBaby: undefined as Clip | undefined,

  /** Level 1: the letter or wrong thing that she is searching for. */
  goTo: '',
  /** Level 1: letter rounds still open, the one drawn, and the letters placed. */
  balloonArray: [] as string[],
  b1: 0,
  balloonCnt: 0,
  /** Level 1: cheers and words of praise not yet drawn, and those drawn. */
  babyArray: ['laugh_crown1', 'clap_crown', 'hurray_crown'],
  momArray: ['nice', 'good', 'superb'],
  rB: 0,
  rM: 0,
  expM: '',
  /** Level 1: the mom's first two tasks not yet drawn, and the draws made. */
  randArray: [] as string[],
  randomCnt: 0,

  /** Level 2: the spot being rubbed and its foam, and the spots done. */
  currentS: '',
  currentF: '',
  shampooCnt: 0,

  /** Level 3: nails still to paint, those painted in this colour, and whether a brush is at work. */
  nailArray: [] as string[],
  nailCnt: 0,
  naild: false,
});

export const state = {
  ...fresh(),

  // What a reset leaves alone.
  /** The level scene on the stage. */
  currentStep: undefined as Clip | undefined,
  /** The pointer hand follows the pointer on desktop. */
  showHand: true,
  /** The level starts by the replay button, and its music anew. */
  isReplayCalled: false,
  /** Things may be picked and tapped in levels 2 and 4. */
  canPick: false,
  /** The instances of the others whose moods run. */
  currentMom: undefined as Clip | undefined,
  currentTeacher: undefined as Clip | undefined,
  currentMia: undefined as Clip | undefined,
  currentJas: undefined as Clip | undefined,
  currentLaila: undefined as Clip | undefined,
  /** Level 1: the heroine's cheer that was drawn. */
  expB: '',
  /** Level 2: the spots of the current rubbing. */
  shampooArr: [] as string[],
  /** Level 3: the nail being painted. */
  currentNail: '',
};

export const resetScore = (): void => {
  Object.assign(state, fresh());
};
