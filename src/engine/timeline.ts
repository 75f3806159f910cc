// Prepares a clip's form for playing: which child shows how on which frame, looked up instead of searched.

import type { ByFrame, ClipForm, Layer, Outline, Placement, Play, Stop } from './symbol';
import { free, off } from './symbol';

export type Field = keyof Placement;
export const FIELDS: readonly Field[] = ['x', 'y', 'scaleX', 'scaleY', 'rotation', 'skewX', 'skewY', 'regX', 'regY', 'alpha'];
export type Placed = Record<Field, number>;
export const neutral = (field: Field): number => (field === 'scaleX' || field === 'scaleY' || field === 'alpha' ? 1 : 0);
export const valueAt = (placement: Placement, field: Field): number => placement[field] ?? neutral(field);

/** Values that hold from their frame until the next one's. */
class Steps<T> {
  readonly starts: readonly number[];
  readonly values: readonly T[];

  constructor(byFrame: ByFrame<T>) {
    this.starts = Object.keys(byFrame).map(Number);
    this.values = Object.values(byFrame);
  }

  /** The step in force at a frame; -1 before the first. */
  at(frame: number): number {
    let step = this.starts.length - 1;
    while (step >= 0 && this.starts[step]! > frame) step--;
    return step;
  }
}

export interface Track {
  readonly layer: Layer;
  readonly plays: Steps<Play>;
  readonly masks: Steps<Outline | null> | undefined;
  readonly stops: Steps<Stop> | undefined;
  /** The fields that the motion keys, and their full values at each stop. */
  readonly keyed: readonly Field[];
  readonly values: readonly (readonly number[])[];
}

export interface Timeline {
  readonly form: ClipForm;
  readonly tracks: readonly Track[];
  readonly total: number;
  /** Labels in the order of their frames. */
  readonly labels: readonly (readonly [label: string, frame: number])[];
  readonly names: ReadonlyMap<string, number>;
}

const isPlay = (play: Play | ByFrame<Play>): play is Play => 'mode' in play;

function track(layer: Layer): Track {
  const plays = new Steps(layer.play === undefined ? { 0: free } : isPlay(layer.play) ? { 0: layer.play } : layer.play);
  const mask = layer.mask;
  const masks = mask === undefined ? undefined : new Steps(typeof mask === 'string' || 'path' in mask ? { 0: mask } : mask);
  if (!layer.motion) return { layer, plays, masks, stops: undefined, keyed: [], values: [] };
  const stops = new Steps(layer.motion);
  const keyed = FIELDS.filter((field) =>
    stops.values.some((stop) => stop[field] !== undefined || (stop.along && (field === 'x' || field === 'y'))),
  );
  const last = keyed.map((field) => valueAt(layer, field));
  const values = stops.values.map((stop) => {
    keyed.forEach((field, i) => {
      last[i] = stop[field] ?? last[i]!;
    });
    return [...last];
  });
  return { layer, plays, masks, stops, keyed, values };
}

const prepared = new WeakMap<ClipForm, Timeline>();

export function timeline(form: ClipForm): Timeline {
  const known = prepared.get(form);
  if (known) return known;
  const tracks = form.layers.map(track);
  const labels = Object.entries(form.labels ?? {}).sort((a, b) => a[1] - b[1]);
  // A clip is over when its last child has gone.
  const reach = [
    ...tracks.flatMap(({ plays, masks, stops }) => [
      ...plays.starts.map((start, i) => (plays.values[i] === off ? start - 1 : start)),
      ...(masks?.starts ?? []),
      ...(stops?.starts ?? []),
    ]),
    ...labels.map(([, frame]) => frame),
    ...Object.keys(form.scripts ?? {}).map(Number),
  ];
  const total = form.frames ?? (form.layers.length ? Math.max(0, ...reach) + 1 : 0);
  const names = new Map(form.layers.flatMap(({ name }, i) => (name === undefined ? [] : [[name, i] as const])));
  const made: Timeline = { form, tracks, total, labels, names };
  prepared.set(form, made);
  return made;
}

/** Puts a part where its track has it at a frame. Only what the track keys is set, so that what code has set on the rest stays. */
export function place(part: Placed, { stops, keyed, values }: Track, frame: number): void {
  if (!stops) return;
  const step = Math.max(0, stops.at(frame));
  const from = values[step]!;
  const to = values[step + 1];
  const { ease = 0, along } = stops.values[step]!;
  const start = stops.starts[step]!;
  const t = to && ease !== 'hold' && frame > start ? (frame - start) / (stops.starts[step + 1]! - start) : 0;
  const progress = ease === 'hold' ? 0 : t + ease * t * (1 - t);
  for (let i = 0; i < keyed.length; i++) part[keyed[i]!] = from[i]! + (to ? (to[i]! - from[i]!) * progress : 0);
  if (along) follow(part, along, progress);
}

function follow(part: Placed, along: readonly number[], progress: number): void {
  const curves = (along.length - 2) / 4;
  const curve = Math.min(curves - 1, Math.floor(progress * curves));
  const t = progress * curves - curve;
  const i = curve * 4;
  const bend = (k: number) => (1 - t) * (1 - t) * along[k]! + 2 * t * (1 - t) * along[k + 2]! + t * t * along[k + 4]!;
  part.x = bend(i);
  part.y = bend(i + 1);
}

/** Tells where a layer's child stands on a frame; the answer is only good until the next question. */
export function placer(layer: Layer): (frame: number) => Placed {
  const own = track(layer);
  const placed = {} as Placed;
  for (const field of FIELDS) placed[field] = valueAt(layer, field);
  return (frame) => {
    place(placed, own, frame);
    return placed;
  };
}

export const placementAt = (layer: Layer, frame: number): Placed => placer(layer)(frame);
