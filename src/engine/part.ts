// What everything on the stage is: a thing at a place, with the flags that drawing and pointing obey.
import type { Clip } from './clip';
import type { Filter, Outline, Placement, Rect, Shadow } from './symbol';

/** A 2D transform: x' = a·x + c·y + e, y' = b·x + d·y + f. */
export type Matrix = [a: number, b: number, c: number, d: number, e: number, f: number];

export interface StageEvent {
  readonly type: string;
  /** What was pressed or clicked; parts of it that take no pointer report it instead of themselves. */
  readonly target: Part;
  readonly stageX: number;
  readonly stageY: number;
}
type Listener = (event: StageEvent) => void;

/** A picture drawn once with its filters, which stands in for the part from then on. */
export interface Cache {
  readonly area: Rect;
  readonly filters: readonly Filter[];
  image?: HTMLCanvasElement;
}

/** Where a body that carries parts along has them now. */
export interface Carrier {
  readonly matrix: Matrix;
  alpha: number;
}

export abstract class Part {
  /** Set by code, and what a press reports; empty until then. */
  name = '';
  x = 0;
  y = 0;
  scaleX = 1;
  scaleY = 1;
  rotation = 0;
  skewX = 0;
  skewY = 0;
  regX = 0;
  regY = 0;
  alpha = 1;
  visible = true;
  mouseEnabled = true;
  cursor = '';
  parent: Clip | undefined;
  carrier: Carrier | undefined;
  /** Whether the parent has it on display on its current frame. */
  shown = false;
  mask: Outline | null = null;
  shadow: Shadow | undefined;
  cache: Cache | undefined;

  private listeners: Map<string, Listener[]> | undefined;

  get opacity(): number {
    return this.carrier ? this.alpha * this.carrier.alpha : this.alpha;
  }

  abstract get nominalBounds(): Rect | undefined;

  /** One step of the clock. */
  tick(): void {}

  on(type: string, listener: Listener): void {
    this.listeners ??= new Map();
    const list = this.listeners.get(type);
    if (list) list.push(listener);
    else this.listeners.set(type, [listener]);
  }

  /** Takes one listener away, or all of a type. */
  off(type: string, listener?: Listener): void {
    const left = listener ? (this.listeners?.get(type) ?? []).filter((other) => other !== listener) : [];
    if (left.length) this.listeners?.set(type, left);
    else this.listeners?.delete(type);
  }

  emit(event: StageEvent): void {
    // A listener may take itself away, so the list as it was is served.
    for (const listener of [...(this.listeners?.get(event.type) ?? [])]) listener(event);
  }

  hears(type: string): boolean {
    return this.listeners?.has(type) ?? false;
  }

  /** From this part's coordinates to its parent's. Drawing hands in a matrix to fill, so that a tick makes no garbage. */
  matrix(into: Matrix = [1, 0, 0, 1, 0, 0]): Matrix {
    matrixInto(into, this);
    return this.carrier ? within(into, this.carrier.matrix) : into;
  }

  /** A point of the stage in this part's coordinates. */
  toLocal(stageX: number, stageY: number): [x: number, y: number] {
    const [x, y] = this.parent ? this.parent.toLocal(stageX, stageY) : [stageX, stageY];
    return inverted(this.matrix(), x, y);
  }

  /** A point of this part on the stage. */
  toStage(x: number, y: number): [x: number, y: number] {
    const point = applied(this.matrix(), x, y);
    return this.parent ? this.parent.toStage(...point) : point;
  }
}

const RADIANS = Math.PI / 180;

/** Puts the matrix of a placement into a given one. */
export function matrixInto(into: Matrix, placed: Required<Omit<Placement, 'alpha'>>): Matrix {
  const { scaleX, scaleY, rotation, skewX, skewY, regX, regY } = placed;
  let a = scaleX;
  let b = 0;
  let c = 0;
  let d = scaleY;
  if (rotation || skewX || skewY) {
    const right = (rotation + skewY) * RADIANS;
    const down = (rotation + skewX) * RADIANS;
    a = Math.cos(right) * scaleX;
    b = Math.sin(right) * scaleX;
    c = -Math.sin(down) * scaleY;
    d = Math.cos(down) * scaleY;
  }
  into[0] = a;
  into[1] = b;
  into[2] = c;
  into[3] = d;
  into[4] = placed.x - a * regX - c * regY;
  into[5] = placed.y - b * regX - d * regY;
  return into;
}

/** Turns the matrix of something inside into the one that it has outside. */
export function within(inner: Matrix, outer: Matrix): Matrix {
  const a = inner[0];
  const b = inner[1];
  const c = inner[2];
  const d = inner[3];
  const e = inner[4];
  const f = inner[5];
  inner[0] = outer[0] * a + outer[2] * b;
  inner[1] = outer[1] * a + outer[3] * b;
  inner[2] = outer[0] * c + outer[2] * d;
  inner[3] = outer[1] * c + outer[3] * d;
  inner[4] = outer[0] * e + outer[2] * f + outer[4];
  inner[5] = outer[1] * e + outer[3] * f + outer[5];
  return inner;
}

/** Where a matrix takes a point. */
export const applied = ([a, b, c, d, e, f]: Matrix, x: number, y: number): [x: number, y: number] => [a * x + c * y + e, b * x + d * y + f];

/** The point that a matrix takes to (x, y). */
export function inverted([a, b, c, d, e, f]: Matrix, x: number, y: number): [x: number, y: number] {
  const size = a * d - b * c;
  if (!size) return [Number.NaN, Number.NaN];
  return [(d * (x - e) - c * (y - f)) / size, (a * (y - f) - b * (x - e)) / size];
}
