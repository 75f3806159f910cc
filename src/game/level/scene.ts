// The scene of the running level: its parts by name, and what happens in it after a time.
import { Clip } from '../../engine/clip';
import { state } from '../../story/state';

const nothing = new Clip({ layers: [] });

/** A part of the scene; a dot leads on into it, as in `baby2.head1`. One that is not drawn never stops the story. */
export function at(path: string): Clip {
  let clip = state.currentStep;
  for (const name of path.split('.')) clip = clip?.child(name);
  if (!clip) console.warn(`The scene has no "${path}"`);
  return clip ?? nothing;
}

let waits: { ticks: number; readonly call: () => void }[] = [];

/** Ticks stand still while the level is paused. */
export function after(ticks: number, then: () => void): void {
  waits.push({ ticks, call: then });
}

export function tickWaits(): void {
  // What is asked for on the way counts this tick too.
  for (const wait of waits) if (--wait.ticks === 0) wait.call();
  waits = waits.filter(({ ticks }) => ticks > 0);
}

export function dropWaits(): void {
  waits = [];
}
