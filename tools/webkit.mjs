// WebKit, the engine of every iPhone, for the tools and tests: Debian's build of it, on a screen that nobody sees.
import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { writeFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';

/**
 * What a page in WebKit can do, in the way of Playwright, which has no engine of that kind for Debian's build.
 * @typedef {Pick<import('playwright-core').Page, 'goto' | 'evaluate' | 'waitForFunction' | 'screenshot' | 'close'> & {
 *   mouse: Pick<import('playwright-core').Mouse, 'move' | 'click'>,
 *   locator(selector: string): Pick<import('playwright-core').Locator, 'boundingBox'>
 * }} PlainPage
 */

export const hasWebkit = () => spawnSync('sh', ['-c', 'command -v WebKitWebDriver && command -v Xvfb']).status === 0;
export const HOW_TO_GET_IT = 'On Debian and Ubuntu, "apt install webkit2gtk-driver xvfb" brings it.';

/** Longer than a page takes that plays a minute of the game at once. */
const PATIENCE = 100_000;

/** Starts the browser. Its pages are played by the mouse alone, and keep what they write to their console to themselves. */
export async function openWebkit() {
  if (!hasWebkit()) throw new Error(`This machine has no WebKit. ${HOW_TO_GET_IT}`);
  const screen = spawn('Xvfb', ['-displayfd', '1', '-screen', '0', '1280x800x24', '-nolisten', 'tcp'], {
    stdio: ['ignore', 'pipe', 'ignore'],
  });
  const running = [screen];
  const stop = () => {
    for (const child of running) child.kill();
  };
  process.once('exit', stop);
  const [number] = await once(screen.stdout, 'data');
  const env = { ...process.env, DISPLAY: `:${String(number).trim()}`, GDK_BACKEND: 'x11' };
  return {
    /** @returns {Promise<PlainPage>} */
    async newPage() {
      const port = await freePort();
      // One for each page, as a driver whose browser did not start waits for it forever.
      running.push(spawn('WebKitWebDriver', [`--port=${port}`], { env, stdio: 'ignore' }));
      const ask = askOn(port);
      while (!(await ask('GET', '/status').catch(() => {}))) await pause(50);
      const { sessionId } = await ask('POST', '/session', { capabilities: { alwaysMatch: { timeouts: { script: PATIENCE } } } });
      return pageOf((method, path, body) => ask(method, `/session/${sessionId}${path}`, body));
    },
    async close() {
      process.off('exit', stop);
      stop();
    },
  };
}

/** Makes requests of the WebDriver protocol. */
const askOn = (port) => async (method, path, body) => {
  const signal = AbortSignal.timeout(PATIENCE);
  const answer = await fetch(`http://127.0.0.1:${port}${path}`, { method, body: body && JSON.stringify(body), signal });
  const { value } = await answer.json();
  if (!answer.ok) throw new Error(value.message || value.error);
  return value;
};

function pageOf(ask) {
  const evaluate = (script, argument) => ask('POST', '/execute/sync', { script: `return (${script})(...arguments)`, args: [argument] });
  const moves = (...actions) => ask('POST', '/actions', { actions: [{ type: 'pointer', id: 'mouse', actions }] });
  const to = (x, y) => ({ type: 'pointerMove', x: Math.round(x), y: Math.round(y) });
  return {
    goto: (url) => ask('POST', '/url', { url }),
    evaluate,
    locator: (selector) => ({
      boundingBox: () => evaluate((wanted) => document.querySelector(wanted).getBoundingClientRect().toJSON(), selector),
    }),
    async waitForFunction(script, argument, { timeout = PATIENCE } = {}) {
      for (const end = Date.now() + timeout; !(await evaluate(script, argument)); await pause(100))
        if (Date.now() > end) throw new Error(`This never came: ${script}`);
    },
    async screenshot({ path }) {
      writeFileSync(path, await ask('GET', '/screenshot'), 'base64');
    },
    close: () => ask('DELETE', ''),
    mouse: {
      move: (x, y) => moves(to(x, y)),
      click: (x, y) => moves(to(x, y), { type: 'pointerDown', button: 0 }, { type: 'pointerUp', button: 0 }),
    },
  };
}

async function freePort() {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address();
  server.close();
  return port;
}
