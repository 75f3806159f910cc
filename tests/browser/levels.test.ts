// Every level can be played to its end by following the hand and the bubbles, by mouse and by finger, and no wild pressing locks it.
// Nobody's eyes or hands jump, and nobody comes apart.
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { state as controller } from '../../src/story/state';
import { play } from '../../tools/play.mjs';
import { watchFigures } from '../../tools/watch.mjs';
import { openGame } from './game';

declare const pirouella: { state: typeof controller; task(): unknown; watchers: (() => void)[]; tears: string[] };

const desktop = { viewport: { width: 1280, height: 720 } };
const phone = { viewport: { width: 740, height: 360 }, isMobile: true, hasTouch: true };
const seen = new Set<string>();

interface Player {
  seed?: number;
  wait?: number;
  wild?: number;
}

/** Plays a level to its end without a fault or a jump; `begin` is called with the page before it opens. */
async function playThrough(level: number, device: typeof desktop, { seed = 1, ...player }: Player, begin = async (_: Page) => {}) {
  const { page, faults } = await openGame(device, (game) =>
    game.addInitScript((number) => history.replaceState(null, '', `?seed=${number}`), seed),
  );
  let jumps = async (): Promise<string[]> => [];
  const watch = async () => {
    jumps = await watchFigures(page);
    await begin(page);
  };
  await play(page, level, (press) => void seen.add(press), { ...player, begin: watch });
  expect(faults).toEqual([]);
  expect(await jumps()).toEqual([]);
  return page;
}

// Between them the seeds bring both orders of the mom's first wishes, all wrong things in the water, and a cheer with and without the
// mom's laugh.
test.each([
  [1, 1, 'in a window', desktop, 0],
  [1, 2, 'on a phone', phone, 0],
  [1, 8, 'in a window', desktop, 8],
  [2, 1, 'in a window', desktop, 8],
  [3, 1, 'in a window', desktop, 8],
  [4, 1, 'in a window', desktop, 8],
  [4, 1, 'on a phone', phone, 0],
])('level %i leads to its end, with seed %i %s', async (level, seed, _, device, wild) => {
  await playThrough(level, device, { seed, wild });
});

test.each([2, 3])('level %i leads a slow player on a phone to its end, and nobody whom he has helped stays sad', async (level) => {
  const page = await playThrough(level, phone, { wait: 260 }, (game) => game.evaluate(watchTears));
  expect(await page.evaluate(() => pirouella.tears)).toEqual([]);
});

/** Runs in the page: notes who is sad while nothing is left to wish for. */
function watchTears() {
  const { state, task, watchers } = pirouella;
  const tears: string[] = [];
  pirouella.tears = tears;
  watchers.push(() => {
    if (task()) return;
    for (const who of [state.currentBaby, state.currentMom])
      if (who?.visible && /^(tense|sob)/.test(who.currentLabel ?? '')) tears.push(`${who.currentLabel} before ${state.nextAction}`);
  });
}

test('the seeds bring every wrong thing', () => {
  expect([...seen].join()).toMatch(/(?=.*h_wrongO)(?=.*h_wrongM)(?=.*h_wrongF)/);
});
