// How things answer the player at once: what can be taken invites, what appears pops up, and a press that counts throws up stars.
import type { Clip } from '../../engine/clip';
import type { Part } from '../../engine/part';
import type { Placement } from '../../engine/symbol';
import { ease, stopTweens, tween } from '../../engine/tween';
import { at } from './scene';

/** Stars, or the water that something throws up as it goes into the tub. */
export function burst(kind: 'stars' | 'splash', x: number, y: number): void {
  const clip = at('burst');
  Object.assign(clip, { x, y });
  clip.gotoAndPlay(kind);
}

/** A finger that rests sees by this that it has hold of something. */
export function lift(thing: Clip): void {
  const { scaleX, scaleY } = thing;
  tween(thing)
    .to({ scaleX: 1.2 * scaleX, scaleY: 1.2 * scaleY }, 100, ease.sineOut)
    .to({ scaleX, scaleY }, 200, ease.quadInOut);
}

/** Shows a part of the scene that was hidden. */
export function reveal(path: string): Clip {
  const thing = at(path);
  if (thing.visible) return thing;
  const { scaleX, scaleY } = thing;
  Object.assign(thing, { visible: true, scaleX: 0.3 * scaleX, scaleY: 0.3 * scaleY });
  tween(thing).to({ scaleX, scaleY }, 300, ease.backOut);
  return thing;
}

/** Shows a part of the scene that somebody held until now: from her hand it glides to its place. */
export function lay(path: string, held: Placement): void {
  const thing = at(path);
  const { x, y, scaleX, scaleY } = thing;
  Object.assign(thing, held, { visible: true });
  tween(thing).to({ x, y, scaleX, scaleY }, 400, ease.quadInOut);
}

/** How each thing that invites stands by itself. */
const inviting = new Map<
  Clip,
  { readonly part: Part; readonly rest: { readonly y: number; readonly scaleX: number; readonly scaleY: number } }
>();

/** They hop again and again until `settle`; for what no hand points at. */
export function invite(things: readonly Clip[]): void {
  settle();
  for (const thing of things) hop(thing);
}

function hop(thing: Clip): void {
  // All of a character and nothing else: her shadow stays on the floor, and the tub where it is.
  const part = thing.figure ?? thing;
  const { y, scaleX, scaleY, regY } = part;
  inviting.set(thing, { part, rest: { y, scaleX, scaleY } });
  const [, top, , height] = part.nominalBounds ?? [0, 0, 0, 0];
  // A person is no softer than a small thing, and bends as little.
  const soft = Math.min(1, 120 / (height * scaleY || 1));
  /** Squashed or stretched on the spot where it stands. */
  const stretched = (by: number, up = 0) => ({ scaleY: by * scaleY, y: y - up + (1 - by) * scaleY * (top + height - regY) });
  tween(part)
    .to(stretched(1 - 0.06 * soft), 130, ease.quadInOut)
    .to(stretched(1 + 0.03 * soft, 12), 170, ease.sineOut)
    .to({ y, scaleY }, 330, ease.bounceOut)
    .wait(700)
    // Who has lost patience meanwhile shows another figure.
    .call(() => hop(thing));
}

/** The same for what can't leave its place, such as a nail: it swells, again and again. */
export function swell(thing: Clip): void {
  settle();
  const { y, scaleX, scaleY } = thing;
  inviting.set(thing, { part: thing, rest: { y, scaleX, scaleY } });
  tween(thing, { loop: true })
    .wait(400)
    .to({ scaleX: 1.3 * scaleX, scaleY: 1.3 * scaleY }, 250, ease.sineOut)
    .to({ scaleX, scaleY }, 350, ease.quadInOut);
}

/** What invites stands still again. */
export function settle(): void {
  for (const { part, rest } of inviting.values()) {
    stopTweens(part);
    Object.assign(part, rest);
  }
  inviting.clear();
}
