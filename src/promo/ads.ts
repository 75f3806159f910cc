// Prepares ads ahead of time, shows them, and keeps the game silent and the next button closed only while one is up.
import { player } from '../engine/sound';
import { page } from '../story/page';
import { state } from '../story/state';
import { HUSHED, restoreSound } from '../story/volume';
import { settings } from './settings';
import type { AdEvent, AdPlugin, AdType } from './shell';
import { onShell } from './shell';

/** What the player does next when the ad is closed. */
type CloseAction = 'levelup' | 'welcome';

let plugin: AdPlugin | undefined;
let actionOnClose: CloseAction | undefined;
/** An ad that is not up after so many milliseconds will not come. */
const PATIENCE = 5000;

/** An ad that was asked to show counts as up, as the word of it may come late. */
const ads: { [type in AdType]: 'none' | 'loading' | 'loaded' | 'asked' | 'present' } = { interstitial: 'none', rewardvideo: 'none' };

/** For the app's `deviceready`. The plugin may come a little later than that. */
export function initAd(isLate = false): void {
  plugin = window.adPlugin && guarded(window.adPlugin);
  if (plugin) {
    plugin.listen((event, type) => {
      console.log(type, event, actionOnClose ?? '');
      react[event](type);
    });
    onShell('resume', recover);
    // What the title asked for before went unheard.
    loadAd('rewardvideo');
  } else if (!isLate) setTimeout(() => initAd(true), 1000);
  else if (Object.values(settings.adUnits).some(Boolean)) alert('admob plugin not ready');
}

/** Whatever the plugin fails at, the game goes on. */
const guarded = (real: AdPlugin): AdPlugin =>
  new Proxy(real, {
    get:
      (_, name: keyof AdPlugin) =>
      (...asked: unknown[]) => {
        try {
          return (real[name] as (...asked: unknown[]) => unknown)(...asked);
        } catch (error) {
          console.error(`The ad plugin failed at "${name}":`, error);
          return undefined;
        }
      },
  });

const isShown = (type: AdType): boolean => ads[type] === 'asked' || ads[type] === 'present';

export function loadAd(type: AdType): void {
  const unit = settings.adUnits[type];
  if (!plugin || !unit || ads[type] !== 'none') return;
  ads[type] = 'loading';
  console.log(type, 'is started loading');
  plugin.prepare(type, { unit, forChildren: true, autoShow: false });
}

/** Shows an ad if there is one. The next level opens in any case. */
export function playAd(type: AdType | 'banner', closeAction?: CloseAction): void {
  actionOnClose = closeAction;
  if (type === 'banner') createSelectedBanner();
  else if (type === 'interstitial') plugin?.isInterstitialReady((isReady) => isReady && show(type));
  else if (ads.rewardvideo === 'loaded') show(type);
  if (closeAction === 'levelup') levelupLockUnlock();
}

/** Opens the padlock on the way to the next level. */
function levelupLockUnlock(): void {
  state.levelUp?.child('mc')?.child('lockMC')?.gotoAndStop('unlock');
}

function createSelectedBanner(): void {
  const unit = settings.adUnits.banner;
  if (unit) plugin?.createBanner({ unit, forChildren: true, color: 'black' });
}

function show(type: AdType): void {
  mark(type, 'asked');
  plugin?.show(type);
  // Not every failure is told. Nor can every plugin tell whether an ad is on screen, so one that has been reported is let be.
  setTimeout(() => ads[type] === 'asked' && recover(), PATIENCE);
}

function mark(type: AdType, as: (typeof ads)[AdType]): void {
  ads[type] = as;
  const isUp = (Object.keys(ads) as AdType[]).some(isShown);
  if (isUp === page.isAdPlaying) return;
  page.isAdPlaying = player.muted = isUp;
  if (isUp) player.volume = HUSHED;
  else restoreSound();
}

const react: { [event in AdEvent]: (type: AdType) => void } = {
  loaded(type) {
    mark(type, 'loaded');
    if (type === 'interstitial') loadAd('rewardvideo');
  },
  failed: (type) => mark(type, 'none'),
  'will present': (type) => mark(type, 'asked'),
  present: (type) => mark(type, 'present'),
  dismissed(type) {
    // Known already when the app came back before the word.
    if (!isShown(type)) return;
    mark(type, 'none');
    // After the last level comes the win screen, which ends with an interstitial.
    const isLast = type === 'rewardvideo' && actionOnClose === 'levelup' && page.currentLevel >= page.maxLevel;
    loadAd(isLast ? 'interstitial' : 'rewardvideo');
  },
};

/** An ad that should be up and is not has ended without a word. */
function recover(): void {
  for (const type of Object.keys(ads) as AdType[]) if (isShown(type) && !plugin?.isOnScreen()) react.dismissed(type);
}
