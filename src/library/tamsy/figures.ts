// Her figure with what she holds and does in all her baths.
import type { Layer } from '../../engine/symbol';
import type { Arm, Reach } from '../figure/arms';
import { move, there } from '../motion';
import { rest } from '../scripts';
import { hands } from './arms';
import type { Look } from './body';
import { body } from './body';
import { cry } from './moods';

/** How she looks and what she holds. A mood adds its face and its breath. */
export type Figure = (mood: Look) => Layer[];

/** Where her body sits in the tub. */
export const SEAT = { x: -2.4, y: -55.2 };

/** The doll on her arm, beside her cheek, where the foam does not hide it. */
export const hugged: Layer = { show: 'doll_2', x: 64, y: 36, rotation: 8, scaleX: 0.21, scaleY: 0.21 };
export const hugging = { left: { reach: { x: -24, y: 58 } }, right: { reach: { x: 74, y: 62, bend: 30 } } } as const;
export const withDoll: Figure = (mood) => body('tub-crowned', { holds: [hugged], ...mood, arms: hugging });

/** What she has just been given or put into makes her bounce once, on feet that stay where they are. */
export const delighted = (figure: readonly Layer[]): Layer[] => [
  {
    show: {
      layers: [
        {
          show: { layers: figure },
          regY: 232,
          y: 232,
          motion: {
            0: { scaleX: 1.03, scaleY: 0.95 },
            4: { scaleX: 0.98, scaleY: 1.035 },
            8: { scaleX: 1.01, scaleY: 0.985 },
            12: { scaleX: 1, scaleY: 1 },
          },
        },
      ],
      scripts: { 12: rest },
    },
  },
];

/** Hearts that rise from behind her, all around her head. */
export const hearts: readonly Layer[] = [
  { show: 'Heart001', x: -96, y: 30, scaleX: 1.1, scaleY: 1.1 },
  { show: 'Heart001', x: -62, y: -50, scaleX: 1.2, scaleY: 1.2 },
  { show: 'Heart001', x: 62, y: -60, scaleX: -1.3, scaleY: 1.3 },
  { show: 'Heart001', x: 100, y: 20, scaleX: -1.1, scaleY: 1.1 },
];

/** Her fists at her eyes, rubbing in turn. */
const rubs = (first: Reach, then: Reach): Arm => ({ reach: { 0: first, 4: then, 8: first, 12: then, 16: first }, hand: hands.fist });
const inner: Reach = { x: 46, y: -2, bend: 8 };
const outer: Reach = { x: 53, y: -8, bend: 14 };

/** Crying out loud, her fists at her eyes. */
export const crying: Look = { ...cry, arms: { left: rubs(inner, outer), right: rubs(outer, inner) } };

/** She dangles from the pointer, held below the arms. */
export const carried = (figure: readonly Layer[]): Layer => ({
  show: { layers: move(figure, [0, 40], there(16, { rotation: 5, x: -2 })), frames: 33 },
  y: -30,
  scaleX: 0.6,
  scaleY: 0.6,
});
