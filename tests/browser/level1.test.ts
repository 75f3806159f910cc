// Level 1 can be played to its end by following the hand and the bubbles. Between them the three seeds bring both orders of the
// mom's first tasks, all wrong things in the water, and a cheer with and without the mom's laugh.
import { expect, test } from 'vitest';
import { play } from '../../tools/play.mjs';
import { openGame } from './game';

const seen = new Set<string>();

test.each([1, 2, 8])('level 1 leads from its first hint to its end, with seed %i', async (seed) => {
  const { page, faults } = await openGame({ viewport: { width: 800, height: 480 } }, (page) =>
    page.addInitScript((number) => history.replaceState(null, '', `?seed=${number}`), seed),
  );
  await play(page, 1, (press) => void seen.add(press));
  expect(faults).toEqual([]);
});

test('the seeds bring every wrong thing', () => {
  expect([...seen]).toEqual(expect.arrayContaining(['h_wrongO', 'h_wrongM', 'h_wrongF']));
});
