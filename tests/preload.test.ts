// The queue behind the loading display.
import { expect, test } from 'vitest';
import { preload } from '../src/engine/preload';

test('files load twenty at a time, in turn, and one that fails is skipped', async () => {
  const begun: string[] = [];
  const failed: string[] = [];
  const shares: number[] = [];
  let busy = 0;
  let most = 0;
  const files = Array.from({ length: 50 }, (_, i) => ({
    id: `${i}`,
    async load() {
      begun.push(this.id);
      most = Math.max(most, ++busy);
      // Waits of 0 to 4 milliseconds in mixed order, so files finish in another order than they
      // began.
      await new Promise((resolve) => setTimeout(resolve, (i * 7) % 5));
      busy--;
      if (i % 10 === 3) throw new Error('missing');
    },
  }));
  await preload(files, { progress: (share) => shares.push(share), failed: ({ id }) => failed.push(id) });
  expect(begun).toEqual(files.map(({ id }) => id));
  expect(most).toBe(20);
  // The names are sorted as text, so '3' comes after '23'.
  expect(failed.sort()).toEqual(['13', '23', '3', '33', '43']);
  // A failed file counts as finished too. Otherwise the share would end at 45/50 and the display
  // would never be full.
  expect(shares).toEqual(files.map((_, i) => (i + 1) / 50));
});
