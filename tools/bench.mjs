// Prints how long ticks take and levels need to open, and how big the built game is: npm run bench
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { withPage } from './serve.mjs';

const figures = await withPage('tools/clips/shot.html', {}, (page) =>
  page.evaluate(async () => (await import('/tools/clips/bench.ts')).bench()),
);
const ms = (value) => `${value.toFixed(1)} ms`.padStart(9);
console.log(`${'scene'.padEnd(22)}${'opens in'.padStart(9)}${'tick'.padStart(9)}${'95th %'.padStart(9)}${'painted'.padStart(9)}`);
for (const { scene, open, median, high, painted } of figures)
  console.log(`${scene.padEnd(22)}${ms(open)}${ms(median)}${ms(high)}${ms(painted)}`);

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
