// Loading, when not all goes well.
import type { Page, Route } from 'playwright-core';
import { expect, test } from 'vitest';
import type { state } from '../../src/story/state';
import { openGame } from './game';

declare const pirouella: { state: typeof state; under(x: number, y: number): string };

const FAILED = 'Loading failed. Tap to try again';

/** What a press in the middle of the title's play button finds. */
const pressPlay = (page: Page) =>
  page.evaluate(() => {
    const play = pirouella.state.welcome!.child('BtnPlay')!;
    return pirouella.under(...play.toStage(0, 0));
  });

test.each<[what: string, file: string, answer: (route: Route) => Promise<void>]>([
  ['missing', 'assets/boot*.js', (route) => route.fulfill({ status: 404 })],
  ['broken', 'manifest.json*', (route) => route.fulfill({ body: '<html>Sorry</html>' })],
  ['broken', 'Pirouella.js*', (route) => route.fulfill({ body: '<html>Sorry</html>' })],
  ['missing', 'images/*', (route) => route.fulfill({ status: 404 })],
])('a %s %s is told, and a tap tries again', async (_, file, answer) => {
  let broken = true;
  const { page } = await openGame({}, (page) => page.route(`**/${file}`, (route) => (broken ? answer(route) : route.continue())));
  await page.getByText(FAILED).waitFor();
  broken = false;
  await page.click('#preloader_tamsy');
  await page.getByText('%').waitFor();
});

test('a missing font, picture or sound is reported, and the game goes on without it', async () => {
  const missing = ['TITEL', 'BT0play', 'WelcomeSound'];
  const { page, faults } = await openGame({}, async (page) => {
    for (const file of [...missing, 'fredoka*']) await page.route(`**/${file}.*`, (route) => route.fulfill({ status: 404 }));
  });
  await page.waitForSelector('#canvas:visible');
  for (const id of missing) expect(faults.filter((fault) => fault.startsWith(`"${id}"`))).toHaveLength(1);
  expect(faults).toContainEqual(expect.stringMatching(/^404 .*fredoka/));
  expect(await page.textContent('#progress_count')).toBe('100%');
  // The button without its picture can still be pressed.
  expect(await pressPlay(page)).toBe('BtnPlay');
});

test('a button can be pressed though its picture is cut off', async () => {
  const { page } = await openGame({}, (page) =>
    page.route('**/BT0play.*', async (route) => {
      const whole = await (await route.fetch()).body();
      await route.fulfill({ body: whole.subarray(0, whole.length / 4), contentType: 'image/png' });
    }),
  );
  await page.waitForSelector('#canvas:visible');
  expect(await pressPlay(page)).toBe('BtnPlay');
});

/** Lets so many seconds pass for the page. */
const wait = (page: Page, seconds: number) => page.clock.runFor(seconds * 1000);

test('files that never come are asked for again, and the game opens', async () => {
  const { page } = await openGame({}, async (page) => {
    await page.clock.install();
    for (const file of ['manifest.json', 'Pirouella.js', 'TITEL.png', 'WelcomeSound.mp3'])
      await page.route(`**/${file}*`, (route) => route.request().url().endsWith('?again') && route.continue());
    await page.route('**/fredoka*', () => {});
  });
  await wait(page, 10);
  await page.getByText('99%').waitFor();
  await wait(page, 10);
  await page.waitForSelector('#canvas:visible');
});

test('a first script that never comes is told', async () => {
  const { page } = await openGame({}, async (page) => {
    await page.clock.install();
    await page.route('**/boot*.js', () => {});
  });
  await wait(page, 20);
  await page.getByText(FAILED).waitFor();
});

test('an app that is ready before the scripts is heard', async () => {
  const { page } = await openGame({}, (page) =>
    page.addInitScript(`
      adPlugin = { listen() { adPlugin.listens = true; } };
      document.addEventListener('readystatechange', () => document.dispatchEvent(new Event('deviceready')), { once: true });
    `),
  );
  await page.waitForFunction('adPlugin.listens');
});
