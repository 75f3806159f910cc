// How characters speak: the bubble that pops up with a sentence, told in pictures.
import type { ByFrame, ClipForm, Layer, Placement, Stop, SymbolForm } from '../engine/symbol';
import { free, off, single } from '../engine/symbol';
import { during } from './motion';
import { pose } from './pose';
import { rest } from './scripts';

/** What stands in the middle of a bubble; `mirrored` where the bubble is seen the other way round, so that the pictures are not. */
export const inside = (show: string | SymbolForm, mirrored = false): Layer => ({
  show,
  x: 143,
  y: -135,
  scaleX: mirrored ? -1.1 : 1.1,
  scaleY: 1.1,
});

/** A sentence as a picture, for children who cannot read yet: what its pose calls "told" pops up piece by piece. */
function told(id: string): ClipForm {
  let next = 4;
  const layers = pose(id).map(({ name, ...layer }): Layer => {
    if (name !== 'told') return layer;
    next += 5;
    return { ...layer, motion: popping(layer, next) };
  });
  return { layers, frames: next + 60, scripts: { [next + 59]: (clip) => clip.gotoAndPlay(next + 6) } };
}

/** Pops up, and later gives a little hop. */
function popping({ scaleX = 1, scaleY = 1 }: Layer, at: number): ByFrame<Stop> {
  const size = (share: number) => ({ scaleX: scaleX * share, scaleY: scaleY * share });
  const hop = at + 40;
  return {
    0: size(0),
    [at]: { ...size(0), ease: 0.5 },
    [at + 4]: size(1.2),
    [at + 7]: size(1),
    [hop]: size(1),
    [hop + 3]: size(1.12),
    [hop + 7]: size(1),
  };
}

/**
 * A table of sentences in a speech bubble, one a frame, each a pose of a sheet, or null for an empty frame. The origin is the
 * tip of the tail, and the bubble lies up and to the right.
 */
export const sentences = (ids: readonly (string | null)[], mirrored = false): ClipForm => ({
  layers: [
    { show: 'textbox', play: Object.fromEntries([...ids, null].map((id, i) => [i, id === null ? off : free])) },
    ...ids.flatMap((id, i): Layer[] => (id === null ? [] : [{ ...inside(told(id), mirrored), play: during(i, i, free) }])),
  ],
  frames: ids.length,
  scripts: { 0: rest },
});

/** The frames on which a bubble begins to grow, is full, begins to shrink, and is gone. */
export type Times = readonly [grow: number, full: number, shrink: number, gone: number];

/** A speech bubble that grows from the tip of its tail, which is its origin. */
export function bubble(show: string | SymbolForm, tail: Placement, sentence: number, [grow, full, shrink, gone]: Times): Layer {
  const size = (share: number) => ({ scaleX: share * (tail.scaleX ?? 1), scaleY: share * (tail.scaleY ?? 1), alpha: share < 1 ? 0 : 1 });
  return {
    show,
    ...tail,
    play: { 0: off, [grow]: single(sentence), [gone + 1]: off },
    motion: {
      0: size(0.2),
      [grow]: { ...size(0.2), ease: 1 },
      [full]: size(1.09),
      [shrink]: { ...size(1.09), ease: -1 },
      [gone]: size(0.2),
    },
  };
}
