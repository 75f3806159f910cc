// Brings the game to the page: its scripts, sounds and pictures.
import type { Loadable } from '../engine/preload';
import { preload } from '../engine/preload';
import type { CustomFile, Game } from '../story/files';

interface Asset {
  readonly id: string;
  readonly src: string;
}

/** What the scripts hand over, in their order. */
type Scripts = [
  Promise<typeof import('../scripts/index')>,
  Promise<typeof import('../scripts/Pirouella')>,
  Promise<typeof import('../scripts/AllLinkButtons')>,
];

async function get(path: string): Promise<Response> {
  const response = await fetch(path);
  if (!response.ok) throw new Error(`${path}: ${response.status} ${response.statusText}`);
  return response;
}

async function manifest(path: string): Promise<{ images: Asset[]; sounds: Asset[] }> {
  const { image_manifest: images, sound_manifest: sounds } = await (await get(path)).json();
  if (!Array.isArray(images) || !Array.isArray(sounds)) throw new Error('manifest.json lists no images or no sounds');
  return { images, sounds };
}

/** Loads everything, or fails where the game can't be played. A picture or sound that is missing is left out. */
export async function loadAllFiles(game: Game, progress: (share: number) => void) {
  const address = (file: CustomFile) => `${file.getPath()}?v=${file.getVersion()}.${game.version}`;
  const { images, sounds } = await manifest(address(game.getFile('manifest.json')!));

  const files = game.files.filter(({ type }) => type === 'script');
  let last: Promise<unknown> | undefined;
  const scripts = files.map((file) => {
    const run = () => import(/* @vite-ignore */ new URL(address(file), document.baseURI).href);
    // Each runs after the one before it.
    last = last ? last.then(run) : run();
    return last;
  }) as Scripts;
  const [shared] = scripts;

  const queue: Loadable[] = [
    ...files.map(({ name }, i) => ({ id: name, load: () => scripts[i]! })),
    ...sounds.map(({ id, src }) => ({
      id,
      load: async () => {
        const file = await (await get(src)).arrayBuffer();
        (await shared).player.add(id, file);
      },
    })),
    ...images.map(({ id, src }) => ({
      id,
      load: async () => (await shared).loadPicture(id, src),
    })),
  ];
  const failed = ({ id }: Loadable, error: unknown) => console.error(`"${id}" did not load:`, error);
  // Without one of its scripts the game can't be played, whatever else is still to come.
  const [, ...loaded] = await Promise.all([preload(queue, { progress, failed }), ...scripts]);
  return loaded;
}

export type LoadedScripts = Awaited<ReturnType<typeof loadAllFiles>>;
