// What shows of the link bar. No tap on it leads out of the game; the logo glitters when it is touched.
import type { Clip } from '../engine/clip';
import { page } from '../story/page';

export function showLinkBar(screen: Clip): void {
  const { showLink } = page;
  const bar = {
    BtnFacebook: { visible: false },
    fullScreenBtn: { visible: false },
    BtnYouTube: { visible: !showLink, mouseEnabled: false },
    moreBtn: { visible: !showLink, mouseEnabled: false },
    BtnXQV: { mouseEnabled: showLink },
  };
  for (const [name, rule] of Object.entries(bar)) Object.assign(screen.child(name) ?? {}, rule);
}
