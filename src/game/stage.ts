// The stage with every screen and level on it, and the system's pointer over it.
import { Stage } from '../engine/stage';
import { state } from '../story/state';

export let stage: Stage;

/** Puts the game on a canvas. The boot scales and starts the stage. */
export function openStage(canvas: HTMLCanvasElement): Stage {
  stage = new Stage(canvas, state.root);
  return stage;
}

/** Something in the game stands in for the system's pointer. */
export const hideMouse = (): void => {
  document.body.style.cursor = 'none';
};

export const showMouse = (): void => {
  document.body.style.cursor = '';
};
