// A character of a level: what she shows, what she asks for, and how she loses patience when nobody helps her.
import { Clip } from '../../engine/clip';
import type { Placement } from '../../engine/symbol';
import { playSound, sounds, stopSound } from '../../story/sounds';
import type { Names } from '../../story/state';
import { state } from '../../story/state';
import { goesLeft, task } from './beats';
import { calmMood, nextMood } from './moods';
import { at, send } from './scene';

const BUBBLE_DELAY = 25;
const PATIENCE = 80;

/** A sound and the handle by which it is stopped, and how loud it is, from 0 to 1. */
type Voice = readonly [handle: string, sound: string, loop?: boolean, volume?: number];

/** A bubble is as high as it is wide; a negative scale lets its cloud lean to the right. */
type BubblePlace = Pick<Placement, 'x' | 'y' | 'scaleX'>;

export interface Traits {
  /** The letter of her marks in the state, and of the cue by which her bubble tells that it has grown. */
  readonly letter: 'H' | 'M' | 'N' | 'T' | 'J' | 'L';
  /** Where the state keeps the instance that stands for her. */
  readonly clip: Names<Clip | undefined>;
  readonly bubble: string;
  /** What hangs on the pointer while she is carried. */
  readonly carried: string;
  /** What is heard while she shows a label that begins so. The first that fits is hers. */
  readonly voices?: { readonly [label: string]: Voice };
  /** Where her bubble grows, by the instance that stands for her, or by a wish that it would hide there. One that is not told leaves it where it was. */
  readonly bubbles?: { readonly [place: string]: BubblePlace };
  /** Labels under which a part of her clip shows what she does, as soon as it is on display. */
  readonly parts?: { readonly [label: string]: string };
  /** She looks round now and then while she waits. */
  readonly looksRound?: boolean;
}

export class Character {
  /** What she says or sings now, and under which of her voices. */
  private heard: { readonly kind: string; readonly handle: string } | undefined;
  /** Her bubble shows a thought, and no wish. */
  private muses = false;
  private bubbleHome: BubblePlace | undefined;
  /** What her next wish looks like, if not as the hint code tells. */
  private thought: string | undefined;

  constructor(readonly traits: Traits) {}

  /** The instance of the scene that stands for her. */
  get clip(): Clip | undefined {
    return state[this.traits.clip];
  }

  get bubble(): Clip {
    return at(this.traits.bubble);
  }

  /** A wish has grown in her bubble. */
  get wishes(): boolean {
    return !this.muses;
  }

  isCarriedAs(thing: string | undefined): boolean {
    return thing === this.traits.carried;
  }

  /** Another instance of the scene stands for her from now on. */
  enter(place: string, label: string | number = 0): void {
    const clip = at(place);
    clip.visible = true;
    state[this.traits.clip] = clip;
    const { x, y, scaleX } = Object.assign(this.bubble, this.traits.bubbles?.[place]);
    this.bubbleHome = { x, y, scaleX };
    this.relax();
    // After that, as the story may want her sad.
    send(clip, label);
    this.speak();
  }

  shows(label: string | number): boolean {
    return label === this.figure?.currentLabel || label === this.figure?.currentFrame;
  }

  /** The story sends her to a label; her patience begins anew. */
  show(label: string | number): void {
    const { figure } = this;
    if (figure) send(figure, label);
    this.calm();
    this.speak();
  }

  /** Her bubble shows in a moment what comes next. */
  ask(thought?: string): void {
    this.thought = thought;
    state[`showBubble${this.traits.letter}`] = true;
  }

  /** Her bubble shows something at once. */
  think(thought = state.nextAction, muses = true): void {
    this.muses = muses;
    const { bubble } = this;
    Object.assign(bubble, { visible: true, ...this.bubbleHome, ...this.traits.bubbles?.[thought] });
    bubble.scaleY = Math.abs(bubble.scaleX);
    this.turnThought(thought);
    bubble.gotoAndPlay(1);
  }

  /** The picture in her bubble changes. */
  turnThought(thought: string): void {
    const hint = this.bubble.child('hint')!;
    send(hint, thought);
    const picture = hint.child('picture')!;
    // People look as they do in the room, though the cloud may lean the other way.
    picture.scaleX = Math.sign(this.bubble.scaleX);
    for (const way of picture.display) if (way instanceof Clip && 'toLeft' in way.labels) send(way, goesLeft() ? 'toLeft' : 'toRight');
  }

  closeBubble(): void {
    state[`showBubble${this.traits.letter}`] = false;
    this.bubble.visible = false;
    this.bubble.gotoAndStop(0);
  }

  /** From now on she waits for the player, and not for long. */
  expect(): void {
    state[`isWaiting${this.traits.letter}`] = false;
    this.calm();
  }

  /** She has all that she waited for, however late: no more tears. */
  relax(): void {
    state[`isWaiting${this.traits.letter}`] = true;
    this.calm();
    const { figure } = this;
    const label = figure && calmMood(figure.currentLabel ?? '', figure.labels);
    if (label) this.show(label);
  }

  /** Nobody stands for her any more, as the scene has gone. */
  leave(): void {
    this.hush();
    Object.assign(state, { [this.traits.clip]: undefined });
  }

  hush(): void {
    if (!this.heard) return;
    stopSound(sounds[this.heard.handle]);
    sounds[this.heard.handle] = undefined;
    this.heard = undefined;
  }

  tick(): void {
    const { letter } = this.traits;
    if (state[`showBubble${letter}`] && this.bubble.currentFrame === 0 && ++state[`hintCnt${letter}`] >= BUBBLE_DELAY) {
      state[`showBubble${letter}`] = false;
      state[`hintCnt${letter}`] = 0;
      this.think(this.thought, false);
    }
    this.losePatience();
    // An animation may have sent her elsewhere.
    this.speak();
  }

  /** Where her poses and moods are to be seen. */
  private get figure(): Clip | undefined {
    const { clip } = this;
    let part = clip;
    for (const name of this.traits.parts?.[clip?.currentLabel ?? '']?.split('.') ?? []) part = part?.child(name);
    return part?.shown ? part : clip;
  }

  /** She is on display, and not on the pointer. */
  private get isThere(): boolean {
    return Boolean(this.clip?.visible && this.figure!.visible);
  }

  private calm(): void {
    state[`responseTime${this.traits.letter}`] = 0;
  }

  /** Each of her voices is heard as long as she shows what belongs to it. The sound of a look is short, and heard in full. */
  private speak(): void {
    const label = (this.isThere && this.figure!.currentLabel) || '';
    const [kind, voice] = Object.entries(this.traits.voices ?? {}).find(([start]) => label.startsWith(start)) ?? ['', undefined];
    if (kind === (this.heard?.kind ?? '')) return;
    if (this.heard?.kind === 'watch') this.heard = undefined;
    this.hush();
    if (!voice) return;
    const [handle, ...sound] = voice;
    this.heard = { kind, handle };
    // While the story goes on by itself somebody may be speaking, and who looks round listens.
    if (kind === 'watch' && !task()) return;
    sounds[handle] = playSound(...sound);
  }

  private losePatience(): void {
    const { letter, looksRound } = this.traits;
    const waits = state[`isWaiting${letter}`];
    if (!this.isThere) return;
    if (waits && !looksRound) return;
    if (++state[`responseTime${letter}`] <= PATIENCE) return;
    state[`responseTime${letter}`] = 1;
    const figure = this.figure!;
    const label = nextMood(figure.currentLabel ?? '', figure.labels, waits);
    if (label) figure.gotoAndStop(label);
  }
}
