// A playing clip: an own playhead over the frames of a form, and children that are built when first shown or asked for.
import { make } from './library';
import type { Carrier } from './part';
import { Part, within } from './part';
import type { ClipForm, Play, Rect } from './symbol';
import type { Timeline, Track } from './timeline';
import { carriersFor, carry, timeline } from './timeline';
import type { Joint, Numbers } from './travel';
import { arrive, posture, travel, travelOn } from './travel';
import { place } from './way';

/** Of a clip with button behaviour: at rest 0, under the pointer 1, pressed 2, and the one that is only hit. */
const HIT_FRAME = 3;

/** Clips that stand on frame 0 with its script still to run. */
const waiting: Clip[] = [];
/** How many ticks there have been. */
let now = 0;

export class Clip extends Part {
  mouseChildren = true;
  paused = false;
  /** A clip with button behaviour stands on the frame that the pointer gives it, and reacts where this one, never drawn, has content. */
  face: Clip | undefined;
  /** How many frames it has shown in all its life. */
  age = 0;
  /** What is on display, back to front. */
  readonly display: Part[] = [];

  private readonly timeline: Timeline;
  private readonly parts: (Part | undefined)[] = [];
  private readonly added: Part[] = [];
  private readonly carriers: readonly Carrier[];
  /** -1 until the clip is first shown. */
  private frame = -1;
  /** The script of the frame it stands on has still to run. */
  private due = false;
  /** It came round to frame 0 since it was last sent anywhere. */
  private wrapped = false;
  /** Its frame follows its parent's: it never plays by itself and runs no scripts. */
  private led = false;
  /** The last tick at whose beginning nothing hid it. */
  private seen = Number.NEGATIVE_INFINITY;

  constructor(
    form: ClipForm,
    readonly symbol = '',
  ) {
    super();
    this.timeline = timeline(form);
    this.carriers = carriersFor(this.timeline.groups);
    waiting.push(this);
  }

  get totalFrames(): number {
    return this.timeline.total;
  }

  get currentFrame(): number {
    return Math.max(0, this.frame);
  }

  get labels(): { readonly [label: string]: number } {
    return this.timeline.form.labels ?? {};
  }

  /** The last label at or before the current frame. */
  get currentLabel(): string | undefined {
    let found: string | undefined;
    for (const [label, frame] of this.timeline.labels) if (frame <= this.currentFrame) found = label;
    return found;
  }

  /** As its form has them, or what the first frame covers. */
  override get nominalBounds(): Rect | undefined {
    const { form, total } = this.timeline;
    if (form.bounds || !total) return form.bounds;
    const first = new Clip(form);
    first.show(0);
    let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
    for (const part of first.display) {
      const [x, y, width, height] = part.nominalBounds ?? [0, 0, 0, 0];
      if (!width) continue;
      const [a, b, c, d, e, f] = part.matrix();
      for (const px of [x, x + width]) {
        for (const py of [y, y + height]) {
          left = Math.min(left, a * px + c * py + e);
          right = Math.max(right, a * px + c * py + e);
          top = Math.min(top, b * px + d * py + f);
          bottom = Math.max(bottom, b * px + d * py + f);
        }
      }
    }
    if (left > right) return undefined;
    return [left, top, right - left, bottom - top];
  }

  /** The child of that instance name, on display or not. */
  child<T extends Part = Clip>(name: string): T | undefined {
    const index = this.timeline.names.get(name);
    return index === undefined ? undefined : (this.part(index) as T);
  }

  /** Names of the children that can be asked for. */
  get childNames(): string[] {
    return [...this.timeline.names.keys()];
  }

