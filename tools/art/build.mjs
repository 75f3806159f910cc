// Turns the drawing sheets and the sounds into what the game loads: pictures, manifest.json, and the data of the library.
// Every picture is kept under a name made from its drawing, so only what changed is cut, and builds may run side by side.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { cut, densityOf } from './cut.mjs';
import { bounds, markup, readSheets, svg } from './reader.mjs';
import { largestScales } from './scale.mjs';

const root = fileURLToPath(new URL('../..', import.meta.url));
const at = (path) => join(root, path);
export const sheets = at('art/sheets');
const index = at('build/art/index.json');

/** Whole pictures without a transparent spot. */
const JPEG = new Set(['welcome', 'step1', 'credit_screenstgdsf800X480']);
const FILE_NAMES = { credit_screenstgdsf800X480: 'credit_screen800X480' };

const lines = (path) => readFileSync(at(path), 'utf8').trim().split('\n');
const hash = (text) => createHash('sha256').update(text).digest('hex').slice(0, 20);

/** The code that this process runs: a changed one cuts all anew, and a server that still runs the old one is told apart. */
const CODE = hash(['build', 'cut', 'reader', 'scale'].map((name) => readFileSync(at(`tools/art/${name}.mjs`))).join());

/** Writes a file that others may read at any moment. */
function writeWhole(path, content) {
  const draft = `${path}.${process.pid}`;
  writeFileSync(draft, content);
  renameSync(draft, path);
}

const inputs = () => [...readdirSync(sheets).map((file) => join(sheets, file)), at('art/manifest.txt'), at('sounds/sounds.tsv')];

let known;

function lastBuilt(stamp) {
  if (known?.stamp !== stamp && existsSync(index)) known = JSON.parse(readFileSync(index, 'utf8'));
  return known;
}

/**
 * Brings all up to date. `library` is the data for the game's script, `files` tells for each path that the game loads
 * where its file lies in the project, `manifest` is the text of manifest.json,
 * `faults` names what is missing or doubled.
 */
export function buildArt() {
  running ??= refresh().finally(() => {
    running = undefined;
  });
  return running;
}

let running;

async function refresh() {
  const times = inputs().map((file) => `${file} ${statSync(file).mtimeMs}`);
  const stamp = hash(`${CODE}${times}`);
  if (lastBuilt(stamp)?.stamp === stamp) return known;

  const set = readSheets(sheets);
  const wanted = lines('art/manifest.txt');
  const ids = [...new Set(wanted)].filter((id) => set.pictures.has(id));
  const faults = [
    ...set.faults,
    ...wanted.filter((id, i) => wanted.indexOf(id) !== i).map((id) => `manifest.txt: ${id} is listed twice`),
    ...wanted.filter((id) => !set.pictures.has(id)).map((id) => `${id}: in manifest.txt, but in no sheet`),
  ];

  const more = [...set.pictures.keys()].filter((id) => !ids.includes(id));
  const veils = more.filter((id) => set.pictures.get(id).veil);
  const cuts = await cutAll(set, [...ids, ...more.filter((id) => !veils.includes(id))]);
  const sounds = lines('sounds/sounds.tsv')
    .slice(1)
    .map((line) => line.split('\t')[0]);
  const manifest = {
    image_manifest: cuts.map(({ id, src }) => ({ src, id })),
    sound_manifest: sounds.map((id) => ({ src: `sounds/${id}.mp3`, id })),
  };
  known = {
    stamp,
    faults,
    figures: figures(cuts),
    library: {
      pictures: Object.fromEntries(cuts.map(({ id, box }) => [id, box])),
      veils: Object.fromEntries(veils.map((id) => [id, set.pictures.get(id).veil])),
      poses: Object.fromEntries([...set.poses].map(([id, { clip, frame, placements }]) => [id, { clip, frame, placements }])),
      masks: set.masks,
    },
    files: Object.fromEntries([...cuts.map(({ src, file }) => [src, file]), ...manifest.sound_manifest.map(({ src }) => [src, src])]),
    manifest: JSON.stringify(manifest),
  };
  writeWhole(index, JSON.stringify(known));
  if (faults.length) console.error(faults.join('\n'));
  return known;
}

function cutAll(set, ids) {
  mkdirSync(at('build/art/pictures'), { recursive: true });
  const scales = largestScales(set);
  return Promise.all(
    ids.map(async (id) => {
      const picture = set.pictures.get(id);
      const drawn = picture.seen ?? bounds(set, markup(set, id));
      const density = densityOf(picture, drawn, scales.get(id));
      const [left, top, width, height] = picture.seen ? drawn.map((v) => v * density) : withRim(drawn, density);
      const box = [left, top, width, height].map((v) => v / density);
      const type = JPEG.has(id) ? 'jpg' : 'png';
      const drawing = svg(set, box, markup(set, id));
      const file = `build/art/pictures/${hash(`${CODE}${type}${width}${drawing}`)}.${type}`;
      if (!existsSync(at(file))) writeWhole(at(file), await cut(drawing, Math.round(width), type === 'jpg'));
      return { id, src: `images/${FILE_NAMES[id] ?? id}.${type}`, file, box, bytes: width * height * 4 };
    }),
  );
}

/** The whole pixels that a drawing touches, and one more around it, so that its edges stay soft when it is turned. */
function withRim([x, y, width, height], density) {
  const left = Math.floor(x * density) - 1;
  const top = Math.floor(y * density) - 1;
  return [left, top, Math.ceil((x + width) * density) + 1 - left, Math.ceil((y + height) * density) + 1 - top];
}

function figures(cuts) {
  const mb = (bytes) => `${(bytes / 1e6).toFixed(1)} MB`;
  const sum = (values) => values.reduce((total, value) => total + value, 0);
  return `${cuts.length} pictures: ${mb(sum(cuts.map(({ file }) => statSync(at(file)).size)))} to load, ${mb(sum(cuts.map(({ bytes }) => bytes)))} decoded`;
}

/** As buildArt, but while somebody is in the middle of a change to a sheet, the game can still be looked at. */
export async function latestArt() {
  try {
    return await buildArt();
  } catch (error) {
    if (!known) throw error;
    console.error(`${error.message}\nThe pictures are those of the last build.`);
    return known;
  }
}
