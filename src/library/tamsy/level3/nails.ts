// Level 3: her hands in close-up. Each nail gets a pink coat in one stroke of the brush, and then a black pattern of its own.
import type { ByFrame, ClipForm, Drawing, Layer, Outline, Stop, Symbols } from '../../../engine/symbol';
import { free, hitArea, off } from '../../../engine/symbol';
import { during, later } from '../../motion';
import { pose } from '../../pose';
import { asOne, rest, tells } from '../../scripts';
import { both } from '../arms';
import { moods } from '../moods';
import { sitting } from '../wear';

/** The outline of the smallest nail, which lies about its middle, its tip up. */
const NAIL = 'M-8 -3.4C-8 -8.9 -4.8 -11.3 0 -11.3C4.8 -11.3 8 -8.9 8 -3.4L7.8 2.7C7.7 7.9 4.4 10.3 0 10.3C-4.4 10.3 -7.7 7.9 -7.8 2.7Z';

/** The brush as it hangs on the pointer, and pressed onto a nail. */
const held = { scaleX: 0.55, scaleY: 0.55 };
const pressed = { scaleX: 0.85, scaleY: 0.7 };

// A pink coat: the brush sets down at the root of the nail and pulls the colour up to its tip; then the nail shines.
const [TOUCH, TIP] = [4, 14];
const stroke: ByFrame<Stop> = {
  0: { x: 0, y: -2, ...held, alpha: 1 },
  [TOUCH]: { y: 12, ...pressed },
  [TIP]: { y: -12, ...pressed },
  [TIP + 5]: { x: 6, y: -30, ...held, alpha: 0 },
};
/** The colour behind the brush, with a round front. */
const spread: ByFrame<Outline> = Object.fromEntries(
  Array.from({ length: TIP - TOUCH + 2 }, (_, i) => {
    const front = 14 - (32 * i) / (TIP - TOUCH);
    return [TOUCH + i, `M-14 ${front + 6}Q0 ${front - 8} 14 ${front + 6}V18H-14z`];
  }),
);
const gleam: Drawing = { shapes: [{ path: 'M-4 18L4 -18H11L3 18z', fill: '#fff', opacity: 0.75 }] };
const glint: ByFrame<Stop> = {
  16: { x: 7, y: -9, scaleX: 0, scaleY: 0, rotation: -40 },
  20: { scaleX: 0.8, scaleY: 0.8, rotation: 10 },
  23: { scaleX: 0.2, scaleY: 0.2, rotation: 40 },
};

const coat = (bare: string, pink: string): ClipForm => ({
  layers: [
    { show: bare },
    { show: pink, play: during(TOUCH, 23, free), mask: spread },
    { show: gleam, play: during(TIP, 21, free), motion: { [TIP]: { x: -20 }, 21: { x: 16 } }, mask: NAIL },
    { show: '_115', play: during(16, 23, free), motion: glint },
    { show: 'pinkcolornailpaint', motion: stroke, ease: 'soft' },
  ],
  frames: 24,
  scripts: { 23: tells('pinkDone') },
});

/** What is painted on a nail, in the order in which the brush paints it. */
const pattern = (nail: string): Layer[] => pose(`${nail}-4`).slice(1);

const popsUp = ({ scaleX = 1, scaleY = 1 }: Layer, at: number): ByFrame<Stop> => ({
  [at]: { scaleX: scaleX * 0.3, scaleY: scaleY * 0.3 },
  [at + 2]: { scaleX: scaleX * 1.35, scaleY: scaleY * 1.35 },
  [at + 4]: { scaleX, scaleY },
});

/** The brush dabs four times, and each time leaves a piece of the pattern. */
const DABS = [0, 6, 10, 13];
const dabs = (nail: string): ClipForm => {
  const pieces = pattern(nail);
  const brush = pieces.flatMap(({ x = 0, y = 0 }, i): [number, Stop][] => [
    [DABS[i]!, { x, y, ...held, alpha: 1 }],
    [DABS[i]! + 2, { x, y: y - 7 }],
  ]);
  return {
    layers: [
      ...pieces.map((piece, i) => ({ ...piece, play: during(DABS[i]!, 16, free), motion: popsUp(piece, DABS[i]!) })),
      { show: 'pinkcolornailpaintcopy', motion: { ...Object.fromEntries(brush), 16: { y: -24, alpha: 0 } }, ease: 'soft' },
    ],
    frames: 17,
    scripts: { 16: tells('blackDone') },
  };
};

