// What happens in a level: its scene is made ready, and then each tick and each move of the pointer brings the story on.
import type { Clip } from '../../engine/clip';
import type { Cues } from '../../story/cues';
import { fulfil } from '../../story/cues';
import { page } from '../../story/page';
import { state } from '../../story/state';
import { hideMouse, stage } from '../stage';
import { bubbleGrown, follow, press, rub, spotTold } from './beats';
import { resetClock, tickClock } from './clock';
import { level1 } from './level1';
import { level2 } from './level2';
import { level3 } from './level3';
import { level4 } from './level4';
import { at } from './scene';
import type { Script, Told } from './script';
import { gather, go } from './turns';

export const scripts: { readonly [level: number]: Script } = { 1: level1, 2: level2, 3: level3, 4: level4 };

/** The breath before a level's first hint. */
const START_WAIT = 30;

let leave = () => {};

/** Sets up a level's scene, which is new on the stage, and runs its story; `end` is called once, when the story is told. */
export function openLevel(scene: Clip, level: number, end: () => void): void {
  tell(scene, scripts[level]!, end);
}

/** Runs any script on any scene. */
export function tell(scene: Clip, script: Script, end: () => void): void {
  resetClock();
  gather(script);
  follow(script, end);
  fulfil({
    ...heard(script.cues),
    ...Object.fromEntries(Object.values(script.beats).flatMap(({ spots }) => (spots?.until ? [[spots.until, spotTold]] : []))),
    ...Object.fromEntries(Object.values(script.cast).map((who) => [`actHint${who.traits.letter}`, () => bubbleGrown(who)])),
  });

  // Puts all that the scene shows on display, so that what `prepare` does to it lasts.
  scene.gotoAndStop(0);
  // Presses are answered by the beats. The buttons of the link bar, which have their names by now, take them for themselves.
  for (const name of scene.childNames) if (!at(name).name) at(name).mouseEnabled = false;
  go(script.prepare);

  Object.assign(state, { showHand: true });
  let breath = START_WAIT;
  scene.on('tick', () => {
    if (state.endGame || page.Paused) return;
    if (breath && !--breath) go(script.start);
    tickClock();
    if (state.endGame) return;
    for (const who of Object.values(script.cast)) who.tick();
  });
  scene.on('mousedown', press);
  const stopListening = stage.onMove(move);
  leave = () => {
    stopListening();
    for (const who of Object.values(script.cast)) who.leave();
  };
}

const heard = (cues: Partial<Told>): Partial<Cues> => Object.fromEntries(Object.entries(cues).map(([cue, next]) => [cue, () => go(next)]));

/** The scene is about to leave the stage: takes away what the level listens to outside of it, and those who stood in it. */
export function closeLevel(): void {
  leave();
  fulfil(undefined);
}

/** What is carried follows the pointer; otherwise a hand stands in for the mouse. Fingers need none. */
function move(x: number, y: number): void {
  rub(x, y);
  const hand = at('bigHand');
  hand.visible = !state.dragObject && state.showHand && stage.hovers && !page.isMobile;
  Object.assign(state.dragObject ?? hand, { x, y });
  if (state.dragObject || hand.visible) hideMouse();
}
