// The scene of the running level: its parts by name, and what a press meets. What a story gets wrong is reported, never passed over.
import { Clip } from '../../engine/clip';
import { hits } from '../../engine/draw';
import { towards } from '../../library/motion';
import { state } from '../../story/state';

const nothing = new Clip({ layers: [] });

/** A part of the scene; a dot leads on into it, as in `baby2.head1`. One that is not drawn never stops the story. */
export function at(path: string): Clip {
  let clip = state.currentStep;
  for (const name of path.split('.')) clip = clip?.child(name);
  if (!clip) console.error(`The scene has no "${path}"`);
  return clip ?? nothing;
}

/** Sends a part to one of its labels or frames, where it stays. */
export function send(part: Clip, target: string | number): void {
  if (typeof target === 'string' && !(target in part.labels)) console.error(`"${part.symbol}" has no label "${target}"`);
  part.gotoAndStop(target);
}

/** How far beside a thing a small finger may come down. */
const REACH = 12;
const around = [REACH / 2, REACH].flatMap((far) => Array.from({ length: 8 }, (_, i) => towards(i * 45, far)));

/** The one of these parts that is pressed, or the one next to it. Whatever lies in front of it: a small finger means what is asked for. */
export function pressed(paths: readonly string[], x: number, y: number): string | undefined {
  return paths.find((path) => hits(at(path), x, y)) ?? paths.find((path) => around.some((step) => hits(at(path), x + step.x, y + step.y)));
}
