// Loading, when not all goes well.
import type { ServerResponse } from 'node:http';
import type { Page, Route } from 'playwright-core';
import { expect, test } from 'vitest';
import type { state } from '../../src/story/state';
import { openGame } from './game';
import { serveKept } from './host';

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

test.each(['assets/boot', 'assets/page', 'assets/shared', 'index.js', 'Pirouella.js', 'AllLinkButtons.js'])(
  'a damaged %s that the browser keeps is asked for anew by a tap',
  async (script) => {
    const damages = [
      (file: Buffer, response: ServerResponse) => response.end(file.subarray(0, file.length / 2)),
      (_: Buffer, response: ServerResponse) => response.setHeader('Content-Type', 'text/html').end('<html>Sorry</html>'),
    ];
    const address = await serveKept(
      ({ url }, file, response) => url!.startsWith(`/${script}`) && Boolean(damages.shift()?.(file, response)),
    );
    const { page } = await openGame({}, undefined, address);
    for (let tap = 1; tap <= 2; tap++) {
      await page.getByText(FAILED).waitFor();
      await page.click('#preloader_tamsy');
    }
    await page.waitForSelector('#canvas:visible');
  },
);

test.each(["default-src 'self' 'unsafe-inline'", "default-src 'self' 'unsafe-inline'; img-src 'self' data:"])(
  'the game opens with every picture under the policy %s',
  async (policy) => {
    const address = await serveKept((_, file, response) => Boolean(response.setHeader('Content-Security-Policy', policy).end(file)));
    const { page, faults } = await openGame({ viewport: { width: 360, height: 740 } }, undefined, address);
    await page.waitForSelector('#portraitHint:visible');
    expect(await page.evaluate(() => document.querySelector('img')!.naturalWidth)).toBeGreaterThan(0);
    await page.setViewportSize({ width: 740, height: 360 });
    await page.waitForSelector('#canvas:visible');
    expect(faults.filter((fault) => fault.includes('did not load'))).toEqual([]);
  },
);

test.each([
  ['is blocked', (response: ServerResponse) => response.destroy()],
  ['has a mistake', (response: ServerResponse) => response.setHeader('Content-Type', 'text/javascript').end('let = ;')],
])('a script of the host that %s is none of the game’s business', async (_, answer) => {
  const address = await serveKept(({ url }, file, response) => {
    if (url === '/') response.end(String(file).replace('</head>', '<script src="/ad.js"></script></head>'));
    else if (url === '/ad.js') answer(response);
    return url === '/' || url === '/ad.js';
  });
  const { page, faults } = await openGame({}, undefined, address);
  await page.waitForSelector('#canvas:visible');
  expect(faults).toHaveLength(1);
  expect(await page.textContent('#progress_count')).toBe('100%');
});

test('without a network a tap leaves the page where it is, and leads on as soon as there is one', async () => {
  let lost = true;
  const { page } = await openGame({}, (page) => page.route('**/images/*', (route) => (lost ? route.abort() : route.continue())));
  await page.getByText(FAILED).waitFor();
  await page.context().setOffline(true);
  await page.click('#preloader_tamsy');
  await page.getByText('Loading...').waitFor();
  await page.getByText(FAILED).waitFor();
  await page.context().setOffline(false);
  lost = false;
  await page.click('#preloader_tamsy');
  await page.waitForSelector('#canvas:visible');
});

test('a script that ends before it hands anything over is told', async () => {
  const { page } = await openGame({}, (page) =>
    page.route('**/AllLinkButtons.js*', (route) => route.fulfill({ body: 'let whole;', contentType: 'text/javascript' })),
  );
  await page.getByText(FAILED).waitFor();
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

test('a large picture that comes slowly is waited for', async () => {
  let sendPiece = () => {};
  const asked: string[] = [];
  /** Large files that the browser loads by itself, without a sign of life before they are whole. */
  const unseen: string[] = [];
  const address = await serveKept(({ url, headers }, file, response) => {
    if (headers['sec-fetch-dest'] === 'image' && file.length > 50_000) unseen.push(url!);
    if (!url!.startsWith('/images/welcome.')) return false;
    asked.push(url!);
    const pieces = [0, 1, 2, 3].map((i) => file.subarray((i * file.length) / 4, ((i + 1) * file.length) / 4));
    sendPiece = () => void (pieces.length > 1 ? response.write(pieces.shift()) : response.end(pieces.shift()));
    return true;
  });
  const { page } = await openGame({}, (page) => page.clock.install(), address);
  await page.getByText('99%').waitFor();
  const network = await page.context().newCDPSession(page);
  await network.send('Network.enable');
  for (let piece = 0; piece < 4; piece++) {
    await wait(page, 5);
    const arrived = new Promise((done) => network.once('Network.dataReceived', done));
    sendPiece();
    await arrived;
  }
  await page.waitForSelector('#canvas:visible');
  expect(asked).toHaveLength(1);
  expect(unseen).toEqual([]);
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
