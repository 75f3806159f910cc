// A tour through all screens, by the buttons that a player taps.
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { settings } from '../../src/promo/settings';
import type { page as shared } from '../../src/story/page';
import { StandInAds } from '../../tools/clips/ads';
import { openGame } from './game';

declare const pirouella: { page: typeof shared; settings: typeof settings; advance(ticks: number): void; end(): void };
declare const window: { adPlugin: StandInAds };

/** Taps buttons one after the other, each in its middle; two seconds of the game pass after each. */
async function tap(page: Page, ...names: string[]): Promise<string> {
  for (const wanted of names) {
    const place = await page.evaluate((name) => {
      const screens = pirouella.page.stage!.root.display as import('../../src/engine/clip').Clip[];
      const button = screens.flatMap((screen) => [screen.child(name), screen.child('mc')?.child(name)]).find(Boolean);
      return button?.toStage(0, 0);
    }, wanted);
    if (!place) throw new Error(`There is no ${wanted}`);
    const box = (await page.locator('#canvas').boundingBox())!;
    await page.touchscreen.tap(box.x + (place[0] / 800) * box.width, box.y + (place[1] / 480) * box.height);
    await page.evaluate(() => pirouella.advance(60));
  }
  return page.evaluate(() => pirouella.page.currentScreen!.symbol);
}

test('every button leads where it should', async () => {
  const { page, faults } = await openGame({ viewport: { width: 740, height: 360 }, isMobile: true, hasTouch: true });
  await page.waitForSelector('#preloader_tamsy', { state: 'hidden' });
  const isSound = () => page.evaluate(() => pirouella.page.isSound);
  const endLevel = async () => {
    await page.evaluate(() => {
      pirouella.end();
      pirouella.advance(60);
    });
  };

  await tap(page, 'BtnSetting', 'BtnSound');
  expect(await isSound()).toBe(false);
  await tap(page, 'BtnSound');
  expect(await isSound()).toBe(true);
  expect(await tap(page, 'BtnInstruction')).toBe('InstructionScreen');
  expect(await tap(page, 'BtnBack')).toBe('Welcome');
  expect(await tap(page, 'BtnSetting', 'BtnCredit')).toBe('CreditScreen');
  expect(await tap(page, 'BtnBack')).toBe('Welcome');
  expect(await tap(page, 'BtnPlay')).toBe('LevelInstruction');
  expect(await tap(page, 'BtnStart')).toBe('Level1');

  // Without an ad the first tap on next only opens its lock.
  await endLevel();
  expect(await tap(page, 'BtnReplay')).toBe('Level1');
  await endLevel();
  expect(await tap(page, 'BtnNext')).toBe('Level1');
  expect(await tap(page, 'BtnNext')).toBe('LevelInstruction');
  expect(await page.evaluate(() => pirouella.page.currentLevel)).toBe(2);

  // With an ad, next waits until it is over.
  await page.evaluate(`window.adPlugin = new (${StandInAds})()`);
  await page.evaluate(() => {
    pirouella.settings.adUnits.rewardvideo = 'video';
    document.dispatchEvent(new Event('deviceready'));
  });
  await page.waitForFunction(() => window.adPlugin.asked.includes('prepare rewardvideo'));
  await page.evaluate(() => {
    pirouella.page.currentLevel = 1;
    window.adPlugin.tell('loaded', 'rewardvideo');
  });
  expect(await tap(page, 'BtnStart')).toBe('Level1');
  await endLevel();
  await tap(page, 'BtnNext');
  expect(await page.evaluate(() => window.adPlugin.asked)).toContain('show rewardvideo');
  expect(await tap(page, 'BtnNext')).toBe('Level1');
  await page.evaluate(() => {
    pirouella.page.currentLevel = 4;
    window.adPlugin.tell('dismissed', 'rewardvideo');
  });
  expect(await tap(page, 'BtnNext')).toBe('YouWinScreen');
  expect(await tap(page, 'BtnPlayAgain')).toBe('Welcome');

  await tap(page, 'BtnPlay', 'BtnStart');
  await endLevel();
  expect(await tap(page, 'BtnHome')).toBe('Welcome');
  expect(faults).toEqual([]);
}, 120_000);