  /**
   * The joints of the figure that it shows, each name once: those of its own, and then those of the clips in it. Whoever moves one while he
   * goes through them finds the later ones carried along.
   */
  *joints(known = new Set<string>(), outside = this.matrix()): Generator<readonly [name: string, joint: Joint]> {
    const { groups, tracks } = this.timeline;
    // A second body of that name is somebody else's, such as of who is spoken of in a bubble.
    if (groups.some(({ body }) => known.has(body.joint!))) return;
    const isFirst = (name: string | undefined): name is string => {
      if (name === undefined || known.has(name)) return false;
      known.add(name);
      return true;
    };
    for (const [i, { body }] of groups.entries())
      if (isFirst(body.joint))
        yield [body.joint, { numbers: this.carriers[i]!.matrix as unknown as Numbers, pivot: [body.x, body.y], frame: outside }];
    for (const [i, { layer }] of tracks.entries()) {
      const part = this.parts[i];
      if (!part?.shown || !isFirst(layer.joint)) continue;
      const frame = part.carrier ? within([...part.carrier.matrix], outside) : outside;
      yield [layer.joint, { numbers: part as unknown as Numbers, pivot: [part.regX, part.regY], frame, isFastened: Boolean(part.carrier) }];
    }
    for (const part of this.display) if (part instanceof Clip) yield* part.joints(known, within(part.matrix(), outside));
  }

  /** The figure on display, of a clip that shows one in many states. */
  get figure(): Part | undefined {
    const index = this.timeline.tracks.findIndex(({ layer }, i) => layer.isFigure && this.parts[i]?.shown);
    return this.parts[index];
  }

  gotoAndStop(target: number | string): void {
    this.goto(target, true);
  }

  gotoAndPlay(target: number | string): void {
    this.goto(target, false);
  }

  stop(): void {
    this.paused = true;
  }

  play(): void {
    this.paused = false;
  }

  /** Puts a part made by code in front of all others. */
  add<T extends Part>(part: T): T {
    part.parent?.remove(part);
    part.parent = this;
    part.shown = true;
    this.added.push(part);
    this.display.push(part);
    return part;
  }

  remove(part: Part): void {
    const index = this.added.indexOf(part);
    if (index < 0) return;
    this.added.splice(index, 1);
    this.display.splice(this.display.indexOf(part), 1);
    part.parent = undefined;
    part.shown = false;
  }

  override tick(): void {
    if (this.visible && (this.parent?.seen ?? now) === now) this.seen = now;
    this.advance();
    // Over the children and not over the display, which a child's script may change.
    for (let i = this.added.length - 1; i >= 0; i--) this.added[i]?.tick();
    for (let i = this.parts.length - 1; i >= 0; i--) if (this.parts[i]?.shown) this.parts[i]!.tick();
    if (this.hears('tick')) this.emit({ type: 'tick', target: this, stageX: 0, stageY: 0 });
  }

  private advance(): void {
    if (this.led || !this.totalFrames) return;
    if (this.frame < 0) this.arrive(0);
    else if (this.due) this.run();
    else if (!this.paused) {
      const next = (this.frame + 1) % this.totalFrames;
      if (next === 0) this.wrapped = true;
      if (next === this.frame) this.run();
      else this.arrive(next);
    }
  }

  private goto(target: number | string, stop: boolean): void {
    this.paused = stop;
    const wanted = typeof target === 'string' ? this.labels[target] : target;
    if (wanted === undefined || !this.totalFrames) return;
    const frame = Math.max(0, Math.min(wanted, this.totalFrames - 1));
    const { wrapped } = this;
    // Before the script, which may send its clip here again.
    this.wrapped = false;
    if (frame !== this.frame) this.leap(frame);
    else if (this.due || wrapped) this.run();
  }

  /** A figure travels on from where it was, if anybody saw it there. */
  private leap(frame: number): void {
    const before = this.timeline.groups.length && this.wasSeen ? posture(this) : undefined;
    arrive(this);
    this.show(frame);
    if (before) travel(before, this);
    this.run();
  }

  private get wasSeen(): boolean {
    return this.seen >= now - 1;
  }

  private arrive(frame: number): void {
    this.show(frame);
    this.run();
  }

  private run(): void {
    this.due = false;
    if (!this.led) this.timeline.form.scripts?.[this.frame]?.(this);
  }

