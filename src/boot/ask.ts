// Asks for files, and notices when nothing comes any more: a server may take a request and never answer it.

/** After so many seconds without a sign of life, all that is still awaited has stalled. */
const PATIENCE = 8;

let stall = new AbortController();
/** Seconds without a sign of life. */
let quiet = 0;
/** For how many seconds each file that the browser fetches by itself may be silent. */
const silences: number[] = [];
let watch: ReturnType<typeof setInterval> | undefined;

/** To be called when something is asked for and when something comes. The signal tells that what is awaited has stalled. */
export function goOn(): AbortSignal {
  quiet = 0;
  // Counted one by one, so that a page that was held up or asleep blames nobody.
  watch ??= setInterval(() => {
    if (++quiet < PATIENCE + Math.max(0, ...silences)) return;
    clearInterval(watch);
    watch = undefined;
    stall.abort();
    stall = new AbortController();
  }, 1000);
  return stall.signal;
}

export async function fetchFile(path: string): Promise<Blob> {
  const response = await fetch(path, { signal: goOn() });
  if (!response.ok) throw new Error(`${path}: ${response.status} ${response.statusText}`);
  const reader = response.body!.getReader();
  const parts: Uint8Array<ArrayBuffer>[] = [];
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    goOn();
    parts.push(part.value);
  }
  return new Blob(parts, { type: response.headers.get('Content-Type') ?? '' });
}

/** Fetches what the browser will ask for by itself. Where it doesn't keep the file, that takes so many seconds once more, in silence. */
export async function fetchAhead(path: string): Promise<{ path: string; file: Blob; seconds: number }> {
  const asked = performance.now();
  const file = await fetchFile(path);
  return { path, file, seconds: (performance.now() - asked) / 1000 };
}

/** For what the browser fetches by itself. For so many seconds no sign of life is due. */
export function unlessStalled<T>(awaited: Promise<T>, seconds = 0): Promise<T> {
  const signal = goOn();
  silences.push(seconds);
  const stalled = new Promise<never>((_, fail) => signal.addEventListener('abort', () => fail(new Error('Nothing came'))));
  return Promise.race([awaited, stalled]).finally(() => {
    silences.splice(silences.indexOf(seconds), 1);
    quiet = 0;
  });
}

/** Tries once more after a moment, by another address, as a cache may have kept the fault. */
export async function twice<T>(path: string, load: (path: string) => Promise<T>): Promise<T> {
  try {
    return await load(path);
  } catch {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    return load(`${path}?again`);
  }
}
