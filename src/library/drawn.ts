// Clips that no room writes out: they stand still, as the sheets draw them. Choices like hands and mouths need no more.
import type { ByFrame, Layer, Play, Symbols } from '../engine/symbol';
import { free, off } from '../engine/symbol';
import { poses } from './art';
import { placed, pose } from './pose';
import { rest } from './scripts';

/** A clip of that kind for each name that the sheets give to a pose or to the clip of a picture, and that is still free. */
export function drawnClips(isTaken: (name: string) => boolean): Symbols {
  const clips = new Map<string, { [frame: number]: readonly Layer[] }>();
  const add = (clip: string, frame: number, layers: () => readonly Layer[]) => {
    if (!clip || isTaken(clip)) return;
    if (!clips.has(clip)) clips.set(clip, {});
    clips.get(clip)![frame] ??= layers();
  };
  for (const [id, { clip, frame = 0 }] of Object.entries(poses)) add(clip, frame, () => pose(id));
  for (const { placements } of Object.values(poses))
    for (const { show, clip, frame } of placements) add(clip ?? '', frame ?? 0, () => [placed({ show })]);
  return Object.fromEntries([...clips].map(([name, frames]) => [name, { layers: table(frames), scripts: { 0: rest } }]));
}

/** Each frame's layers from that frame to the next drawn one; the first also before it. */
function table(frames: ByFrame<readonly Layer[]>): Layer[] {
  const starts = Object.keys(frames).map(Number);
  return starts.flatMap((start, i) => {
    const next = starts[i + 1];
    return frames[start]!.map((layer) => {
      const play = (layer.play as Play | undefined) ?? free;
      return { ...layer, play: { 0: off, [i && start]: play, ...(next !== undefined && { [next]: off }) } };
    });
  });
}
