// Values by frame, and motions over layers: a few parts that move as one, and stretches of frames on which something shows.
import type { Body, ByFrame, ClipForm, Layer, Placement, Play, Stop, SymbolForm } from '../engine/symbol';
import { free, off, single } from '../engine/symbol';
import type { Field } from '../engine/way';
import { neutral } from '../engine/way';

/** Shows as `play` from one frame to another, both included, and not at all before and after. */
export function during(from: number, to: number, play: Play): ByFrame<Play> {
  const shown = { [from]: play, [to + 1]: off };
  return from > 0 ? { 0: off, ...shown } : shown;
}

export type Pivot = readonly [x: number, y: number];

/** One value for all frames, or values by the frame from which they hold. */
export function byFrame<T>(value: T | ByFrame<T>): ByFrame<T> {
  const isTable = typeof value === 'object' && value !== null && /^\d+$/.test(Object.keys(value)[0] ?? '') && !Array.isArray(value);
  return isTable ? (value as ByFrame<T>) : { 0: value as T };
}

/** A value for each of so many frames. */
export const eachFrame = <T>(frames: number, at: (frame: number) => T): ByFrame<T> => ({
  ...Array.from({ length: frames }, (_, frame) => at(frame)),
});

export const mapped = <T, U>(values: ByFrame<T>, make: (value: T) => U): ByFrame<U> =>
  Object.fromEntries(Object.entries(values).map(([frame, value]) => [frame, make(value)]));

/** The same values later. */
export const later = <T>(start: number, values: ByFrame<T>): ByFrame<T> =>
  Object.fromEntries(Object.entries(values).map(([frame, value]) => [start + Number(frame), value]));

/** The same values several times over, every so many frames. */
export const over = <T>(times: number, length: number, values: ByFrame<T>): ByFrame<T> =>
  Object.assign({}, ...Array.from({ length: times }, (_, i) => later(i * length, values)));

/** To and fro between two values, `half` frames each way; in a longer clip until frame `end`. */
export const between = <T>(half: number, one: T, other: T, end = 2 * half): ByFrame<T> =>
  Object.fromEntries(Array.from({ length: Math.round(end / half) + 1 }, (_, i) => [i * half, i % 2 ? other : one]));

export const DEGREES = 180 / Math.PI;

/** The point that lies so far from the origin; 0 degrees lead to the right, 90 down. */
export function towards(degrees: number, far: number): { x: number; y: number } {
  return { x: Math.cos(degrees / DEGREES) * far, y: Math.sin(degrees / DEGREES) * far };
}

/** A clip that runs by itself, or one that the frames of its parent lead. */
export type Led<Name extends string = string> = Name | Shown<Name>;
export type Shown<Name extends string = string> = readonly [symbol: Name, play: Play];
export const led = <Name extends string>(clip: Led<Name>): Shown<Name> => (typeof clip === 'string' ? [clip, free] : clip);

/** One layer for each symbol that shows at that place, in turn. */
export function shown<T>(at: Layer, values: ByFrame<T>, read: (value: T) => Shown): Layer[] {
  const turns = Object.entries(values).map(([frame, value]) => [frame, read(value)] as const);
  const symbols = new Set(turns.map(([, [symbol]]) => symbol));
  return [...symbols].map((show) => ({
    ...at,
    show,
    play: Object.fromEntries(turns.map(([frame, [symbol, play]]) => [frame, symbol === show ? play : off])),
  }));
}

/** One drawing for each frame. */
export const flipbook = (drawings: readonly (string | SymbolForm)[]): Layer[] =>
  drawings.map((show, frame) => ({ show, play: during(frame, frame, free) }));

/**
 * Lets layers move as one body about a pivot. The stops tell how far the body is from its rest: a shift (x, y), a turn,
 * a stretch, a factor for the opacity; what a stop leaves out is at rest. Layers that move by themselves keep doing so, carried along.
 */
export function mover([x, y]: Pivot, motion: ByFrame<Stop>, joint?: string, isFree = false): (layers: readonly Layer[]) => Layer[] {
  const body: Body = { x, y, motion, ...(joint && { joint }), ...(isFree && { isFree }) };
  const known = new Map<Body, Body>();
  /** The same body, carried along as well. */
  const joined = (inner: Body | undefined): Body => {
    if (!inner) return body;
    if (!known.has(inner)) known.set(inner, { ...inner, outer: joined(inner.outer) });
    return known.get(inner)!;
  };
  return (layers) => layers.map((layer) => ({ ...layer, body: joined(layer.body) }));
}

export const move = (layers: readonly Layer[], pivot: Pivot, motion: ByFrame<Stop>): Layer[] => mover(pivot, motion)(layers);

/**
 * From rest to a peak and back, in `half` frames each way and softly at both ends, with a frame at rest before it begins anew.
 * In a longer clip it goes on like that until frame `end`.
 */
export function there(half: number, peak: Placement, end = 2 * half): ByFrame<Stop> {
  const rest: Stop = Object.fromEntries(Object.keys(peak).map((field) => [field, neutral(field as Field)]));
  const stops: { [frame: number]: Stop } = { 0: { ...rest, ease: 'soft' } };
  for (let start = 0; start < end; start += 2 * half) {
    stops[start + half] = { ...peak, ease: 'soft' };
    stops[start + 2 * half] = { ...rest, ease: 'soft' };
  }
  return stops;
}

/** The small movements of somebody who waits take longer than the clip: they go on inside while it begins anew. */
export const living = (frames: number, layers: readonly Layer[]): ClipForm => ({ frames, layers: [{ show: { layers } }] });

/** What beats time to a sound begins with it each time it shows, and then keeps its own length, whatever that of the clip is. */
export const beating = (frames: number, layers: readonly Layer[]): ClipForm => ({
  frames,
  layers: [{ show: { layers }, play: { 0: single(0), 1: free } }],
  scripts: { [frames - 1]: (clip) => clip.stop() },
});
