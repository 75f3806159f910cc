// Level 3: her figure in her ballet dress, standing or at the dressing table, with all that she has put on until then.
import type { Layer } from '../../../engine/symbol';
import type { Reach } from '../../arms';
import { figure } from '../../figure';
import * as legs from '../../legs';
import { trailing } from '../../trail';
import type { Look } from '../body';
import { rig } from '../body';

/** What she puts on, one after the other: who wears one of these wears all before it as well. */
const PIECES = ['dress', 'necklace', 'earrings', 'bun', 'bow', 'stockings', 'shoes'] as const;
export type Piece = (typeof PIECES)[number];

const wears = (worn: Piece, piece: Piece) => PIECES.indexOf(worn) >= PIECES.indexOf(piece);

/** Her head with her hair down, combed up with earrings, and with the bow. */
function head(worn: Piece): string {
  if (wears(worn, 'bow')) return 'Babyface1ponycopy5';
  return wears(worn, 'bun') ? 'Tween58' : 'Babyface1pony_1';
}

/** Earrings that the head does not have by itself. */
const EARRINGS = 'Symbol196';
const isOn = (worn: Piece, { show }: Layer) =>
  show === EARRINGS ? worn === 'earrings' : show !== 'tamsy-necklace' || wears(worn, 'necklace');

function built(worn: Piece): legs.Build {
  const [thigh, shin] = wears(worn, 'stockings') ? ['_187', 'tamsy-stocking'] : ['_13_1', '_14'];
  const foot = wears(worn, 'shoes') ? 'tamsy-shoe' : wears(worn, 'stockings') ? '_190' : '_12';
  return { hip: { x: 21, y: 117.3 }, thigh: { show: thigh, long: 48 }, shin: { show: shin, long: 46 }, feet: [{ show: foot, high: 22 }] };
}

/** Where her hands rest in her lap. */
export const lap: Reach = { x: 43.7, y: 88.3, bend: -4 };
const seated: typeof rig = { ...rig, resting: { reach: lap }, parts: { ...rig.parts, seat: /^tamsy-lap/ } };

/** She stands; where her feet go is told in `legs`, else they stay on the floor below her. */
export const standing = (worn: Piece, { legs: steps = {}, ...look }: Look & { readonly legs?: legs.Steps } = {}): Layer[] => [
  ...legs.legs(built(worn), steps, rig.seat, look.motion?.whole),
  ...figure(rig, 'dressed', { head: head(worn), arms: {}, ...look })
    .filter((layer) => isOn(worn, layer))
    .map((layer) =>
      // Breathing alone swings nothing.
      layer.show === 'tamsy-tutu' && look.motion?.whole ? trailing(layer, { at: [0, 0], turns: 0.8, lifts: 0.009 }) : layer,
    ),
];

/** She sits on the stool, her hands in her lap if nothing is told of her arms. */
export const sitting = (worn: Piece, look: Look = {}): Layer[] =>
  figure(seated, 'dressed-sitting', { head: head(worn), arms: {}, ...look }).filter((layer) => isOn(worn, layer));
