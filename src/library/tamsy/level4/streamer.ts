// Level 4: the ribbon that flies from the tip of her stick and winds round her. It is a band that turns, drawn anew for each frame.
import type { ClipForm, Drawing } from '../../../engine/symbol';
import { DEGREES, flipbook, towards } from '../../motion';

interface Point {
  readonly x: number;
  readonly y: number;
}

/** Where her body is on a frame, and the tip of the stick, seen from there. */
export interface Way {
  readonly body: Point;
  readonly tip: Point;
}

/** After so many frames a swing of the stick has run down to the end of the ribbon, and a step of hers pulls there. */
const [WAVE, PULL] = [34, 5];
/** In so many frames it unfolds, and is gathered in again. */
const [UNFOLDS, GATHERS] = [26, 10];
const [POINTS, WIDTH] = [56, 17];
/** How often it winds round her, and how often it turns over. */
const [TURNS, TWISTS] = [1.6, 2.5];
/** How far it is from her, how high it flies over her head, and by how much each winding is lower. */
const [CLOSE, ABOVE, LOWER] = [112, 215, 184];

/** Its way while the stick is still: up behind her head, down before her waist, behind her knees, and to her feet. */
function winding(along: number, start: Point): Point & { readonly isBehind: boolean } {
  const turns = along * TURNS;
  const round = towards(-360 * turns, 1);
  const far = CLOSE + (start.x - CLOSE) * (1 - along) ** 3;
  const over = turns < 0.5 ? ABOVE * round.y ** 2 : 0;
  return { x: far * round.x, y: start.y + LOWER * turns + 8 * round.y - over, isBehind: turns % 1 < 0.5 };
}

const between = (one: Point, other: Point, share: number): Point => ({
  x: one.x + (other.x - one.x) * share,
  y: one.y + (other.y - one.y) * share,
});
const text = ({ x, y }: Point): string => `${x.toFixed(1)} ${y.toFixed(1)}`;
/** A soft line that goes on through points. */
const line = (points: readonly Point[]): string =>
  points.map((point, i) => (points[i + 1] ? `Q${text(point)} ${text(between(point, points[i + 1]!, 0.5))}` : `L${text(point)}`)).join('');

/** The ribbon behind her and before her, while the stick is up from one frame to another. */
export function streamer(ways: readonly Way[], up: number, down: number): { readonly [side in 'behind' | 'before']: ClipForm } {
  const swings = ways.slice(up, down);
  const mean = (read: (way: Way) => number) => swings.reduce((sum, way) => sum + read(way), 0) / swings.length;
  const [body, tip] = (['body', 'tip'] as const).map((part) => ({ x: mean((way) => way[part].x), y: mean((way) => way[part].y) }));
  const start = { x: body!.x + tip!.x, y: body!.y + tip!.y };

  /** How far a part was from its middle so many frames ago, or when the stick came up. */
  const earlier = (part: keyof Way, middle: Point, frame: number, ago: number): Point => {
    const then = Math.max(Math.min(frame, up), frame - ago);
    const { x, y } = between(ways[Math.floor(then)]![part], ways[Math.ceil(then)]![part], then % 1);
    return { x: x - middle.x, y: y - middle.y };
  };

  const drawing = (frame: number, isBehind: boolean): Drawing => {
    const shown = Math.min(1, (frame + 1) / UNFOLDS, (down + GATHERS - frame) / GATHERS);
    const band = Array.from({ length: POINTS + 1 }, (_, i) => {
      const along = (i / POINTS) * shown;
      const way = winding(along, start);
      const swung = earlier('tip', tip!, frame, along * WAVE);
      const pulled = earlier('body', body!, frame, along * PULL);
      const taut = (1 - along) ** 6;
      return {
        ...way,
        x: way.x + swung.x * (0.3 + 0.7 * taut) + pulled.x,
        y: way.y + swung.y * (0.6 + 0.4 * taut) + pulled.y,
        // Less than nothing where its other side shows.
        wide: (WIDTH / 2) * (1 - (i / POINTS) ** 3) * Math.cos((360 / DEGREES) * TWISTS * (along - frame / WAVE)),
      };
    });
    const edge = (i: number, share: number): Point => {
      const [from, to] = [band[Math.max(0, i - 1)]!, band[Math.min(POINTS, i + 1)]!];
      const out = (share * band[i]!.wide) / (Math.hypot(to.x - from.x, to.y - from.y) || 1);
      return { x: band[i]!.x - (to.y - from.y) * out, y: band[i]!.y + (to.x - from.x) * out };
    };
    let [light, dark, shine] = ['', '', ''];
    for (let from = 0, to = 0; from < POINTS; from = to) {
      const isLight = band[from]!.wide >= 0;
      while (to < POINTS && band[to]!.isBehind === band[from]!.isBehind && band[to]!.wide >= 0 === isLight) to++;
      if (band[from]!.isBehind !== isBehind) continue;
      const piece = Array.from({ length: to - from + 1 }, (_, i) => from + i);
      const back = piece.map((i) => edge(i, -1)).reverse();
      const outline = `M${text(edge(from, 1))}${line(piece.map((i) => edge(i, 1)))}${line(back)}z`;
      if (isLight) light += outline;
      else dark += outline;
      const wide = piece.filter((i) => band[i]!.wide > 3).map((i) => edge(i, -0.4));
      if (wide[0]) shine += `M${text(wide[0])}${line(wide)}`;
    }
    return {
      shapes: [
        { path: dark, fill: '#e0577e', stroke: '#e0577e', width: 2 },
        { path: light, fill: '#ff86a8', stroke: '#ff86a8', width: 2 },
        { path: shine, stroke: '#ffc4d4', width: 2 },
      ],
    };
  };
  /** Worked out when its frame comes: all at once would hold up an old phone. */
  const later = (frame: number, isBehind: boolean): Drawing => {
    let made: Drawing | undefined;
    return {
      get shapes() {
        made ??= drawing(frame, isBehind);
        return made.shapes;
      },
    };
  };
  const side = (isBehind: boolean): ClipForm => ({
    layers: flipbook(ways.slice(0, down + GATHERS).map((_, frame) => later(frame, isBehind))),
    frames: ways.length,
  });
  return { behind: side(true), before: side(false) };
}
