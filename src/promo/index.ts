// What the game and the boot use of the promotion.
export { initAd, loadAd, playAd } from './ads';
export { showLinkBar } from './link-bar';
export { checkLinkStatus } from './links';
export { onShell } from './shell';
