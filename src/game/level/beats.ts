// The beats of a story: somebody wishes for something, and the player's presses and moves answer it.
import type { Clip } from '../../engine/clip';
import type { StageEvent } from '../../engine/part';
import { playSound } from '../../story/sounds';
import { state } from '../../story/state';
import { hideMouse, stage } from '../stage';
import { burst, invite, lift, settle, swell } from './answers';
import type { Character } from './character';
import { catchUp } from './clock';
import { at, pressed, send } from './scene';
import type { Beat, Pick, Place, Script, Turn } from './script';
import { go } from './turns';

let script: Script;
let ended: () => void;
let heroine: Character;
/** The beat whose turn it is, by its name, and whether the player can do something about it by now. */
let current = '';
let isOpen = false;
/** Of the current beat: the spots still to be done, and the one that an animation is busy with. */
let left: readonly string[] = [];
let busy: string | undefined;
/** Where that spot was pressed: stars fly there when it is done, so that nothing hides how it is done. */
let busyAt: readonly [x: number, y: number] = [0, 0];

export function follow(next: Script, end: () => void): void {
  script = next;
  ended = end;
  heroine = Object.values(script.cast)[0]!;
  current = '';
  close();
}

/** The story is told. */
export function endLevel(): undefined {
  putDown();
  for (const who of Object.values(script.cast)) who.hush();
  ended();
}

const beat = (): Beat | undefined => script.beats[current];
const asker = (): Character | 'hand' => beat()?.by ?? heroine;
const point = (label: string | number = 0) => send(at('hand'), label);

function lead(name: string): void {
  current = name;
  state.nextAction = beat()?.code ?? name;
}

/** Whoever the beat belongs to wishes for it: in her bubble, or by the hand alone. */
export function ask(name: string | true): void {
  if (name !== true) lead(name);
  else if (!beat()) console.error(`No beat is left to ask for after "${state.nextAction}"`);
  const by = asker();
  if (by === 'hand') open();
  else by.ask(beat()?.thought);
}

/** A bubble has grown. */
export function bubbleGrown(who: Character): void {
  who.expect();
  if (who.wishes && who === asker() && beat()) open();
}

function open(): void {
  const { point: to, spots } = beat()!;
  isOpen = true;
  left = spots?.of ?? [];
  point(to);
  if (!to) invite(asked());
}

/** What is asked for: all that vanishes when it is taken, or what is pressed. */
function asked(): Clip[] {
  const { invites, tap, pick } = beat()!;
  const taken = [invites ?? pick?.take ?? [], pick?.hide ?? []].flat();
  return seen(taken.length ? taken : (pick?.on ?? tap));
}

/** An area that is not seen lies over who wishes. */
function seen(place?: Place): Clip[] {
  const by = asker();
  return paths(place).map((path) => (path.startsWith('hit') && by !== 'hand' && by.clip) || at(path));
}

function close(): void {
  isOpen = false;
  left = [];
  busy = undefined;
}

/** What the player is to press or rub now; nothing while he has to wait. */
function awaited(): Place | undefined {
  if (!isOpen || busy) return undefined;
  const { tap, pick, drop, spots } = beat()!;
  if (pick && !state.dragObject) return pick.take ?? pick.on;
  return spots ? left : (drop ?? tap);
}

/** Spots are rubbed now, and not pressed. */
const rubs = (): boolean => isOpen && Boolean(beat()!.spots?.rub && (!beat()!.pick || state.dragObject));

/** What is awaited of the player; nothing while the story goes on by itself. */
export function task(): { name: string; on: Place; rubs: boolean } | undefined {
  const on = awaited();
  if (!on) return undefined;
  return { name: [state.nextAction, state.dragObject?.name].filter(Boolean).join(' with '), on, rubs: rubs() };
}

const isAnywhere = (place: Place): place is { readonly anywhere: string } => typeof place === 'object' && 'anywhere' in place;

const paths = (place: Place = []): readonly string[] => (isAnywhere(place) ? [place.anywhere] : [place].flat());

