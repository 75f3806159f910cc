// The loaded pictures. All of them decoded would fill the memory of an old phone, and one that is decoded while it is drawn makes the
// game falter; so those of the scene at hand are decoded beforehand, and the others are only there.
import { images } from './images';
import { symbolForm } from './library';
import type { SymbolForm } from './symbol';

const LANES = 6;

/** Milliseconds of work without a pause. */
const AT_ONCE = 4;

/** A picture that covers more of the stage, in its square units, may have a large file. */
const LARGE = 150_000;

/** The last two bytes of a whole file. */
const [PNG_END, JPEG_END] = ['96,130', '255,217'];

interface Picture {
  /** Can be drawn at any time, at the price of decoding it then. */
  readonly element: HTMLImageElement;
  decoded?: ImageBitmap;
}

const pictures = new Map<string, Picture>();
let wanted = new Set<string>();
/** How often others were wanted. */
let changes = 0;

/** Whether a picture may be on its way for long. Each may, as long as the symbols are not there. */
export function isLarge(id: string): boolean {
  const form = symbolForm(id);
  return !form || !('picture' in form) || form.bounds[2] * form.bounds[3] > LARGE;
}

/** Loads an image file and makes it known by its id. The address may still have to come. */
export async function loadPicture(id: string, address: string | Promise<string>, stalled: AbortSignal): Promise<void> {
  const element = new Image();
  try {
    const src = await address;
    await new Promise((resolve, reject) => {
      const fail = () => reject(new Error('It is missing or no image'));
      element.onload = resolve;
      element.onerror = fail;
      stalled.addEventListener('abort', fail);
      element.src = src;
    });
  } catch (error) {
    element.src = '';
    images[id] = unseen();
    throw error;
  }
  pictures.set(id, { element });
  images[id] = element;
}

/** Stands in for a picture that is missing or damaged, so that a tap still finds the thing and the player can go on. */
function unseen(): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement('canvas'), { width: 1, height: 1 });
  const context = canvas.getContext('2d')!;
  context.globalAlpha = 0.008;
  context.fillStyle = '#fff';
  context.fillRect(0, 0, 1, 1);
  return canvas;
}

/** Decodes all that these symbols can show, and lets go of what only others show. */
export async function keepDecoded(...symbols: string[]): Promise<void> {
  const change = ++changes;
  const shown = await picturesOf(symbols);
  if (change !== changes) return;
  wanted = shown;
  for (const [id, picture] of pictures) {
    if (!picture.decoded || shown.has(id)) continue;
    images[id] = picture.element;
    picture.decoded.close();
    picture.decoded = undefined;
  }
  // A few at a time, as the game goes on meanwhile.
  const queue = shown.values();
  const lane = async () => {
    for (const id of queue) await decode(id);
  };
  await Promise.all(Array.from({ length: LANES }, lane));
}

async function decode(id: string): Promise<void> {
  const picture = pictures.get(id);
  if (!picture || picture.decoded) return;
  let file: Blob | undefined;
  try {
    // Decoded from the element it would hold up the game; the browser has the file at hand.
    const answer = await fetch(picture.element.src, { cache: 'force-cache' });
    if (!answer.ok) return;
    file = await answer.blob();
    const decoded = await createImageBitmap(file);
    // The player may have gone on in the meantime, or come back.
    if (!wanted.has(id) || picture.decoded) decoded.close();
    else images[id] = picture.decoded = decoded;
  } catch {
    // Where there is no memory for it, the browser decodes when it draws.
    if (file && (await isCutOff(file))) images[id] = unseen();
  }
}

/** Browsers take such a picture for loaded, and draw little or nothing of it. */
async function isCutOff(file: Blob): Promise<boolean> {
  const end = new Uint8Array(await file.slice(-2).arrayBuffer()).join();
  return end !== PNG_END && end !== JPEG_END;
}

/** The ids of all pictures that these symbols can show. Clips work out their movements meanwhile, bit by bit, so that the game goes on. */
export async function picturesOf(symbols: string[]): Promise<Set<string>> {
  const found = new Set<string>();
  const seen = new Set<string | SymbolForm>(symbols);
  let pause = performance.now() + AT_ONCE;
  // The set grows on the way, by all that what it holds can show.
  for (const show of seen) {
    const form = typeof show === 'string' ? symbolForm(show) : show;
    if (form && 'picture' in form) found.add(form.picture);
    else if (form && 'layers' in form) for (const layer of form.layers) seen.add(layer.show);
    if (performance.now() < pause) continue;
    await new Promise((resolve) => setTimeout(resolve));
    pause = performance.now() + AT_ONCE;
  }
  return found;
}
