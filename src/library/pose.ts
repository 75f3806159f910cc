// Poses of the drawing sheets as layers of a clip, and what changes them.
import type { ByFrame, ClipForm, Layer, Play, Stop, SymbolForm } from '../engine/symbol';
import { free, off, single } from '../engine/symbol';
import type { Field } from '../engine/way';
import { FIELDS, valueAt } from '../engine/way';
import type { PosePlacement } from './art';
import { masks, poses } from './art';
import { rest } from './scripts';

/** The poses that clips have asked for: the check of the sheets tells the others. */
export const read = new Set<string>();

/** What to change in a pose: some values of a layer, or null to leave the layer out. */
export type Edits = { readonly [part: string]: Partial<Layer> | null };

/**
 * The layers of a pose, back to front. `edits` name a layer by its instance name or by the symbol it shows;
 * a second layer of the same symbol is `symbol#2`, counted from the back.
 */
export function pose(id: string, edits: Edits = {}): Layer[] {
  read.add(id);
  const found = poses[id];
  if (!found) throw new Error(`There is no pose "${id}"`);
  const left = new Set(Object.keys(edits));
  const seen = new Map<string, number>();
  const layers = found.placements.flatMap((placement) => {
    const made = placed(placement);
    const symbol = typeof made.show === 'string' ? made.show : placement.show;
    const count = (seen.get(symbol) ?? 0) + 1;
    seen.set(symbol, count);
    const key = [made.name ?? '', count === 1 ? symbol : `${symbol}#${count}`].find((name) => left.delete(name));
    const edit = key === undefined ? {} : edits[key]!;
    return edit === null ? [] : [{ ...made, ...edit }];
  });
  if (left.size) throw new Error(`The pose "${id}" has no ${[...left].join(', ')}`);
  return layers;
}

/** A placement of a sheet as a layer. */
export function placed({ show, clip, frame, name, mask, ...placement }: PosePlacement): Layer {
  const posed = poses[show];
  const symbol: string | SymbolForm = clip ?? (posed ? posed.clip || { layers: pose(show) } : show);
  // Who names a frame means that one.
  const at = frame ?? posed?.frame;
  const play: Play = at === undefined ? free : single(at);
  return {
    show: symbol,
    ...(name && { name }),
    ...(play !== free && { play }),
    ...(mask && { mask: masks[mask]! }),
    ...placement,
  };
}

/** The layers of the first pose, gliding on to the later ones, each reached on its frame. All have the same parts in the same order. */
export function glide(byFrame: ByFrame<string>, edits: Edits = {}): Layer[] {
  const frames = Object.keys(byFrame).map(Number);
  const passed = Object.values(byFrame).map((id) => pose(id, edits));
  return passed[0]!.map((layer, i) => {
    const stops = passed.map((layers) => layers[i]!);
    if (stops.some((stop) => stop?.show !== layer.show)) throw new Error(`The parts differ in ${Object.values(byFrame).join(', ')}`);
    const moving = FIELDS.filter((field) => new Set(stops.map((stop) => valueAt(stop, field))).size > 1);
    if (!moving.length) return layer;
    const at = (stop: Layer): Stop => Object.fromEntries(moving.map((field: Field) => [field, valueAt(stop, field)]));
    return { ...layer, ease: 'soft', motion: Object.fromEntries(frames.map((frame, k) => [frame, at(stops[k]!)])) };
  });
}

/**
 * The layers of several poses or pictures of which one shows at a time, each from its frame on, as the lids of a blinking eye do;
 * null shows none.
 */
export function inTurn(byFrame: ByFrame<string | null>): Layer[] {
  const frames = Object.keys(byFrame).map(Number);
  const ids = new Set(Object.values(byFrame).filter((id) => id !== null));
  return [...ids].flatMap((id) =>
    (poses[id] ? pose(id) : [{ show: id }]).map((layer: Layer) => ({
      ...layer,
      play: Object.fromEntries(frames.map((frame) => [frame, byFrame[frame] === id ? ((layer.play as Play) ?? free) : off])),
    })),
  );
}

/**
 * A table of poses or pictures, one a frame, of which whoever shows it freezes one: a hand, a mouth. Where nobody does, it rests
 * on the first. What it leaves out is empty.
 */
export function choices(shows: ByFrame<string>, frames = Math.max(...Object.keys(shows).map(Number)) + 1): ClipForm {
  const turns: { [frame: number]: string | null } = {};
  for (const frame of Object.keys(shows).map(Number))
    Object.assign(turns, { [frame]: shows[frame], [frame + 1]: shows[frame + 1] ?? null });
  return { layers: inTurn(turns), frames, scripts: { 0: rest } };
}
