// How the dog moves: his head turns as one about the neck, ears and tail swing after it, and his legs keep to the floor.
import { matrixInto } from '../../engine/part';
import type { ByFrame, Layer, Stop } from '../../engine/symbol';
import { once, single } from '../../engine/symbol';
import { placer } from '../../engine/timeline';
import type { Placed } from '../../engine/way';
import { onSpring, track } from '../figure/trail';
import type { Led, Pivot } from '../motion';
import { byFrame, led, move, mover, shown } from '../motion';
import { pose } from '../pose';

/** What he does. All motions are stops about the rest that the pose shows. */
export interface Look {
  readonly frames: number;
  readonly eyes?: Led | ByFrame<Led>;
  /** Frames of his mouth table. */
  readonly mouth?: number | ByFrame<number>;
  /** All of him, about the middle of his trunk, or about the floor if he sits or lies. */
  readonly body?: ByFrame<Stop>;
  readonly head?: ByFrame<Stop>;
  readonly tail?: ByFrame<Stop>;
  /** How far his front and his hind legs swing. */
  readonly front?: ByFrame<Stop>;
  readonly hind?: ByFrame<Stop>;
}

const STILL: ByFrame<Stop> = { 0: {} };
const FLOOR = 100;
/** From the hip to the sole. */
const LEG = 57;

const isA = (part: string, { show }: Layer) => new RegExp(`^dog-?${part}`, 'i').test(String(show));

/** The turns of something loose, on which `pushes` act frame by frame. The second round counts, so that a clip closes. */
const swinging = (pushes: readonly number[]): number[] => onSpring([...pushes, ...pushes], 0.14).slice(pushes.length);

/** How suddenly a value changes its course, on each frame of a round. */
const jolts = (values: readonly number[]): number[] =>
  values.map((value, i) => values[(i || values.length) - 1]! + values[(i + 1) % values.length]! - 2 * value);

const turned = (turns: readonly number[], turn: (turn: number, frame: number) => number): ByFrame<Stop> =>
  Object.fromEntries(turns.map((value, frame) => [frame, { rotation: turn(value, frame) }]));

/** His face and his ears, which fly up as he falls and swing behind as he turns his head. */
function headOf(layer: Layer, { eyes, mouth }: Look, ways: readonly Placed[]): Layer {
  const frame = layer.play && 'frame' in layer.play ? layer.play.frame : 0;
  const lift = swinging(jolts(ways.map(({ y }) => y)).map((jolt) => 0.8 * jolt)).map((turn) => Math.min(Math.max(turn, -8), 70));
  const sway = swinging(jolts(ways.map(({ rotation }) => rotation)).map((jolt) => -jolt));
  const layers = pose(frame ? `dog-head-${frame}` : 'dog-head').flatMap((part) => {
    if (isA('ear', part)) {
      const side = part.scaleX === -1 ? 1 : -1;
      return { ...part, motion: turned(lift, (turn, i) => side * turn + sway[i]!) };
    }
    if (isA('eye', part) && eyes) return shown(part, byFrame(eyes), led);
    if (isA('mouth', part) && mouth !== undefined) return shown(part, byFrame(mouth), (at) => ['dogmouthcopy_1', single(at)]);
    return part;
  });
  return { ...layer, joint: 'head', show: { layers }, play: once(0) };
}

export function dog(id: string, look: Look): Layer[] {
  const { frames, body = STILL, head = STILL, tail = STILL, front = STILL, hind = STILL } = look;
  const layers = pose(id);
  const trunk = layers.find((layer) => isA('body', layer));
  const pivot: Pivot = trunk ? [trunk.x!, trunk.y!] : [0, FLOOR];
  const whole = track(move([{ show: '' }], pivot, body)[0]!, frames);

  const parts = layers.map((layer): Layer => {
    const { x = 0, y = 0, rotation = 0 } = layer;
    if (isA('head', layer)) {
      const moved = mover([x, y], head, 'neck')([layer])[0]!;
      const ways = track(moved, frames).map((own, i) => ({ ...own, y: own.y + whole[i]!.y, rotation: own.rotation + whole[i]!.rotation }));
      return headOf(moved, look, ways);
    }
    if (isA('tail', layer)) {
      const after = swinging(jolts(whole.map((at) => at.y)).map((jolt) => -0.5 * jolt));
      const wag = placer({ show: '', ease: 'soft', motion: tail });
      return { ...layer, motion: turned(after, (turn, i) => rotation + turn + wag(i).rotation) };
    }
    if (isA('leg', layer)) {
      const swing = placer({ show: '', ease: 'soft', motion: x > 0 ? front : hind });
      // The two of a pair keep a little apart.
      const share = layer.show === 'dogleg3_1' || layer.show === 'dogleg4_1' ? 1.1 : 0.85;
      const motion = Object.fromEntries(
        whole.map((at, frame) => {
          const turn = swing(frame).rotation * share;
          const [, b, , d, , f] = matrixInto([1, 0, 0, 1, 0, 0], at);
          const high = y + LEG - (b * x + d * y + f);
          const reach = high / (LEG * Math.cos((turn * Math.PI) / 180));
          return [frame, { rotation: turn - at.rotation, scaleY: Math.min(Math.max(reach, 0.55), 1) }];
        }),
      );
      return { ...layer, motion };
    }
    return layer;
  });
  return mover(pivot, body, 'whole')([{ show: { layers: parts }, play: once(0) }]);
}

/** The shadow under his four legs, smaller while he is in the air. */
export function shadow(sizes: ByFrame<number> = { 0: 1 }): Layer {
  const [layer] = pose('Dogmaincopy') as [Layer];
  const { scaleX = 1, scaleY = 1 } = layer;
  const motion = Object.entries(sizes).map(([frame, size]) => [frame, { scaleX: 1.5 * scaleX * size, scaleY: scaleY * size }]);
  return { ...layer, x: -14, motion: Object.fromEntries(motion) };
}
