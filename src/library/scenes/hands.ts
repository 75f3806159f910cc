// The two pointing hands of a level: one taps where the player is to tap, the other takes the place of the pointer on a desktop.
import type { ClipForm, Layer, Stop, Symbols } from '../../engine/symbol';
import { free, off } from '../../engine/symbol';
import { move } from '../motion';
import { glide, pose } from '../pose';
import { pressable } from '../scripts';

/** A press goes through a hand to what it points at. */
const untouched = pressable(false);

/** A ring that spreads from the fingertip. */
const wave = (show: string, start: number, size: number): Layer => ({
  show,
  play: { 0: off, [start]: free },
  motion: { [start]: { scaleX: 0.3, scaleY: 0.3, alpha: 1, ease: 0.5 }, [start + 10]: { scaleX: size, scaleY: size, alpha: 0 } },
});

/** Where the hands of a level are when they point at nothing. */
export const ASIDE = { x: 900, y: -100 };

/**
 * Stands at one place for each hand in a pose of the sheets, under the name that the hand has there; on frame 0 out of sight.
 * It is one hand that taps on and on, wherever it is sent. The frames after the last label are spare.
 */
function handCursor(targets: string, frames: number): ClipForm {
  const hands = pose(targets);
  const places = hands.map(({ x, y, rotation = 0, scaleX, scaleY }): Stop => ({ x, y, rotation, scaleX, scaleY, ease: 'hold' }));
  return {
    layers: [{ show: 'handCursor123', motion: { ...[ASIDE, ...places] } }],
    frames,
    labels: { empty: 0, ...Object.fromEntries(hands.map(({ name }, i) => [name, i + 1])) },
    scripts: { 0: untouched },
  };
}

export const hands: Symbols = {
  // Its fingertip taps on the origin.
  handCursor123: {
    layers: [
      wave('mc_wave_handcursor', 7, 2.6),
      wave('mc_wave_2_handcursor', 9, 1.8),
      ...move(glide({ 0: 'hand-cursor', 7: 'hand-cursor-tap', 13: 'hand-cursor' }), [0, 0], {
        0: { x: -9, ease: -0.6 },
        7: { x: 0, ease: 0.6 },
        14: { x: -9 },
      }),
    ],
    frames: 20,
  },
  handCursor_level1: handCursor('Level1-hand', 40),
  handCursor_level2: handCursor('Level2-hand', 39),
  handCursor_level3: handCursor('Level3-hand', 24),
  handCursor_level4: handCursor('Level4-hand', 24),
  Symbol17: { layers: [{ show: '_135' }], frames: 1, scripts: { 0: untouched } }, // in place of the pointer
};
