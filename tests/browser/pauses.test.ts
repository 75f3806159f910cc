// Whoever goes away in the middle of a level, and is quick when he is back, comes to its end too.
import { expect, test } from 'vitest';
import { play } from '../../tools/play.mjs';
import { openGame } from './game';

/** A bubble that a press has led to begins to grow after 25 ticks, and goes on growing in a pause. */
const GROWING = [25, 26, 27];

test.each([1, 2, 3, 4].flatMap((level) => GROWING.map((pause) => [level, pause])))(
  'level %i leads to its end with a pause %i ticks after each press',
  async (level, pause) => {
    const { page, faults } = await openGame();
    await play(page, level!, undefined, { pause });
    expect(faults).toEqual([]);
  },
);
