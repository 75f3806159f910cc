// Whatever becomes of an ad, the next button works again and the game is heard again.
import { beforeEach, expect, test, vi } from 'vitest';
import type { AdEvent } from '../src/promo/shell';
import { StandInAds } from './stand-in-ads';

/**
 * Each call loads the game's modules anew, so no flag or volume of an earlier test lives on in
 * them. The stubs stand before the imports, for code that reaches for `document` or `window` while
 * it loads.
 */
async function start() {
  vi.resetModules();
  const shell = Object.assign(new EventTarget(), { getElementById() {} });
  const plugin = new StandInAds();
  vi.stubGlobal('document', shell);
  vi.stubGlobal('window', { adPlugin: plugin });
  vi.spyOn(console, 'log').mockImplementation(() => {});
  // Imported after the reset, so later imports of this call share this very object, and the ad
  // units are in it before `ads` is loaded.
  const { settings } = await import('../src/promo/settings');
  settings.adUnits = { interstitial: 'i', rewardvideo: 'r', banner: '' };
  const ads = await import('../src/promo/ads');
  const { page } = await import('../src/story/page');
  const { player } = await import('../src/engine/sound');
  return { ...ads, page, player, plugin, shell };
}

vi.useFakeTimers();
let game: Awaited<ReturnType<typeof start>>;
beforeEach(async () => {
  game = await start();
  game.initAd();
});

type Step = AdEvent | 'play' | 'resume' | 'page hidden' | 'switch off' | 'plugin breaks' | 'plugin can not tell' | 'wait';

// The order of the steps decides. Once a loaded ad is asked to play, 'resume' or 'wait' ends it;
// after 'present' neither does, even when the plugin says that nothing is on screen. A 'present'
// that follows a 'resume' makes the ad count as playing again.
test.each<[steps: Step[], isAdPlaying: boolean, isHeard: boolean]>([
  [['play'], false, true],
  [['loaded', 'play'], true, false],
  [['loaded', 'play', 'present'], true, false],
  [['loaded', 'play', 'present', 'dismissed'], false, true],
  [['loaded', 'play', 'failed'], false, true],
  [['loaded', 'play', 'resume'], false, true],
  [['loaded', 'play', 'wait'], false, true],
  [['loaded', 'plugin breaks', 'play', 'wait'], false, true],
  [['loaded', 'play', 'present', 'wait'], true, false],
  [['loaded', 'plugin can not tell', 'play', 'present', 'wait'], true, false],
  [['loaded', 'play', 'present', 'resume'], true, false],
  [['loaded', 'play', 'resume', 'present'], true, false],
  [['loaded', 'play', 'present', 'switch off', 'dismissed'], false, false],
  [['loaded', 'play', 'present', 'page hidden', 'dismissed'], false, false],
])('%j', (steps, isAdPlaying, isHeard) => {
  const { page, plugin, player, playAd, shell } = game;
  // 'page hidden' and 'switch off' only set a flag, while the ad already keeps the game silent. So
  // the last two rows show that 'dismissed' heeds both flags before the volume goes up.
  for (const step of steps) {
    if (step === 'play') playAd('rewardvideo');
    else if (step === 'resume') shell.dispatchEvent(new Event('resume'));
    else if (step === 'page hidden') page.active = false;
    else if (step === 'switch off') page.isSound = false;
    else if (step === 'wait') vi.runAllTimers();
    else if (step === 'plugin can not tell') plugin.isOnScreen = () => false;
    else if (step === 'plugin breaks') {
      vi.spyOn(console, 'error').mockImplementationOnce(() => {});
      plugin.show = () => {
        throw new Error('no ad');
      };
    } else plugin.tell(step, 'rewardvideo');
  }
  expect(page.isAdPlaying).toBe(isAdPlaying);
  // Both quiet volumes, 0.0001 and 0.001, lie below this bound; full volume is 1.
  expect(player.volume > 0.01).toBe(isHeard);
});

test('the next ad is prepared when one has ended, and an interstitial for the win screen', () => {
  const { page, plugin, playAd, loadAd, shell } = game;
  loadAd('rewardvideo');
  for (const level of [3, 4]) {
    page.currentLevel = level;
    plugin.tell('loaded', 'rewardvideo');
    playAd('rewardvideo', 'levelup');
    // Some apps come back before they tell that the ad is closed.
    shell.dispatchEvent(new Event('resume'));
    // The ad has now ended twice, by 'resume' and by 'dismissed', yet only one new ad may be asked
    // for: one request before the loop and one per round make three.
    plugin.tell('dismissed', 'rewardvideo');
  }
  const prepared = plugin.asked.filter((asked) => asked.startsWith('prepare'));
  expect(prepared).toEqual(['prepare rewardvideo', 'prepare rewardvideo', 'prepare interstitial']);
});
