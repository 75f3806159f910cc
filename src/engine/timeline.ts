// Prepares a clip's form for playing: which child shows how on which frame, looked up instead of searched.
import type { Carrier } from './part';
import { matrixInto, within } from './part';
import type { Body, ByFrame, ClipForm, Layer, Outline, Play } from './symbol';
import { free, off } from './symbol';
import type { Placed, Way } from './way';
import { FIELDS, neutral, place, Steps, valueAt, way } from './way';

export interface Track {
  readonly layer: Layer;
  readonly plays: Steps<Play>;
  readonly masks: Steps<Outline | null> | undefined;
  readonly way: Way | undefined;
  /** The place of the body that carries it in the timeline's list; -1 for none. */
  readonly body: number;
}

/** A body that carries parts along, on its way about its pivot. */
export interface Group {
  readonly way: Way;
  readonly placed: Placed;
  readonly body: Body;
  /** The place in the list of the one that carries it, always further in front; -1 for none. */
  readonly outer: number;
}

export interface Timeline {
  readonly form: ClipForm;
  readonly tracks: readonly Track[];
  readonly groups: readonly Group[];
  readonly total: number;
  /** Labels in the order of their frames. */
  readonly labels: readonly (readonly [label: string, frame: number])[];
  readonly names: ReadonlyMap<string, number>;
}

const isPlay = (play: Play | ByFrame<Play>): play is Play => 'mode' in play;

function track(layer: Layer, body: number): Track {
  const plays = new Steps(layer.play === undefined ? { 0: free } : isPlay(layer.play) ? { 0: layer.play } : layer.play);
  const mask = layer.mask;
  const masks = mask === undefined ? undefined : new Steps(typeof mask === 'string' || 'path' in mask ? { 0: mask } : mask);
  return { layer, plays, masks, way: layer.motion && way(layer.motion, layer.ease ?? 0, layer), body };
}

const atRest = (): Placed => Object.fromEntries(FIELDS.map((field) => [field, neutral(field)])) as Placed;

/** Lists the bodies of the layers, each behind the one that carries it. */
function gather(layers: readonly Layer[]): [groups: Group[], indexOf: (body: Body | undefined) => number] {
  const groups: Group[] = [];
  const known = new Map<Body, number>();
  const indexOf = (body: Body | undefined): number => {
    if (!body) return -1;
    const index = known.get(body);
    if (index !== undefined) return index;
    const outer = indexOf(body.outer);
    known.set(body, groups.length);
    return groups.push({ way: way(body.motion, 'soft'), placed: { ...atRest(), regX: body.x, regY: body.y }, body, outer }) - 1;
  };
  for (const { body } of layers) indexOf(body);
  return [groups, indexOf];
}

const prepared = new WeakMap<ClipForm, Timeline>();

export function timeline(form: ClipForm): Timeline {
  const known = prepared.get(form);
  if (known) return known;
  const [groups, indexOf] = gather(form.layers);
  const tracks = form.layers.map((layer) => track(layer, indexOf(layer.body)));
  const labels = Object.entries(form.labels ?? {}).sort((a, b) => a[1] - b[1]);
  // A clip is over when its last child has gone.
  const reach = [
    ...tracks.flatMap(({ plays, masks, way }) => [
      ...plays.starts.map((start, i) => (plays.values[i] === off ? start - 1 : start)),
      ...(masks?.starts ?? []),
      ...(way?.stops.starts ?? []),
    ]),
    ...groups.flatMap(({ way, body }) => (body.isFree ? [] : way.stops.starts)),
    ...labels.map(([, frame]) => frame),
    ...Object.keys(form.scripts ?? {}).map(Number),
  ];
  const total = form.frames ?? (form.layers.length ? Math.max(0, ...reach) + 1 : 0);
  const names = new Map(form.layers.flatMap(({ name }, i) => (name === undefined ? [] : [[name, i] as const])));
  const made: Timeline = { form, tracks, groups, total, labels, names };
  prepared.set(form, made);
  return made;
}

/** Brings the carriers of a clip's bodies to a frame; `age` counts the frames that the clip has shown at all. */
export function carry(groups: readonly Group[], carriers: readonly Carrier[], frame: number, age = frame): void {
  for (let i = 0; i < groups.length; i++) {
    const { way, placed, body, outer } = groups[i]!;
    const { matrix } = carriers[i]!;
    const { starts } = way.stops;
    place(placed, way, body.isFree ? age % starts[starts.length - 1]! : frame);
    matrixInto(matrix, placed);
    matrix[4] += body.x;
    matrix[5] += body.y;
    carriers[i]!.alpha = placed.alpha;
    if (outer < 0) continue;
    within(matrix, carriers[outer]!.matrix);
    carriers[i]!.alpha *= carriers[outer]!.alpha;
  }
}

export const carriersFor = (groups: readonly Group[]): Carrier[] => groups.map(() => ({ matrix: [1, 0, 0, 1, 0, 0], alpha: 1 }));

/** Tells how a layer's child stands on a frame, also by what carries it along; the answer is only good until the next question. */
export function placer(layer: Layer): (frame: number) => Placed {
  const { tracks, groups } = timeline({ layers: [layer] });
  const { way, body } = tracks[0]!;
  const carriers = carriersFor(groups);
  const own = atRest();
  for (const field of FIELDS) own[field] = valueAt(layer, field);
  const placed = { ...own };
  return (frame) => {
    if (way) place(own, way, frame);
    Object.assign(placed, own);
    if (body < 0) return placed;
    carry(groups, carriers, frame);
    const [a, b, c, d, e, f] = carriers[body]!.matrix;
    placed.x = a * own.x + c * own.y + e;
    placed.y = b * own.x + d * own.y + f;
    for (const { placed: moved } of groups) {
      for (const field of ['rotation', 'skewX', 'skewY'] as const) placed[field] += moved[field];
      for (const field of ['scaleX', 'scaleY', 'alpha'] as const) placed[field] *= moved[field];
    }
    return placed;
  };
}

export const placementAt = (layer: Layer, frame: number): Placed => placer(layer)(frame);
