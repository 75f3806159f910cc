import { defineConfig } from 'vite';
import { art } from './tools/art/plugin.mjs';
import { pageArt } from './tools/page.mjs';

export default defineConfig({
  plugins: [art(), pageArt()],
  publicDir: false,
  // The page may lie in any folder of a site or an app.
  base: './',
  build: { outDir: 'dist', target: 'es2020' },
});
