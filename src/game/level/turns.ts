// Turns of the story: one after another, each part of the scene does what its row says.
import { playSound, sounds, stopSound } from '../../story/sounds';
import { lay, reveal } from './answers';
import { ask } from './beats';
import type { Character } from './character';
import { after } from './clock';
import { at, send } from './scene';
import type { Next, Script, Turn } from './script';

/**
 * Both are filled by `gather`, which has to run before the first `go`: `enter` and `show` look
 * names up in `cast`.
 */
let cast: Script['cast'];
let laugh: number;

export function gather(script: Script): void {
  cast = script.cast;
  laugh = script.laugh;
}

const entries = <T>(table: { readonly [key: string]: T } = {}): [string, T][] => Object.entries(table);

/**
 * A function is called only when its turn comes up, so it decides by the state of that moment; if
 * it returns undefined, the chain ends there.
 */
export function go(next: Next | undefined): void {
  const turn = typeof next === 'function' ? next() : next;
  if (!turn) return;
  // Hushing comes before `sounds` below, so one turn can end a handle's sound and start another
  // under the same handle.
  for (const handle of turn.hush ?? []) stopSound(sounds[handle]);
  for (const part of turn.hide ?? []) at(part).visible = false;
  for (const part of turn.place ?? []) at(part).visible = true;
  for (const part of turn.reveal ?? []) reveal(part);
  for (const [part, held] of entries(turn.lay)) lay(part, held);
  for (const [who, [place, label]] of entries(turn.enter)) cast[who]!.enter(place, label);
  for (const [who, target] of entries(turn.show)) {
    // A name in the cast wins over a scene part of the same name.
    if (cast[who]) cast[who].show(target);
    else send(at(who), target);
  }
  for (const [part, from] of entries(turn.play)) at(part).gotoAndPlay(from);
  for (const [handle, sound] of entries(turn.sounds)) sounds[handle] = playSound(...sound);
  if (turn.ask) ask(turn.ask);
  const goOn = () => go(turn.next);
  // `whileLaughing` runs now and only the function it returns waits, so the list of who laughs is
  // fixed at the start.
  if (turn.wait === 'laugh') after(laugh, whileLaughing(turn, goOn));
  else if (turn.wait) after(turn.wait, goOn);
  else goOn();
}

/** A laugh that everybody was called away from leads nowhere: the story has gone on without it. */
function whileLaughing({ show }: Turn, goOn: () => void): () => void {
  // Scene parts are dropped here; if `show` names nobody from the cast, the list is empty and
  // `next` never follows.
  const laughing = entries(show).flatMap(([who, label]): [Character, string | number][] => (cast[who] ? [[cast[who], label]] : []));
  return () => {
    if (laughing.some(([who, label]) => who.shows(label))) goOn();
  };
}