const meets = (place: Place = [], x: number, y: number): string | undefined =>
  isAnywhere(place) ? place.anywhere : pressed(paths(place), x, y);

/** Whether what is asked for goes to the left in the room, from where it is to where it belongs. */
export function goesLeft(): boolean {
  const { pick, drop, spots } = beat() ?? {};
  const [from, to] = [pick?.take ?? pick?.on, drop ?? spots?.of].map((place) => paths(place)[0]);
  return Boolean(from && to) && at(to!).toStage(0, 0)[0] < at(from!).toStage(0, 0)[0];
}

export function press({ target, stageX, stageY }: StageEvent): void {
  // Of all that takes the pointer, only the buttons of the link bar have names.
  if (target.name || state.endGame || rubs()) return;
  const on = meets(awaited(), stageX, stageY);
  if (!on) return;
  catchUp();
  const { pick, spots } = beat()!;
  const picks = pick && !state.dragObject;
  if (picks || !spots) burst('stars', stageX, stageY);
  if (picks) pickUp(pick, stageX, stageY);
  else if (spots) {
    busy = on;
    busyAt = [stageX, stageY];
    point();
    settle();
    relax();
    if (state.dragObject) state.dragObject.visible = false;
    spots.press!(on);
  } else finish();
}

/** One single move of the pointer. */
export function rub(x: number, y: number): void {
  if (state.endGame || !rubs()) return;
  const spot = meets(left, x, y);
  if (!spot) return;
  catchUp();
  point();
  relax();
  if (beat()!.spots!.rub!(spot)) spotDone(spot);
}

/** The animation of a pressed spot has told its cue. */
export function spotTold(): void {
  if (!busy) return;
  const spot = busy;
  busy = undefined;
  burst('stars', ...busyAt);
  if (state.dragObject) Object.assign(state.dragObject, { visible: true, x: stage.mouseX, y: stage.mouseY });
  spotDone(spot);
}

function spotDone(spot: string): void {
  left = left.filter((other) => other !== spot);
  beat()!.spots!.done?.(spot);
  if (left.length) inviteOn();
  else finish();
}

/** Of several things to be pressed with what is carried, the next one invites. */
function inviteOn(): void {
  const [next] = left;
  if (beat()!.spots?.press && next && !next.startsWith('hit')) swell(at(next));
}

function relax(): void {
  const by = asker();
  if (by !== 'hand') by.relax();
}

/** The player has done what was asked; the next beat in the table waits until somebody asks for it. */
function finish(): void {
  const { next } = beat()!;
  const by = asker();
  close();
  settle();
  putDown();
  point();
  // It would rest on somebody's face. The next move brings it back.
  at('bigHand').visible = false;
  if (by !== 'hand') {
    by.relax();
    by.closeBubble();
  }
  const names = Object.keys(script.beats);
  lead(names[names.indexOf(current) + 1] ?? '');
  go(next);
}

function pickUp(pick: Pick, x: number, y: number): void {
  const { take, carry, point: to, becomes } = pick;
  const thing = at(carry);
  Object.assign(thing, { name: carry, visible: true, mouseEnabled: false, x, y });
  lift(thing);
  state.dragObject = thing;
  settle();
  if (take) at(take).visible = false;
  at('bigHand').visible = false;
  hideMouse();
  point(to);
  const by = asker();
  if (by !== 'hand') {
    // Help is on its way, which gives her new patience.
    by.expect();
    if (Object.values(script.cast).some((who) => who.isCarriedAs(carry))) by.closeBubble();
    if (becomes) {
      state.nextAction = becomes;
      by.turnThought(becomes);
      by.relax();
    }
  }
  if (!heroine.isCarriedAs(carry)) playSound('ClickSound');
  go(pick as Turn);
  if (!to) invite(seen(beat()!.drop));
  inviteOn();
}

/** Takes what is carried off the pointer. */
function putDown(): void {
  if (state.dragObject) Object.assign(state.dragObject, { visible: false, x: -300 });
  state.dragObject = undefined;
}
