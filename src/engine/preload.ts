// Loads many files side by side and tells how far it is.

export interface Loadable {
  readonly id: string;
  /** Fetches the file and puts it where it belongs. */
  load(): Promise<unknown>;
}

const CONNECTIONS = 20;

/** Loads all files, the first ones first. One that fails is skipped. */
export async function preload(
  files: readonly Loadable[],
  { progress, failed }: { progress: (share: number) => void; failed: (file: Loadable, error: unknown) => void },
): Promise<void> {
  const queue = files.values();
  let done = 0;
  const connection = async () => {
    // All connections take from the same queue.
    for (const file of queue) {
      await file.load().catch((error) => failed(file, error));
      progress(++done / files.length);
    }
  };
  await Promise.all(Array.from({ length: CONNECTIONS }, connection));
}
