// The two pointing hands of a level: one taps where the player is to tap, the other takes the place of the pointer on a desktop.
import type { ClipForm, Layer, Script, Stop, Symbols } from '../../engine/symbol';
import { free, off } from '../../engine/symbol';
import { move } from '../motion';
import { glide, pose } from '../pose';

/** A press goes through a hand to what it points at. */
const untouched: Script = (clip) => {
  clip.mouseEnabled = false;
};

/** A ring that spreads from the fingertip. */
const wave = (show: string, start: number, size: number): Layer => ({
  show,
  play: { 0: off, [start]: free, [start + 11]: off },
  motion: { [start]: { scaleX: 0.3, scaleY: 0.3, alpha: 1, ease: 0.5 }, [start + 10]: { scaleX: size, scaleY: size, alpha: 0 } },
});

/** Stands at one place for each hand in a pose of the sheets, under the name that the hand has there. */
function handCursor(targets: string): ClipForm {
  const hands = pose(targets);
  const places = hands.map(({ x, y, rotation = 0, scaleX, scaleY }): Stop => ({ x, y, rotation, scaleX, scaleY, ease: 'hold' }));
  return {
    layers: [
      {
        show: 'handCursor123',
        play: { 0: off, 1: free },
        motion: { 0: places[0]!, ...Object.fromEntries(places.map((place, i) => [i + 1, place])) },
      },
    ],
    labels: { empty: 0, ...Object.fromEntries(hands.map(({ name }, i) => [name, i + 1])) },
    scripts: {
      0: (clip) => {
        clip.stop();
        untouched(clip);
      },
    },
  };
}

export const hands: Symbols = {
  // Its fingertip taps on the origin.
  handCursor123: {
    layers: [
      wave('_0130', 7, 2),
      wave('_0129', 10, 1.4),
      ...move(glide({ 0: 'hand-cursor', 7: 'hand-cursor-tap', 15: 'hand-cursor' }), [0, 0], {
        0: { x: -9, ease: -0.6 },
        7: { x: 0, ease: 0.6 },
        16: { x: -9 },
      }),
    ],
    frames: 26,
  },
  handCursor_level1: handCursor('Level1-hand'),
  Symbol17: { layers: [{ show: '_135' }], frames: 1, scripts: { 0: untouched } },
};
