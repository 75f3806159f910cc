// What stands on the text boards: a heading, a paragraph, and a row of pictures for all who can't read yet.
import type { Layer, Stop } from '../../engine/symbol';
import { disc } from '../../engine/symbol';
import { pose } from '../pose';

export interface Board {
  readonly heading: string;
  readonly lines: readonly string[];
  /** The pose with the row of pictures. */
  readonly things: string;
}

export interface Layout {
  /** The middle of the board. */
  readonly middle: number;
  readonly size: number;
  /** Baselines of heading and first line, the step from line to line, and the middle of the row of pictures. */
  readonly heading: number;
  readonly first: number;
  readonly pitch: number;
  readonly things: number;
  /** The size of the pictures. */
  readonly scale: number;
  /** Colours of heading and lines. */
  readonly colors: readonly [heading: string, lines: string];
}

export function board({ heading, lines, things }: Board, layout: Layout): Layer[] {
  const { middle, size, first, pitch, colors } = layout;
  return [
    { show: { text: heading, size: 36, color: colors[0], align: 'center' }, x: middle, y: layout.heading },
    ...lines.map((text, i): Layer => ({ show: { text, size, color: colors[1], align: 'center' }, x: middle, y: first + i * pitch })),
    { show: { layers: row(things), frames: ROUND }, x: middle, y: layout.things, scaleX: layout.scale, scaleY: layout.scale },
  ];
}

const ROUND = 120;
const plate = { shapes: [{ path: disc(34), fill: '#dff4f0' }] };

/** The pictures on their plates. One after the other leaps up. */
const row = (id: string): Layer[] =>
  pose(id).flatMap((thing, i) => {
    const { x = 0, y = 0, scaleX = 1, scaleY = 1 } = thing;
    const start = 10 + i * 8;
    const flat: Stop = { y: y + 2, scaleX: scaleX * 1.06, scaleY: scaleY * 0.94 };
    const rest: Stop = { y, scaleX, scaleY };
    return [
      { show: plate, x: (i - 2) * 86 },
      {
        ...thing,
        x,
        motion: {
          0: rest,
          [start]: rest,
          [start + 4]: { ...flat, ease: 0.8 },
          [start + 10]: { y: y - 12, scaleX, scaleY, ease: -0.8 },
          [start + 16]: flat,
          [start + 20]: rest,
        },
      },
    ];
  });
