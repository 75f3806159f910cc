// Turns the drawing sheets and the sounds into what the game loads: pictures, manifest.json, and the data of the library.
// latest.mjs runs it in the project's folder, with the stamp of what it is made from.
// Every picture is kept under a name made from its drawing, so only what changed is cut, an interrupted build goes on where it was,
// and builds may run side by side.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { cut, densityOf } from './cut.mjs';
import { bounds, markup, readSheets, svg } from './reader.mjs';
import { largestScales } from './scale.mjs';

/** Whole pictures without a transparent spot. */
const JPEG = new Set(['welcome', 'step1', 'credit_screenstgdsf800X480']);
const FILE_NAMES = { credit_screenstgdsf800X480: 'credit_screen800X480' };

const lines = (path) => readFileSync(path, 'utf8').trim().split('\n');
const hash = (text) => createHash('sha256').update(text).digest('hex').slice(0, 20);

/** A changed code cuts all anew. */
const CODE = hash(['build', 'cut', 'reader', 'scale'].map((name) => readFileSync(`tools/art/${name}.mjs`)).join());

/** Writes a file that others may read at any moment. */
function writeWhole(path, content) {
  const draft = `${path}.${process.pid}`;
  writeFileSync(draft, content);
  renameSync(draft, path);
}

async function build(stamp) {
  const set = readSheets('art/sheets');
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
  const art = {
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
  writeWhole('build/art/index.json', JSON.stringify(art));
  if (faults.length) console.error(faults.join('\n'));
}

async function cutAll(set, ids) {
  const scales = largestScales(set);
  const cuts = ids.map((id) => {
    const picture = set.pictures.get(id);
    const drawn = picture.seen ?? bounds(set, markup(set, id));
    const density = densityOf(picture, drawn, scales.get(id));
    const [left, top, width, height] = picture.seen ? drawn.map((v) => v * density) : withRim(drawn, density);
    const box = [left, top, width, height].map((v) => v / density);
    const type = JPEG.has(id) ? 'jpg' : 'png';
    const drawing = svg(set, box, markup(set, id));
    const file = `build/art/pictures/${hash(`${CODE}${type}${width}${drawing}`)}.${type}`;
    const make = () => cut(drawing, Math.round(width), type === 'jpg');
    return { id, src: `images/${FILE_NAMES[id] ?? id}.${type}`, file, box, bytes: width * height * 4, make };
  });
  mkdirSync('build/art/pictures', { recursive: true });
  await makeAll(cuts.filter(({ file }) => !existsSync(file)));
  return cuts;
}

/** Some at a time, so that an interrupted build keeps most of what it has done. */
async function makeAll(missing) {
  const { isTTY } = process.stderr;
  let done = 0;
  const tell = () => {
    // A log gets ten lines, a terminal one that counts.
    if (!isTTY && done % Math.ceil(missing.length / 10) && done < missing.length) return;
    process.stderr.write(`Cutting pictures: ${done} of ${missing.length}${isTTY && done < missing.length ? '\r' : '\n'}`);
  };
  if (missing.length) tell();
  const queue = missing.values();
  const next = async () => {
    for (const { file, make } of queue) {
      writeWhole(file, await make());
      done++;
      tell();
    }
  };
  await Promise.all(Array.from({ length: 2 * availableParallelism() }, next));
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
  return `${cuts.length} pictures: ${mb(sum(cuts.map(({ file }) => statSync(file).size)))} to load, ${mb(sum(cuts.map(({ bytes }) => bytes)))} decoded`;
}

await build(process.argv[2]).catch(({ message }) => {
  console.error(message);
  process.exitCode = 1;
});
