// The page's first script, small so that it is there at once: shows how far loading is, then opens the game.
import { page } from '../story/page';
import { deviceOf } from './device';
import { loadAllFiles } from './load';

const { preloader_tamsy: loading, progress_div: bar, progress_count: progress } = page;

declare global {
  interface Window {
    /** The patience of the page, until this script has been run. */
    firstScript: number;
    /** Tells it, and offers to try again. */
    loadingFailed(): void;
  }
}

Object.assign(page, deviceOf(navigator.userAgent));

// Not awaited here, as this script has to be run at once: the page looks then whether it is whole.
loadAllFiles(page.game, (share) => {
  // What was on its way still arrives.
  if (loading.classList.contains('failed')) return;
  progress.textContent = `${Math.floor(share * 100)}%`;
  bar.style.setProperty('--loaded', String(share));
})
  .then((scripts) => scripts[0].open(scripts))
  .catch((error) => {
    console.error('The game did not load:', error);
    window.loadingFailed();
  });

// Last, so that a script that is cut off never gets here.
clearTimeout(window.firstScript);
window.firstScript = 0;
