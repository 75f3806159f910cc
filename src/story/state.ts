// The controller's state. Frame scripts read and write a few of these values too.
import type { Clip } from '../engine/clip';

export const state = {
  /** The level scene on the stage. */
  currentStep: undefined as Clip | undefined,
  /** The hint code of the open task; empty when there is none. */
  nextAction: '',
  /** Passes of a repeated animation: the heroine's, the mom's. */
  loopCntH: 0,
  loopCntM: 0,
  /** Level 1: the letter or wrong thing that she is searching for. */
  goTo: '' as string,
};
