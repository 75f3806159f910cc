// When sounds begin, end and give way, on an audio device that only takes notes.
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { beforeEach, expect, test, vi } from 'vitest';

type Player = typeof import('../src/engine/sound').player;
let player: Player;
/** What sounds, by its seconds. */
let heard: number[];
/** Whether all sounds were told to stand still, or to go on. */
const rests: boolean[] = [];
let context: { state: string; onstatechange: () => void };
const sources: { onended(): void }[] = [];

const param = () => ({ value: 1, setTargetAtTime() {} });
const node = (more = {}) => ({ gain: param(), connect: (to: object) => to, ...more });

class FakeContext {
  currentTime = 0;
  state = 'suspended';
  destination = {};
  onstatechange = () => {};
  constructor() {
    context = this;
  }
  createGain = () => node();
  resume = () => rests.push(false);
  suspend = () => rests.push(true);
  createBufferSource() {
    const source = node({
      buffer: { duration: 0 },
      onended() {},
      start: () => heard.push(source.buffer.duration),
      stop: () => heard.splice(heard.indexOf(source.buffer.duration), 1),
    }) as ReturnType<typeof node> & { buffer: { duration: number }; onended(): void };
    sources.push(source);
    return source;
  }
}

/** A file of n bytes decodes to n seconds. */
const file = (seconds: number) => new ArrayBuffer(seconds);
const decodeAudioData = vi.fn(async ({ byteLength }: ArrayBuffer) => ({ duration: byteLength }));
const settled = () => new Promise((resolve) => setTimeout(resolve));

async function touch() {
  player.wake();
  context.state = 'running';
  context.onstatechange();
  await settled();
}

beforeEach(async () => {
  vi.resetModules();
  vi.stubGlobal('document', new EventTarget());
  vi.stubGlobal('AudioContext', FakeContext);
  vi.stubGlobal(
    'OfflineAudioContext',
    class {
      decodeAudioData = decodeAudioData;
    },
  );
  ({ player } = await import('../src/engine/sound'));
  heard = [];
  sources.length = 0;
  player.add('music', file(60));
  player.add('click', file(1));
});

test('music waits for the first touch, unless it was stopped by then', async () => {
  player.play('music', true);
  player.add('other', file(50));
  player.play('other', true).stop();
  await settled();
  expect(heard).toEqual([]);
  await touch();
  expect(heard).toEqual([60]);
});

test('decoded music that was stopped before the first touch leaves the memory', async () => {
  setFlagsFromString('--expose-gc');
  const decoded: WeakRef<object>[] = [];
  decodeAudioData.mockImplementationOnce(async () => {
    const buffer = { duration: 60 };
    decoded.push(new WeakRef(buffer));
    return buffer;
  });
  const music = player.play('music', true);
  await settled();
  music.stop();
  // The stand-in remembers what it gave.
  decodeAudioData.mockClear();
  await settled();
  runInNewContext('gc')();
  expect(decoded.map((buffer) => buffer.deref())).toEqual([undefined]);
});

test('an effect is heard with the touch that brought it, but not long after', async () => {
  const now = vi.spyOn(performance, 'now').mockReturnValue(0);
  player.play('click', false);
  await settled();
  now.mockReturnValue(5000);
  player.play('click', false);
  await settled();
  await touch();
  expect(heard).toEqual([1]);
  now.mockRestore();
});

test('one sound too many ends the oldest, and one that has ended makes room', async () => {
  await touch();
  for (let seconds = 1; seconds <= 9; seconds++) {
    player.add('loop', file(seconds + 10));
    player.play('loop', true);
    await settled();
  }
  expect(heard).toEqual([12, 13, 14, 15, 16, 17, 18, 19]);
  sources[3]!.onended();
  player.play('loop', true);
  await settled();
  expect(heard).toHaveLength(9);
});

test('what cannot be played gives a handle that does nothing', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  decodeAudioData.mockRejectedValueOnce(new Error('no sound'));
  await touch();
  for (const id of ['click', 'click', 'nothing']) {
    const sound = player.play(id, false);
    await settled();
    sound.volume = 0.3;
    sound.stop();
  }
  expect(heard).toEqual([]);
  expect(warn).toHaveBeenCalledOnce();
});

test('a sound that there is not is reported, and none that did not load', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  player.ids = new Set(['click', 'lost']);
  for (const id of ['click', 'lost', 'clik']) player.play(id, false);
  expect(error.mock.calls).toEqual([['There is no sound "clik"']]);
  error.mockRestore();
});

test('sounds stand still while they are muted or the page is hidden', async () => {
  await touch();
  rests.length = 0;
  const see = (hidden: boolean) => {
    Object.assign(document, { hidden });
    document.dispatchEvent(new Event('visibilitychange'));
  };
  see(true);
  player.muted = true;
  see(false);
  player.wake();
  context.state = 'suspended';
  player.muted = false;
  expect(rests).toEqual([true, true, true, true, false]);
});
