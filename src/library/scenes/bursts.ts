// What a press that counts throws up: stars, or water where something goes into the tub.
import type { ByFrame, Layer, Stop, Symbols } from '../../engine/symbol';
import { free } from '../../engine/symbol';
import { during, towards } from '../motion';
import { rest } from '../scripts';

const SPLASH = 16;
const END = 36;

interface Flight {
  readonly start: number;
  readonly frames: number;
  /** In degrees from straight to the right. */
  readonly to: number;
  readonly far: number;
  readonly size: number;
  /** How it turns on its way, and how far it sinks at the end. */
  readonly turn: number;
  readonly fall: number;
}

function flung(show: string, { start, frames, to, far, size, turn, fall }: Flight, rotation = 0): Layer {
  const { x, y } = towards(to, far);
  const motion: ByFrame<Stop> = {
    [start]: { x: x * 0.25, y: y * 0.25, scaleX: size * 0.4, scaleY: size * 0.4, rotation, ease: 0.8 },
    [start + Math.round(frames * 0.6)]: { x, y, scaleX: size, scaleY: size, rotation: rotation + turn * 0.6, alpha: 1, ease: -0.4 },
    [start + frames - 1]: { x: x * 1.1, y: y + fall, scaleX: size * 0.5, scaleY: size * 0.5, rotation: rotation + turn, alpha: 0 },
  };
  return { show, play: during(start, start + frames - 1, free), motion };
}

const STARS = ['Symbol19', 'Symbol20', 'Symbol23'] as const;
const stars = Array.from({ length: 9 }, (_, i) => {
  const form = i % 2 ? { far: 58, size: 1.1, turn: 90 } : { far: 84, size: 1.7, turn: -90 };
  return flung(STARS[i % 3]!, { start: 1, frames: SPLASH - 1, to: i * 40 - 90, fall: 18, ...form });
});

/** To both sides, so that the face of who sits down in the water stays free. */
const drops = [-1, 1].flatMap((side) =>
  Array.from({ length: 7 }, (_, i) => {
    const to = -90 + side * (38 + i * 7);
    const [far, size] = [150 - ((i * 5) % 7) * 9, 0.6 + ((i * 3) % 7) * 0.09];
    return flung('_39', { start: SPLASH, frames: END - SPLASH, to, far, size, turn: side * 70, fall: 60 }, to);
  }),
);

export const bursts: Symbols = {
  'press-burst': {
    layers: [...drops, ...stars],
    labels: { stars: 1, splash: SPLASH },
    frames: END + 1,
    scripts: {
      0: (clip) => {
        rest(clip);
        clip.mouseEnabled = false;
      },
      [SPLASH - 1]: (clip) => clip.gotoAndStop(0),
      [END]: (clip) => clip.gotoAndStop(0),
    },
  },
};