  /** Starts over, as a child does that comes on display. Its script runs when it is next advanced or drawn. */
  private restart(): void {
    this.paused = this.face !== undefined;
    this.wrapped = false;
    if (!this.totalFrames) return;
    if (this.frame !== 0) this.show(0);
    this.due = true;
    waiting.push(this);
  }

  /** Shows frame 0 of all that came on display since the last tick and would be drawn now. */
  static settle(root: Clip): void {
    for (let i = 0; i < waiting.length; i++) {
      const clip = waiting[i]!;
      if ((clip.due || clip.frame < 0) && !clip.led && clip.isDrawn(root)) {
        if (clip.due) clip.run();
        else if (clip.totalFrames) clip.arrive(0);
      }
    }
    waiting.length = 0;
    travelOn();
    now++;
  }

  private isDrawn(root: Clip): boolean {
    let part: Part = this;
    while (part.shown && part.visible && part.opacity > 0 && part.parent) part = part.parent;
    return part === root;
  }

  private show(frame: number): void {
    this.frame = frame;
    let changed = false;
    let gone: Part | undefined;
    let come: Part | undefined;
    const { tracks, groups } = this.timeline;
    carry(groups, this.carriers, frame, this.age++);
    for (let i = 0; i < tracks.length; i++) {
      const track = tracks[i]!;
      const step = track.plays.at(frame);
      const play = track.plays.values[step];
      const known = this.parts[i];
      if (!play || play.mode === 'off') {
        if (known?.shown) {
          known.shown = false;
          changed = true;
          if (track.layer.isFigure) gone = known;
        }
        continue;
      }
      const part = known ?? this.part(i);
      if (track.way) place(part, track.way, frame);
      if (track.masks) part.mask = track.masks.values[track.masks.at(frame)] ?? null;
      const fresh = !part.shown;
      part.shown = true;
      changed ||= fresh;
      if (fresh && track.layer.isFigure) come = part;
      if (part instanceof Clip) part.obey(play, frame - track.plays.starts[step]!, fresh);
    }
    if (changed) this.arrange();
    if (gone instanceof Clip && come instanceof Clip) {
      const before = gone.wasSeen ? posture(gone) : undefined;
      arrive(gone);
      if (before) travel(before, come);
      // Who is sent on twice within a tick sets out from where she was seen.
      come.seen = gone.seen;
    }
  }

  /** Takes the place in time that its parent gives it. */
  private obey(play: Play, since: number, fresh: boolean): void {
    this.led = play.mode !== 'free';
    if (play.mode === 'free') {
      if (fresh) this.restart();
      return;
    }
    if (play.mode === 'off' || !this.totalFrames) return;
    let frame = play.frame;
    if (play.mode === 'synched') {
      frame += since;
      frame = play.loop ? frame % this.totalFrames : Math.min(frame, this.totalFrames - 1);
    }
    this.due = false;
    if (frame !== this.frame) this.show(frame);
  }

  private arrange(): void {
    this.display.length = 0;
    for (const part of this.parts) if (part?.shown) this.display.push(part);
    for (const part of this.added) this.display.push(part);
  }

  private part(index: number): Part {
    const known = this.parts[index];
    if (known) return known;
    while (this.parts.length <= index) this.parts.push(undefined);
    const track = this.timeline.tracks[index]!;
    const part = build(track);
    part.parent = this;
    part.carrier = this.carriers[track.body];
    this.parts[index] = part;
    return part;
  }
}

function build({ layer }: Track): Part {
  const part = make(layer.show);
  const { x = 0, y = 0, scaleX = 1, scaleY = 1, rotation = 0, skewX = 0, skewY = 0, regX = 0, regY = 0, alpha = 1 } = layer;
  Object.assign(part, { x, y, scaleX, scaleY, rotation, skewX, skewY, regX, regY, alpha });
  part.shadow = layer.shadow;
  if (layer.filters && layer.cache) part.cache = { area: layer.cache, filters: layer.filters };
  if (layer.button && part instanceof Clip) {
    part.cursor = 'pointer';
    part.face = make(layer.show) as Clip;
    part.face.gotoAndStop(HIT_FRAME);
  }
  return part;
}
