// Draws single frames of clips side by side, for looking at them.
import '../../src/library/index';
import '@fontsource/fredoka/600.css';
import { Clip } from '../../src/engine/clip';
import { draw } from '../../src/engine/draw';
import { images } from '../../src/engine/images';
import { create } from '../../src/engine/library';
import type { Part } from '../../src/engine/part';
import { picturesOf } from '../../src/engine/pictures';
import { resetScore } from '../../src/story/state';

/** A clip sent to a frame or label, then played on for some ticks. */
interface Still {
  name: string;
  frame: number | string;
  ticks: number;
}

const sources = fetch('/manifest.json')
  .then((answer) => answer.json() as Promise<{ image_manifest: { id: string; src: string }[] }>)
  .then(({ image_manifest }) => new Map(image_manifest.map(({ id, src }) => [id, src])));

/** Loads the pictures with these ids, or all. */
export async function loadPictures(ids?: Iterable<string>): Promise<void> {
  const known = await sources;
  const load = async (id: string) => {
    const src = known.get(id);
    if (src) images[id] = await createImageBitmap(await (await fetch(`/${src}`)).blob());
  };
  await Promise.all([document.fonts.load('600 20px Fredoka'), ...[...(ids ?? known.keys())].map(load)]);
}

type Box = { left: number; top: number; right: number; bottom: number };

/** What the pictures of a part cover on the stage. */
export function spread(part: Part, into: Box = { left: 1e4, top: 1e4, right: -1e4, bottom: -1e4 }): Box {
  if (!part.visible || part.opacity <= 0) return into;
  if (part instanceof Clip) for (const child of part.display) spread(child, into);
  else if (part.nominalBounds) {
    const [x, y, width, height] = part.nominalBounds;
    for (const corner of [
      part.toStage(x, y),
      part.toStage(x + width, y),
      part.toStage(x, y + height),
      part.toStage(x + width, y + height),
    ]) {
      into.left = Math.min(into.left, corner[0]);
      into.right = Math.max(into.right, corner[0]);
      into.top = Math.min(into.top, corner[1]);
      into.bottom = Math.max(into.bottom, corner[1]);
    }
  }
  return into;
}

/** The clip as it stands after a still's steps, on a root of its own. */
export function posed({ name, frame, ticks }: Still): Clip {
  // Clips that count their passes count them there.
  resetScore();
  const root = new Clip({ layers: [], frames: 1 });
  const clip = root.add(create(name));
  if (typeof frame === 'string' && !(frame in clip.labels)) throw new Error(`"${name}" has no label "${frame}"`);
  root.tick();
  // A clip that stands still by itself waits on the frame; others run on from it.
  if (frame !== 0 && clip.paused) clip.gotoAndStop(frame);
  else if (frame !== 0) clip.gotoAndPlay(frame);
  Clip.settle(root);
  for (let i = 0; i < ticks; i++) {
    root.tick();
    Clip.settle(root);
  }
  return root;
}

export async function contactSheet(stills: Still[], zoom: number, wide: number): Promise<HTMLCanvasElement> {
  const gap = 12;
  await loadPictures(await picturesOf(stills.map(({ name }) => name)));
  const roots = stills.map(posed);
  const cells = stills.map((still, i) => {
    const root = roots[i]!;
    const box = spread(root);
    const empty = box.right < box.left;
    const at: [number, number, number, number] = empty ? [0, 0, 40, 40] : [box.left, box.top, box.right - box.left, box.bottom - box.top];
    return { still, root, at };
  });
  let x = gap;
  let y = gap;
  let row = 0;
  const places = cells.map(({ at: [, , w, h] }) => {
    const width = Math.max(w * zoom, 110);
    if (x + width + gap > wide && x > gap) {
      x = gap;
      y += row + 30;
      row = 0;
    }
    const place = { x, y };
    x += width + gap;
    row = Math.max(row, h * zoom);
    return place;
  });
  const canvas = document.createElement('canvas');
  canvas.width = wide;
  canvas.height = y + row + 30;
  const context = canvas.getContext('2d')!;
  context.fillStyle = '#cfedea';
  context.fillRect(0, 0, canvas.width, canvas.height);
  cells.forEach(({ still, root, at: [left, top, , h] }, i) => {
    const place = places[i]!;
    draw(root, context, [zoom, 0, 0, zoom, place.x - left * zoom, place.y - top * zoom], 1);
    context.resetTransform();
    context.globalAlpha = 1;
    context.fillStyle = '#e0007a';
    context.fillRect(place.x - left * zoom - 1, place.y - top * zoom - 1, 3, 3);
    context.fillStyle = '#345';
    context.font = '11px sans-serif';
    context.textAlign = 'left';
    context.fillText(`${still.name}:${still.frame}${still.ticks ? `+${still.ticks}` : ''}`, place.x, place.y + h * zoom + 14);
  });
  return canvas;
}
