// From an empty page to the title screen.
import { expect, test } from 'vitest';
import { openGame } from './game';

test.each([
  ['a desktop window', { viewport: { width: 1280, height: 720 } }],
  ['a phone on its side', { viewport: { width: 740, height: 360 }, isMobile: true, hasTouch: true, deviceScaleFactor: 3 }],
])('the game loads and shows its title on %s', async (_, device) => {
  const { page, faults } = await openGame(device);
  await page.waitForSelector('#canvas:visible');
  await page.waitForSelector('#preloader_tamsy', { state: 'hidden' });
  const colours = await page.evaluate(() => {
    const canvas = document.querySelector('canvas')!;
    const { data } = canvas.getContext('2d')!.getImageData(0, 0, canvas.width, canvas.height);
    return new Set(new Uint32Array(data.buffer)).size;
  });
  expect(colours).toBeGreaterThan(5000);
  expect(faults).toEqual([]);
});
