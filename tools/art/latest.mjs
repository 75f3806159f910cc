// The pictures and data of the drawing sheets, brought up to date whenever they are asked for.
import { spawn } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('../..', import.meta.url));
export const sheets = join(root, 'art/sheets');
const index = join(root, 'build/art/index.json');

/** All that the pictures and data are made from, and by. */
const inputs = () => [
  ...['art/sheets', 'tools/art'].flatMap((folder) => readdirSync(join(root, folder)).map((file) => join(root, folder, file))),
  ...['art/manifest.txt', 'sounds/sounds.tsv'].map((file) => join(root, file)),
];

let last = {};

/**
 * `library` is the data for the game's script, `files` tells for each path that the game loads where its file lies in the project,
 * `manifest` is the text of manifest.json, `faults` names what is missing or doubled.
 */
export function latestArt() {
  const stamp = inputs()
    .map((file) => `${file} ${statSync(file).mtimeMs}`)
    .join('\n');
  if (last.stamp !== stamp) last = { stamp, art: refresh(stamp, last.art) };
  return last.art;
}

/** One build follows the other, so that none finds the index of an older one. */
async function refresh(stamp, earlier) {
  await Promise.allSettled([earlier]);
  const before = existsSync(index) ? JSON.parse(readFileSync(index, 'utf8')) : undefined;
  if (before?.stamp === stamp) return before;
  if (await build(stamp)) return JSON.parse(readFileSync(index, 'utf8'));
  const fault = 'The drawing sheets could not be built, as told above.';
  if (!before) throw new Error(fault);
  // While somebody is in the middle of a change to a sheet, the game can still be looked at.
  console.error(`${fault} The pictures are those of the last build.`);
  return { ...before, faults: [fault] };
}

/** In a process of its own, as pictures are cut by as many threads as a process is given at its start. */
const build = (stamp) =>
  new Promise((resolve, reject) => {
    const env = { ...process.env, UV_THREADPOOL_SIZE: String(availableParallelism()) };
    spawn(process.execPath, ['tools/art/build.mjs', stamp], { cwd: root, env, stdio: 'inherit' })
      .on('error', reject)
      .on('exit', (code) => resolve(code === 0));
  });
