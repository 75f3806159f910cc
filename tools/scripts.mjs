// The scripts of src/scripts, which the game loads by itself: each is a file of its own under its plain name, beside the page.
import { readdirSync } from 'node:fs';
import { parse } from 'node:path';

const names = readdirSync(new URL('../src/scripts', import.meta.url)).map((file) => parse(file).name);
const source = (name) => `src/scripts/${name}.ts`;

export const gameScripts = () => ({
  name: 'game-scripts',
  config() {
    // Part of each file's address, so that no browser mixes old files with new ones.
    process.env.VITE_BUILD = Date.now().toString(36);
    return {
      build: {
        rolldownOptions: {
          input: { boot: 'index.html', ...Object.fromEntries(names.map((name) => [name, source(name)])) },
          preserveEntrySignatures: 'exports-only',
          output: { entryFileNames: ({ name }) => (names.includes(name) ? '[name].js' : 'assets/[name]-[hash].js') },
        },
      },
    };
  },
  /** Tells the page which scripts are its own, as its host may add others. */
  transformIndexHtml: {
    order: 'post',
    handler(_, { bundle }) {
      const own = bundle ? Object.values(bundle).flatMap(({ type, fileName }) => (type === 'chunk' ? fileName : [])) : ['src/boot/main.ts'];
      return [{ tag: 'script', children: `window.gameScripts = ${JSON.stringify(own)}`, injectTo: 'head-prepend' }];
    },
  },
  configureServer({ middlewares }) {
    middlewares.use((request, _, next) => {
      const name = /^\/(\w+)\.js\?/.exec(request.url)?.[1];
      if (names.includes(name)) request.url = `/${source(name)}`;
      next();
    });
  },
});
