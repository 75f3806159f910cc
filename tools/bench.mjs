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

/**
 * Runs in the page, whose clock is held: from now on notes the milliseconds of each tick with its drawing, the first of them with the
 * opening of the level; and once a second how long the browser then paints what was drawn.
 */
function takeTimes(ticksPerSecond) {
  const tools = window.pirouella;
  const { start, advance, draw } = tools;
  const { canvas } = tools.page.stage;
  const dot = new OffscreenCanvas(1, 1).getContext('2d', { willReadFrequently: true });
  const since = (begin) => performance.now() - begin;
  const ticks = [];
  const paintings = [];
  let opening = 0;
  tools.start = (level) => {
    const begin = performance.now();
    start(level);
    opening = since(begin);
  };
  tools.advance = (count) => {
    for (let i = 0; i < count; i++) {
      let begin = performance.now();
      advance(1);
      draw();
      ticks.push(since(begin) + opening);
      opening = 0;
      if (ticks.length % ticksPerSecond === 0) {
        begin = performance.now();
        // Who reads a dot of it waits for all.
        dot.drawImage(canvas, 0, 0);
        dot.getImageData(0, 0, 1, 1);
        paintings.push(since(begin));
      }
      // Without a pause, the browser would paint within the next ticks; it has nothing to paint now.
      canvas.width |= 0;
    }
  };
  return { ticks, paintings };
}

const round = (level) =>
  withPage('?seed=1', { viewport: { width: 800, height: 480 }, deviceScaleFactor: 2 }, async (page) => {
    let times;
    const begin = async () => {
      times = await page.evaluateHandle(takeTimes, TICKS_PER_SECOND);
    };
    await play(page, level, undefined, { begin });
    return times.jsonValue();
  });

const ms = (value) => `${value.toFixed(1)} ms`.padStart(10);
const levels = process.argv.slice(2).map(Number);
console.log(
  ['level', 'opens in', 'tick', '95th %', 'slowest', 'at', 'painting', '95th %'].map((head, i) => head.padStart(i && 10)).join(''),
);
for (const level of levels.length ? levels : [1, 2, 3, 4]) {
  const rounds = [];
  while (rounds.length < ROUNDS) rounds.push(await round(level));
  const shortest = (kind) => rounds[0][kind].map((_, i) => Math.min(...rounds.map((times) => times[kind][i])));
  const usual = (times) => {
    const sorted = times.toSorted((a, b) => a - b);
    return [0.5, 0.95].map((share) => ms(sorted[Math.floor(sorted.length * share)])).join('');
  };
  const [open, ...ticks] = shortest('ticks');
  const slowest = Math.max(...ticks);
  const at = `${((ticks.indexOf(slowest) + 1) / TICKS_PER_SECOND).toFixed(1)} s`.padStart(10);
  console.log(`${level}    ${ms(open)}${usual(ticks)}${ms(slowest)}${at}${usual(shortest('paintings'))}`);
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
