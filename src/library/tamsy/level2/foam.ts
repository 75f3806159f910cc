// Level 2: lather. Each rub lets a spot grow by a frame until it is full; under the shower it slides down and is gone.
import type { ByFrame, ClipForm, Layer, Script, Stop, Symbols } from '../../../engine/symbol';
import { free, hitArea, off } from '../../../engine/symbol';
import { during, move, there } from '../../motion';
import { pose } from '../../pose';
import { rest, tells } from '../../scripts';

/** The puffs of a full spot, back to front: where they lie, and how big they are. */
const PUFFS = [
  [0, -17, 0.75],
  [-14, -11, 0.8],
  [13, -9, 0.85],
  [-15, 7, 0.85],
  [16, 9, 0.75],
  [0, -2, 1.05],
  [1, 14, 0.85],
] as const;
/** The frame on which a spot is full. */
const FULL = 9;

const puffs = (motion: (puff: (typeof PUFFS)[number], i: number) => ByFrame<Stop>): Layer[] =>
  PUFFS.map((puff, i) => {
    const [x, y, size] = puff;
    return { show: 'lather', x, y, scaleX: size, scaleY: size, motion: motion(puff, i) };
  });

/** Each swells up in its turn, bulging a little before it comes to rest. */
const growing = puffs(([, , size], i) => {
  const at = (share: number) => ({ scaleX: size * share, scaleY: size * share });
  const start = 1 + 3 * i;
  return { 0: at(0), [start - 1]: at(0), [start]: at(0.65), [start + 4]: at(1.2), [start + 8]: at(1) };
});

/** A puff that a rubbing finger calls up: it plumps out in its own time, however fast the finger is. */
const plumping: ClipForm = {
  layers: [
    {
      show: 'lather',
      motion: {
        0: { scaleX: 0.4, scaleY: 0.4, ease: 0.6 },
        4: { scaleX: 1.3, scaleY: 1.2 },
        8: { scaleX: 0.92, scaleY: 0.96 },
        12: { scaleX: 1, scaleY: 1 },
      },
    },
  ],
  scripts: { 12: rest },
};

/** A bubble that the rubbing hand throws up. */
const flyingOff = (x: number, y: number): ClipForm => ({
  layers: [
    {
      show: 'Mc_Bubble1245_1',
      play: during(0, 21, free),
      motion: {
        0: { scaleX: 0.2, scaleY: 0.2, ease: 0.7 },
        8: { x: x * 0.6, y: y * 0.6, scaleX: 0.6, scaleY: 0.6 },
        21: { x, y, scaleX: 0.75, scaleY: 0.75, alpha: 0.1 },
      },
    },
  ],
  frames: 23,
  scripts: { 22: rest },
});
const RISING = [
  [-30, -64],
  [22, -84],
] as const;
const FLIGHTS = { 2: [-34, -46], 4: [28, -62], 6: [-12, -74], 8: [40, -40] } as const;

/** Down with the water, the lower puffs first; from the top of her head to both sides, past her face. */
const rinsed = (lean: number | 'parting', frames: number) =>
  puffs(([x, y, size], i) => {
    const start = 1 + Math.round((18 - y) / 4);
    const aside = lean === 'parting' ? ((x || (i % 2 ? 1 : -1)) < 0 ? -50 : 50) : x + lean * (8 + 3 * i);
    const down = { x: aside, y: y + 46 + 5 * i };
    return {
      0: { ease: 'hold' },
      // Aside first, so that none runs over her eyes.
      [start]: { along: [x, y, down.x, y, down.x, down.y], ease: -0.7 },
      [frames - 8]: { ...down, scaleX: size * 0.7, scaleY: size * 0.8, alpha: 0.8 },
      [frames - 1]: { x: down.x, y: down.y + 14, scaleX: size * 0.3, scaleY: size * 0.3, alpha: 0 },
    };
  });

const rinse = (lean: number | 'parting', done: Script = rest, frames = 40): ClipForm => ({
  // As long as it only stands there, a last few bubbles rise from it.
  layers: [...rinsed(lean, frames), ...RISING.map(([x, y]): Layer => ({ show: flyingOff(x, y), play: during(0, 0, free) }))],
  frames,
  scripts: { 0: rest, [frames - 1]: done },
});

/** Its area is rubbed before anything shows. */
const spot = (water: string): ClipForm => ({
  layers: [
    { show: hitArea(-23, -28, 46, 48) },
    { show: 'Symbol97_1', name: 'infoam', play: during(0, 0, free) },
    { show: water, name: 'out_foam', play: { 0: off, 1: free } },
  ],
  scripts: { 0: rest, 1: rest },
});

/** A bubble that swells and shrinks. */
const pulsing = (bubble: string): ClipForm => ({ layers: [{ show: bubble, motion: there(4, { scaleX: 1.06, scaleY: 1.06 }) }] });

/** Six bubbles that jostle, each in its own time. */
const jostling = (bubble: string, scripts?: ClipForm['scripts']): ClipForm => ({
  frames: 50,
  layers: pose('Mc_BubbleAnim1245').flatMap((at, i) => {
    const peak = [30, 23, 27, 15, 20, 23][i]!;
    const { x = 0, y = 0 } = at;
    return move([{ ...at, show: bubble }], [x, y], { 0: {}, [peak]: { x: x / 8, y: y / 8 - 2, scaleX: 1.12, scaleY: 1.12 }, 49: {} });
  }),
  ...(scripts && { scripts }),
});

export const foam: Symbols = {
  sg121245: pulsing('Mc_Bubble1245'),
  sg121245_1: pulsing('Mc_Bubble1245_1'),
  Mc_BubbleAnim1245: jostling('sg121245'),
  Mc_BubbleAnim1245_1: jostling('sg121245_1', { 49: rest }),

  /** Foam that comes by itself, on the doll, and stays. */
  Symbol97: {
    layers: [...growing, { show: 'Mc_BubbleAnim1245', y: 2, scaleX: 0.5, scaleY: 0.5, motion: { 0: { alpha: 0 }, 29: { alpha: 0.9 } } }],
    frames: 30,
    scripts: { 29: rest },
  },
  // The same, called up by a rubbing finger frame by frame.
  Symbol97_1: {
    layers: [
      ...PUFFS.map(([x, y, size], i): Layer => ({ show: plumping, x, y, scaleX: size, scaleY: size, play: { 0: off, [i + 1]: free } })),
      ...Object.entries(FLIGHTS).map(([from, [x, y]]): Layer => ({ show: flyingOff(x, y), play: { 0: off, [from]: free } })),
    ],
    labels: { end1: FULL },
    frames: FULL + 1,
    scripts: { 0: rest, [FULL]: rest },
  },

  // The spots on her that are soaped.
  Symbol98: spot('Symbol97copy'),
  Symbol98copy7: spot('Symbol97copy3_1'),
  Symbol98copy6: spot('Symbol97copy4'),
  Symbol98copy3: spot('Symbol97copy2'),
  Symbol98copy4: spot('Symbol97copy_1'),
  Symbol98copy5: spot('Symbol97copy5'),

  // One of the spots that are rinsed together tells when they are gone.
  Symbol97copy: rinse(-1),
  Symbol97copy3_1: rinse(1, tells('soapGone')),
  Symbol97copy4: rinse(-1),
  Symbol97copy2: rinse(0, rest, 34),
  Symbol97copy_1: rinse(1, tells('soapGone')),
  Symbol97copy5: rinse('parting'),
  // On the doll: over and over, for as long as the shower runs.
  Symbol97copy3: { layers: rinsed(1, 40), frames: 40 },
};
