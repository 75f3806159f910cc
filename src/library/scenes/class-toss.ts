// What the girls of the ballet class have had in their hands flies back to its place in the room.
import type { Layer, Placement, Stop } from '../../engine/symbol';
import { free, off } from '../../engine/symbol';
import { valueAt } from '../../engine/way';
import { pose } from '../pose';

/** How things lie in their places, by their names in the scene: the picture that flies, and where it then is from that place. */
const CAN = { show: 'dsdsfe', x: -4, y: -14.2, rotation: 97.1, size: 0.488 };
const THINGS = {
  drink: CAN,
  drink1: CAN,
  drink2: CAN,
  drink3: CAN,
  ribbon: { show: 'hint2', x: -32.2, y: 2, rotation: 40.8, size: 0.52 },
};
/** It flies up towards this height of the room beside her, and across later, so that it passes no faces. */
const HIGH = -20;
const ACROSS = -0.06;

interface Toss {
  readonly thing: keyof typeof THINGS;
  /** Who tosses it, by her name in the scene; `figure` is where her body stands in her own clip. */
  readonly who: string;
  readonly figure: Placement;
  /** Where it leaves her hand, turned as it will lie, and how large it is there. */
  readonly from: { readonly x: number; readonly y: number };
  readonly size: number;
}

/** The thing as it leaves her hand on one frame, and is in its place from the other on. */
export function tossed({ thing, who, figure, from, size }: Toss, start: number, end: number): Layer {
  const scene = pose('Level4');
  const [place, her] = [thing, who].map((name) => scene.find((layer) => layer.name === name)!) as [Layer, Layer];
  const { show, rotation, ...lying } = THINGS[thing];
  const [wide, high] = [valueAt(her, 'scaleX'), valueAt(her, 'scaleY')];
  const x = (valueAt(place, 'x') + lying.x - valueAt(her, 'x')) / wide - valueAt(figure, 'x');
  const y = (valueAt(place, 'y') + lying.y - valueAt(her, 'y')) / high - valueAt(figure, 'y');
  const top = (HIGH - valueAt(her, 'y')) / high - valueAt(figure, 'y');
  // Who stands mirrored tosses a thing that is not: in its place none is.
  const side = Math.sign(wide);
  const leaves: Stop = { rotation: side * rotation, scaleX: side * size, scaleY: size };
  return {
    show,
    play: { 0: off, [start]: free },
    motion: {
      [start]: { ...leaves, along: [from.x, from.y, from.x + ACROSS * (x - from.x), top, x, y] },
      [end]: { x, y, rotation: side * rotation - 360, scaleX: lying.size / wide, scaleY: lying.size / high },
    },
  };
}
