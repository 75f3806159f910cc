// Draws the parts of the stage, and looks for what lies under a point by the same rules.
import { Clip } from './clip';
import { filter } from './filter';
import type { Context } from './leaf';
import { Leaf, outline, PicturePart, prober } from './leaf';
import type { Cache, Matrix, Part } from './part';
import { inverted, within } from './part';
import type { Outline } from './symbol';
import { drawWall } from './wall';

/** One matrix for each depth of the tree, used again at every draw. */
const scratch: Matrix[] = [];
const matrixAt = (depth: number): Matrix => {
  while (scratch.length <= depth) scratch.push([1, 0, 0, 1, 0, 0]);
  return scratch[depth]!;
};

/** Draws a part as its parent sees it; `world` leads from the parent to the canvas. False where there was nothing to draw. */
export function draw(part: Part, context: Context, world: Matrix, alpha: number, depth = 0): boolean {
  const opacity = alpha * part.opacity;
  if (!part.visible || opacity <= 0 || !part.scaleX || !part.scaleY) return false;
  const { mask, shadow } = part;
  if (mask !== null || shadow) context.save();
  if (mask !== null) clip(context, mask, world);
  if (shadow) {
    const zoom = Math.hypot(world[0], world[1]);
    context.shadowColor = shadow.color;
    context.shadowOffsetX = shadow.x * zoom;
    context.shadowOffsetY = shadow.y * zoom;
    context.shadowBlur = shadow.blur * zoom;
  }
  const here = within(part.matrix(matrixAt(depth)), world);
  const isDrawn = content(part, context, here, opacity, depth);
  if (mask !== null || shadow) context.restore();
  return isDrawn;
}

function content(part: Part, context: Context, here: Matrix, opacity: number, depth: number): boolean {
  if (!part.cache) return inside(part, context, here, opacity, depth);
  const { area } = part.cache;
  context.setTransform(here[0], here[1], here[2], here[3], here[4], here[5]);
  context.globalAlpha = opacity;
  context.drawImage(cached(part, part.cache), area[0], area[1], area[2], area[3]);
  return true;
}

function inside(part: Part, context: Context, here: Matrix, opacity: number, depth: number): boolean {
  if (part instanceof Clip) {
    const { display } = part;
    let isDrawn = false;
    for (let i = 0; i < display.length; i++) if (draw(display[i]!, context, here, opacity, depth + 1)) isDrawn = true;
    return isDrawn;
  }
  if (!(part instanceof Leaf) || isOutside(part, context.canvas, here)) return false;
  context.globalAlpha = opacity;
  if (part instanceof PicturePart && drawWall(part, context, here)) return true;
  context.setTransform(here[0], here[1], here[2], here[3], here[4], here[5]);
  part.paint(context);
  return true;
}

/** Whether nothing of a leaf can fall on the canvas. It is asked of each at every draw, so it takes nothing apart. */
function isOutside(leaf: Leaf, { width, height }: HTMLCanvasElement, here: Matrix): boolean {
  const box = leaf.nominalBounds;
  if (!box) return false;
  const halfWidth = box[2] / 2;
  const halfHeight = box[3] / 2;
  const x = box[0] + halfWidth;
  const y = box[1] + halfHeight;
  const centreX = here[0] * x + here[2] * y + here[4];
  const centreY = here[1] * x + here[3] * y + here[5];
  const reachX = Math.abs(here[0]) * halfWidth + Math.abs(here[2]) * halfHeight;
  const reachY = Math.abs(here[1]) * halfWidth + Math.abs(here[3]) * halfHeight;
  return centreX + reachX < 0 || centreY + reachY < 0 || centreX - reachX > width || centreY - reachY > height;
}

function clip(context: Context, mask: Outline, world: Matrix): void {
  const { path, x = 0, y = 0 } = typeof mask === 'string' ? { path: mask } : mask;
  context.setTransform(
    world[0],
    world[1],
    world[2],
    world[3],
    world[0] * x + world[2] * y + world[4],
    world[1] * x + world[3] * y + world[5],
  );
  context.clip(outline(path));
}

/** Pixels a unit of a picture that was drawn once. */
const CACHE_DENSITY = 2;

function cached(part: Part, cache: Cache): HTMLCanvasElement {
  if (cache.image) return cache.image;
  const [x, y, width, height] = cache.area;
  const canvas = document.createElement('canvas');
  canvas.width = Math.ceil(width * CACHE_DENSITY);
  canvas.height = Math.ceil(height * CACHE_DENSITY);
  const context = canvas.getContext('2d', { willReadFrequently: true })!;
  // Far below the depths in use, whose matrices the draw that waits for this picture still needs.
  inside(part, context, [CACHE_DENSITY, 0, 0, CACHE_DENSITY, -x * CACHE_DENSITY, -y * CACHE_DENSITY], 1, scratch.length);
  filter(context, cache.filters);
  cache.image = canvas;
  return canvas;
}

/** Whether a part's content draws more than 1 of 255 at a point of its own coordinates; its own flags and opacity don't count. */
function isDrawnAt(part: Part, x: number, y: number, alpha = 1): boolean {
  // A part that is squeezed to nothing has no such point.
  if (Number.isNaN(x)) return false;
  const probe = prober();
  probe.clearRect(0, 0, 1, 1);
  return inside(part, probe, [1, 0, 0, 1, 0.5 - x, 0.5 - y], alpha, 0) && probe.getImageData(0, 0, 1, 1).data[3]! > 1;
}

function isInMask({ mask }: Part, x: number, y: number): boolean {
  if (mask === null) return true;
  const { path, x: left = 0, y: top = 0 } = typeof mask === 'string' ? { path: mask } : mask;
  return prober().isPointInPath(outline(path), x - left, y - top);
}

/** Whether a part is drawn at a point of the stage, or would be if it were visible. */
export const hits = (part: Part, stageX: number, stageY: number): boolean => isDrawnAt(part, ...part.toLocal(stageX, stageY));

/** What a pointer at a point of the parent meets: the frontmost part, or the clip around it that takes the pointer for all it holds. */
export function target(part: Part, x: number, y: number, alpha = 1): Part | undefined {
  const opacity = alpha * part.opacity;
  if (!part.visible || !part.mouseEnabled || opacity <= 0 || !isInMask(part, x, y)) return undefined;
  const [ownX, ownY] = inverted(part.matrix(), x, y);
  if (part instanceof Clip && part.mouseChildren && !part.face) {
    for (let i = part.display.length - 1; i >= 0; i--) {
      const met = target(part.display[i]!, ownX, ownY, opacity);
      if (met) return met;
    }
    return undefined;
  }
  const surface = part instanceof Clip && part.face ? part.face : part;
  return isDrawnAt(surface, ownX, ownY, opacity) ? part : undefined;
}
