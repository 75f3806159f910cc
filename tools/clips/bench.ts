// Measures the script time of ticks with their drawing, for `npm run bench`.
import { Clip } from '../../src/engine/clip';
import { draw } from '../../src/engine/draw';
import { create, symbolForm } from '../../src/engine/library';
import type { Layer } from '../../src/engine/symbol';
import { pictures } from '../../src/library/art';
import { loadPictures } from './stills';

const TICKS = 300;

/** More than any scene has, each on its way to and fro; like a scene, it shows its pictures several times. */
const small = Object.keys(pictures)
  .filter((id) => pictures[id]![2] < 100)
  .slice(0, 100);
const crowd: Layer[] = Array.from({ length: 400 }, (_, i) => {
  const [x, y] = [(i % 25) * 32, Math.floor(i / 25) * 30];
  const motion = { 0: { x, y }, 30: { x: x + 40, y: y + 20, rotation: 30, scaleX: 0.8 }, 60: { x, y, rotation: 0, scaleX: 1 } };
  return { show: small[i % small.length]!, motion };
});

export interface Figures {
  scene: string;
  /** Milliseconds until the scene stands on the canvas. */
  open: number;
  median: number;
  high: number;
  /** With the painting, by a browser that has no graphics chip for it. */
  painted: number;
}

async function measure(scene: string, build: () => Clip): Promise<Figures> {
  const canvas = Object.assign(document.createElement('canvas'), { width: 1600, height: 960 });
  // Off the page, a browser would draw at another time than in the game.
  document.body.replaceChildren(canvas);
  const context = canvas.getContext('2d', { alpha: false, willReadFrequently: true })!;
  // As in the game, it has been drawn on before.
  context.fillRect(0, 0, canvas.width, canvas.height);
  await new Promise(requestAnimationFrame);
  const root = new Clip({ layers: [], frames: 1 });
  const tick = () => {
    const begin = performance.now();
    root.tick();
    Clip.settle(root);
    draw(root, context, [2, 0, 0, 2, 0, 0], 1);
    return performance.now() - begin;
  };
  const begin = performance.now();
  root.add(build());
  tick();
  const open = performance.now() - begin;
  const times: number[] = [];
  const painted: number[] = [];
  while (times.length < TICKS) {
    // As in the game, the browser gets its time between two ticks.
    await new Promise(requestAnimationFrame);
    const start = performance.now();
    times.push(tick());
    // Whoever asks for a pixel waits until all is painted.
    context.getImageData(0, 0, 1, 1);
    painted.push(performance.now() - start);
  }
  for (const list of [times, painted]) list.sort((a, b) => a - b);
  return { scene, open, median: times[TICKS / 2]!, high: times[Math.floor(TICKS * 0.95)]!, painted: painted[TICKS / 2]! };
}

export async function bench(): Promise<Figures[]> {
  await loadPictures();
  const figures = [await measure('400 moving pictures', () => new Clip({ layers: crowd }))];
  for (let level = 1; symbolForm(`Level${level}`); level++) figures.push(await measure(`Level${level}`, () => create(`Level${level}`)));
  return figures;
}
