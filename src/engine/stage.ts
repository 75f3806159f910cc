// The canvas, its clock and its pointer: each tick advances every clip and tween and draws; each press finds its target.
import { Clip } from './clip';
import { draw, target } from './draw';
import type { Context } from './leaf';
import type { Part } from './part';
import { advanceTweens, TICKS_PER_SECOND } from './tween';

const HOVER_TICKS = Math.round(TICKS_PER_SECOND / 20);

export class Stage {
  /** Canvas pixels a stage unit. */
  scaleX = 1;
  scaleY = 1;
  /** The pointer on the stage. */
  mouseX = 0;
  mouseY = 0;

  private readonly context: Context;
  private readonly moved: ((x: number, y: number) => void)[] = [];
  private pressed: Part | undefined;
  private over: Part | undefined;
  private ticks = 0;
  private timer = 0;
  private last = 0;

  constructor(
    readonly canvas: HTMLCanvasElement,
    readonly root: Clip,
  ) {
    this.context = canvas.getContext('2d', { alpha: false })!;
    canvas.addEventListener('pointerdown', (event) => this.press(event));
    canvas.addEventListener('pointermove', (event) => this.move(event));
    window.addEventListener('pointerup', (event) => this.release(event));
    window.addEventListener('pointercancel', () => this.letGo());
  }

  /** Advances everything by one frame. */
  tick(): void {
    this.root.tick();
    advanceTweens();
    Clip.settle(this.root);
    if (++this.ticks % HOVER_TICKS === 0) this.hover();
  }

  draw(): void {
    const { context, canvas } = this;
    context.resetTransform();
    context.globalAlpha = 1;
    context.fillStyle = '#fff';
    context.fillRect(0, 0, canvas.width, canvas.height);
    draw(this.root, context, [this.scaleX, 0, 0, this.scaleY, 0, 0], 1);
  }

  /** Ticks 30 times a second. Lost time is not made up, and a hidden page rests. */
  start(): void {
    const frame = (now: number) => {
      this.timer = requestAnimationFrame(frame);
      const due = 1000 / TICKS_PER_SECOND;
      if (now - this.last < due - 2) return;
      this.last = now - this.last > 2 * due ? now : this.last + due;
      this.tick();
      this.draw();
    };
    this.timer = requestAnimationFrame(frame);
  }

  stop(): void {
    cancelAnimationFrame(this.timer);
  }

  /** Tells each single move of the pointer, also those that the browser hands over in one go. */
  onMove(listener: (x: number, y: number) => void): () => void {
    this.moved.push(listener);
    return () => this.moved.splice(this.moved.indexOf(listener), 1);
  }

  /** What a press at a point of the stage would meet. */
  under(x: number, y: number): Part | undefined {
    return target(this.root, x, y);
  }

  private locate(event: PointerEvent): void {
    const box = this.canvas.getBoundingClientRect();
    this.mouseX = ((event.clientX - box.left) / box.width) * (this.canvas.width / this.scaleX);
    this.mouseY = ((event.clientY - box.top) / box.height) * (this.canvas.height / this.scaleY);
  }

  private press(event: PointerEvent): void {
    if (!event.isPrimary || event.button !== 0) return;
    this.locate(event);
    this.pressed = this.under(this.mouseX, this.mouseY);
    face(this.pressed, 2);
    if (this.pressed) this.send('mousedown', this.pressed);
  }

  private move(event: PointerEvent): void {
    if (!event.isPrimary) return;
    const single = event.getCoalescedEvents?.() ?? [];
    for (const one of single.length ? single : [event]) {
      this.locate(one);
      for (const listener of [...this.moved]) listener(this.mouseX, this.mouseY);
    }
  }

  private release(event: PointerEvent): void {
    const { pressed } = this;
    if (!event.isPrimary || !pressed) return;
    this.locate(event);
    this.letGo();
    if (this.under(this.mouseX, this.mouseY) === pressed) this.send('click', pressed);
  }

  private letGo(): void {
    face(this.pressed, 0);
    this.pressed = undefined;
  }

  private send(type: string, target: Part): void {
    const event = { type, target, stageX: this.mouseX, stageY: this.mouseY };
    for (let part: Part | undefined = target; part; part = part.parent) part.emit(event);
  }

  private hover(): void {
    const over = this.under(this.mouseX, this.mouseY);
    if (over === this.over) return;
    if (this.over !== this.pressed) face(this.over, 0);
    if (over !== this.pressed) face(over, 1);
    this.over = over;
    this.canvas.style.cursor = over?.cursor ?? '';
  }
}

/** A clip with button behaviour shows its faces; others take no notice. */
function face(part: Part | undefined, frame: number): void {
  if (part instanceof Clip && part.face) part.gotoAndStop(frame);
}
