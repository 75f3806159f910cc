// A tour through all screens, by the buttons that a player taps.
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { Clip } from '../../src/engine/clip';
import type { settings } from '../../src/promo/settings';
import type { page as shared } from '../../src/story/page';
import type { sounds as handles } from '../../src/story/sounds';
import type { state as controller } from '../../src/story/state';
import { StandInAds } from '../stand-in-ads';
import { openGame } from './game';

declare const pirouella: {
  page: typeof shared;
  state: typeof controller;
  sounds: typeof handles;
  settings: typeof settings;
  advance(ticks: number): void;
  end(): void;
};
declare const window: { adPlugin: StandInAds };

/** Taps a button in its middle. */
async function touch(page: Page, wanted: string): Promise<void> {
  const place = await page.evaluate((name) => {
    const screens = pirouella.state.root.display as Clip[];
    const button = screens.flatMap((screen) => [screen.child(name), screen.child('mc')?.child(name)]).find(Boolean);
    return button?.toStage(0, 0);
  }, wanted);
  if (!place) throw new Error(`There is no ${wanted}`);
  const box = (await page.locator('#canvas').boundingBox())!;
  await page.touchscreen.tap(box.x + (place[0] / 800) * box.width, box.y + (place[1] / 480) * box.height);
}

const pass = (page: Page) => page.evaluate(() => pirouella.advance(60));

/** Taps buttons one after the other; two seconds of the game pass after each. Tells what is shown then, and the music. */
async function tap(page: Page, ...names: string[]): Promise<string> {
  for (const name of names) {
    await touch(page, name);
    await pass(page);
  }
  return page.evaluate(() => {
    const music = Object.keys(pirouella.sounds).filter((handle) => handle.endsWith('MSC') && pirouella.sounds[handle]);
    return [...(pirouella.state.root.display as Clip[]).map((screen) => screen.symbol), ...music].join(' ');
  });
}

async function endLevel(page: Page): Promise<void> {
  await page.evaluate(() => pirouella.end());
  await pass(page);
}

test('every button leads where it should', async () => {
  const asked: string[] = [];
  const { page, faults } = await openGame({ viewport: { width: 740, height: 360 }, isMobile: true, hasTouch: true }, async (page) => {
    page.on('request', (request) => asked.push(new URL(request.url()).origin));
    await page.addInitScript(() => localStorage.setItem('of another game', 'kept'));
  });
  await page.waitForSelector('#preloader_tamsy', { state: 'hidden' });
  const isSound = () => page.evaluate(() => pirouella.page.isSound);

  await tap(page, 'BtnSetting', 'BtnSound');
  expect(await isSound()).toBe(false);
  await tap(page, 'BtnSound');
  expect(await isSound()).toBe(true);
  expect(await tap(page, 'BtnInstruction')).toBe('InstructionScreen welcomeMSC');
  expect(await tap(page, 'BtnBack')).toBe('Welcome welcomeMSC');
  expect(await tap(page, 'BtnSetting', 'BtnCredit')).toBe('CreditScreen welcomeMSC');
  expect(await tap(page, 'BtnBack', 'BtnSetting')).toBe('Welcome welcomeMSC');

  // Two fingers at once: the first one decides.
  await touch(page, 'BtnPlay');
  await touch(page, 'BtnCredit').catch(() => {});
  await pass(page);
  expect(await tap(page)).toBe('LevelInstruction ingame1MSC');
  expect(await tap(page, 'BtnStart')).toBe('Level1 ingame1MSC');

  // Without an ad the first tap on next only opens its lock.
  await endLevel(page);
  expect(await tap(page, 'BtnReplay')).toBe('Level1 ingame1MSC');
  await endLevel(page);
  expect(await tap(page, 'BtnNext')).toBe('Level1 Levelup ingame1MSC');
  expect(await tap(page, 'BtnNext')).toBe('LevelInstruction ingame2MSC');

  // With an ad, next waits until it is over.
  await page.evaluate(`window.adPlugin = new (${StandInAds})()`);
  await page.evaluate(() => {
    Object.assign(pirouella.settings.adUnits, { rewardvideo: 'video', interstitial: 'picture' });
    document.dispatchEvent(new Event('deviceready'));
  });
  await page.waitForFunction(() => window.adPlugin.asked.includes('prepare rewardvideo'));
  await page.evaluate(() => window.adPlugin.tell('loaded', 'rewardvideo'));
  await tap(page, 'BtnStart');
  await endLevel(page);
  await tap(page, 'BtnNext');
  expect(await page.evaluate(() => window.adPlugin.asked)).toContain('show rewardvideo');
  expect(await tap(page, 'BtnNext')).toBe('Level2 Levelup ingame2MSC');
  await page.evaluate(() => {
    pirouella.page.currentLevel = 4;
    window.adPlugin.tell('dismissed', 'rewardvideo');
    window.adPlugin.tell('loaded', 'interstitial');
  });
  expect(await tap(page, 'BtnNext')).toBe('Levelup YouWinScreen winMSC');
  expect(await tap(page, 'BtnPlayAgain')).toBe('Welcome welcomeMSC');
  expect(await page.evaluate(() => window.adPlugin.asked.pop())).toBe('show interstitial');

  await tap(page, 'BtnPlay', 'BtnStart');
  await endLevel(page);
  expect(await tap(page, 'BtnHome')).toBe('Welcome welcomeMSC');

  expect(await page.evaluate(() => localStorage.length)).toBe(1);
  expect(new Set(asked)).toEqual(new Set([new URL(page.url()).origin]));
  expect(faults).toEqual([]);
}, 120_000);
