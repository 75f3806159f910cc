// The built game in a browser, as a test opens it.
import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, beforeEach, inject } from 'vitest';
import { openBrowser } from '../../tools/serve.mjs';

let browser: Browser;
beforeAll(async () => {
  browser = await openBrowser();
});
afterAll(() => browser.close());

/** A game that is left open goes on playing, and slows down the next ones. One that was opened for all tests of a file stays. */
const opened: Page[] = [];
beforeEach(() => {
  opened.length = 0;
});
afterEach(async () => {
  for (const page of opened) await page.close();
});

/** Opens the game on a window or phone of its own, which `prepare` may set up before; `faults` gathers what the page complains about. */
export async function openGame(
  options: BrowserContextOptions = {},
  prepare?: (page: Page) => Promise<unknown>,
  address = inject('address'),
): Promise<{ page: Page; faults: string[] }> {
  const page = await browser.newPage(options);
  opened.push(page);
  // A busy machine needs its time to load everything.
  page.setDefaultTimeout(100_000);
  const faults: string[] = [];
  page.on('pageerror', (error) => faults.push(String(error)));
  page.on('console', (message) => message.type() === 'error' && faults.push(message.text()));
  page.on('response', (response) => response.status() >= 400 && faults.push(`${response.status()} ${response.url()}`));
  await prepare?.(page);
  // Some tests hold files back, and the page then never counts as loaded.
  await page.goto(address, { waitUntil: 'commit' });
  // What is not there yet would count as hidden.
  await page.waitForSelector('#preloader_tamsy', { state: 'attached' });
  return { page, faults };
}
