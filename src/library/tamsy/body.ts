// Her whole figure: a pose of the sheet with the face of a mood, arms that reach, and a head that moves as one about the neck.
import type { ByFrame, Layer, Play, Stop } from '../../engine/symbol';
import { free, off, single } from '../../engine/symbol';
import { byFrame, move } from '../motion';
import { pose } from '../pose';
import type { Arm } from './arms';
import { arm, hanging } from './arms';

/** An eye clip that runs by itself, or one that the clip's frames lead. */
export type Eyes = string | readonly [eyes: string, play: Play];
/** A frame of the mouth table, `'talk'` while she speaks, `'no'` for the one shape that stands in a table of its own. */
export type Mouth = number | 'talk' | 'no';

/** How far her parts are from their rest. */
export interface Motion {
  /** Head, hair and face, about the neck. */
  readonly head?: ByFrame<Stop>;
  /** Body and arms, about the place where she sits. */
  readonly torso?: ByFrame<Stop>;
  /** The mouth alone, about its middle, on top of the head's motion. */
  readonly mouth?: ByFrame<Stop>;
  /** All of her, about the place where she sits. */
  readonly whole?: ByFrame<Stop>;
}

export interface Look {
  /** Another head than the pose has. */
  readonly head?: string;
  readonly eyes?: Eyes | ByFrame<Eyes>;
  readonly mouth?: Mouth | ByFrame<Mouth>;
  readonly motion?: Motion;
  /** In place of the pose's own arms, on a body that is painted without. One that is not given hangs at her side. */
  readonly arms?: { readonly left?: Arm; readonly right?: Arm };
  /** What lies between her body and her hands, in the body's coordinates. */
  readonly holds?: readonly Layer[];
}

const NECK = [0, 9.3] as const;
const SEAT = [0, 125] as const;

const isA = (kind: RegExp) => (layer: Layer) => kind.test(String(layer.show));
const isHead = isA(/^(Babyface1|Tween58)/);
const isEyes = isA(/^(Eyefront|Babyst4|Babycry)/);
const isMouth = isA(/^Babymouth/);
const isOnHead = isA(/^(gr_towel_cap|Symbol196)/);
const isArm = isA(/^([Bb]abyhand0\dcopy|hand$|c_finger_1$)/);

/** The layers of her figure, back to front. */
export function body(id: string, { head, eyes, mouth, motion = {}, arms, holds = [] }: Look = {}): Layer[] {
  const behind: Layer[] = [];
  const face: Layer[] = [];
  const torso: Layer[] = [];
  const before: Layer[] = [];
  for (const layer of pose(id)) {
    if (isHead(layer)) face.push(head ? { ...layer, show: head } : layer);
    else if (isEyes(layer)) face.push(...(eyes ? shown(layer, byFrame(eyes), eyesAt) : [layer]));
    else if (isMouth(layer)) {
      const mouths = mouth === undefined ? [layer] : shown(layer, byFrame(mouth), mouthAt);
      face.push(...(motion.mouth ? move(mouths, [layer.x ?? 0, layer.y ?? 0], motion.mouth) : mouths));
    } else if (isOnHead(layer)) (face.length ? face : behind).push(layer);
    else if (!arms || !isArm(layer)) (face.length ? before : torso).push(layer);
  }
  const reaching = arms ? [arm('left', arms.left ?? hanging), arm('right', arms.right ?? hanging)] : [];
  const low = reaching.filter(({ raised }) => !raised).map(({ front }) => front);
  const high = reaching.filter(({ raised }) => raised).map(({ front }) => front);
  const breathing = (layers: Layer[]) => (motion.torso ? move(layers, SEAT, motion.torso) : layers);
  const turning = (layers: Layer[]) => (motion.head ? move(layers, NECK, motion.head) : layers);
  const figure = [
    ...turning(behind),
    ...breathing([...reaching.map(({ upper }) => upper), ...torso, ...holds, ...low]),
    ...turning(face),
    ...breathing([...before, ...high]),
  ];
  return motion.whole ? move(figure, SEAT, motion.whole) : figure;
}

type Shown = readonly [symbol: string, play: Play];
const eyesAt = (eyes: Eyes): Shown => (typeof eyes === 'string' ? [eyes, free] : eyes);
function mouthAt(mouth: Mouth): Shown {
  if (mouth === 'talk') return ['Babymouth01lipsyn', free];
  return mouth === 'no' ? ['Babymouth01copy', single(16)] : ['Babymouth01_1', single(mouth)];
}

/** One layer for each symbol that shows at that place, in turn. */
function shown<T>(at: Layer, values: ByFrame<T>, read: (value: T) => Shown): Layer[] {
  const turns = Object.entries(values).map(([frame, value]) => [frame, read(value)] as const);
  const symbols = new Set(turns.map(([, [symbol]]) => symbol));
  return [...symbols].map((show) => ({
    ...at,
    show,
    play: Object.fromEntries(turns.map(([frame, [symbol, play]]) => [frame, symbol === show ? play : off])),
  }));
}
