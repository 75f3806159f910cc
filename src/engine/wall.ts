// The picture that fills the stage is scaled only once for its place there. A browser that paints without a graphics chip
// copies it many times faster than it scales it.
import { images } from './images';
import type { Context, PicturePart } from './leaf';
import type { Matrix } from './part';

interface Wall {
  readonly image: CanvasImageSource;
  /** On the canvas. */
  readonly place: readonly [left: number, top: number, width: number, height: number];
  copy?: HTMLCanvasElement;
}

/** What each canvas showed last. */
const walls = new WeakMap<Context, Wall>();

/** Draws a picture that fills the canvas and has not moved since it was last drawn. False for any other. */
export function drawWall({ form: { bounds, picture } }: PicturePart, context: Context, here: Matrix): boolean {
  const { canvas } = context;
  const width = here[0] * bounds[2];
  const height = here[3] * bounds[3];
  if (width < canvas.width || height < canvas.height || here[1] || here[2]) return false;
  const left = here[0] * bounds[0] + here[4];
  const top = here[3] * bounds[1] + here[5];
  const image = images[picture];
  if (!image || left > 0 || top > 0 || left + width < canvas.width || top + height < canvas.height) return false;
  const last = walls.get(context);
  const place = last?.place;
  if (last?.image !== image || place?.[0] !== left || place[1] !== top || place[2] !== width || place[3] !== height) {
    walls.set(context, { image, place: [left, top, width, height] });
    return false;
  }
  if (!last.copy) {
    last.copy = Object.assign(document.createElement('canvas'), { width: canvas.width, height: canvas.height });
    last.copy.getContext('2d')!.drawImage(image, left, top, width, height);
  }
  context.resetTransform();
  context.drawImage(last.copy, 0, 0);
  return true;
}
