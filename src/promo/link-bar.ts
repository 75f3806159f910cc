// What shows of the link bar, and what it does. No tap on it leads out of the game; the logo glitters when it is touched.
import { page } from '../story/page';
import { state } from '../story/state';
import { fillSlots } from './slots';

/** Names the buttons of the current screen's bar, and shows those that the link switch allows. */
export function allBtnName(): void {
  const { currentScreen: screen, showLink } = page;
  if (!screen) return;
  fillSlots(screen);
  for (const name of ['BtnFacebook', 'BtnYouTube', 'BtnXQV', 'moreBtn', 'fullScreenBtn']) {
    const button = screen.child(name);
    if (!button) continue;
    button.name = name;
    if (name === 'fullScreenBtn') continue;
    if (name === 'BtnFacebook' || (showLink && name !== 'BtnXQV')) button.visible = false;
    button.mouseEnabled = showLink;
  }
  const credits = state.creditScreen?.child('zervaURL');
  if (credits) credits.mouseEnabled = showLink;
}

/** Phones always fill their screen, and on a desktop the browser has a key for it. */
export function toogleFullScreenBtn(): void {
  const button = page.currentScreen?.child('fullScreenBtn');
  if (!button) return;
  if (page.detectDevice !== 'windows') button.visible = false;
  if (!page.isMobile) for (const face of ['fullScreen1', 'fullScreen2']) button.child(face)!.visible = false;
}

/** For a tap on a button of the bar. */
export function allBtnLinks(name: string): void {
  if (name !== 'fullScreenBtn' || !document.fullscreenEnabled) return;
  // Where the browser refuses, the page hears of it by an event.
  if (document.fullscreenElement && !page.isMobile) document.exitFullscreen().catch(() => {});
  else document.documentElement.requestFullscreen().catch(() => {});
  toogleFullScreenBtn();
}
