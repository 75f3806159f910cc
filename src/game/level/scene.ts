// The scene of the running level: its parts by name.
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

/** A part meets the pointer as a whole and under its own name, or not at all. */
export function meet(path: string, mouseEnabled: boolean): void {
  const [name, ...around] = path.split('.').reverse();
  Object.assign(at(path), { name, mouseEnabled, mouseChildren: false });
  if (around.length) at(around.reverse().join('.')).mouseChildren = mouseEnabled;
}
