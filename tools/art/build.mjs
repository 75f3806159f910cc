// Cuts the drawing sheets to the pictures of the game and writes where each lies, the poses and the masks.
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { bounds, markup, readSheets, render } from './reader.mjs';

const root = fileURLToPath(new URL('../..', import.meta.url));
const sheets = join(root, 'art/sheets');
const out = join(root, 'build/public');
const data = join(root, 'build/art.json');

/** Builds what is out of date and returns the data of the library. */
export async function buildArt() {
  const newest = Math.max(
    ...[...readdirSync(sheets).map((f) => join(sheets, f)), fileURLToPath(import.meta.url)].map((f) => statSync(f).mtimeMs),
  );
  if (existsSync(data) && statSync(data).mtimeMs > newest) return JSON.parse(readFileSync(data, 'utf8'));
  const set = readSheets(sheets);
  const images = `${out}-${process.pid}`;
  mkdirSync(join(images, 'images'), { recursive: true });
  const pictures = {};
  for (const [id, { density }] of set.pictures) {
    const [x, y, w, h] = bounds(set, markup(set, id));
    const left = Math.floor(x * density) - 1,
      top = Math.floor(y * density) - 1;
    const width = Math.ceil((x + w) * density) + 1 - left,
      height = Math.ceil((y + h) * density) + 1 - top;
    const box = [left, top, width, height].map((v) => v / density);
    writeFileSync(join(images, 'images', `${id}.png`), render(set, box, markup(set, id), width).asPng());
    pictures[id] = box;
  }
  const poses = Object.fromEntries([...set.poses].map(([id, { clip, frame, placements }]) => [id, { clip, frame, placements }]));
  const image_manifest = Object.keys(pictures).map((id) => ({ src: `images/${id}.png`, id }));
  writeFileSync(join(images, 'manifest.json'), JSON.stringify({ image_manifest, sound_manifest: [] }));
  rmSync(out, { recursive: true, force: true });
  renameSync(images, out);
  const made = { pictures, poses, masks: set.masks };
  writeFileSync(data, JSON.stringify(made));
  return made;
}

/** Gives the library the data as `virtual:art`. */
export const art = () => ({
  name: 'art',
  resolveId: (id) => (id === 'virtual:art' ? '\0art' : undefined),
  load: async (id) => (id === '\0art' ? `export default ${JSON.stringify(await buildArt())}` : undefined),
});
