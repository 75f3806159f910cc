// Each row of each story names things that its scene has, labels that they know, and pictures that the bubbles show.
import { expect, test } from 'vitest';
import type { Clip } from '../src/engine/clip';
import { create } from '../src/engine/library';
import { scripts } from '../src/game/level';
import type { Next, Place, Turn } from '../src/game/level/script';
import '../src/library';

const inside = (scene: Clip, path: string) => path.split('.').reduce<Clip | undefined>((clip, name) => clip?.child?.(name), scene);

test.each(Object.entries(scripts))('level %s', (level, { cast, beats, cues, prepare, start }) => {
  const scene = create(`Level${level}`);
  scene.gotoAndStop(0);
  const faults = new Set<string>();
  const find = (path: string): Clip | undefined => {
    const part = inside(scene, path);
    if (!part) faults.add(`no ${path}`);
    return part;
  };
  const knows = (part: Clip | undefined, label: string | number | undefined, path: string) => {
    if (part && typeof label === 'string' && !(label in part.labels)) faults.add(`${path} without ${label}`);
  };
  const places = (place: Place | undefined) => {
    if (place && !('anywhere' in Object(place))) for (const path of [place as string | string[]].flat()) find(path);
  };
  /** A character's label may belong to any of the instances that stand for her. */
  const parts = scene.childNames.flatMap((name) =>
    Object.values(cast).flatMap(({ traits }) => Object.values(traits.parts ?? {}).map((path) => `${name}.${path}`)),
  );
  const labels = new Set([...scene.childNames, ...parts].flatMap((path) => Object.keys(inside(scene, path)?.labels ?? {})));

  const follow = (next: Next | undefined): void => {
    // What the moment decides is seen when the level is played.
    if (!next || typeof next === 'function') return;
    const { hide = [], place = [], reveal = [], enter = {}, show = {}, play = {}, ask } = next as Turn;
    for (const path of [...hide, ...place, ...reveal]) find(path);
    for (const [slot, label] of Object.values(enter)) knows(find(slot), label, slot);
    for (const [who, label] of Object.entries(show)) {
      if (!(who in cast)) knows(find(who), label, who);
      else if (typeof label === 'string' && !labels.has(label)) faults.add(`${who} without ${label}`);
    }
    for (const [path, label] of Object.entries(play)) knows(find(path), label, path);
    if (typeof ask === 'string' && !(ask in beats)) faults.add(`no beat ${ask}`);
    follow(next.next);
  };

  for (const next of [prepare, start, ...Object.values(cues)]) follow(next);
  for (const [name, beat] of Object.entries(beats)) {
    const { code = name, thought = code, by = Object.values(cast)[0]!, point, tap, pick, drop, spots, next } = beat;
    for (const place of [tap, pick?.take, pick?.on, pick?.carry, drop, spots?.of]) places(place);
    for (const label of [point, pick?.point]) knows(find('hand'), label, 'hand');
    if (by !== 'hand') for (const shown of [thought, pick?.becomes]) knows(find(`${by.traits.bubble}.hint`), shown, by.traits.bubble);
    follow(pick);
    follow(next);
  }
  expect([...faults]).toEqual([]);
});
