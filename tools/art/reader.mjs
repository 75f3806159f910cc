// Reads all drawing sheets of a folder as one set of pictures and poses (the form: ../../art/sheets/README.md).
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { DOMParser, XMLSerializer } from '@xmldom/xmldom';

const NS = 'http://www.w3.org/2000/svg';
const text = new XMLSerializer();
const children = (el, tag) => Array.from(el.childNodes).filter((n) => n.nodeType === 1 && (!tag || n.tagName === tag));
const titleOf = (el) => children(el, 'title')[0]?.textContent.trim() ?? '';

/**
 * All sheets: `pictures` and `poses` by id, `masks` (the outlines that poses use) by id, and `parts`, the markup of
 * everything that can be referred to.
 */
export function readSheets(folder) {
  const set = { sheets: [], pictures: new Map(), poses: new Map(), masks: {}, parts: new Map(), faults: [] };
  for (const file of readdirSync(folder)
    .filter((f) => f.endsWith('.svg'))
    .sort())
    readSheet(set, folder, file);
  return set;
}

function readSheet(set, folder, file) {
  const root = new DOMParser().parseFromString(readFileSync(join(folder, file), 'utf8'), 'image/svg+xml').documentElement;
  const sheet = file.slice(0, -4);
  const elements = Array.from(root.getElementsByTagName('*'));
  const add = (map, id, value) => {
    if (set.pictures.has(id) || set.poses.has(id)) set.faults.push(`${file}: the id ${id} is taken`);
    map.set(id, value);
  };
  for (const el of elements.filter((e) => e.hasAttribute('xlink:href'))) {
    // as some editors write it
    el.setAttribute('href', el.getAttribute('xlink:href'));
    el.removeAttribute('xlink:href');
  }
  const outlines = Object.fromEntries(
    elements
      .filter((el) => el.tagName === 'clipPath')
      .map((el) => [
        el.getAttribute('id'),
        children(el, 'path')
          .map((p) => p.getAttribute('d'))
          .join(''),
      ]),
  );
  set.sheets.push({ sheet, elements, box: root.getAttribute('viewBox').split(' ').map(Number) });
  for (const el of elements) {
    const item = { sheet, title: titleOf(el), at: el.parentNode.getAttribute?.('transform') ?? '' };
    if (el.hasAttribute('data-picture'))
      add(set.pictures, el.getAttribute('id'), {
        ...item,
        density: Number(el.getAttribute('data-picture')),
        seen: el.getAttribute('data-seen')?.split(' ').map(Number),
        veil: veil(el),
      });
    if (el.hasAttribute('data-pose')) {
      const shown = placements(el);
      add(set.poses, el.getAttribute('id'), {
        ...item,
        clip: el.getAttribute('data-pose'),
        ...(el.hasAttribute('data-frame') && { frame: Number(el.getAttribute('data-frame')) }),
        placements: shown,
      });
      for (const { mask } of shown.filter((p) => p.mask)) {
        if (set.masks[mask] && set.masks[mask] !== outlines[mask]) set.faults.push(`${file}: another sheet has a different mask ${mask}`);
        set.masks[mask] = outlines[mask];
      }
    }
  }
  // One name space: ids get their sheet's name in front, and a reference to another sheet becomes an ordinary one.
  for (const el of elements) {
    const far = el.getAttribute('data-href');
    if (far) el.setAttribute('href', `#${far.replace('.svg', '')}`);
    else if (el.getAttribute('href')?.startsWith('#')) el.setAttribute('href', `#${sheet}${el.getAttribute('href')}`);
    for (const { name, value } of Array.from(el.attributes))
      if (value.includes('url(#')) el.setAttribute(name, value.replaceAll('url(#', `url(#${sheet}#`));
  }
  for (const el of elements) {
    const id = el.getAttribute('id');
    if (!id) continue;
    if (set.parts.has(`${sheet}#${id}`)) set.faults.push(`${file}: two elements have the id ${id}`);
    el.setAttribute('id', `${sheet}#${id}`);
    set.parts.set(`${sheet}#${id}`, text.serializeToString(el).replaceAll(` xmlns="${NS}"`, ''));
  }
}

/** A picture that is one plain rectangle needs no pixels: it is drawn as a shape. */
function veil(group) {
  const [rect, more] = children(group).filter((el) => el.tagName !== 'title');
  if (more || rect?.tagName !== 'rect' || !rect.getAttribute('fill')?.startsWith('#')) return undefined;
  const [x, y, width, height, opacity] = ['x', 'y', 'width', 'height', 'opacity'].map((name) => rect.getAttribute(name));
  return { path: `M${x || 0} ${y || 0}h${width}v${height}h${-width}z`, fill: rect.getAttribute('fill'), opacity: Number(opacity || 1) };
}

