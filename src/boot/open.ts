// Puts the loaded game on the stage.
import { keepDecoded } from '../engine/pictures';
import { player } from '../engine/sound';
import { onShell } from '../promo/shell';
import { page } from '../story/page';
import { playSound } from '../story/sounds';
import { deviceOf } from './device';
import type { Scripts } from './load';
import { installTools } from './tools';
import { applyState, element, followPlayer, followWindow, preventGestures } from './window';

let scripts: Scripts | undefined;

Object.assign(page, deviceOf(navigator.userAgent));
preventGestures();
followPlayer(() => scripts?.game.callPause());
installTools(
  (level) => scripts?.game.startLevel(level),
  () => scripts?.game.ShowLevelUp(),
);

// A browser lets a page be heard from its first touch on, an app as soon as it is ready.
for (const touch of ['mousedown', 'touchend', 'click', 'keydown']) window.addEventListener(touch, () => player.wake(), true);
const appIsReady = new Promise<void>((resolve) => onShell('deviceready', resolve));
void appIsReady.then(() => player.wake());

export async function open(loaded: Scripts): Promise<void> {
  scripts = loaded;
  const { game, links } = loaded;
  const canvas = element('canvas') as HTMLCanvasElement;
  await Promise.all([keepDecoded('Welcome'), document.fonts.load('600 20px Fredoka')]);
  page.stage = game.openStage(canvas);
  page.gameStarted = true;
  game.createWelcome();
  page.stage.tick();
  canvas.hidden = false;
  followWindow();
  page.stage.start();
  element('blackpatch').addEventListener('click', () => {
    game.callUnpause();
    playSound('ClickSound');
    applyState();
  });
  void appIsReady.then(() => links.initAd());
}
