// Plays the levels by themselves and prints how fast they open, how long their ticks take, and how big the built game
// is: npm run bench [-- LEVEL …]
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { play } from './play.mjs';
import { withPage } from './serve.mjs';

/** A level goes the same way each time, so what a tick costs is the shortest time that it took, whatever else the machine does. */
const ROUNDS = 3;
const TICKS_PER_SECOND = 30;

/** Runs in the page: from now on notes the milliseconds of each tick with its drawing, the first of them with the opening of the level. */
function takeTimes() {
  const tools = window.pirouella;
  const { stage } = tools.page;
  const tick = stage.tick.bind(stage);
  const start = tools.start.bind(tools);
  const times = [];
  let opening = 0;
  tools.start = (level) => {
    times.length = 0;
    const begin = performance.now();
    start(level);
    opening = performance.now() - begin;
  };
  stage.tick = () => {
    const begin = performance.now();
    tick();
    stage.draw();
    times.push(performance.now() - begin + opening);
    opening = 0;
    // Without a pause, the browser would paint within the next ticks; it has nothing to paint now.
    stage.canvas.width |= 0;
  };
  return times;
}

const round = (level) =>
  withPage('?seed=1', { viewport: { width: 800, height: 480 }, deviceScaleFactor: 2 }, async (page) => {
    await page.waitForFunction(() => window.pirouella?.page.preloader_tamsy.hidden, undefined, { timeout: 120_000 });
    const times = await page.evaluateHandle(takeTimes);
    await play(page, level);
    return times.jsonValue();
  });

const ms = (value) => `${value.toFixed(1)} ms`.padStart(10);
const levels = process.argv.slice(2).map(Number);
console.log(['level', 'opens in', 'tick', '95th %', 'slowest', 'at'].map((head, i) => head.padStart(i && 10)).join(''));
for (const level of levels.length ? levels : [1, 2, 3, 4]) {
  const rounds = [];
  while (rounds.length < ROUNDS) rounds.push(await round(level));
  const [open, ...times] = rounds[0].map((_, tick) => Math.min(...rounds.map((times) => times[tick])));
  const sorted = times.toSorted((a, b) => a - b);
  const share = (part) => sorted[Math.floor(sorted.length * part)];
  const slowest = sorted.at(-1);
  const at = `${((times.indexOf(slowest) + 1) / TICKS_PER_SECOND).toFixed(1)} s`.padStart(10);
  console.log(`${level}    ${ms(open)}${ms(share(0.5))}${ms(share(0.95))}${ms(slowest)}${at}`);
}

if (existsSync('dist')) {
  const files = readdirSync('dist', { recursive: true, withFileTypes: true })
    .filter((file) => file.isFile())
    .map((file) => join(file.parentPath, file.name));
  const size = (wanted, pack = (content) => content) =>
    files.filter((file) => wanted.test(file)).reduce((total, file) => total + pack(readFileSync(file)).length, 0);
  const kb = (bytes) => `${Math.round(bytes / 1000)} kB`;
  console.log(
    `\ndist: ${kb(size(/./))}, of it pictures ${kb(size(/images/))}, sounds ${kb(size(/sounds/))}, scripts ${kb(size(/\.js$/, gzipSync))} compressed`,
  );
}
