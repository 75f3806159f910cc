import { defineConfig } from 'vite';
import { art } from './tools/art/plugin.mjs';
import { pageArt } from './tools/page.mjs';
import { gameScripts } from './tools/scripts.mjs';

export default defineConfig({
  plugins: [art(), pageArt(), gameScripts()],
  publicDir: false,
  // The page may lie in any folder of a site or an app.
  base: './',
  build: {
    outDir: 'dist',
    // Each file stays one of its own, as the security policy of a host may allow nothing else.
    assetsInlineLimit: 0,
    target: ['es2022', 'chrome89', 'safari15'],
    // The game is one script, since all of it is needed at once; and most of the time goes into its drawings.
    chunkSizeWarningLimit: 1000,
    rolldownOptions: {
      checks: { pluginTimings: false },
      output: {
        codeSplitting: {
          groups: [
            { name: 'page', test: /src\/(engine\/images|story\/(files|page))/, priority: 1 },
            { name: 'shared', test: /src\/(engine|story|promo)/, minShareCount: 2 },
          ],
        },
      },
    },
  },
});
