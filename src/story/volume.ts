// How loud the game is: one rule, asked again by whoever changes what it looks at.
import { player } from '../engine/sound';
import { page } from './page';

/** Not quite nothing: some phones end a sound that is fully silent. */
const SILENT = 0.0001;

export function applyVolume(): void {
  const heard = page.isSound && page.active && !page.Paused && !page.isAdPlaying && !page.lockGame;
  player.volume = heard ? 1 : SILENT;
}
