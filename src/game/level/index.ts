// What happens in a level: its scene is made ready, and then each tick and each move of the pointer brings the story on.
import type { Clip } from '../../engine/clip';
import { fulfil } from '../../story/cues';
import { page } from '../../story/page';
import { state } from '../../story/state';
import { hideMouse, stage } from '../stage';
import type { Script } from './beats';
import { follow, openBeat, press } from './beats';
import { resetClock, tickClock } from './clock';
import { level1 } from './level1';
import { at, meet } from './scene';

const scripts: { readonly [level: number]: Script } = { 1: level1 };

/** The breath before a level's first hint. */
const START_WAIT = 30;

let stopListening = () => {};

/** Sets up a level's scene, which is new on the stage, and runs its story; `end` is called once, when the story is told. */
export function openLevel(scene: Clip, level: number, end: () => void): void {
  tell(scene, scripts[level]!, end);
}

/** Runs any script on any scene. */
export function tell(scene: Clip, script: Script, end: () => void): void {
  resetClock();
  follow(script, end);
  const cues = { ...script.cues };
  for (const [letter, who] of Object.entries(script.cast)) {
    cues[`actHint${letter.toUpperCase()}` as 'actHintH'] = () => openBeat(who);
  }
  fulfil(cues);

  // Puts all that the scene shows on display, so that what `prepare` does to it lasts.
  scene.gotoAndStop(0);
  for (const name of script.areas) meet(name, false);
  for (const name of script.things) meet(name, true);
  script.prepare();

  Object.assign(state, { canPick: true, showHand: true, orderWait: 0, canShow: true });
  scene.on('tick', () => tick(script));
  scene.on('mousedown', press);
  stopListening = stage.onMove(move);
}

/** The scene is about to leave the stage: takes away what the level listens to outside of it. */
export function closeLevel(): void {
  stopListening();
}

function tick({ cast, start }: Script): void {
  if (state.endGame || page.Paused) return;
  if (state.canShow && ++state.orderWait === START_WAIT) {
    state.canShow = false;
    state.orderWait = 0;
    start();
  }
  tickClock();
  for (const who of Object.values(cast)) who.tick();
}

/** What is carried follows the pointer; on desktop, a hand does so otherwise. */
function move(x: number, y: number): void {
  const follower = state.dragObject ?? (state.showHand && !page.isMobile ? at('bigHand') : undefined);
  if (!follower) return;
  Object.assign(follower, { x, y, visible: true });
  hideMouse();
}
