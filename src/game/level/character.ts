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

type Voice = readonly [sound: string, handle: string, loop?: boolean];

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
  /** What is heard of her while her label has that word in it. */
  readonly voices: { readonly [word: string]: Voice };
  /** She looks round now and then while she waits. */
  readonly looksRound?: boolean;
}

export class Character {
  /** What is heard of her, until she shows another label. */
  private voice: { readonly label: string; readonly handle: string } | undefined;
  /** What the story last made her show. */
  private shown: string | number = 0;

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
    state[this.traits.clip] = clip;
    this.show(label);
  }

  /** She vanishes from her place. */
  leave(): void {
    this.hush();
    if (this.clip) this.clip.visible = false;
  }

  show(label: string | number): void {
    this.shown = label;
    this.clip?.gotoAndStop(label);
    state[this.traits.clock] = 0;
  }

  /** She laughs or claps until she shows something else; after the happy time the story may go on. */
  laugh(label: string, then?: () => void): void {
    this.show(label);
    this.sound(label);
    if (!then) return;
    const goOn = () => {
      this.hush();
      then();
    };
    afterLaugh(() => this.shown === label, goOn);
  }

  /** Opens a beat: her bubble shows it in a moment. */
  ask(code: string): void {
    state.nextAction = code;
    state[this.traits.asked] = true;
  }

  /** Her bubble shows a thought at once. */
  think(code: string): void {
    state.nextAction = code;
    state[this.traits.asked] = false;
    state[this.traits.delay] = 0;
    this.bubble.gotoAndPlay(1);
    this.bubble.child('hint')?.gotoAndStop(code);
  }

  /** From now on she waits for the player, and not for long. */
  expect(): void {
    state[this.traits.waits] = false;
    state[this.traits.clock] = 0;
  }

  /** Nothing is asked of the player any more. */
  relax(): void {
    const { asked, waits, clock } = this.traits;
    Object.assign(state, { [asked]: false, [waits]: true, [clock]: 0 });
    this.bubble.gotoAndStop(0);
  }

  tick(): void {
    const { asked, delay } = this.traits;
    if (this.voice && this.clip?.currentLabel !== this.voice.label) this.hush();
    if (state[asked] && this.bubble.currentFrame === 0 && ++state[delay] >= BUBBLE_DELAY) this.think(state.nextAction);
    this.losePatience();
  }

  private losePatience(): void {
    const { clip } = this;
    const { clock, looksRound } = this.traits;
    const waits = state[this.traits.waits];
    if (!clip || this.isCarriedAs(state.dragObject?.name)) return;
    if (waits && !looksRound) return;
    if (++state[clock] <= PATIENCE) return;
    state[clock] = 1;
    const mood = nextMood(clip.currentLabel ?? '', clip.labels, waits);
    if (!mood) return;
    clip.gotoAndStop(mood);
    this.sound(mood);
  }

  private sound(label: string): void {
    this.hush();
    const word = Object.keys(this.traits.voices).find((one) => label.includes(one));
    if (!word) return;
    const [id, handle, loop] = this.traits.voices[word]!;
    sounds[handle] = playSound(id, loop);
    this.voice = { label, handle };
  }

  private hush(): void {
    if (this.voice) stopSound(sounds[this.voice.handle]);
    this.voice = undefined;
  }
}
