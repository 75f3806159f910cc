// The props of her room: cupboard, jewel box and gift open, and the music box plays.
import type { ByFrame, ClipForm, Layer, Stop, Symbols } from '../../engine/symbol';
import { free, hitArea, off, rect } from '../../engine/symbol';
import type { Pivot } from '../motion';
import { during, move, towards } from '../motion';
import { pose } from '../pose';
import { already, asOne, rest, tells } from '../scripts';

/** Hangs in the open cupboard, and swings out after the doors have flown open. */
const hung = ({ name, ...thing }: Layer, { x = 0, y = 0 }: Layer): Layer => ({
  show: {
    layers: move([thing], [x, y], { 0: {}, 5: { rotation: 9 }, 13: { rotation: -7 }, 21: { rotation: 4 }, 29: { rotation: -2 }, 37: {} }),
    scripts: { 37: rest },
  },
  play: { 0: off, 1: free },
  ...(name && { name }),
});

/** Pops up from nothing, a moment after the lid. */
const popsUp = (show: string, start: number): ClipForm => ({
  layers: [{ show, motion: { 0: size(0), [start]: size(0), [start + 4]: size(1.2), [start + 7]: size(0.95), [start + 9]: size(1) } }],
  scripts: { [start + 9]: rest },
});
const size = (share: number): Stop => ({ scaleX: share, scaleY: share });

/** Shuts or opens about its hinge, from one width to another. */
const swung = (leaf: readonly Layer[], hinge: number, widths: ByFrame<number>, play: Layer['play'] = free): Layer => {
  const motion = Object.fromEntries(Object.entries(widths).map(([frame, scaleX]) => [frame, { x: hinge, regX: hinge, scaleX }]));
  return { show: { layers: leaf }, x: hinge, regX: hinge, play, motion };
};

const [carcass, shutDoors, leftKnob, rightKnob] = pose('cupboard');
const [, drawerKnob, openDoors, hanger, frock, smallHanger, dogDress] = pose('cupboard-1');
/** Where the doors meet, and where each hangs. */
const MIDDLE = 4;
const HINGES = [-71, 79] as const;
const half = (layer: Layer, right: boolean): Layer => ({
  ...layer,
  mask: rect(right ? MIDDLE : -200, -200, 200 + (right ? 0 : MIDDLE), 400),
});
const doors = (widths: ByFrame<number>, play?: Layer['play']): Layer[] => [
  swung([half(shutDoors!, false), leftKnob!], HINGES[0], widths, play),
  swung([half(shutDoors!, true), rightKnob!], HINGES[1], widths, play),
];

const [doily, box, lid] = pose('jewellarbox');
const [, openLid] = pose('jewellarbox-1');
const jewels = pose('jewellarbox-1').filter((layer) => layer.name);

const [toyShadow, toyBase] = pose('gifttoy-2');
const TOY: Pivot = [0, 24];
/** The music box stands on its place with a little bounce. */
const landing: ClipForm = {
  layers: move(pose('gifttoy-2').slice(1), TOY, {
    0: { scaleX: 1.14, scaleY: 0.8 },
    4: { scaleX: 0.93, scaleY: 1.09 },
    8: { scaleX: 1.03, scaleY: 0.97 },
    12: {},
  }),
  scripts: { 12: rest },
};

/** Flies off the gift when it opens. */
const flies = (show: string, to: number, mirrored = false): Layer => {
  const side = mirrored ? -1 : 1;
  const far = towards(to, 62);
  return {
    show,
    play: during(3, 8, free),
    motion: {
      3: { x: side * 2, y: -20, scaleX: side * 0.64, scaleY: 0.64, ease: 0.5 },
      9: { x: far.x, y: far.y - 20, rotation: side * 80, alpha: 0 },
    },
  };
};

/** A note that dances up and away. */
const note = (show: string, start: number, x: number, rise: number): Layer => ({
  show,
  play: during(start, start + 24, free),
  motion: {
    [start]: { x: 0, y: 0, scaleX: 0.4, scaleY: 0.4, rotation: -12, alpha: 0 },
    [start + 5]: { x: x * 0.3, y: -rise * 0.15, scaleX: 1, scaleY: 1, rotation: 10, alpha: 1 },
    [start + 14]: { x: x * 0.65, y: -rise * 0.7, rotation: -10, alpha: 1 },
    [start + 25]: { x, y: -rise, rotation: 14, alpha: 0 },
  },
});

const TURN = 48;
const quarter = TURN / 4;
/** Half a turn, thin at both ends. */
const turning = (start: number): ByFrame<Stop> => ({
  [start]: { scaleX: 0.08, ease: 0.5 },
  [start + quarter]: { scaleX: 1, ease: -0.5 },
  [start + 2 * quarter]: { scaleX: 0.08 },
});

