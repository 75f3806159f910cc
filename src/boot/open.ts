// Puts the loaded game on the stage.
import { keepDecoded } from '../engine/pictures';
import { player } from '../engine/sound';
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
void window.appIsReady.then(() => player.wake());

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

export async function open([, loaded, links]: LoadedScripts): Promise<void> {
  game = loaded;
  // It can be drawn without, if need be.
  await Promise.race([keepDecoded('Welcome'), pause(5000)]);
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
  await pause(100);
  loaded.createWelcome();
  showLayers();
  await pause(100);
  void window.appIsReady.then(() => links.initAd());
  loading.classList.add('done');
  await Promise.allSettled(loading.getAnimations().map(({ finished }) => finished));
  loading.hidden = true;
}
