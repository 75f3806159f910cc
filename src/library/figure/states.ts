// Characters as the story knows them: clips that show one state a frame, and are sent from label to label.
import type { ByFrame, ClipForm, Layer, Play } from '../../engine/symbol';
import { free, off } from '../../engine/symbol';
import { during } from '../motion';
import { asOne, rest } from '../scripts';
import { acted } from './figure';

/** The states by frame: the label, and the clip that shows it. Either may be missing, and neighbours that share a clip let it run on. */
type States = readonly (readonly [label: string, shows?: string])[];

/** Shows as `play` on these frames, in rising order, and on no others. */
function only(frames: readonly number[], play: Play): ByFrame<Play> {
  const plays: { [frame: number]: Play } = { 0: off };
  for (const frame of frames) {
    if (!frames.includes(frame - 1)) plays[frame] = play;
    if (!frames.includes(frame + 1)) plays[frame + 1] = off;
  }
  return plays;
}

export function states(table: States) {
  const labels: { [label: string]: number } = Object.fromEntries(table.flatMap(([label], frame) => (label ? [[label, frame]] : [])));
  return {
    frames: table.length,
    labels,
    /** The character's own clip; a tap anywhere on it is a tap on her. */
    top: (layers: readonly Layer[]): ClipForm => ({ frames: table.length, labels, layers, scripts: { 0: asOne } }),
    /** What else shows on the frames of some labels. */
    on: (...names: string[]): ByFrame<Play> =>
      only(
        names.map((name) => labels[name]!).sort((a, b) => a - b),
        free,
      ),
    /** One layer for each clip that shows a state, all in the same place; `edits` tell what is special about some. */
    bodies: (place: Omit<Layer, 'show'> = {}, edits: { readonly [shows: string]: Partial<Layer> } = {}): Layer[] =>
      [...new Set(table.flatMap(([, shows]) => shows ?? []))].map((show) => {
        const frames = table.flatMap(([, shows], frame) => (shows === show ? frame : []));
        return { ...place, show, isFigure: true, play: only(frames, free), ...edits[show] };
      }),
  };
}

/** A state that begins with something special: until that frame it shows one thing, and from then on another. */
export const atFirst = (until: number, first: () => Layer[], then: () => Layer[]): ClipForm =>
  acted(
    () => [
      { show: { layers: first() }, play: during(0, until - 1, free) },
      { show: { layers: then() }, play: { 0: off, [until]: free } },
    ],
    { scripts: { [until]: rest } },
  );
