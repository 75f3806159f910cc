// How thought pictures move. The sheet `thoughts.svg` draws them, and names the parts that take part: what is called `before`
// gives way to `after` as soon as the deed is done.
import type { ByFrame, ClipForm, Layer, Play, Stop } from '../../engine/symbol';
import { free, off } from '../../engine/symbol';
import { placementAt } from '../../engine/timeline';
import { pictures } from '../art';
import type { Pivot } from '../motion';
import { during, there, towards } from '../motion';
import type { Edits } from '../pose';
import { pose } from '../pose';
import { rest } from '../scripts';

const SET_OUT = 18;
const ARRIVE = 36;
const LEAVE = 72;
const ROUND = 84;
const TAP = 15;

/** A little leap for joy, or at a tap. */
const joy = (at: number, { scaleY = 1 }: Layer): ByFrame<Stop> => ({
  0: {},
  [at]: { scaleY, ease: 0.5 },
  [at + 3]: { scaleY: scaleY * 0.94, ease: 0.5 },
  [at + 7]: { scaleY: scaleY * 1.05, ease: -0.5 },
  [at + 12]: { scaleY },
});

/** When `before` and `after` show, if the deed is done on a frame. */
const turns = (done: number): { readonly [name: string]: ByFrame<Play> } => ({
  before: { 0: free, [done]: off, [LEAVE + 6]: free },
  after: { 0: off, [done]: free, [LEAVE + 6]: off },
});

/** The arrow nudges the way it points. */
function beckon({ x = 0, y = 0, scaleX = 1, rotation = 0 }: Layer): ByFrame<Stop> {
  const step = towards(rotation, 6 * Math.sign(scaleX));
  const ahead: Stop = { x: x + step.x, y: y + step.y, ease: -0.6 };
  return { 0: { x, y, ease: 0.6 }, 6: ahead, 12: { x, y, ease: 0.6 }, 18: ahead, 24: { x, y } };
}

/** All change sides and look as before; only what points somewhere, as the arrow and all that is tilted, points the other way. */
const otherWay = (layers: readonly Layer[]): Layer[] =>
  layers.map((layer) => {
    const { show, x = 0, scaleX = 1, rotation = 0 } = layer;
    if (show === 'thought-arrow' || rotation) return { ...layer, x: -x, scaleX: -scaleX, rotation: -rotation };
    // Not everything is drawn around its joint.
    const [left, , width] = pictures[show as string] ?? [0, 0, 0];
    return { ...layer, x: -x - scaleX * (2 * left + width) };
  });

const placeOf = (name: string, layers: readonly Layer[]) => placementAt(layers.find((layer) => layer.name === name)!, 0);

/**
 * Something goes where it belongs, over and over. The pose shows it twice: `from` where it is taken, `to` where it belongs.
 * Whoever gets it is called `her`, or changes from `before` to `after`, as soon as she wears it.
 * The pose draws it one way; the labels show it as it goes in the room.
 */
export function carried(id: string, edits: Edits = {}): ClipForm {
  const drawn = pose(id, edits);
  const ways = [drawn, otherWay(drawn)];
  if (placeOf('to', drawn).x < placeOf('from', drawn).x) ways.reverse();
  return {
    layers: ways.map((layers, frame) => ({ show: carriedOver(layers), play: during(frame, frame, free) })),
    labels: { toRight: 0, toLeft: 1 },
    scripts: { 0: rest },
  };
}

