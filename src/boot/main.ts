// The page's first script, small so that it is there at once: shows how far loading is, then opens the game.
import { load } from './load';

const loading = document.getElementById('preloader_tamsy')!;
const bar = document.getElementById('progress_div')!;
const progress = document.getElementById('progress_count')!;

try {
  const { shared, ...game } = await load((share) => {
    progress.textContent = `${Math.floor(share * 100)}%`;
    bar.style.setProperty('--loaded', String(share));
  });
  await shared.open(game);
  loading.classList.add('done');
  loading.addEventListener('transitionend', () => {
    loading.hidden = true;
  });
} catch (error) {
  console.error('The game did not load:', error);
  progress.textContent = 'Loading failed. Tap to try again';
  loading.classList.add('failed');
  loading.addEventListener('click', () => location.reload());
}
