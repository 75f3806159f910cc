// Brings the game to the page: its scripts, sounds and pictures, and its font.
import type { Loadable } from '../engine/preload';
import { preload } from '../engine/preload';
import type { CustomFile, Game } from '../story/files';
import { fetchAhead, fetchFile, goOn, twice, unlessStalled } from './ask';

/** So many pictures and sounds can be done without. */
const SPARE = 10;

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

async function manifest(path: string): Promise<{ images: Asset[]; sounds: Asset[] }> {
  const { image_manifest: images, sound_manifest: sounds } = JSON.parse(await (await fetchFile(path)).text());
  if (!Array.isArray(images) || !Array.isArray(sounds)) throw new Error('manifest.json lists no images or no sounds');
  return { images, sounds };
}

/** Loads everything, or fails where the game can't be played. A picture or sound that is missing is left out. */
export async function loadAllFiles(game: Game, progress: (share: number) => void) {
  const address = (file: CustomFile) => `${file.getPath()}?v=${file.getVersion()}.${game.version}`;
  const { images, sounds } = await twice(address(game.getFile('manifest.json')!), manifest);

  const files = game.files.filter(({ type }) => type === 'script');
  let last: Promise<unknown> | undefined;
  const scripts = files.map((file) => {
    // Fetched before it is run, as the browser never asks again for an import.
    const arrived = twice(new URL(address(file), document.baseURI).href, fetchAhead);
    // Each runs after the one before it.
    last = Promise.all([arrived, last]).then(async ([{ path, seconds }]) => {
      const script = await unlessStalled(import(/* @vite-ignore */ path), seconds);
      // What it hands over stands at its end.
      if (!Object.keys(script).length) throw new Error(`${path} is cut off`);
      return script;
    });
    return last;
  }) as Scripts;
  const [shared] = scripts;

  const queue: Loadable[] = [
    ...files.map(({ name }, i) => ({ id: name, load: () => scripts[i]! })),
    ...sounds.map(({ id, src }) => ({
      id,
      load: () =>
        twice(src, async (path) => {
          const file = await (await fetchFile(path)).arrayBuffer();
          (await shared).player.add(id, file);
        }),
    })),
    ...images.map(({ id, src }) => ({
      id,
      load: () =>
        twice(src, async (path) => {
          const { isLarge, loadPicture } = await shared;
          // A browser loads pictures by itself with half the work, but is silent until one is whole.
          const ahead = isLarge(id) ? await fetchAhead(path) : undefined;
          await unlessStalled(loadPicture(id, path, goOn(), ahead?.file), ahead?.seconds);
        }).catch(async (error) => {
          (await shared).missPicture(id);
          throw error;
        }),
    })),
  ];
  let missing = 0;
  const failed = ({ id }: Loadable, error: unknown) => {
    console.error(`"${id}" did not load:`, error);
    if (++missing > SPARE) throw new Error('Too much is missing');
  };
  // Without it the game is written in another.
  const font = unlessStalled(document.fonts.load('600 20px Fredoka')).catch(console.error);
  // Without one of its scripts the game can't be played, whatever else is still to come.
  const [, , ...loaded] = await Promise.all([preload(queue, { progress, failed }), font, ...scripts]);
  loaded[0].player.ids = new Set(sounds.map(({ id }) => id));
  return loaded;
}

export type LoadedScripts = Awaited<ReturnType<typeof loadAllFiles>>;
