// Her figure in her ballet dress, standing or sitting, with all that she has put on until then.
import type { ByFrame, Layer, Script, Stop, Symbols } from '../../engine/symbol';
import { free, once } from '../../engine/symbol';
import { state } from '../../story/state';
import type { Reach } from '../figure/arms';
import { figure } from '../figure/figure';
import type { Build as Legs, Step } from '../figure/legs';
import { during } from '../motion';
import { build, hands } from './arms';
import type { Look } from './body';
import { rig } from './body';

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

/** Her legs: bare, in stockings, and in shoes; flat on the floor, on their toes, and on the very tips of them. */
const [BARE, STOCKINGS, SHOES] = [
  ['_13_1', '_14', '_12', 'tamsy-toes'],
  ['_187', 'tamsy-stocking', '_190', 'tamsy-toes-stocking'],
  ['_187', 'tamsy-stocking', 'tamsy-shoe', 'tamsy-toes-shoe', 'tamsy-tips-shoe'],
] as const;
export function built(worn: Piece): Legs {
  const [thigh, shin, ...feet] = wears(worn, 'shoes') ? SHOES : wears(worn, 'stockings') ? STOCKINGS : BARE;
  return {
    hip: { x: 21, y: 117.3 },
    thigh: { show: thigh, long: 48 },
    shin: { show: shin, long: 46 },
    feet: feet.map((show, i) => ({ show, high: [23, 36, 46][i]! })),
  };
}

/** Her nails are painted, if this is not the level in which she paints them, or she has done so. */
const nailsShow: Script = (clip) => {
  const closeUp = state.currentStep?.child('baby31');
  clip.visible = !closeUp || closeUp.child('b3')?.child('cuttingAnim1')?.child('lnail5')?.currentLabel === 'black1';
};
const nails = (show: string, play: Layer['play']): Layer => ({
  show: { layers: [{ show }], scripts: { 0: nailsShow } },
  x: 6.2,
  y: -14.3,
  play,
});
export const paintedHands: Symbols = {
  /** The table of her hands, with nails wherever their backs are seen. */
  'painted-hand': {
    layers: [
      { show: 'c_finger_1', play: once(0) },
      nails('nails-rest', during(hands.rest, hands.rest, free)),
      nails('nails-flat', during(hands.flat, hands.flat, free)),
      { ...nails('nails-flat', during(hands.aslant, hands.aslant, free)), rotation: 14, scaleX: 0.94, scaleY: 1.04 },
    ],
    frames: 19,
  },
};
const withNails = (worn: Piece, base: typeof rig): typeof rig =>
  wears(worn, 'bun') ? { ...base, arms: { ...build, hand: { ...build.hand, show: 'painted-hand' } } } : base;

/** Where her hands rest in her lap. */
export const lap: Reach = { x: 43.7, y: 88.3, bend: -4 };
const seated: typeof rig = { ...rig, resting: { reach: lap }, parts: { ...rig.parts, seat: /^tamsy-lap/ } };

/** A hand that holds out her skirt. */
export const holdsSkirt: Reach = { x: 67, y: 82, bend: -44 };

/** Her heels leave the floor as soon as her body rises. */
const rising = ({ feet }: Legs, body: ByFrame<Stop> = { 0: {} }): ByFrame<Step> =>
  Object.fromEntries(
    Object.entries(body).map(([frame, { y = 0, ease }]) => [
      frame,
      { point: Math.min(1, Math.max(0, -y / (feet[feet.length - 1]!.high - feet[0]!.high))), ...(typeof ease === 'number' && { ease }) },
    ]),
  );

/** She stands. */
export function standing(worn: Piece, look: Look = {}): Layer[] {
  const legs = built(worn);
  const below = rising(legs, look.motion?.whole);
  const dressed = { ...withNails(worn, rig), legs, hangs: { 'tamsy-tutu': { at: [0, 0], turns: 0.45, lifts: 0.009 } } } as const;
  return figure(dressed, 'dressed', { head: head(worn), arms: {}, ...look, legs: { left: below, right: below, ...look.legs } }).filter(
    (layer) => isOn(worn, layer),
  );
}

/** She sits on the stool, her hands in her lap if nothing is told of her arms. */
export const sitting = (worn: Piece, look: Look = {}): Layer[] =>
  figure(withNails(worn, seated), 'dressed-sitting', { head: head(worn), arms: {}, ...look }).filter((layer) => isOn(worn, layer));
