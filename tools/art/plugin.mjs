// Brings pictures, sounds, manifest and sheet data into Vite: served from where they lie in development, copied into a build.
import { copyFileSync, createReadStream, mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { latestArt, sheets } from './latest.mjs';

const DATA = '\0art';
const TYPES = { png: 'image/png', jpg: 'image/jpeg', mp3: 'audio/mpeg' };

/** The data reaches the library as `virtual:art`. */
export function art() {
  let root;
  let isBuild;
  return {
    name: 'art',
    configResolved(config) {
      root = config.root;
      isBuild = config.command === 'build';
    },
    resolveId: (id) => (id === 'virtual:art' ? DATA : undefined),
    load: async (id) => (id === DATA ? `export default ${JSON.stringify((await latestArt()).library)}` : undefined),
    configureServer(server) {
      server.watcher.add(sheets);
      server.watcher.on('change', (file) => {
        const module = file.startsWith(sheets) && server.moduleGraph.getModuleById(DATA);
        if (module) server.reloadModule(module);
      });
      server.middlewares.use(async (request, response, next) => {
        const path = decodeURIComponent(request.url.split('?')[0]).slice(1);
        if (path !== 'manifest.json' && !/^(images|sounds)\//.test(path)) return next();
        const { files, manifest } = await latestArt();
        if (path === 'manifest.json') return response.setHeader('Content-Type', 'application/json').end(manifest);
        if (!files[path]) return next();
        response.setHeader('Content-Type', TYPES[path.split('.').pop()]);
        createReadStream(join(root, files[path])).pipe(response);
      });
    },
    // A server listens only after this, and tests wait for it without a time limit.
    async buildStart() {
      const { faults, figures } = await latestArt();
      if (!isBuild) return;
      if (faults.length) this.error(`The drawing sheets have faults:\n${faults.join('\n')}`);
      console.log(figures);
    },
    async writeBundle({ dir }) {
      const { files, manifest } = await latestArt();
      for (const folder of ['images', 'sounds']) mkdirSync(join(dir, folder), { recursive: true });
      for (const [path, file] of Object.entries(files)) copyFileSync(join(root, file), join(dir, path));
      writeFileSync(join(dir, 'manifest.json'), manifest);
    },
  };
}
