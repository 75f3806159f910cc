// Puts the loaded game on the stage.
import { keepDecoded } from '../engine/pictures';
import { player } from '../engine/sound';
import { onShell } from '../promo/shell';
import { page } from '../story/page';
import { playSound } from '../story/sounds';
import type { LoadedScripts } from './load';
import { installTools } from './tools';
import { followPlayer, followWindow, preventGestures, showLayers } from './window';

let game: LoadedScripts[1] | undefined;

preventGestures();
followPlayer(() => game?.callPause());
installTools(
  (level) => game?.startLevel(level),
  () => game?.ShowLevelUp(),
  () => game?.task(),
);

// A browser lets a page be heard from its first touch on, an app as soon as it is ready.
for (const touch of ['mousedown', 'touchend', 'click', 'keydown']) window.addEventListener(touch, () => player.wake(), true);
const appIsReady = new Promise<void>((resolve) => onShell('deviceready', resolve));
void appIsReady.then(() => player.wake());

const soon = () => new Promise((resolve) => setTimeout(resolve, 100));

export async function open([, loaded, links]: LoadedScripts): Promise<void> {
  game = loaded;
  // Without its font the game is written in another.
  const font = document.fonts.load('600 20px Fredoka').catch(console.error);
  await Promise.all([keepDecoded('Welcome'), font]);
  const { blackpatch, preloader_tamsy: loading } = page;
  blackpatch.addEventListener('click', () => {
    loaded.callUnpause();
    playSound('ClickSound');
    showLayers();
  });
  page.gameStarted = true;
  page.stage = loaded.openStage(page.canvas);
  followWindow(links.toogleFullScreenBtn);
  page.stage.start();
  // First the stage finds its size, then the title is drawn, and then the loading display goes.
  await soon();
  loaded.createWelcome();
  showLayers();
  await soon();
  loading.classList.add('done');
  loading.addEventListener('transitionend', () => {
    loading.hidden = true;
  });
  void appIsReady.then(() => links.initAd());
}
