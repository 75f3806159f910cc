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
  /** Where the page holds it itself. */
  readonly file?: Blob;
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

/** Makes an image file known by its id. One that is here already is shown from memory, where the page may do so. */
export async function loadPicture(id: string, address: string, stalled: AbortSignal, file?: Blob): Promise<void> {
  const element = await loadImage(file && (await showsFiles()) ? URL.createObjectURL(file) : address, stalled);
  pictures.set(id, { element, file });
  images[id] = element;
}

async function loadImage(address: string, stalled?: AbortSignal): Promise<HTMLImageElement> {
  const element = new Image();
  try {
    await new Promise((resolve, reject) => {
      const fail = () => reject(new Error('It is missing or no image'));
      element.onload = resolve;
      element.onerror = fail;
      stalled?.addEventListener('abort', fail);
      element.src = address;
    });
  } catch (error) {
    element.src = '';
    throw error;
  }
  return element;
}

let mayShow: Promise<boolean> | undefined;

/** The security policy of a host may forbid the page to show what it holds itself. Tried out once, as the browser reports each attempt. */
function showsFiles(): Promise<boolean> {
  if (!mayShow) {
    const dot = new Blob(['<svg xmlns="http://www.w3.org/2000/svg" width="1" height="1"/>'], { type: 'image/svg+xml' });
    mayShow = loadImage(URL.createObjectURL(dot)).then(
      () => true,
      () => false,
    );
  }
  return mayShow;
}

/** A picture that can't be had. */
export function missPicture(id: string): void {
  images[id] = unseen();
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
    file = picture.file ?? (await fetchKept(picture.element.src));
    const decoded = await createImageBitmap(file);
    // The player may have gone on in the meantime, or come back.
    if (!wanted.has(id) || picture.decoded) decoded.close();
    else images[id] = picture.decoded = decoded;
  } catch {
    // Where there is no memory for it, the browser decodes when it draws.
    if (file && (await isCutOff(file))) missPicture(id);
  }
}

async function fetchKept(address: string): Promise<Blob> {
  const answer = await fetch(address, { cache: 'force-cache' });
  if (!answer.ok) throw new Error(`${answer.status} ${answer.statusText}`);
  return answer.blob();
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
