// How loud the game is: always one of three volumes.
import { player } from '../engine/sound';
import { page } from './page';

/** Not quite nothing: some phones end a sound that is fully silent. */
export const SILENT = 0.0001;
/** While an ad is up, and when an app comes back. */
export const HUSHED = 0.001;

/** Nothing but the player's absence keeps the game silent. */
export const mayBeHeard = (): boolean => page.isSound && !page.isAdPlaying && !page.lockGame && !page.Paused;

/** What kept the game silent may have ended. */
export function restoreSound(): void {
  player.volume = page.active && mayBeHeard() ? 1 : SILENT;
}

/** Follows the sound switch, as each new screen does. */
export function setSound(): void {
  if (!page.isSound) player.volume = SILENT;
  else if (!page.isAdPlaying) player.volume = 1;
}
