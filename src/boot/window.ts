// The stage in its window: how large it is, whether the phone stands upright, and when the player is away.
import { player } from '../engine/sound';
import { HEIGHT, WIDTH } from '../engine/stage';
import { onShell } from '../promo/shell';
import { page } from '../story/page';
import { HUSHED, mayBeHeard, restoreSound, SILENT } from '../story/volume';

/** The stage fills the window; otherwise it keeps its proportions. */
let stretched = false;

/** The size of the stage in a window. */
function sizeIn(width: number, height: number): [width: number, height: number] {
  const scale = Math.min(width / WIDTH, height / HEIGHT);
  return stretched ? [width, height] : [WIDTH * scale, HEIGHT * scale];
}

function resizeCanvas(): void {
  page.gameMode = innerHeight > innerWidth ? 'portrait' : 'landscape';
  const lock = page.gameMode === 'portrait' ? 1 : undefined;
  const isTurned = lock !== page.lockGame;
  page.lockGame = lock;
  if (isTurned) restoreSound();
  showLayers();
  const [width, height] = sizeIn(innerWidth, innerHeight);
  Object.assign(page.animation_container.style, { width: `${width}px`, height: `${height}px` });
  page.stage?.resize(width * devicePixelRatio, height * devicePixelRatio);
}

/** Shows the game, and over it the pause patch where it is due; or in place of both the hint to turn the phone. */
export function showLayers(): void {
  const isUpright = Boolean(page.lockGame);
  page.portraitHint.hidden = !isUpright;
  page.blackpatch.hidden = isUpright || !page.Paused;
  page.canvas.hidden = isUpright || !page.currentScreen;
}

/** Keeps the stage fitting, from now on; `turned` hears that full screen begins or ends. */
export function followWindow(turned: () => void): void {
  // Turned phones tell their new size a little late.
  const resizeSoon = () => setTimeout(resizeCanvas, 100);
  stretched = Boolean(page.isMobile);
  window.addEventListener('resize', resizeSoon);
  document.addEventListener('fullscreenchange', () => {
    if (page.detectDevice === 'IOS') return;
    stretched = page.fullScreenMode = Boolean(document.fullscreenElement);
    turned();
    resizeSoon();
  });
  document.addEventListener('fullscreenerror', () => alert('Please try after sometime'));
  resizeSoon();
}

/** Silences the game while the player is away; `callPause` holds a running level. */
export function followPlayer(callPause: () => void): void {
  const leave = () => {
    page.active = false;
    player.volume = SILENT;
    if (page.gameStarted && !page.isAdPlaying && page.gameMode === 'landscape') callPause();
    showLayers();
  };
  const comeBack = () => {
    if (page.gameStarted && mayBeHeard()) player.volume = 1;
    page.active = true;
  };
  onShell('pause', () => {
    console.log('Pause::::::::::::::::');
    player.muted = true;
    leave();
  });
  onShell('resume', () => {
    console.log('Resume::::::::::::::::');
    player.muted = false;
    player.volume = HUSHED;
    comeBack();
  });
  document.addEventListener('visibilitychange', () => {
    if (!page.gameStarted) return;
    if (document.hidden) leave();
    else comeBack();
  });
}

/** The game alone answers to fingers and mouse buttons. */
export function preventGestures(): void {
  // A touch that the browser has taken for itself can't be held back any more.
  const prevent = (event: Event) => event.cancelable && event.preventDefault();
  document.addEventListener('contextmenu', prevent);
  document.addEventListener('dragstart', prevent);
  document.addEventListener('touchmove', prevent, { passive: false });
  page.animation_container.addEventListener('touchstart', prevent, { passive: false });
}