export const bedroom: Symbols = {
  // Shut, and open with her frock and the dog's dress on their hangers.
  cupboard: {
    layers: [
      carcass!,
      drawerKnob!,
      hung(hanger!, hanger!),
      hung(frock!, hanger!),
      hung(smallHanger!, smallHanger!),
      hung(dogDress!, smallHanger!),
      { show: 'shut-doors', play: during(0, 0, free) },
      { show: 'opening-doors', play: { 0: off, 1: free } },
    ],
    frames: 2,
    scripts: { 0: asOne },
  },
  'shut-doors': {
    layers: doors({ 0: 0.86, 3: 1, 5: 0.97, 7: 1 }),
    scripts: { 0: already(7), 7: rest },
  },
  'opening-doors': {
    layers: [
      ...doors({ 0: 1, 5: 0.05 }, during(0, 4, free)),
      ...[false, true].map((right) =>
        swung([half(openDoors!, right)], right ? 86 : -78, { 0: 0, 5: 0.1, 9: 1.15, 12: 0.94, 15: 1 }, { 0: off, 5: free }),
      ),
    ],
    scripts: { 15: rest },
  },

  // Shut, open, and open with nothing left but the comb.
  jewellarbox: {
    layers: [
      doily!,
      { show: 'opening-lid', play: { 0: off, 1: free, 2: off } },
      { ...openLid!, play: { 0: off, 2: free } },
      box!,
      { ...lid!, play: during(0, 0, free) },
      ...jewels.map((jewel, i) => ({ ...jewel, show: popsUp(jewel.show as string, 6 + 2 * i), play: during(1, 1, free) })),
      ...pose('jewellarbox-2')
        .slice(-1)
        .map((comb) => ({ ...comb, play: { 0: off, 2: free } })),
    ],
    frames: 3,
    scripts: { 0: asOne },
  },
  'opening-lid': {
    layers: [
      {
        ...openLid!,
        play: { 0: off, 3: free },
        motion: { 3: { scaleY: 0.1 }, 7: { scaleY: 1.1 }, 10: { scaleY: 0.97 }, 12: { scaleY: 1 } },
      },
      { ...lid!, play: during(0, 2, free), motion: { 0: { scaleY: 1 }, 3: { scaleY: 0.2 } } },
    ],
    scripts: { 12: rest },
  },

  // A gift, opening, and the music box in it: still, and playing.
  gifttoy: {
    layers: [
      toyShadow!,
      ...pose('gifttoy')
        .slice(1)
        .map((gift) => ({ ...gift, play: during(0, 0, free) })),
      { show: 'giftcopy', y: -8, scaleX: 0.94, scaleY: 0.94, play: during(1, 1, free) },
      { show: landing, play: during(2, 2, free) },
      { show: 'balerinamusictoy', y: -21, scaleX: toyBase!.scaleX!, scaleY: toyBase!.scaleY!, play: { 0: off, 3: free } },
      { show: hitArea(-38, -45, 76, 72) },
    ],
    frames: 4,
    scripts: { 0: asOne },
  },
  // It ducks, the bow flies off, and the music box comes up out of it.
  giftcopy: {
    layers: [
      { show: 'balerinamusictoycopy_1', play: { 0: off, 4: free }, motion: { 4: { y: 8, ...size(0.06) }, 9: { y: -14, ...size(0.21) } } },
      {
        show: 'giftcopy2',
        regY: 50,
        play: during(0, 2, free),
        motion: { 0: { y: 32, scaleX: 0.69, scaleY: 0.58 }, 1: { scaleX: 0.74, scaleY: 0.5 }, 2: { scaleX: 0.59, scaleY: 0.73 } },
      },
      ...['dwdwbox', 'sdf_1'].map(
        (show): Layer => ({
          show,
          play: during(3, 8, free),
          motion: { 3: { y: 4, scaleX: 0.64, scaleY: 0.64, alpha: 1 }, 9: { y: 10, scaleX: 0.86, scaleY: 0.5, alpha: 0 } },
        }),
      ),
      flies('bcacga_1', -40),
      flies('bcacga_1', -140, true),
      flies('bvxzvzs_1', 20),
      flies('bvxzvzs_1', 160, true),
    ],
    frames: 10,
    scripts: { 9: tells('giftOpened') },
  },
  balerinamusictoy: {
    layers: [
      pose('balerinamusictoy')[0]!,
      { show: 'turning-dancer', y: 64 },
      { show: 'music', x: 84, y: -40, scaleX: 3.8, scaleY: 3.8 },
      { show: 'music', x: -84, y: 0, scaleX: -3.2, scaleY: 3.2 },
    ],
    frames: 12,
  },
  // She turns once around, on the tip of her toes.
  'turning-dancer': {
    layers: [
      { show: 'dancer-back', play: during(quarter, 3 * quarter - 1, free), motion: turning(quarter) },
      {
        show: 'dollwep2p_1',
        play: { 0: free, [quarter]: off, [3 * quarter]: free },
        motion: {
          0: { scaleX: 1, ease: -0.5 },
          [quarter]: { scaleX: 0.08 },
          [3 * quarter]: { scaleX: 0.08, ease: 0.5 },
          [TURN]: { scaleX: 1 },
        },
      },
    ],
    frames: TURN,
  },
  music: {
    layers: [note('s1', 0, 14, 30), note('s2', 7, 34, 18), note('s1', 15, 26, 34)],
    frames: 40,
  },
};
