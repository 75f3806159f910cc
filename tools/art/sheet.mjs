// Lists, draws and checks the drawing sheets (see ../../art/sheets/README.md).
//   node sheet.mjs list [SHEET]                   every picture: id, sheet and what it shows, as pictures.tsv has them
//   node sheet.mjs contact SHEET OUT.png [ids…]   the pictures of a sheet, or those named, side by side with their joints
//   node sheet.mjs pose SHEET OUT.png [ids…]      its poses, or those named
//   node sheet.mjs preview [FOLDER]               renews ../../art/preview: every sheet as it is laid out, and the main scenes
//   node sheet.mjs check                          finds missing, doubled and broken things, and poses that no clip reads
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { createServer } from 'vite';
import { bounds, markup, readSheets, render } from './reader.mjs';

const art = fileURLToPath(new URL('../../art', import.meta.url));
const folder = join(art, 'sheets');
const set = readSheets(folder);
const [verb, ...args] = process.argv.slice(2);

const of = (map, sheet) => [...map].filter(([, item]) => !sheet || item.sheet === sheet);
const list = (sheet) =>
  of(set.pictures, sheet)
    .map(([id, p]) => `${id}\t${p.sheet}\t${p.title}\n`)
    .join('');
const compact = (png, colours = 256) => sharp(png).png({ palette: true, colours, effort: 8, dither: 0.6 });

async function sideBySide(ids, file) {
  const gap = 24,
    items = ids.map((id) => ({ id, box: bounds(set, markup(set, id)) }));
  const wide = Math.max(1400, ...items.map(({ box }) => box[2] + 2 * gap));
  let x = gap,
    y = gap,
    row = 0,
    body = '';
  for (const {
    id,
    box: [left, top, width, height],
  } of items) {
    const room = Math.max(width, id.length * 6.5) + gap;
    if (x + room > wide && x > gap) {
      x = gap;
      y += row + 2 * gap;
      row = 0;
    }
    body +=
      `<g transform="translate(${x - left} ${y - top})">${markup(set, id)}<circle r="1.5" fill="#e0007a"/></g>` +
      `<text x="${x}" y="${y + height + 14}" font-size="11" font-family="sans-serif" fill="#345">${id}</text>`;
    x += room;
    row = Math.max(row, height);
  }
  const high = y + row + 2 * gap;
  const image = render(set, [0, 0, wide, high], `<rect width="${wide}" height="${high}" fill="#cfedea"/>${body}`, 1600, true);
  await compact(image.asPng()).toFile(file);
}

async function preview(out = join(art, 'preview')) {
  for (const { sheet, box } of set.sheets) {
    const items = [...of(set.pictures, sheet), ...of(set.poses, sheet)]
      .map(([id, { at }]) => `<g transform="${at}">${markup(set, id)}</g>`)
      .join('');
    await compact(render(set, box, `<rect width="${box[2]}" height="${box[3]}" fill="#cfedea"/>${items}`, 1200).asPng(), 128).toFile(
      join(out, `${sheet}.png`),
    );
  }
  for (const id of ['title', 'Level1', 'Level2', 'Level3', 'Level4', 'win']) {
    const scenes = [id, `${id}-in-play`].filter((name) => set.poses.has(name));
    const body = scenes.map((name, i) => `<svg y="${i * 490}" width="800" height="480">${markup(set, name)}</svg>`).join('');
    await compact(render(set, [0, 0, 800, scenes.length * 490 - 10], body, 1600).asPng(), 128).toFile(join(out, `scene-${id}.png`));
  }
}

/** The poses that no clip asks for. Studies, and scenes in the middle of their story, are only looked at. */
async function unread() {
  const server = await createServer({ logLevel: 'error', server: { middlewareMode: true } });
  await server.ssrLoadModule('/src/library/index.ts');
  const { symbolForm, symbolNames } = await server.ssrLoadModule('/src/engine/library.ts');
  const { read } = await server.ssrLoadModule('/src/library/pose.ts');
  // Some clips are worked out when they are first shown.
  const visit = (form) => {
    for (const { show } of form.layers ?? []) if (typeof show !== 'string') visit(show);
  };
  for (const name of symbolNames()) visit(symbolForm(name));
  await server.close();
  for (const { placements } of set.poses.values()) for (const { show } of placements) read.add(show);
  const drawings = [...set.parts.values()].join('');
  return [...set.poses].flatMap(([id, { clip, sheet }]) =>
    !clip || /^(Level|title)/.test(id) || read.has(id) || drawings.includes(`#${sheet}#${id}"`) ? [] : id,
  );
}

async function check() {
  const faults = [...set.faults],
    known = (id) => set.pictures.has(id) || set.poses.has(id);
  if (readFileSync(join(folder, 'pictures.tsv'), 'utf8') !== list()) {
    const listed = new Set(
      readFileSync(join(folder, 'pictures.tsv'), 'utf8')
        .split('\n')
        .map((line) => line.split('\t')[0])
        .filter(Boolean),
    );
    for (const id of listed) if (!set.pictures.has(id)) faults.push(`${id}: in pictures.tsv, but in no sheet`);
    for (const id of set.pictures.keys()) if (!listed.has(id)) faults.push(`${id}: not in pictures.tsv`);
    faults.push('pictures.tsv is out of date: node tools/art/sheet.mjs list > art/sheets/pictures.tsv');
  }
  for (const { sheet, elements } of set.sheets) {
    for (const el of elements) {
      if (/^(fe[A-Z]|filter|mask|text|tspan|image|style|script|foreignObject|font)/.test(el.tagName))
        faults.push(`${sheet}: <${el.tagName}> is not allowed`);
      for (const { name, value } of Array.from(el.attributes)) {
        const id = name === 'href' ? value.slice(1) : value.match(/url\(#([^)]+)/)?.[1];
        if (id && !set.parts.has(id)) faults.push(`${sheet}: ${name}="${value}" leads nowhere`);
      }
    }
  }
  for (const [id, { sheet, placements }] of set.poses) {
    if (!placements.length) faults.push(`${sheet}: the pose ${id} is empty`);
    for (const { show } of placements)
      if (!known(show)) faults.push(`${sheet}: the pose ${id} shows ${show}, which is neither picture nor pose`);
  }
  for (const id of await unread()) console.log(`${set.poses.get(id).sheet}: no clip reads the pose ${id}`);
  console.log(faults.join('\n') || `${set.pictures.size} pictures and ${set.poses.size} poses in ${set.sheets.length} sheets: all well`);
  process.exitCode = faults.length ? 1 : 0;
}

if (verb === 'list') process.stdout.write(list(args[0]));
else if ((verb === 'contact' || verb === 'pose') && args[1]) {
  const [sheet, file, ...ids] = args;
  await sideBySide(ids.length ? ids : of(verb === 'pose' ? set.poses : set.pictures, sheet).map(([id]) => id), file);
} else if (verb === 'preview') await preview(...args);
else if (verb === 'check') await check();
else {
  console.error(
    'usage: node tools/art/sheet.mjs list [SHEET]|contact SHEET OUT.png [ids…]|pose SHEET OUT.png [ids…]|preview [FOLDER]|check',
  );
  process.exitCode = 2;
}
