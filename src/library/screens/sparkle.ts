// What glitters and flutters over the screens.
import type { Drawing, Layer, Stop, Symbols } from '../../engine/symbol';
import { disc } from '../../engine/symbol';

/** A star with four rays, its waist a share of the ray. */
export const star = (ray: number, share: number): string => {
  // The waist is where the control points lie, not the curve itself: the smaller the share, the
  // deeper the sides bend inwards. At 0.5 they would be straight.
  const waist = ray * share;
  return `M0 ${-ray}Q${waist} ${-waist} ${ray} 0Q${waist} ${waist} 0 ${ray}Q${-waist} ${waist} ${-ray} 0Q${-waist} ${-waist} 0 ${-ray}z`;
};

/**
 * The halo fades to nothing at its rim, so that no edge shows.
 */
const glint: Drawing = {
  shapes: [
    {
      path: disc(34),
      fill: {
        radial: [0, 0, 0, 0, 0, 34],
        stops: [
          [0, '#fffb'],
          [0.3, '#fff4'],
          [1, '#fff0'],
        ],
      },
    },
    { path: star(56, 0.12), fill: '#fff', opacity: 0.6 },
    { path: star(44, 0.07), fill: '#fff' },
  ],
};

type Spot = readonly [x: number, y: number, size: number];

/** Sparkles that light up at their spots, each at its own time. */
export function sparkles(spots: readonly Spot[]): Layer {
  const round = 120;
  const layers = spots.map(([x, y, size], i): Layer => {
    // Starts lie between 1 and 96, so the first stop never replaces the one at 0 and the last, at
    // most 118, still fits the round. The first four spots light up from 1, 48, 95 and 46.
    const start = 1 + ((i * 47) % (round - 24));
    const dark: Stop = { scaleX: 0, scaleY: 0, rotation: 0 };
    return {
      show: 'starring',
      x,
      y,
      motion: {
        0: dark,
        [start]: { ...dark, ease: 0.8 },
        [start + 10]: { scaleX: size, scaleY: size, rotation: 45 },
        [start + 22]: { ...dark, rotation: 90 },
      },
    };
  });
  return { show: { layers, frames: round } };
}

/** Coloured paper that rains down over the whole stage without end. */
export function confetti(pieces: number): Layer {
  const round = 180;
  const [top, bottom] = [-16, 496];
  const colours = ['#ff9c90', '#ffd766', '#45cfc4', '#b79bef', '#ffb3c6'];
  const layers = Array.from({ length: pieces }, (_, i): Layer => {
    // Steps of 0.618 scatter the pieces without chance: 80, 574.4, 268.8 and so on.
    const x = ((i * 0.618 + 0.1) % 1) * 800;
    // From 1 to 178, so that the jump back to the top at `at + 1` comes before the round ends.
    const at = Math.round(((i * 0.381) % 1) * (round - 3)) + 1;
    // Where a piece must be at frame 0 to reach the bottom at `at`. For the second piece `at` is
    // 68 and this about 303; the stop at `round` returns there, which closes the loop.
    const middle = top + ((bottom - top) * (round - at)) / round;
    const turn = i % 2 ? 360 : -360;
    return {
      show: { shapes: [{ path: i % 3 ? 'M-7-4h14v8h-14z' : disc(5.5), fill: colours[i % colours.length]! }] },
      motion: {
        0: { x: x + 14, y: middle, rotation: 0, scaleY: 1 },
        [Math.round(at / 2)]: { x: x - 10, y: (middle + bottom) / 2, rotation: turn / 2, scaleY: 0.3 },
        [at]: { x: x + 14, y: bottom, rotation: turn, scaleY: 1, ease: 'hold' },
        [at + 1]: { x: x + 14, y: top, rotation: turn },
        [round]: { x: x + 14, y: middle, rotation: turn * 2 },
      },
    };
  });
  return { show: { layers, frames: round } };
}

export const sparkle: Symbols = {
  // The large sparkle on the title, turning to and fro.
  starwin: {
    layers: [
      { show: 'starring', scaleX: 0.489, scaleY: 0.489, motion: { 0: { rotation: 90 }, 29: { rotation: 180 }, 59: { rotation: 90 } } },
    ],
  },
  starring: { layers: [{ show: glint }], frames: 1 },
};
