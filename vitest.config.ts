// Two kinds of tests: of single parts, in Node, and then of the built game, in a real browser.
import { defineConfig } from 'vitest/config';
import { art } from './tools/art/plugin.mjs';

export default defineConfig({
  test: {
    projects: [
      {
        plugins: [art()],
        test: { name: 'unit', include: ['tests/*.test.ts'], sequence: { groupOrder: 0 } },
      },
      {
        test: {
          name: 'browser',
          include: ['tests/browser/*.test.ts'],
          globalSetup: 'tests/browser/setup.ts',
          testTimeout: 300_000,
          hookTimeout: 60_000,
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
