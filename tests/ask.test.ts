// Files that a server accepts and never sends.
import { expect, test, vi } from 'vitest';
import { fetchFile, twice, unlessStalled } from '../src/boot/ask';

vi.useFakeTimers();

/** Answers with one byte a time, `seconds` apart; without a number, never. */
const serve = (...seconds: (number | undefined)[]) =>
  vi.stubGlobal(
    'fetch',
    vi.fn(async (_: string, { signal }: RequestInit) => {
      // Requests take their pauses in the order in which they are made, so a repeated request
      // takes the next number of the list.
      const pause = seconds.shift();
      let bytes = 0;
      return new Response(
        new ReadableStream({
          // This made-up body knows nothing of the request's signal by itself; without the
          // listener a reader would hang on after the abort.
          start: (body) => signal!.addEventListener('abort', () => body.error(new Error('aborted'))),
          async pull(body) {
            await new Promise((resolve) => pause && setTimeout(resolve, pause * 1000));
            // Ten bytes come and the eleventh pull closes the body, so a pause of 7 makes 77
            // seconds in all, with no gap longer than 7.
            if (++bytes > 10) body.close();
            else body.enqueue(new Uint8Array(1));
          },
        }),
      );
    }),
  );

const sizeOf = (path: string) => twice(path, fetchFile).then(({ size }) => size);

test('a slow file is waited for, a stalled one is asked for again', async () => {
  serve(7, undefined, 1);
  const sizes = Promise.all([sizeOf('slow'), sizeOf('stalled')]);
  await vi.runAllTimersAsync();
  expect(await sizes).toEqual([10, 10]);
  expect(vi.mocked(fetch).mock.calls.map(([path]) => path)).toEqual(['slow', 'stalled', 'stalled?again']);
});

test('what the browser fetches once more by itself may take as long as before, whatever else comes meanwhile', async () => {
  serve(1);
  const late = (seconds: number) => new Promise((resolve) => setTimeout(resolve, seconds * 1000, 'came'));
  // The 25 seconds pass while bytes of the other file come once a second; the 30 below, with
  // nothing else on its way, are given up, though 20 is handed over both times.
  const outcome = Promise.allSettled([unlessStalled(late(25), 20), sizeOf('another')]);
  await vi.runAllTimersAsync();
  expect((await outcome).map(({ status }) => status)).toEqual(['fulfilled', 'fulfilled']);
  const stalled = Promise.allSettled([unlessStalled(late(30), 20)]);
  await vi.runAllTimersAsync();
  expect((await stalled).map(({ status }) => status)).toEqual(['rejected']);
});

test('what never comes is given up', async () => {
  serve();
  // `allSettled` takes up both rejections before the clock runs; otherwise they would count as
  // unhandled while the timers are run.
  const outcome = Promise.allSettled([sizeOf('a'), unlessStalled(new Promise(() => {}))]);
  await vi.runAllTimersAsync();
  expect((await outcome).map(({ status }) => status)).toEqual(['rejected', 'rejected']);
});