/** The placements in a pose, back to front, in the numbers of a clip's tracks. */
function placements(group, mask) {
  return children(group).flatMap((el) => {
    if (el.tagName === 'g') return placements(el, el.getAttribute('clip-path')?.match(/#([^)]+)/)[1]);
    if (el.tagName !== 'use') return [];
    const far = el.getAttribute('data-href'),
      frame = el.getAttribute('data-frame');
    return [
      {
        show: (far || el.getAttribute('href')).split('#')[1],
        ...(el.hasAttribute('data-clip') && { clip: el.getAttribute('data-clip') }),
        ...(frame && { frame: Number(frame) }),
        ...(el.hasAttribute('data-name') && { name: el.getAttribute('data-name') }),
        ...(mask && { mask }),
        ...(el.hasAttribute('opacity') && { alpha: Number(el.getAttribute('opacity')) }),
        ...numbers(matrix(el.getAttribute('transform'))),
      },
    ];
  });
}

const rad = Math.PI / 180;
const multiply = ([a, b, c, d, e, f], [g, h, i, j, k, l]) => [
  a * g + c * h,
  b * g + d * h,
  a * i + c * j,
  b * i + d * j,
  a * k + c * l + e,
  b * k + d * l + f,
];
const functions = {
  matrix: (...m) => m,
  translate: (x, y = 0) => [1, 0, 0, 1, x, y],
  scale: (x, y = x) => [x, 0, 0, y, 0, 0],
  skewX: (k) => [1, 0, Math.tan(k * rad), 1, 0, 0],
  skewY: (k) => [1, Math.tan(k * rad), 0, 1, 0, 0],
  rotate: (r, x = 0, y = 0) => {
    const c = Math.cos(r * rad),
      s = Math.sin(r * rad);
    return [c, s, -s, c, x - c * x + s * y, y - s * x - c * y];
  },
};

/** The matrix of a `transform` attribute, however an editor wrote it. */
export function matrix(transform) {
  let m = [1, 0, 0, 1, 0, 0];
  for (const [, name, list] of (transform || '').matchAll(/(\w+)\s*\(([^)]*)\)/g))
    m = multiply(
      m,
      functions[name](
        ...list
          .trim()
          .split(/[\s,]+/)
          .map(Number),
      ),
    );
  return m;
}

/**
 * x, y, rotation (or skewX and skewY where the axes turn apart) and scale; neutral ones are left out. A mirrored part
 * has a negative scaleX.
 */
export function numbers([a, b, c, d, e, f]) {
  const round = (v, unit) => Math.round(v / unit) * unit,
    tidy = (v) => Number(v.toFixed(3)) + 0;
  const side = a * d - b * c < 0 ? -1 : 1;
  const skewY = Math.atan2(b * side, a * side) / rad,
    skewX = Math.atan2(-c, d) / rad;
  const turn = Math.abs(skewX - skewY) < 0.05 ? { rotation: round(skewY, 0.01) } : { skewX: round(skewX, 0.01), skewY: round(skewY, 0.01) };
  const all = {
    x: round(e, 0.01),
    y: round(f, 0.01),
    ...turn,
    scaleX: round(Math.hypot(a, b) * side, 0.001),
    scaleY: round(Math.hypot(c, d), 0.001),
  };
  return Object.fromEntries(
    Object.entries(all)
      .map(([k, v]) => [k, tidy(v)])
      .filter(([k, v]) => k === 'x' || k === 'y' || v !== (k.startsWith('scale') ? 1 : 0)),
  );
}

/** A picture or pose as markup to draw. */
export const markup = (set, id) => `<use href="#${(set.pictures.get(id) ?? set.poses.get(id)).sheet}#${id}"/>`;

/** A drawing with all that it refers to, as a file of its own. */
export function svg(set, [x, y, w, h], body) {
  const needed = new Map(),
    visit = (markup) => {
      for (const [, id] of markup.matchAll(/(?:href="#|url\(#)([^")]+)/g)) {
        if (needed.has(id)) continue;
        needed.set(id, set.parts.get(id) ?? '');
        visit(needed.get(id));
      }
    };
  visit(body);
  return `<svg xmlns="${NS}" viewBox="${x} ${y} ${w} ${h}"><defs>${[...needed.values()].join('')}</defs>${body}</svg>`;
}

/** The part [x, y, width, height] of a drawing, `width` pixels wide. */
export const render = (set, box, body, width, fonts = false) =>
  new Resvg(svg(set, box, body), {
    fitTo: { mode: 'width', value: Math.max(1, Math.round(width)) },
    font: { loadSystemFonts: fonts },
  }).render();

/** What a drawing covers: [x, y, width, height]. */
export function bounds(set, body) {
  const box = new Resvg(svg(set, [-3000, -3000, 6000, 6000], body), { font: { loadSystemFonts: false } }).getBBox();
  return box ? [box.x, box.y, box.width, box.height] : [0, 0, 1, 1];
}
