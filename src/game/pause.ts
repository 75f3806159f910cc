// A running level stands still while the page is away, until the player taps the pause patch.
import { page } from '../story/page';
import { state } from '../story/state';
import { applyVolume } from '../story/volume';
import { showMouse } from './stage';

/** Pauses the level; false where there is none to pause, and so nothing to tell the player. */
export function callPause(): boolean {
  const running = Boolean(state.currentStep) && !page.Paused && !state.endGame && !state.levelupDone;
  if (running) {
    page.Paused = true;
    state.showHand = false;
    showMouse();
  }
  applyVolume();
  return running;
}

export function callUnpause(): void {
  page.Paused = false;
  state.showHand = !state.levelupDone;
  applyVolume();
}
