// What a player who goes away, comes back or turns the phone hears and sees.
import { beforeEach, expect, test, vi } from 'vitest';
import { player } from '../src/engine/sound';
import { page } from '../src/story/page';

const elements: { [id: string]: { hidden: boolean; style: object } } = {};
const document = Object.assign(new EventTarget(), {
  hidden: false,
  getElementById: (id: string) => {
    elements[id] ??= { hidden: true, style: {} };
    return elements[id];
  },
});
vi.stubGlobal('document', document);

const { followPlayer, resizeCanvas } = await import('../src/boot/window');
const send = (event: string) => () => document.dispatchEvent(new Event(event));
const turned = (width: number, height: number) => () => {
  vi.stubGlobal('innerWidth', width);
  vi.stubGlobal('innerHeight', height);
  resizeCanvas();
};
const seen = (hidden: boolean) => () => {
  document.hidden = hidden;
  document.dispatchEvent(new Event('visibilitychange'));
};
const steps = {
  hide: seen(true),
  show: seen(false),
  'app pauses': send('pause'),
  'app resumes': send('resume'),
  upright: turned(360, 740),
  sideways: turned(740, 360),
  'sound off': () => {
    page.isSound = false;
  },
  'ad comes': () => {
    page.isAdPlaying = true;
  },
  'level opens': () => {
    running = true;
  },
};
let running = false;
followPlayer(() => {
  page.Paused = running;
});

beforeEach(() => {
  running = false;
  Object.assign(page, { isSound: true, Paused: false, active: true, isAdPlaying: false, lockGame: undefined, gameMode: undefined });
});

test.each<[does: (keyof typeof steps)[], heard: boolean, patch: boolean]>([
  [['sideways'], true, false],
  [['sideways', 'hide'], false, false],
  [['sideways', 'hide', 'show'], true, false],
  [['sideways', 'sound off', 'hide', 'show'], false, false],
  [['sideways', 'level opens', 'hide', 'show'], false, true],
  [['sideways', 'level opens', 'app pauses', 'app resumes'], false, true],
  [['sideways', 'level opens', 'ad comes', 'app pauses', 'app resumes'], false, false],
  [['sideways', 'level opens', 'upright'], false, false],
  [['sideways', 'level opens', 'upright', 'hide', 'show'], false, false],
  [['sideways', 'level opens', 'upright', 'sideways'], true, false],
  [['sideways', 'level opens', 'hide', 'show', 'upright'], false, false],
  [['sideways', 'level opens', 'hide', 'show', 'upright', 'sideways'], false, true],
  // Away and back while the game is still loading.
  [['app pauses', 'app resumes', 'upright', 'sideways'], true, false],
])('%s: heard %s, pause patch %s', (does, heard, patch) => {
  for (const step of does) steps[step]();
  expect(player.volume === 1).toBe(heard);
  expect(!elements.blackpatch!.hidden).toBe(patch);
});
