// A whole character: a pose of the sheet with the face of a mood, arms that reach, and a head that moves as one about the neck.
import type { ByFrame, ClipForm, Layer, Stop } from '../../engine/symbol';
import { off } from '../../engine/symbol';
import type { Led, Pivot, Shown } from '../motion';
import { byFrame, led, mover, shown } from '../motion';
import { pose } from '../pose';
import type { Arm, Build, Side } from './arms';
import { arm } from './arms';
import type { Build as Legs, Steps } from './legs';
import { legs } from './legs';
import type { Hanging } from './trail';
import { trailing } from './trail';

/** How far the parts of a figure are from their rest. */
export interface Motion {
  /** Head, hair and face, about the neck. */
  readonly head?: ByFrame<Stop>;
  /** Body and arms, about the seat. */
  readonly torso?: ByFrame<Stop>;
  /** The mouth alone, about its middle, on top of the head's motion. */
  readonly mouth?: ByFrame<Stop>;
  /** All of her, about the seat. */
  readonly whole?: ByFrame<Stop>;
}

export interface Look<Eyes extends string, Mouth> {
  /** Another head than the pose has. */
  readonly head?: string;
  readonly eyes?: Led<Eyes> | ByFrame<Led<Eyes>>;
  readonly mouth?: Mouth | ByFrame<Mouth>;
  readonly motion?: Motion;
  /** In place of the pose's own arms, on a body that is painted without. One that is not given hangs at rest. */
  readonly arms?: { readonly left?: Arm; readonly right?: Arm };
  /** What lies between her body and her hands, in the body's coordinates. */
  readonly holds?: readonly Layer[];
  /** Where her feet go, if her legs reach; one that is not told stays on the floor below her. */
  readonly legs?: Steps;
}

/** How somebody is put together. */
export interface Rig<Eyes extends string, Mouth> {
  readonly neck: Pivot;
  readonly seat: Pivot;
  readonly arms: Build;
  readonly resting: Arm;
  /** Who stands turned has one arm further off: it lies behind the body, and the other before it. */
  readonly far?: Side;
  /** What the layers of her poses are, by the symbols they show. All others are her body. A seat stays where it is. */
  readonly parts: { readonly [part in 'head' | 'onHead' | 'eyes' | 'mouth' | 'arm' | 'seat']?: RegExp };
  /** The clip of the eyes, or of that one of a pair which stands in the pose as `symbol`; none where the other one shows both. */
  readonly eyes: (eyes: Eyes, symbol: string) => string | undefined;
  readonly mouth: (mouth: Mouth) => Shown;
  /** Legs that reach, in the place of those that the pose draws as her seat. */
  readonly legs?: Legs;
  /** What swings after her as she moves, such as her skirt, by the symbols. Breathing alone swings nothing. */
  readonly hangs?: { readonly [symbol: string]: Hanging };
}

const STILL: ByFrame<Stop> = { 0: {} };

/** The slow life under all that a figure does, so that who waits for long never moves like a clock. */
const LIFE = {
  head: {
    0: {},
    41: { rotation: 1.6, x: 0.6 },
    70: { rotation: 1.2, y: 1 },
    118: { rotation: -1.4, x: -0.8 },
    163: { rotation: -0.6 },
    197: {},
  },
  torso: { 0: {}, 55: { skewX: 0.9, scaleY: 1.006 }, 101: { skewX: -0.3 }, 148: { skewX: -1, scaleY: 1.006 }, 211: {} },
} satisfies { [part: string]: ByFrame<Stop> };

/** The layers of a figure, back to front. */
export function figure<Eyes extends string, Mouth>(rig: Rig<Eyes, Mouth>, id: string, look: Look<Eyes, Mouth> = {}): Layer[] {
  const { head, eyes, mouth, motion = {}, arms } = look;
  const holds = (look.holds ?? []).map((held): Layer => ({ ease: 'soft', ...held }));
  const isA = (part: keyof typeof rig.parts, { show }: Layer) => rig.parts[part]?.test(String(show)) ?? false;
  const looking = (value: Led<Eyes>, symbol: string): Shown => {
    const [name, play] = led(value);
    const clip = rig.eyes(name, symbol);
    return clip ? [clip, play] : [symbol, off];
  };
  const behind: Layer[] = [];
  const face: Layer[] = [];
  const torso: Layer[] = [];
  const before: Layer[] = [];
  for (const layer of pose(id)) {
    if (isA('head', layer)) face.push(head ? { ...layer, show: head } : layer);
    else if (isA('eyes', layer))
      face.push(...(eyes ? shown(layer, byFrame(eyes), (value) => looking(value, String(layer.show))) : [layer]));
    else if (isA('mouth', layer)) {
      const mouths = mouth === undefined ? [layer] : shown(layer, byFrame(mouth), rig.mouth);
      face.push(...mover([layer.x ?? 0, layer.y ?? 0], motion.mouth ?? STILL, 'mouth')(mouths));
    } else if (isA('onHead', layer)) (face.length ? face : behind).push(layer);
    else if (!arms || !isA('arm', layer)) (face.length ? before : torso).push(layer);
  }
  const reaching = (arms ? (['left', 'right'] as const) : []).map((side) => {
    const { upper, front, raised } = arm(rig.arms, side, arms![side] ?? rig.resting);
    if (!rig.far) return { under: [upper], over: [front], raised };
    return rig.far === side ? { under: [upper, front], over: [], raised: false } : { under: [], over: [upper, front], raised };
  });
  const low = reaching.filter(({ raised }) => !raised).flatMap(({ over }) => over);
  const high = reaching.filter(({ raised }) => raised).flatMap(({ over }) => over);
  const moving = (joint: 'head' | 'torso' | 'whole', pivot: Pivot) => {
    const moved = mover(pivot, motion[joint] ?? STILL, joint);
    const alive = joint === 'whole' ? undefined : mover(pivot, LIFE[joint], undefined, true);
    return (layers: readonly Layer[]) =>
      layers.flatMap((layer) => (isA('seat', layer) ? layer : (alive?.(moved([layer])) ?? moved([layer]))));
  };
  const breathing = moving('torso', rig.seat);
  const turning = moving('head', rig.neck);
  const layers = [
    ...turning(behind),
    ...breathing([...reaching.flatMap(({ under }) => under), ...torso, ...(high.length ? [] : holds), ...low]),
    ...turning(face),
    ...breathing([...before, ...(high.length ? holds : []), ...high]),
  ];
  const whole = moving(
    'whole',
    rig.seat,
  )(layers).map((layer) => {
    const hanging = motion.whole && rig.hangs?.[layer.show as string];
    return hanging ? trailing(layer, hanging) : layer;
  });
  if (!rig.legs) return whole;
  const isSeat = (layer: Layer) => isA('seat', layer);
  const below = Math.max(0, whole.findIndex(isSeat));
  const standing = legs(rig.legs, look.legs ?? {}, rig.seat, motion.whole);
  return [...whole.slice(0, below), ...standing, ...whole.slice(below).filter((layer) => !isSeat(layer))];
}

/** A clip that is worked out when it is first shown: characters have many, and a child meets them one by one. */
export function acted(layers: () => readonly Layer[], form: Omit<ClipForm, 'layers'> = {}): ClipForm {
  let made: readonly Layer[] | undefined;
  return {
    ...form,
    get layers() {
      made ??= layers();
      return made;
    },
  };
}
