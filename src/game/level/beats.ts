// The story beats: a level's script says what each one asks for, and here the player's presses answer it.
import { hits } from '../../engine/draw';
import type { StageEvent } from '../../engine/part';
import { stopTweens } from '../../engine/tween';
import type { Cues } from '../../story/cues';
import { playSound } from '../../story/sounds';
import { state } from '../../story/state';
import { hideMouse } from '../stage';
import { burst, invite, lift } from './answers';
import type { Character } from './character';
import { at, meet } from './scene';

/** One press does it, or one picks something up and the next one on its target puts it down. */
export interface Beat {
  /** Where the hand points as soon as the bubble has shown the beat. */
  readonly point?: string;
  readonly tap?: Target;
  readonly pick?: Pick;
  readonly drop?: Target;
  /** The beat that follows, once somebody asks for it. */
  readonly next?: string;
}

interface Target {
  readonly on: string;
  readonly do: () => void;
}

interface Pick {
  /** What is taken, and vanishes from its place. */
  readonly from?: string;
  /** What is pressed, where that is not the thing taken. */
  readonly on?: string;
  /** What hangs on the pointer instead. */
  readonly carry: string;
  /** Where the hand points meanwhile. */
  readonly point?: string;
  readonly do?: () => void;
}

export interface Script {
  /** Who speaks in the bubbles, by the first letter of the hint codes. */
  readonly cast: { readonly [letter: string]: Character };
  /** What takes a press from the start, and the unseen areas that no longer do so when they have been pressed. */
  readonly things: readonly string[];
  readonly areas: readonly string[];
  /** Readies the scene; `start` follows after a breath. */
  readonly prepare: () => void;
  readonly start: () => void;
  /** By their hint codes. */
  readonly beats: { readonly [code: string]: Beat };
  /** What animations tell. */
  readonly cues: Partial<Cues>;
}

let script: Script;
let ended: () => void;

export function follow(next: Script, end: () => void): void {
  script = next;
  ended = end;
}

/** The story is told. */
export function endLevel(): void {
  putDown();
  ended();
}

const asker = (): Character | undefined => script.cast[state.nextAction[0] ?? ''];

const point = (label: string | number = 0) => at('hand').gotoAndStop(label);

/** What is pressed to begin a beat. */
const beginning = ({ tap, pick }: Beat): string => (tap?.on ?? pick?.on ?? pick?.from)!;

const rest = (place: string): void => {
  if (script.areas.includes(place)) meet(place, false);
};

/** A bubble has grown: its beat is open. */
export function openBeat(who: Character): void {
  who.expect();
  const beat = script.beats[state.nextAction];
  if (!beat) return;
  point(beat.point);
  meet(beginning(beat), true);
  if (!beat.point && beat.pick?.from) invite(at(beat.pick.from));
}

export function press({ stageX, stageY }: StageEvent): void {
  const beat = script.beats[state.nextAction];
  if (!beat || state.endGame) return;
  // Whatever lies in front of it: a small finger means what the hand points at.
  const isOn = (place: string) => hits(at(place), stageX, stageY);
  const { tap, pick, drop } = beat;
  if (state.dragObject) {
    if (!drop || !isOn(drop.on)) return;
    putDown();
    asker()?.relax();
    burst('stars', stageX, stageY);
    finish(beat, drop);
  } else if (asker()?.bubble.currentLabel === 'canAct' && isOn(beginning(beat))) {
    burst('stars', stageX, stageY);
    if (tap) finish(beat, tap);
    if (!pick) return;
    rest(beginning(beat));
    pickUp(pick, stageX, stageY);
    if (drop) meet(drop.on, true);
  }
}

/** The player has done what was asked. */
function finish({ next }: Beat, { on, do: go }: Target): void {
  rest(on);
  point();
  const who = asker();
  who?.thank();
  who?.closeBubble();
  if (next !== undefined) {
    state.nextAction = next;
    const beat = script.beats[next];
    if (beat) meet(beginning(beat), true);
  }
  go();
}

function pickUp({ from, carry, point: to, do: also }: Pick, x: number, y: number): void {
  const thing = at(carry);
  Object.assign(thing, { name: carry, visible: true, mouseEnabled: false, x, y });
  lift(thing);
  state.dragObject = thing;
  state.targetObject = from ? at(from) : undefined;
  if (state.targetObject) {
    stopTweens(state.targetObject);
    state.targetObject.visible = false;
  }
  const carried = Object.values(script.cast).find((who) => who.isCarriedAs(carry));
  if (carried) {
    carried.hush();
    asker()?.closeBubble();
  }
  at('bigHand').visible = false;
  hideMouse();
  point(to);
  if (carry !== 'Dbaby') playSound('ClickSound');
  also?.();
}

function putDown(): void {
  if (state.dragObject) Object.assign(state.dragObject, { visible: false, x: -300 });
  state.dragObject = undefined;
}
