// The juice cans of the ballet class: who has drunk up tosses hers back to the table.
import type { Layer, Placement } from '../../engine/symbol';
import { free, off } from '../../engine/symbol';
import { valueAt } from '../../engine/way';
import type { Pivot } from '../motion';
import { pose } from '../pose';

/** How its picture stands upright. */
const UPRIGHT = 97.1;
/** Where the middle of a can is from its place on the table, and how large its picture is there. */
const MIDDLE: Pivot = [-4, -14.2];
const SIZE = 0.488;
/** It flies up beside her, higher than the table by half of this, and across later, so that it passes no faces. */
const RISE = 150;
const ACROSS = -0.06;

interface Toss {
  /** The can of the scene that it becomes, and who tosses it there; `figure` is where her body stands in her own clip. */
  readonly can: string;
  readonly who: string;
  readonly figure: Placement;
  /** Where it leaves her hand, upright, and how large it is there. */
  readonly from: Pivot;
  readonly size: number;
}

/** The can as it leaves her hand on one frame, and stands on the table from the other on. */
export function tossed({ can, who, figure, from: [x, y], size }: Toss, start: number, end: number): Layer {
  const [place, her] = [can, who].map((name) => pose('Level4').find((layer) => layer.name === name)!) as [Layer, Layer];
  const [wide, high] = [valueAt(her, 'scaleX'), valueAt(her, 'scaleY')];
  const toX = (valueAt(place, 'x') + MIDDLE[0] - valueAt(her, 'x')) / wide - valueAt(figure, 'x');
  const toY = (valueAt(place, 'y') + MIDDLE[1] - valueAt(her, 'y')) / high - valueAt(figure, 'y');
  // Who stands mirrored tosses a can that is not: on the table none is.
  const side = Math.sign(wide);
  return {
    show: 'dsdsfe',
    play: { 0: off, [start]: free },
    motion: {
      [start]: {
        rotation: side * UPRIGHT,
        scaleX: side * size,
        scaleY: size,
        along: [x, y, x + ACROSS * (toX - x), toY - RISE / high, toX, toY],
      },
      [end]: { x: toX, y: toY, rotation: side * UPRIGHT - 360, scaleX: SIZE / wide, scaleY: SIZE / high },
    },
  };
}
