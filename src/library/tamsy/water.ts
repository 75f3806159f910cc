// Water on her and around her: the bath, drops that the towel wipes off, the shower from above, the jet of the hand shower.
import type { ByFrame, ClipForm, Drawing, Layer, Stop, Symbols } from '../../engine/symbol';
import { free, hitArea, single } from '../../engine/symbol';
import { during, flipbook, move, there } from '../motion';
import { pose } from '../pose';
import { asOne } from '../scripts';

/** Three drawings of the falling water, two frames each. */
const column = ['Bitmap3_1', 'Bitmap7_1', 'Bitmap8'].map((show, i): Layer => ({ show, play: during(2 * i, 2 * i + 1, free) }));
const falling = pose('water_fall')
  .filter(({ show }) => show === '_97')
  .map((drop): Layer => ({ ...drop, motion: { 0: { y: drop.y! - 12 }, 5: { y: drop.y! + 14 } } }));

const [back, front] = pose('waterflow_sidecopyS');

/** Glints that flicker along the jet: how many on each frame, and where six of them lie. */
const GLINTS = [8, 7, 5, 8];
const FAN = [-36, -31, -26, -21, -16, -11];
const glints = (count: number, frame: number): Drawing => ({
  shapes: [
    {
      path: Array.from(
        { length: count },
        (_, i) => `M${-12 - ((i * 31 + frame * 13) % 84)} ${((i + frame) % 3) - 1}h-${4 + (i % 3) * 2}`,
      ).join(''),
      stroke: '#fff',
      width: 1.6,
      opacity: 0.8,
    },
  ],
});

/** Drops that have run together, on the one side of her or on the other. */
const run = (side: 1 | -1): ClipForm => ({
  frames: 1,
  layers: [
    { show: '_147' },
    { show: 'Bitmap30', y: -30 },
    { show: 'Bitmap30', x: 10 * side, y: 26 },
    { show: '_99', x: -12 * side, y: 22 },
    { show: '_99', x: 14 * side, y: -8 },
  ].map((drop) => ({ ...drop, scaleX: side })),
});

/** The drops of a small splash: how far each flies aside, how high, and how big it is. */
const SPRAY = [
  [-52, 26, 0.8],
  [-38, 48, 1],
  [-24, 34, 0.7],
  [-16, 66, 1.2],
  [-5, 50, 0.8],
  [4, 74, 1],
  [15, 42, 0.7],
  [24, 60, 1.1],
  [40, 40, 0.9],
  [54, 24, 0.7],
] as const;

export const spray = SPRAY.map(([x, high, size]): Layer => {
  const motion: ByFrame<Stop> = {
    1: { x: x * 0.3, y: -high * 0.3, scaleX: size * 0.7, scaleY: size * 0.7, rotation: x, ease: 0.8 },
    5: { x: x * 0.75, y: -high, scaleX: size, scaleY: size, rotation: 0, ease: -0.8 },
    9: { x, y: -high / 4, scaleX: size / 2, scaleY: size / 2, rotation: -x, alpha: 0 },
  };
  return { show: '_102', play: during(1, 8, single(0)), motion };
});

/** How far each piece of the bath water rocks: the balloon, then left, middle and right. */
const ROCKING = [
  { y: -5, rotation: 6 },
  { y: 2, rotation: -1 },
  { y: -3, x: 5 },
  { y: 4, rotation: 0.6 },
];

export const water: Symbols = {
  // The bath water and a balloon on it rock.
  dsdsdsvcvcvbnvb: {
    layers: pose('dsdsdsvcvcvbnvb').flatMap((piece, i) => move([piece], [piece.x!, piece.y!], there(15, ROCKING[i]!))),
    frames: 30,
  },
  /** Spots of drops; a tap between the drops is a tap on the spot. */
  water03: { layers: [...pose('water03'), { show: hitArea(-22, -30, 46, 62) }], scripts: { 0: asOne } },
  water01: { layers: [...pose('water01'), { show: hitArea(-22, -36, 44, 72) }], scripts: { 0: asOne } },
  water01copy: {
    layers: [
      { show: '_98', y: -14 },
      { show: '_99', x: 8, y: 12 },
      { show: '_98', x: -6, y: 22, scaleX: 0.8, scaleY: 0.8 },
    ],
    frames: 1,
  },
  Symbol21: { layers: [{ show: 'Bitmap24' }], scripts: { 0: asOne } }, // on her swimsuit
  water_fall: { layers: [...column, ...falling], frames: 6 },
  waterflow_sidecopyS: {
    frames: 24,
    layers: [
      ...move([back!], [0, 0], there(6, { scaleX: 1.08, scaleY: 1.05 }, 24)),
      ...FAN.map((turn): Layer => ({ show: 'water_sideSADW', rotation: turn, alpha: 0.8 })),
      ...move([front!], [0, 0], there(6, { scaleX: 0.94 }, 24)),
    ],
  },
  water_sideSADW: { layers: flipbook(GLINTS.map(glints)) },

  // Drops that stay on her wet hair.
  w5: { layers: [{ show: '_148' }, { show: '_99', x: 8, y: 20 }], frames: 1 },
  w1copysdfsd: run(1),
  w4copyhjkjhk: run(-1),
};
