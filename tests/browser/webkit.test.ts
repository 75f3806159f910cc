// The built game in the engine of every iPhone, which sends its events and runs scripts in an order of its own.
import type { ServerResponse } from 'node:http';
import { afterAll, beforeAll, describe, expect, onTestFinished, test } from 'vitest';
import { play } from '../../tools/play.mjs';
import { HOW_TO_GET_IT, hasWebkit, openWebkit } from '../../tools/webkit.mjs';
import { serveKept } from './host';

const isLeftOut = !hasWebkit() && !process.env.CI;
if (isLeftOut) console.warn(`WebKit is not here, so the game was not tried in it. ${HOW_TO_GET_IT}`);

// Debian's build of it breaks down by itself, about once in some hundred visits.
describe.skipIf(isLeftOut)('in WebKit', { retry: 2 }, () => {
  let browser: Awaited<ReturnType<typeof openWebkit>>;
  beforeAll(async () => {
    browser = await openWebkit();
  });
  afterAll(() => browser?.close());

  async function openGame(address: string) {
    const page = await browser.newPage();
    onTestFinished(() => page.close());
    await page.goto(address);
    return page;
  }
  type Game = Awaited<ReturnType<typeof openGame>>;

  /** The title is there, and loading never failed, as its display would still say so. */
  async function expectTitle(page: Game) {
    await page.waitForFunction(() => document.getElementById('preloader_tamsy')!.hidden);
    expect(await page.evaluate(() => document.getElementById('progress_count')!.textContent)).toBe('100%');
  }

  test.each([
    ['no policy', ''],
    ['a strict policy', "default-src 'self' 'unsafe-inline'"],
  ])('the game loads and shows its title under %s', async (_, policy) => {
    const address = await serveKept((_, file, response) => Boolean(response.setHeader('Content-Security-Policy', policy).end(file)));
    await expectTitle(await openGame(address));
  });

  test.each<[what: string, script: string, damage: (file: Buffer, response: ServerResponse) => void]>([
    ['ends early, though it reads as whole', 'boot', (file, response) => response.end(file.subarray(0, file.indexOf(';') + 1))],
    [
      'breaks off on its way',
      'page',
      (file, response) => response.writeHead(200, { 'Content-Length': file.length }).write(';', () => response.destroy()),
    ],
  ])('a first script that %s is told, and a tap mends it', async (_, script, damage) => {
    const damages = [damage];
    const address = await serveKept(({ url }, file, response) => {
      const isDamaged = url!.startsWith(`/assets/${script}`) && damages.length > 0;
      if (isDamaged) damages.pop()!(file, response);
      return isDamaged;
    });
    const page = await openGame(address);
    await page.waitForFunction(() => document.querySelector('#preloader_tamsy.failed'));
    await page.mouse.click(400, 300);
    await expectTitle(page);
  });

  test('a level leads to its end', async () => {
    const page = await openGame(await serveKept(() => false));
    await play(page, 1);
  });
});
