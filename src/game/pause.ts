// A running level stands still while the page is away, until the player taps the pause patch.
import { page } from '../story/page';
import { state } from '../story/state';
import { applyVolume } from '../story/volume';
import { showMouse } from './stage';

export function callPause(): void {
  if (state.currentStep && !state.levelupDone) {
    page.Paused = true;
    state.showHand = false;
    showMouse();
  }
  applyVolume();
}

export function callUnpause(): void {
  page.Paused = false;
  state.showHand = true;
  applyVolume();
}