function carriedOver(layers: readonly Layer[]): ClipForm {
  const from = placeOf('from', layers);
  const to = placeOf('to', layers);
  const top = Math.min(from.y, to.y) - 40;
  const flight: ByFrame<Stop> = {
    0: { ...from },
    [SET_OUT - 6]: { ease: 0.5 },
    [SET_OUT - 2]: { scaleY: from.scaleY * 0.9, ease: 0.5 },
    [SET_OUT]: { ...from, along: [from.x, from.y, (from.x + to.x) / 2, top, to.x, to.y], ease: -0.3 },
    [ARRIVE]: { ...to },
    [LEAVE]: {},
    [LEAVE + 6]: { alpha: 0, ease: 'hold' },
    [LEAVE + 7]: { ...from, scaleX: from.scaleX * 0.3, scaleY: from.scaleY * 0.3, ease: 0.8 },
    [ROUND - 1]: { ...from },
  };
  const worn = layers.some((layer) => layer.name === 'after');
  const shown = turns(ARRIVE);
  return {
    layers: layers.flatMap((layer): Layer[] => {
      if (layer.name === 'from') return [];
      if (layer.name === 'to') return [{ ...layer, motion: flight, ...(worn && { play: shown.before! }) }];
      if (layer.name === 'her') return [{ ...layer, motion: joy(ARRIVE, layer) }];
      if (layer.name! in shown) return [{ ...layer, motion: joy(ARRIVE, layer), play: shown[layer.name!]! }];
      return [layer.show === 'thought-arrow' ? { ...layer, motion: beckon(layer) } : layer];
    }),
    frames: ROUND,
  };
}

function flung({ x = 0, y = 0, scaleX = 1, scaleY = 1 }: Layer, from: Pivot): ByFrame<Stop> {
  return {
    0: { alpha: 0, ease: 'hold' },
    [TAP]: { x: from[0], y: from[1], scaleX: scaleX * 0.3, scaleY: scaleY * 0.3, alpha: 1, ease: 0.8 },
    [TAP + 11]: { x, y, scaleX, scaleY },
    [TAP + 20]: { y: y + 6, alpha: 0 },
  };
}

/**
 * The finger taps, and something happens. What it taps on is called `thing`, or changes from `before` to `after`; what is
 * called `flung` flies out to its place, from the finger or from the point `source`, and fades. What `dances` sways all the time.
 */
export function tapped(id: string, edits: Edits = {}, source?: Pivot): ClipForm {
  const layers = pose(id, edits);
  const hand = layers.find((layer) => layer.name === 'hand')!;
  const { x = 0, y = 0, scaleX = 1 } = hand;
  const aside: Stop = { x: x + 9 * scaleX, y: y + 4, ease: 0.4 };
  const taps: ByFrame<Stop> = {
    0: aside,
    [TAP - 5]: { ...aside, ease: -0.7 },
    [TAP]: { x, y, ease: 0.5 },
    [TAP + 3]: { x, y, ease: 0.5 },
    [TAP + 9]: aside,
  };
  const shown = turns(TAP);
  return {
    layers: layers.map((layer) => {
      if (layer === hand) return { ...layer, motion: taps };
      if (layer.name === 'flung') return { ...layer, motion: flung(layer, source ?? [x, y]) };
      if (layer.name === 'thing') return { ...layer, motion: joy(TAP, layer) };
      if (layer.name === 'dances') return { ...layer, motion: there(ROUND / 6, { rotation: 7 }, ROUND) };
      return layer.name! in shown ? { motion: joy(TAP, layer), ...layer, play: shown[layer.name!]! } : layer;
    }),
    frames: ROUND,
  };
}

/** A picture that sways as a whole. */
export const swaying = (id: string, half: number, rotation: number): ClipForm => ({
  layers: [{ show: { layers: pose(id) }, motion: there(half, { rotation }) }],
});

/** She is tapped, and the balloon beside her bursts. Soon there is a new one, as an empty place tells nothing. */
export const balloonBursts = (edits: Edits = {}): ClipForm => ({
  ...tapped(
    'thought-h_balloonBurst',
    {
      before: { motion: { 0: { scaleX: 0.2, scaleY: 0.2, ease: 0.6 }, 7: { scaleX: 1.2, scaleY: 1.2 }, 10: { scaleX: 1.1, scaleY: 1.1 } } },
      after: { motion: { [TAP]: { alpha: 1 }, [TAP + 20]: { alpha: 0 } } },
      ...edits,
    },
    [42, -8],
  ),
  frames: 36,
});