/** The brush draws one large motif from its left to its right, which then gives a little hop. */
const draws = (nail: string): ClipForm => {
  const [motif] = pattern(nail) as [Layer];
  const strokes = Array.from({ length: 6 }, (_, i): [number, Stop] => [4 * i, { x: 3.2 * i - 8, y: i % 2 ? 6 : -5, ...held, alpha: 1 }]);
  const revealed = Array.from({ length: 21 }, (_, frame): [number, Outline] => [
    frame,
    `M-14 -16H${frame * 0.9 - 8}L${frame * 0.9 - 10} 16H-14z`,
  ]);
  return {
    layers: [
      { ...motif, mask: { ...Object.fromEntries(revealed), 21: null }, motion: { 0: {}, ...popsUp(motif, 22), 22: {} } },
      { show: '_115', play: during(22, 31, free), motion: later(7, glint) },
      { show: 'pinkcolornailpaintcopy', motion: { ...Object.fromEntries(strokes), 27: { x: 12, y: -26, alpha: 0 } }, ease: 'soft' },
    ],
    frames: 35,
    scripts: { 34: tells('blackDone') },
  };
};

/** A nail through all its states. It is found by an area of its own, as large as there is room between its neighbours. */
const nail = (clip: string, bare: string, pink: string, coats: string | ClipForm, paints: string | ClipForm): ClipForm => ({
  layers: [
    { show: bare, play: during(0, 0, free) },
    { show: coats, play: during(1, 1, free) },
    { show: pink, play: during(2, 3, free) },
    { show: paints, play: during(3, 3, free) },
    { show: { layers: pose(`${clip}-4`) }, play: during(4, 4, free) },
    { show: hitArea(-14, -17, 28, 40), play: { 0: free, 1: off, 2: free, 3: off } },
    { show: 'Symbol222', play: during(0, 0, free) },
  ],
  frames: 5,
  labels: { empty: 0, Dpink: 1, pink1: 2, Dblack: 3, black1: 4 },
  scripts: { 0: rest },
});

/** The sheet draws the hands with all nails painted; here each nail stands where the story sends it. */
const drawn = (id: string): ClipForm => ({ layers: pose(id).map((layer) => ({ ...layer, play: free })), frames: 1 });
const [, ...hands] = pose('bodyBabynormalnailartcopy');

export const nails: Symbols = {
  ccxcds: coat('Symbol235', 'Symbol236'), // little finger
  ccxcdscopy: coat('Symbol240', 'Symbol239'), // thumb
  ccxcdscopy2: coat('Symbol229', 'Symbol228'), // middle finger
  ccxcdscopy3: coat('Symbol232', 'Symbol231'), // ring finger
  fdfgeb: dabs('_2ndnailcutleftcopy'), // forefinger
  fdehtg: draws('middlenailcutleftcopy'), // middle finger
  ccxcdscopy4dfg: draws('Thumbnailcutleftcopy'), // thumb

  Thumbnailcutleftcopy: nail('Thumbnailcutleftcopy', 'Symbol240', 'Symbol239', 'ccxcdscopy', 'ccxcdscopy4dfg'),
  _2ndnailcutleftcopy: nail('_2ndnailcutleftcopy', '_199', '_198', coat('_199', '_198'), 'fdfgeb'),
  middlenailcutleftcopy: nail('middlenailcutleftcopy', 'Symbol229', 'Symbol228', 'ccxcdscopy2', 'fdehtg'),
  Sidefnailcutleftcopy2: nail('Sidefnailcutleftcopy2', 'Symbol232', 'Symbol231', 'ccxcdscopy3', dabs('Sidefnailcutleftcopy2')),
  Lastnailcutleftcopy: nail('Lastnailcutleftcopy', 'Symbol235', 'Symbol236', 'ccxcds', dabs('Lastnailcutleftcopy')),
  // The finished nails of the little and the middle finger
  Symbol237: { layers: pose('Lastnailcutleftcopy-4') },
  Symbol230: { layers: pose('middlenailcutleftcopy-4') },

  Nailcutanimationleftsidecopy: drawn('Nailcutanimationleftsidecopy'),
  Nailcutanimationright: drawn('Nailcutanimationright'),
  bodyBabynormalnailartcopy: drawn('bodyBabynormalnailartcopy'),
  Mc_Babysite01copy: {
    layers: [{ show: 'bodyBabynormalnailartcopy', name: 'b3' }],
    frames: 1,
    labels: { show_nails: 0 },
    scripts: { 0: asOne },
  },
  // She shows her nails, sitting at the dressing table.
  bodyBabynormalnailart: {
    layers: [
      ...sitting('bun', { ...moods.normal, arms: both({ x: 66, y: 46 }) }),
      ...hands.map((hand, i) => ({ ...hand, x: i ? 68 : -68, y: 46, scaleX: i ? -0.26 : 0.26, scaleY: 0.26 })),
    ],
    frames: 1,
  },
};
