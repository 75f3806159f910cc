import { defineConfig } from 'vite';
import { art } from './tools/art/plugin.mjs';
import { pageArt } from './tools/page.mjs';

export default defineConfig({
  plugins: [art(), pageArt()],
  publicDir: false,
  // The page may lie in any folder of a site or an app.
  base: './',
  build: {
    outDir: 'dist',
    target: ['es2022', 'chrome89', 'safari15'],
    rolldownOptions: {
      input: { boot: 'index.html' },
      output: {
        // A chunk is called after the folder of an index file.
        chunkFileNames: ({ name }) => `assets/${name === 'scripts' ? 'index' : name}-[hash].js`,
        codeSplitting: { groups: [{ name: 'shared', test: /src\/(engine|story|promo)/, minShareCount: 2 }] },
      },
    },
  },
});
