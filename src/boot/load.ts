// Brings the game to the page: its scripts, sounds and pictures.
import type { Loadable } from '../engine/preload';
import { preload } from '../engine/preload';

interface Asset {
  readonly id: string;
  readonly src: string;
}

// Each script runs after the one before it; one that is there already is not loaded again.
const index = () => import('../scripts/index');
const Pirouella = () => index().then(() => import('../scripts/Pirouella'));
const AllLinkButtons = () => Pirouella().then(() => import('../scripts/AllLinkButtons'));

async function get(path: string, cache?: RequestCache): Promise<Response> {
  const response = await fetch(path, { cache });
  if (!response.ok) throw new Error(`${path}: ${response.status} ${response.statusText}`);
  return response;
}

async function manifest(): Promise<{ images: Asset[]; sounds: Asset[] }> {
  const { image_manifest: images, sound_manifest: sounds } = await (await get('manifest.json', 'no-cache')).json();
  if (!Array.isArray(images) || !Array.isArray(sounds)) throw new Error('manifest.json lists no images or no sounds');
  return { images, sounds };
}

/** Loads everything, or fails where the game can't be played. A picture or sound that is missing is left out. */
export async function load(progress: (share: number) => void) {
  const { images, sounds } = await manifest();
  const files: Loadable[] = [
    { id: 'index', load: index },
    { id: 'Pirouella', load: Pirouella },
    { id: 'AllLinkButtons', load: AllLinkButtons },
    ...sounds.map(({ id, src }) => ({
      id,
      load: async () => {
        const file = await (await get(src)).arrayBuffer();
        (await index()).player.add(id, file);
      },
    })),
    ...images.map(({ id, src }) => ({
      id,
      load: async () => (await index()).loadPicture(id, src),
    })),
  ];
  const failed = ({ id }: Loadable, error: unknown) => console.error(`"${id}" did not load:`, error);
  const [, shared, game, links] = await Promise.all([preload(files, { progress, failed }), index(), Pirouella(), AllLinkButtons()]);
  return { shared, game, links };
}

export type Scripts = Omit<Awaited<ReturnType<typeof load>>, 'shared'>;
