// Each row of each story names things that its scene has, labels that they know, pictures that the bubbles show, and sounds that there are.
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import type { Clip } from '../src/engine/clip';
import { create, symbolForm, symbolNames } from '../src/engine/library';
import type { SymbolForm } from '../src/engine/symbol';
import { scripts } from '../src/game/level';
import type { Next, Place, Turn } from '../src/game/level/script';
import '../src/library';

const ids = new Set(readFileSync('sounds/sounds.tsv', 'utf8').match(/^\w+/gm));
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
  const hears = (id: string) => {
    if (!ids.has(id)) faults.add(`no sound ${id}`);
  };
  const places = (place: Place | undefined) => {
    if (typeof place === 'object' && 'anywhere' in place) find(place.anywhere);
    else for (const path of [place ?? []].flat()) find(path);
  };
  /** A character's label may belong to any of the instances that stand for her. */
  const parts = scene.childNames.flatMap((name) =>
    Object.values(cast).flatMap(({ traits }) => Object.values(traits.parts ?? {}).map((path) => `${name}.${path}`)),
  );
  const labels = new Set([...scene.childNames, ...parts].flatMap((path) => Object.keys(inside(scene, path)?.labels ?? {})));

  const follow = (next: Next | undefined): void => {
    // What the moment decides is seen when the level is played.
    if (!next || typeof next === 'function') return;
    const { hide = [], place = [], reveal = [], lay = {}, enter = {}, show = {}, play = {}, sounds = {}, ask } = next as Turn;
    for (const path of [...hide, ...place, ...reveal, ...Object.keys(lay)]) find(path);
    for (const [slot, label] of Object.values(enter)) knows(find(slot), label, slot);
    for (const [who, label] of Object.entries(show)) {
      if (!(who in cast)) knows(find(who), label, who);
      else if (typeof label === 'string' && !labels.has(label)) faults.add(`${who} without ${label}`);
    }
    for (const [path, label] of Object.entries(play)) knows(find(path), label, path);
    for (const [id] of Object.values(sounds)) hears(id);
    if (typeof ask === 'string' && !(ask in beats)) faults.add(`no beat ${ask}`);
    follow(next.next);
  };

  for (const { traits } of Object.values(cast)) for (const [, id] of Object.values(traits.voices ?? {})) hears(id);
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

test('each symbol that a clip shows is in the library', () => {
  const strangers = (form: SymbolForm): string[] =>
    ('layers' in form ? form.layers : []).flatMap(({ show }) => {
      if (typeof show !== 'string') return strangers(show);
      return symbolForm(show) ? [] : [show];
    });
  const faults = symbolNames().flatMap((name) => strangers(symbolForm(name)!).map((show) => `${name} shows ${show}`));
  expect(faults).toEqual([]);
});
