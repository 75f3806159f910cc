// The canvas, its clock and its pointer: each tick advances every clip and tween and draws; each press finds its target.
import { Clip } from './clip';
import { draw, target } from './draw';
import type { Context } from './leaf';
import type { Part } from './part';
import { advanceTweens, TICKS_PER_SECOND } from './tween';

const HOVER_TICKS = Math.round(TICKS_PER_SECOND / 20);

export const WIDTH = 800;
export const HEIGHT = 480;

export class Stage {
  /** Canvas pixels a stage unit. */
  scaleX = 1;
  scaleY = 1;
  /** The pointer on the stage. */
  mouseX = 0;
  mouseY = 0;
  /** A mouse is over the stage. */
  hovers = false;

  private readonly context: Context;
  private readonly moved: ((x: number, y: number) => void)[] = [];
  /** What each finger on the glass, or the mouse button, was pressed on. */
  private readonly pressed = new Map<number, Part | undefined>();
  /** The finger that came last leads; a thumb that only holds the phone disturbs nothing. */
  private leading = 0;
  private over: Part | undefined;
  private ticks = 0;
  private last = 0;

  constructor(
    readonly canvas: HTMLCanvasElement,
    readonly root: Clip,
  ) {
    this.context = canvas.getContext('2d', { alpha: false })!;
    canvas.addEventListener('pointerdown', (event) => this.press(event));
    canvas.addEventListener('pointermove', (event) => this.move(event));
    canvas.addEventListener('pointerleave', () => {
      this.hovers = false;
    });
    window.addEventListener('pointerup', (event) => this.release(event));
    window.addEventListener('pointercancel', (event) => this.letGo(event.pointerId));
  }

  /** Gives the canvas that many pixels, over which the stage spreads. */
  resize(width: number, height: number): void {
    this.canvas.width = Math.round(width);
    this.canvas.height = Math.round(height);
    this.scaleX = this.canvas.width / WIDTH;
    this.scaleY = this.canvas.height / HEIGHT;
    this.draw();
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
    if (canvas.hidden) return;
    context.resetTransform();
    context.globalAlpha = 1;
    context.fillStyle = '#fff';
    context.fillRect(0, 0, canvas.width, canvas.height);
    draw(this.root, context, [this.scaleX, 0, 0, this.scaleY, 0, 0], 1);
  }

  /** Ticks 30 times a second. Lost time is not made up, and a hidden page rests, as the browser gives it no frames. */
  start(): void {
    const due = 1000 / TICKS_PER_SECOND;
    const frame = (now: number) => {
      requestAnimationFrame(frame);
      // Screens don't keep their time to the millisecond.
      if (now - this.last < due - 2) return;
      this.last = now - this.last > 2 * due ? now : this.last + due;
      this.tick();
      this.draw();
    };
    requestAnimationFrame(frame);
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
    this.mouseX = ((event.clientX - box.left) / box.width) * WIDTH;
    this.mouseY = ((event.clientY - box.top) / box.height) * HEIGHT;
    this.hovers = event.pointerType === 'mouse';
  }

  private press(event: PointerEvent): void {
    if (event.button !== 0) return;
    this.leading = event.pointerId;
    this.locate(event);
    // A mouse has come here by moves; a finger arrives with the press, and what it carries comes along.
    if (!this.hovers) this.tellMove();
    const met = this.under(this.mouseX, this.mouseY);
    this.pressed.set(event.pointerId, met);
    face(met, 2);
    // A button keeps its press to itself, so that nothing around or under it answers too; its click is told.
    if (met && !isButton(met)) this.send('mousedown', met);
  }

  private move(event: PointerEvent): void {
    if (event.pointerType !== 'mouse' && event.pointerId !== this.leading) return;
    const single = event.getCoalescedEvents?.() ?? [];
    for (const one of single.length ? single : [event]) {
      this.locate(one);
      this.tellMove();
    }
  }

  private tellMove(): void {
    for (const listener of [...this.moved]) listener(this.mouseX, this.mouseY);
  }

  private release(event: PointerEvent): void {
    const met = this.letGo(event.pointerId);
    if (!met) return;
    this.locate(event);
    if (this.under(this.mouseX, this.mouseY) === met) this.send('click', met);
  }

  private letGo(pointer: number): Part | undefined {
    const met = this.pressed.get(pointer);
    this.pressed.delete(pointer);
    face(met, met === this.over ? 1 : 0);
    return met;
  }

  private send(type: string, target: Part): void {
    const event = { type, target, stageX: this.mouseX, stageY: this.mouseY };
    for (let part: Part | undefined = target; part; part = part.parent) part.emit(event);
  }

  private hover(): void {
    const over = this.hovers ? this.under(this.mouseX, this.mouseY) : undefined;
    if (over === this.over) return;
    const held = [...this.pressed.values()];
    if (!held.includes(this.over)) face(this.over, 0);
    if (!held.includes(over)) face(over, 1);
    this.over = over;
    // Where the game has a pointer of its own in place of the system's, no button brings that back.
    this.canvas.style.cursor = document.body.style.cursor || over?.cursor || '';
  }
}

const isButton = (part: Part | undefined): part is Clip => part instanceof Clip && part.face !== undefined;

/** A clip with button behaviour shows its faces; others take no notice. */
function face(part: Part | undefined, frame: number): void {
  if (isButton(part)) part.gotoAndStop(frame);
}
