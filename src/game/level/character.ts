// A character of a level: what she shows, what she asks for, and how she loses patience when nobody helps her.
import type { Clip } from '../../engine/clip';
import { playSound, sounds, stopSound } from '../../story/sounds';
import type { Names } from '../../story/state';
import { state } from '../../story/state';
import { afterLaugh } from './clock';
import { nextMood } from './moods';
import { at } from './scene';

const BUBBLE_DELAY = 25;
const PATIENCE = 80;

/** A sound and the handle by which it is stopped. */
export type Voice = readonly [handle: string, sound: string, loop?: boolean];

interface Traits {
  /** Where the state keeps the instance that stands for her, and a mark for each that her bubble and her moods go by. */
  readonly clip: Names<Clip | undefined>;
  readonly asked: Names<boolean>;
  readonly delay: Names<number>;
  readonly waits: Names<boolean>;
  readonly clock: Names<number>;
  readonly bubble: string;
  /** What hangs on the pointer while she is carried. */
  readonly carried: string;
  /** Labels under which a part of her clip shows what she does, as soon as it is on display. */
  readonly parts?: { readonly [label: string]: string };
  /** What is heard as she comes to a mood. */
  readonly voices?: { readonly [mood: string]: Voice };
  /** She looks round now and then while she waits. */
  readonly looksRound?: boolean;
}

export class Character {
  constructor(private readonly traits: Traits) {}

  /** The instance of the scene that stands for her. */
  get clip(): Clip | undefined {
    return state[this.traits.clip];
  }

  get bubble() {
    return at(this.traits.bubble);
  }

  isCarriedAs(thing: string | undefined): boolean {
    return thing === this.traits.carried;
  }

  /** Another instance of the scene stands for her from now on. */
  enter(place: string, label: string | number = 0): void {
    const clip = at(place);
    clip.visible = true;
    clip.gotoAndStop(label);
    state[this.traits.clip] = clip;
  }

  show(label: string): void {
    this.figure?.gotoAndStop(label);
  }

  /** She shows it, calm again. */
  settle(label: string): void {
    this.show(label);
    this.calm();
  }

  /** She laughs or claps; if she still does after the happy time, the story goes on. */
  laugh(label: string, [handle, sound, loop]: Voice, then?: () => void): void {
    this.show(label);
    sounds[handle] = playSound(sound, loop);
    if (!then) return;
    const goOn = () => {
      stopSound(sounds[handle]);
      then();
    };
    afterLaugh(() => this.figure?.currentLabel === label, goOn);
  }

  /** Her bubble shows in a moment what comes next. */
  ask(code = state.nextAction): void {
    state.nextAction = code;
    state[this.traits.asked] = true;
  }

  /** Her bubble shows it at once. */
  think(): void {
    this.bubble.visible = true;
    this.bubble.gotoAndPlay(1);
    this.bubble.child('hint')?.gotoAndStop(state.nextAction);
  }

  closeBubble(): void {
    state[this.traits.asked] = false;
    this.bubble.visible = false;
    this.bubble.gotoAndStop(0);
  }

  /** From now on she waits for the player, and not for long. */
  expect(): void {
    state[this.traits.waits] = false;
    this.calm();
  }

  /** The player has begun what she waited for. */
  thank(): void {
    state[this.traits.waits] = true;
  }

  /** She has all that she waited for. */
  relax(): void {
    this.thank();
    this.calm();
  }

  /** Her patience begins anew. */
  calm(): void {
    state[this.traits.clock] = 0;
  }

  /** Her whimpers and sobs end with their mood. The sound of a look is short, and heard in full. */
  hush(label = ''): void {
    for (const [mood, [handle]] of Object.entries(this.traits.voices ?? {})) {
      if (mood === 'watch' || label.startsWith(mood)) continue;
      stopSound(sounds[handle]);
      sounds[handle] = undefined;
    }
  }

  tick(): void {
    const { asked, delay } = this.traits;
    if (state[asked] && this.bubble.currentFrame === 0 && ++state[delay] >= BUBBLE_DELAY) {
      state[asked] = false;
      state[delay] = 0;
      this.think();
    }
    this.losePatience();
    this.hush(this.figure?.currentLabel);
  }

  /** Where her poses and moods are to be seen. */
  private get figure(): Clip | undefined {
    const { clip } = this;
    let part = clip;
    for (const name of this.traits.parts?.[clip?.currentLabel ?? '']?.split('.') ?? []) part = part?.child(name);
    return part?.shown ? part : clip;
  }

  private losePatience(): void {
    const { figure } = this;
    const { clock, looksRound, voices } = this.traits;
    const waits = state[this.traits.waits];
    if (!figure || this.isCarriedAs(state.dragObject?.name)) return;
    if (waits && !looksRound) return;
    if (++state[clock] <= PATIENCE) return;
    state[clock] = 1;
    const label = nextMood(figure.currentLabel ?? '', figure.labels, waits);
    if (!label) return;
    figure.gotoAndStop(label);
    const voice = voices?.[label.split('_')[0]!];
    if (voice) sounds[voice[0]] = playSound(voice[1], voice[2]);
  }
}
