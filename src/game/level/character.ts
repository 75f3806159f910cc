// A character of a level: what she shows, what she asks for, and how she loses patience when nobody helps her.
import { playSound, sounds, stopSound } from '../../story/sounds';
import { state } from '../../story/state';
import { nextMood } from './moods';
import { after, at } from './scene';

const BUBBLE_DELAY = 25;
const PATIENCE = 80;
const LAUGH = 60;

type Voice = readonly [sound: string, handle: string, loop?: boolean];

interface Traits {
  readonly id: 'tamsy' | 'mom' | 'teacher' | 'mia' | 'jasmine' | 'laila';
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

  get now() {
    return state[this.traits.id];
  }

  get bubble() {
    return at(this.traits.bubble);
  }

  isCarriedAs(thing: string | undefined): boolean {
    return thing === this.traits.carried;
  }

  /** Another instance of the scene stands for her from now on. */
  enter(place: string, label: string | number = 0): void {
    this.now.clip = at(place);
    this.now.clip.visible = true;
    this.show(label);
  }

  /** She vanishes from her place. */
  leave(): void {
    this.hush();
    if (this.now.clip) this.now.clip.visible = false;
  }

  show(label: string | number): void {
    this.shown = label;
    this.now.clip?.gotoAndStop(label);
    this.now.clock = 0;
  }

  /** She laughs or claps until she shows something else; after two seconds the story may go on. */
  laugh(label: string, then?: () => void): void {
    this.show(label);
    this.sound(label);
    if (then)
      after(LAUGH, () => {
        if (this.shown !== label) return;
        this.hush();
        then();
      });
  }

  /** Opens a beat: her bubble shows it in a moment. */
  ask(code: string): void {
    state.nextAction = code;
    this.now.asked = true;
  }

  /** Her bubble shows a thought at once. */
  think(code: string): void {
    state.nextAction = code;
    this.now.asked = false;
    this.now.delay = 0;
    this.bubble.gotoAndPlay(1);
    this.bubble.child('hint')?.gotoAndStop(code);
  }

  /** From now on she waits for the player, and not for long. */
  expect(): void {
    this.now.waits = false;
    this.now.clock = 0;
  }

  /** Nothing is asked of the player any more. */
  relax(): void {
    Object.assign(this.now, { asked: false, waits: true, clock: 0 });
    this.bubble.gotoAndStop(0);
  }

  tick(): void {
    if (this.voice && this.now.clip?.currentLabel !== this.voice.label) this.hush();
    if (this.now.asked && this.bubble.currentFrame === 0 && ++this.now.delay >= BUBBLE_DELAY) this.think(state.nextAction);
    this.losePatience();
  }

  private losePatience(): void {
    const { now, traits } = this;
    if (!now.clip || this.isCarriedAs(state.dragObject?.name)) return;
    if (now.waits && !traits.looksRound) return;
    if (++now.clock <= PATIENCE) return;
    now.clock = 1;
    const mood = nextMood(now.clip.currentLabel ?? '', now.clip.labels, now.waits);
    if (!mood) return;
    now.clip.gotoAndStop(mood);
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
