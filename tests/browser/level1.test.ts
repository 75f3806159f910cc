// Level 1 can be played to its end by following the hand and the bubbles. Between them the three seeds bring both orders of the
// mom's first tasks, all wrong things in the water, and a cheer with and without the mom's laugh.
import { expect, test } from 'vitest';
import { play } from '../../tools/play.mjs';
import { openGame } from './game';

const window = { viewport: { width: 1280, height: 720 } };
const phone = { viewport: { width: 740, height: 360 }, isMobile: true, hasTouch: true };
const seen = new Set<string>();

test.each([
  [1, 'in a window', window],
  [2, 'on a phone', phone],
  [8, 'in a window', window],
])('level 1 leads from its first hint to its end, with seed %i %s', async (seed, _, device) => {
  const { page, faults } = await openGame(device, (game) =>
    game.addInitScript((number) => history.replaceState(null, '', `?seed=${number}`), seed),
  );
  await play(page, 1, (press) => void seen.add(press));
  expect(faults).toEqual([]);
});

test('the seeds bring every wrong thing', () => {
  expect([...seen]).toEqual(expect.arrayContaining(['h_wrongO', 'h_wrongM', 'h_wrongF']));
});
