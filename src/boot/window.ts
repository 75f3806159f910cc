// The stage in its window: how large it is, whether the phone stands upright, and when the player is away.
import { player } from '../engine/sound';
import { HEIGHT, WIDTH } from '../engine/stage';
import { onShell } from '../promo/shell';
import { page } from '../story/page';
import { applyVolume } from '../story/volume';

export const element = (id: string): HTMLElement => document.getElementById(id)!;

/** The stage in a window: stretched over all of it, or whole and in its own proportions. */
export function sizeIn(width: number, height: number, stretched: boolean): [width: number, height: number] {
  const scale = Math.min(width / WIDTH, height / HEIGHT);
  return stretched ? [width, height] : [WIDTH * scale, HEIGHT * scale];
}

export function resizeCanvas(): void {
  const [width, height] = sizeIn(innerWidth, innerHeight, page.isMobile || page.fullScreenMode);
  Object.assign(element('animation_container').style, { width: `${width}px`, height: `${height}px` });
  page.stage?.resize(width * devicePixelRatio, height * devicePixelRatio);
  page.gameMode = innerHeight > innerWidth ? 'portrait' : 'landscape';
  page.lockGame = page.gameMode === 'portrait' ? 1 : undefined;
  applyState();
}

/** Shows and sounds what the state of the page asks for. */
export function applyState(): void {
  element('portraitHint').hidden = !page.lockGame;
  element('blackpatch').hidden = !page.Paused || Boolean(page.lockGame);
  applyVolume();
}

/** Keeps the stage fitting, from now on. */
export function followWindow(): void {
  // Turned phones tell their new size a little late.
  window.addEventListener('resize', () => setTimeout(resizeCanvas, 100));
  document.addEventListener('fullscreenchange', () => {
    page.fullScreenMode = Boolean(document.fullscreenElement);
    resizeCanvas();
  });
  document.addEventListener('fullscreenerror', () => alert('Please try after sometime'));
  resizeCanvas();
}

/** Silences the game while the player is away, from the first moment on; `pause` holds a running level. */
export function followPlayer(pause: () => void): void {
  const leave = () => {
    page.active = false;
    if (!page.isAdPlaying && page.gameMode === 'landscape') pause();
    applyState();
    player.rest(true);
  };
  const comeBack = () => {
    page.active = true;
    applyState();
    player.rest(false);
  };
  onShell('pause', leave);
  onShell('resume', comeBack);
  document.addEventListener('visibilitychange', () => (document.hidden ? leave() : comeBack()));
  if (document.hidden) leave();
}

/** The game alone answers to fingers and mouse buttons. */
export function preventGestures(): void {
  const prevent = (event: Event) => event.preventDefault();
  document.addEventListener('contextmenu', prevent);
  document.addEventListener('dragstart', prevent);
  document.addEventListener('touchmove', prevent, { passive: false });
}
