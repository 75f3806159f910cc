// Every level can be played to its end by following the hand and the bubbles, by mouse and by finger, and no wild pressing locks it.
// Nobody's eyes or hands jump on the way from one thing to the next.
import { expect, test } from 'vitest';
import { play } from '../../tools/play.mjs';
import { watchFigures } from '../../tools/watch.mjs';
import { openGame } from './game';

const desktop = { viewport: { width: 1280, height: 720 } };
const phone = { viewport: { width: 740, height: 360 }, isMobile: true, hasTouch: true };
const seen = new Set<string>();

// Between them the seeds bring both orders of the mom's first wishes, all wrong things in the water, and a cheer with and without the
// mom's laugh.
test.each([
  [1, 1, 'in a window', desktop, 0],
  [1, 2, 'on a phone', phone, 0],
  [1, 8, 'in a window', desktop, 8],
  [2, 1, 'in a window', desktop, 8],
  [2, 1, 'on a phone', phone, 0],
  [3, 1, 'in a window', desktop, 8],
  [3, 1, 'on a phone', phone, 0],
  [4, 1, 'in a window', desktop, 8],
  [4, 1, 'on a phone', phone, 0],
])('level %i leads to its end, with seed %i %s', async (level, seed, _, device, wild) => {
  const { page, faults } = await openGame(device, (game) =>
    game.addInitScript((number) => history.replaceState(null, '', `?seed=${number}`), seed),
  );
  let jumps = async (): Promise<string[]> => [];
  const begin = async () => {
    jumps = await watchFigures(page);
  };
  await play(page, level, (press) => void seen.add(press), { wild, begin });
  expect(faults).toEqual([]);
  expect(await jumps()).toEqual([]);
});

test('the seeds bring every wrong thing', () => {
  expect([...seen].join()).toMatch(/(?=.*h_wrongO)(?=.*h_wrongM)(?=.*h_wrongF)/);
});
