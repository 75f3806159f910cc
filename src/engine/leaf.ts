// The things without children: pictures, vector drawings and lettering. Each knows how to draw itself.
import { images } from './images';
import { Part } from './part';
import type { Drawing, Lettering, Paint, PictureForm, Rect } from './symbol';

export type Context = CanvasRenderingContext2D;

/** The family in which lettering is drawn. */
const FONT = 'Fredoka';

export abstract class Leaf extends Part {
  /** In its own coordinates; the context is already placed. */
  abstract paint(context: Context): void;
}

export class PicturePart extends Leaf {
  constructor(readonly form: PictureForm) {
    super();
  }

  override get nominalBounds(): Rect {
    return this.form.bounds;
  }

  override paint(context: Context): void {
    const { bounds, picture } = this.form;
    // Asked for anew each time, as a decoded one may have taken its place.
    const image = images[picture];
    // Stretched to the bounds, whatever the image's own size in pixels. Until there is an image
    // under this id, nothing is drawn.
    if (image) context.drawImage(image, bounds[0], bounds[1], bounds[2], bounds[3]);
  }
}

let onePixel: Context | undefined;

/** A canvas of one pixel, on which a single point of the stage is looked at, and outlines and letters are measured. */
export function prober(): Context {
  if (!onePixel) {
    const canvas = document.createElement('canvas');
    canvas.width = canvas.height = 1;
    onePixel = canvas.getContext('2d', { willReadFrequently: true })!;
  }
  // Only the transform is reset. Font, alignment and other settings stay as the last user left
  // them, so each caller sets what it depends on.
  onePixel.resetTransform();
  return onePixel;
}

/**
 * Shared by all drawings with the same path text and kept for good, so nobody may add to a path
 * that outline() returned.
 */
const outlines = new Map<string, Path2D>();

export function outline(path: string): Path2D {
  let made = outlines.get(path);
  if (!made) {
    made = new Path2D(path);
    outlines.set(path, made);
  }
  return made;
}

/**
 * Keyed by the paint object itself: a paint changed after its first use keeps its old gradient,
 * and an equal but separate object gets its own. An entry can go when its paint does.
 */
const gradients = new WeakMap<object, CanvasGradient>();

function ink(context: Context, paint: Paint): string | CanvasGradient {
  if (typeof paint === 'string') return paint;
  let made = gradients.get(paint);
  if (!made) {
    // The coordinates are those of the shape being painted, as the transform applies when it is
    // filled, so one gradient serves at every place and scale.
    made = paint.radial ? context.createRadialGradient(...paint.radial) : context.createLinearGradient(...(paint.linear ?? [0, 0, 0, 1]));
    for (const [at, color] of paint.stops) made.addColorStop(at, color);
    gradients.set(paint, made);
  }
  return made;
}

export class DrawingPart extends Leaf {
  constructor(readonly drawing: Drawing) {
    super();
  }

  override get nominalBounds(): undefined {
    return undefined;
  }

  override paint(context: Context): void {
    const alpha = context.globalAlpha;
    for (const { path, fill, stroke, width = 1, opacity = 1 } of this.drawing.shapes) {
      // Worked out from the alpha at the start, not from the last shape's: at 0.5, a shape of
      // opacity 0.5 is drawn at 0.25 and the next one starts from 0.5 again.
      context.globalAlpha = alpha * opacity;
      if (fill) {
        context.fillStyle = ink(context, fill);
        context.fill(outline(path));
      }
      // Comes after the fill, so the inner half of the line lies over it.
      if (stroke) {
        context.strokeStyle = ink(context, stroke);
        context.lineWidth = width;
        context.lineCap = context.lineJoin = 'round';
        context.stroke(outline(path));
      }
    }
    context.globalAlpha = alpha;
  }
}

export class LetteringPart extends Leaf {
  private bounds: Rect | undefined;

  constructor(private readonly lettering: Lettering) {
    super();
  }

  override get nominalBounds(): Rect {
    // Measured at the first request and then kept, so a font that arrives later no longer changes
    // the width.
    this.bounds ??= this.measure();
    return this.bounds;
  }

  private measure(): Rect {
    const { size, align = 'left' } = this.lettering;
    const probe = prober();
    this.style(probe);
    const width = probe.measureText(this.lettering.text).width;
    const left = align === 'left' ? 0 : align === 'center' ? -width / 2 : -width;
    // The baseline is at y = 0: size 40 reaches from -32 to 8. A width of 100 starts at 0, -50 or
    // -100, by alignment.
    return [left, -size * 0.8, width, size];
  }

  private style(context: Context): void {
    const { size, weight = 600, align = 'left' } = this.lettering;
    context.font = `${weight} ${size}px ${FONT}, sans-serif`;
    context.textAlign = align;
  }

  override paint(context: Context): void {
    const { text, arc } = this.lettering;
    this.style(context);
    // An arc of 0 counts as none, which also keeps bend() from dividing by zero.
    if (arc) this.bend(context, text, arc);
    else this.write(context, text);
  }

  /**
   * Sets each letter on a circle of radius arc around (0, arc), turned by its distance along the
   * line divided by the radius. A positive arc has its centre below and arches the text upwards; a
   * negative one sags.
   */
  private bend(context: Context, text: string, arc: number): void {
    const [left] = this.nominalBounds;
    // Each letter is now placed by its middle. The text's own alignment is already contained in
    // left.
    context.textAlign = 'center';
    [...text].forEach((letter, i) => {
      const end = left + context.measureText(text.slice(0, i + 1)).width;
      context.save();
      context.translate(0, arc);
      // With left at -50, a first letter 20 wide ends at -30 and has its middle at -40; an arc of
      // 200 turns it by -0.2 radians.
      context.rotate((end - context.measureText(letter).width / 2) / arc);
      context.translate(0, -arc);
      this.write(context, letter);
      context.restore();
    });
  }

  private write(context: Context, text: string): void {
    const { color, outline: edge } = this.lettering;
    // The edge goes first, so that the letters cover its inner half and about half of its width
    // shows.
    if (edge) {
      context.strokeStyle = edge.color;
      context.lineWidth = edge.width;
      context.lineJoin = 'round';
      context.strokeText(text, 0, 0);
    }
    context.fillStyle = ink(context, color);
    context.fillText(text, 0, 0);
  }
}
