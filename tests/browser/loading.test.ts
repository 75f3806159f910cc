// Loading, when not all goes well.
import { expect, test } from 'vitest';
import type { state } from '../../src/story/state';
import { openGame } from './game';

declare const pirouella: { state: typeof state; under(x: number, y: number): string };

test.each(['manifest.json', 'Pirouella.js'])('a broken %s is told, and a tap tries again', async (file) => {
  let broken = true;
  const { page } = await openGame({}, (page) =>
    page.route(`**/${file}*`, (route) => (broken ? route.fulfill({ body: '<html>Sorry</html>' }) : route.continue())),
  );
  await page.getByText('Loading failed. Tap to try again').waitFor();
  broken = false;
  await page.click('#preloader_tamsy');
  await page.waitForSelector('#canvas:visible');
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
  const pressed = await page.evaluate(() => {
    const play = pirouella.state.welcome!.child('BtnPlay')!;
    return pirouella.under(...play.toStage(0, 0));
  });
  expect(pressed).toBe('BtnPlay');
});
