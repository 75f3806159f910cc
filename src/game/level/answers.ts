// How things answer the player at once: what can be taken invites, what appears pops up, and a press that counts throws up stars.
import type { Clip } from '../../engine/clip';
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

let invited: { thing: Clip; y: number; scaleY: number } | undefined;

/** Hops again and again until `settle`; for what no hand points at. */
export function invite(thing: Clip): void {
  settle();
  const { y, scaleY } = thing;
  invited = { thing, y, scaleY };
  tween(thing, { loop: true })
    .to({ scaleY: 0.94 * scaleY }, 130, ease.quadInOut)
    .to({ y: y - 12, scaleY: 1.03 * scaleY }, 170, ease.sineOut)
    .to({ y, scaleY }, 330, ease.bounceOut)
    .wait(700);
}

/** What hops stands still again. */
export function settle(): void {
  if (!invited) return;
  const { thing, y, scaleY } = invited;
  stopTweens(thing);
  Object.assign(thing, { y, scaleY });
  invited = undefined;
}
