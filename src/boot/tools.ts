// `window.pirouella`: the way into the running game for tools and tests.
import { hits } from '../engine/draw';
import { create, symbolForm, symbolNames } from '../engine/library';
import { random, seed } from '../engine/random';
import type { Stage } from '../engine/stage';
import { HEIGHT, WIDTH } from '../engine/stage';
import { TICKS_PER_SECOND } from '../engine/tween';
import { settings } from '../promo/settings';
import { page } from '../story/page';
import { sounds } from '../story/sounds';
import { state } from '../story/state';

function stage(): Stage {
  if (!page.stage) throw new Error('The game is still loading');
  return page.stage;
}

export function installTools(start: (level: number) => void, end: () => void, task: () => unknown): void {
  const tools = {
    page,
    state,
    /** What is heard now, by the handles that the game stops it by. */
    sounds,
    settings,
    /** The symbols by name, and the size and pace of the stage. */
    get lib() {
      const properties = { width: WIDTH, height: HEIGHT, fps: TICKS_PER_SECOND };
      return { ...Object.fromEntries(symbolNames().map((name) => [name, symbolForm(name)])), properties };
    },
    create,
    random,
    /** Runs that many ticks at once, without drawing. */
    advance(ticks: number): void {
      for (let i = 0; i < ticks; i++) stage().tick();
    },
    /** The name that a press at a point of the stage would report. */
    under: (x: number, y: number): string => stage().under(x, y)?.name ?? '',
    /** What the level awaits of the player now: a thing to press, several, or spots to rub. */
    task,
    /** Whether a part of the level is drawn at a point of the stage. A dot leads on into it. */
    hit(name: string, x: number, y: number): boolean {
      let part = state.currentStep;
      for (const step of name.split('.')) part = part?.child(step);
      if (!part) throw new Error(state.currentStep ? `The level has no "${name}"` : 'No level is open');
      return hits(part, x, y);
    },
    /** Opens a level as its start button does. */
    start(level: number): void {
      if (!stage() || !symbolForm(`Level${level}`)) throw new Error(`There is no level ${level}`);
      start(level);
    },
    /** Ends the open level as its story does. */
    end(): void {
      if (!state.currentStep) throw new Error('No level is open');
      end();
    },
  };
  Object.assign(window, { pirouella: tools });
  const given = new URLSearchParams(location.search).get('seed');
  if (given !== null) seed(Number(given));
}
