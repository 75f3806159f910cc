// The controller's state: one record, whose start and reset values stand in one table. Frame scripts use a few of its values too.
import type { Clip } from '../engine/clip';

/** A character: where she is, and how long she has patience. */
const someone = () => ({
  /** The instance of the scene that stands for her. */
  clip: undefined as Clip | undefined,
  /** Her hint bubble is asked for, and shows when the ticks of its delay have passed. */
  asked: false,
  delay: 0,
  /** She waits calmly; otherwise she grows impatient, a mood further whenever the clock has run. */
  waits: true,
  clock: 0,
});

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
  /** What hangs on the pointer. */
  dragObject: undefined as Clip | undefined,

  tamsy: someone(),
  mom: someone(),
  teacher: someone(),
  mia: someone(),
  jasmine: someone(),
  laila: someone(),

  // Passes of a repeated animation: the heroine's, the mom's or Mia's, the teacher's, Laila's.
  loopCntH: 0,
  loopCntM: 0,
  loopCntT: 0,
  loopCntL: 0,

  /** Level 1: the letter or wrong thing that she is searching for, those still in the water, and the letters placed. */
  goTo: '',
  balloonArray: ['h_balloonA1', 'h_balloonL2', 'h_balloonE', 'h_balloonN', 'h_wrongO', 'h_wrongM', 'h_wrongF'],
  balloonCnt: 0,
  /** Level 1: cheers and words of praise not yet drawn, and the word that was. */
  babyArray: ['laugh_crown1', 'clap_crown', 'hurray_crown'],
  momArray: ['nice', 'good', 'superb'],
  expM: '',
  /** Level 1: the mom's first two tasks not yet drawn. */
  randArray: ['m_water1', 'm_Dlighter'],
});

export const state = {
  ...fresh(),

  // What a reset leaves alone.
  /** The level scene on the stage. */
  currentStep: undefined as Clip | undefined,
  /** The pointer hand follows the pointer on desktop. */
  showHand: true,
};

export const resetScore = (): void => {
  Object.assign(state, fresh());
};
