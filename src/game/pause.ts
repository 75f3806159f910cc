// A running level stands still while the page is away, until the player taps the pause patch.
import { player } from '../engine/sound';
import { page } from '../story/page';
import { state } from '../story/state';
import { SILENT, setSound } from '../story/volume';
import { showMouse } from './stage';

export function callPause(): void {
  player.volume = SILENT;
  if (!state.currentStep || state.endGame) return;
  page.Paused = true;
  state.showHand = false;
  showMouse();
}

export function callUnpause(): void {
  page.Paused = false;
  state.showHand = true;
  setSound();
}
