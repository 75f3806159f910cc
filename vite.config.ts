import { defineConfig } from 'vite';
import { art, buildArt } from './tools/art/build.mjs';

export default defineConfig(async () => {
  await buildArt();
  return {
    plugins: [art()],
    publicDir: 'build/public',
    build: { outDir: 'dist', target: 'es2020' },
  };
});
