// Water on her and around her: the bath, drops that the towel wipes off, the shower from above, the jet of the hand shower.
import type { Layer, Symbols } from '../../engine/symbol';
import { free, hitArea } from '../../engine/symbol';
import { during, move, there } from '../motion';
import { pose } from '../pose';
import { asOne } from '../press';

/** Three drawings of the falling water, two frames each. */
const column = ['Bitmap3_1', 'Bitmap7_1', 'Bitmap8'].map((show, i): Layer => ({ show, play: during(2 * i, 2 * i + 1, free) }));
const falling = pose('water_fall')
  .filter(({ show }) => show === '_97')
  .map((drop): Layer => ({ ...drop, motion: { 0: { y: drop.y! - 12 }, 5: { y: drop.y! + 14 } } }));

const [back, front] = pose('waterflow_sidecopyS');

/** How far each piece of the bath water rocks: the balloon, then left, middle and right. */
const ROCKING = [
  { y: -5, rotation: 6 },
  { y: 2, rotation: -1 },
  { y: -3, x: 5 },
  { y: 4, rotation: 0.6 },
];

export const water: Symbols = {
  dsdsdsvcvcvbnvb: {
    layers: pose('dsdsdsvcvcvbnvb').flatMap((piece, i) => move([piece], [piece.x!, piece.y!], there(15, ROCKING[i]!))),
    frames: 30,
  },
  /** Spots of drops; a tap between the drops is a tap on the spot. */
  water03: { layers: [...pose('water03'), { show: hitArea(-22, -30, 46, 62) }], scripts: { 0: asOne } },
  water01: { layers: [...pose('water01'), { show: hitArea(-22, -36, 44, 72) }], scripts: { 0: asOne } },
  Symbol21: { layers: [{ show: 'Bitmap24' }], scripts: { 0: asOne } },
  water_fall: { layers: [...column, ...falling], frames: 6 },
  waterflow_sidecopyS: {
    layers: [...move([back!], [0, 0], there(6, { scaleX: 1.08, scaleY: 1.05 })), ...move([front!], [0, 0], there(6, { scaleX: 0.94 }))],
    frames: 12,
  },
};
