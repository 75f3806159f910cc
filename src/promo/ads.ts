// Prepares ads ahead of time, shows them, and keeps the game silent and the next button closed only while one is up.
import { page } from '../story/page';
import { applyVolume } from '../story/volume';
import { settings } from './settings';
import type { AdEvent, AdPlugin, AdType } from './shell';
import { onShell } from './shell';

let plugin: AdPlugin | undefined;
const ads: { [type in AdType]: 'none' | 'preparing' | 'ready' | 'shown' } = { interstitial: 'none', rewardvideo: 'none' };

function mark(type: AdType, as: (typeof ads)[AdType]): void {
  ads[type] = as;
  page.isAdPlaying = Object.values(ads).includes('shown');
  applyVolume();
}

/** For the app's `deviceready`. The plugin may come a little later than that, or not at all. */
export function initAd(again = true): void {
  plugin = window.adPlugin;
  if (plugin) {
    plugin.listen((event, type) => react[event](type));
    onShell('resume', recover);
    loadAd('rewardvideo');
  } else if (again) setTimeout(() => initAd(false), 1000);
}

export function loadAd(type: AdType): void {
  const unit = settings.adUnits[type];
  if (!plugin || !unit || ads[type] !== 'none') return;
  mark(type, 'preparing');
  plugin.prepare(type, { unit, forChildren: true });
}

/** Shows an ad if one is ready. */
export function playAd(type: AdType): void {
  if (ads[type] !== 'ready') return;
  mark(type, 'shown');
  plugin?.show(type);
}

const react: { [event in AdEvent]: (type: AdType) => void } = {
  loaded(type) {
    mark(type, 'ready');
    if (type === 'interstitial') loadAd('rewardvideo');
  },
  failed: (type) => mark(type, 'none'),
  presented: (type) => mark(type, 'shown'),
  dismissed(type) {
    mark(type, 'none');
    // After the last level comes the win screen, which ends with an interstitial.
    loadAd(type === 'rewardvideo' && page.currentLevel >= page.maxLevel ? 'interstitial' : 'rewardvideo');
  },
};

/** The app is back. An ad that should be up and is not has ended without a word. */
function recover(): void {
  for (const type of Object.keys(ads) as AdType[]) if (ads[type] === 'shown' && !plugin?.isOnScreen()) react.dismissed(type);
}
