// The root clip with every screen and level on it, the stage that shows it, and the system's pointer over it.
import { Clip } from '../engine/clip';
import { Stage } from '../engine/stage';

export const root = new Clip({ layers: [], frames: 1 }, 'Pirouella');

export let stage: Stage;

/** Puts the game on a canvas. The boot scales and starts the stage. */
export function openStage(canvas: HTMLCanvasElement): Stage {
  stage = new Stage(canvas, root);
  return stage;
}

/** Something in the game stands in for the system's pointer. */
export const hideMouse = (): void => {
  document.body.style.cursor = 'none';
};

export const showMouse = (): void => {
  document.body.style.cursor = '';
};
