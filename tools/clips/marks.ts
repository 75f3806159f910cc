// What the viewer draws over a clip: joints, hit areas, the edge of the stage, and the part that the tree points at.
import { Clip } from '../../src/engine/clip';
import type { Context } from '../../src/engine/leaf';
import { DrawingPart, outline } from '../../src/engine/leaf';
import type { Part } from '../../src/engine/part';
import { rect } from '../../src/engine/symbol';
import { spread } from './stills';

export interface View {
  readonly zoom: number;
  readonly x: number;
  readonly y: number;
}

/** All parts on display, the outer ones first. */
function* parts(part: Part): Generator<Part> {
  yield part;
  if (part instanceof Clip) for (const child of part.display) yield* parts(child);
}

/** Outlines a path of a part's own coordinates. */
function trace(context: Context, part: Part, path: string, { zoom, x, y }: View, color: string): void {
  const [left, top] = part.toStage(0, 0);
  const [rightX, rightY] = part.toStage(1, 0);
  const [downX, downY] = part.toStage(0, 1);
  const placed = new Path2D();
  const matrix = new DOMMatrix([rightX - left, rightY - top, downX - left, downY - top, left, top]);
  placed.addPath(outline(path), new DOMMatrix([zoom, 0, 0, zoom, x, y]).multiply(matrix));
  context.fillStyle = `${color}44`;
  context.strokeStyle = color;
  context.lineWidth = 1.5;
  context.fill(placed);
  context.stroke(placed);
}

export function markHits(context: Context, root: Clip, view: View): void {
  for (const part of parts(root)) {
    if (part instanceof DrawingPart && part.drawing.shapes.every(({ opacity = 1 }) => opacity < 0.02)) {
      for (const { path } of part.drawing.shapes) trace(context, part, path, view, '#e0457a');
    } else if (part instanceof Clip && part.face) {
      // The face is on no display: for the moment of the question it hangs where its button does.
      part.face.parent = part;
      for (const inner of parts(part.face)) {
        if (inner instanceof DrawingPart) for (const { path } of inner.drawing.shapes) trace(context, inner, path, view, '#2b8fd6');
        else if (!(inner instanceof Clip) && inner.nominalBounds) trace(context, inner, rect(...inner.nominalBounds), view, '#2b8fd6');
      }
      part.face.parent = undefined;
    }
  }
}

export function markJoints(context: Context, root: Clip, { zoom, x, y }: View): void {
  context.strokeStyle = '#fff';
  context.fillStyle = '#e0007a';
  for (const part of parts(root)) {
    const [left, top] = part.toStage(part.regX, part.regY);
    context.beginPath();
    context.arc(left * zoom + x, top * zoom + y, 2.5, 0, 7);
    context.fill();
    context.stroke();
  }
}

export function markPart(context: Context, part: Part, { zoom, x, y }: View): void {
  const { left, top, right, bottom } = spread(part);
  context.strokeStyle = '#8a6ad6';
  context.lineWidth = 2;
  context.strokeRect(left * zoom + x, top * zoom + y, (right - left) * zoom, (bottom - top) * zoom);
}

export function markStage(context: Context, { zoom, x, y }: View): void {
  context.strokeStyle = '#168e91';
  context.lineWidth = 2;
  context.strokeRect(x, y, 800 * zoom, 480 * zoom);
}
