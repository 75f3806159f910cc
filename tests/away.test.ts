// What a player who goes away, comes back or turns the phone hears and sees.
import { beforeEach, expect, test, vi } from 'vitest';

const elements: { [id: string]: { hidden: boolean; style: object; addEventListener(): void } } = {};
const document = Object.assign(new EventTarget(), {
  hidden: false,
  body: { style: {} },
  getElementById: (id: string) => {
    elements[id] ??= { hidden: true, style: {}, addEventListener() {} };
    return elements[id];
  },
});
vi.stubGlobal('document', document);
vi.stubGlobal('window', new EventTarget());
vi.spyOn(console, 'log').mockImplementation(() => {});
vi.useFakeTimers();

/**
 * Loaded only now, since static imports would run before the stubs above and find no `document`.
 */
const { player } = await import('../src/engine/sound');
const { page } = await import('../src/story/page');
const { followPlayer, followWindow } = await import('../src/boot/window');
const { callPause, callUnpause } = await import('../src/game/pause');
const { state } = await import('../src/story/state');
const { setSound } = await import('../src/story/volume');
// The listeners are added here for the whole file and the modules are shared, so `beforeEach` has
// to put their values back.
followPlayer(callPause);
followWindow(() => {});
const mute = vi.spyOn(player, 'muted', 'set');

const send = (event: string) => () => document.dispatchEvent(new Event(event));
/**
 * The size is set before the event, and the timers are run out, so that whatever a resize puts off
 * is done before the next step.
 */
const turned = (width: number, height: number) => () => {
  vi.stubGlobal('innerWidth', width);
  vi.stubGlobal('innerHeight', height);
  window.dispatchEvent(new Event('resize'));
  vi.runAllTimers();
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
    setSound();
  },
  'ad comes': () => {
    page.isAdPlaying = true;
  },
  'level opens': () => {
    state.currentStep = {} as typeof state.currentStep;
  },
  'level ends': () => {
    state.endGame = true;
  },
  'patch tapped': callUnpause,
  'new screen': setSound,
};

beforeEach(() => {
  Object.assign(page, { isSound: true, Paused: false, active: true, isAdPlaying: false, lockGame: undefined, gameStarted: true });
  Object.assign(state, { currentStep: undefined, endGame: false });
  // A turn may change the volume, so the volume is set after it, and the record of `muted` is
  // emptied last.
  turned(740, 360)();
  player.volume = 1;
  mute.mockClear();
});

/**
 * Written out and not imported from volume.ts, so a change of the volumes there fails here.
 */
const [ON, BACK, OFF] = [1, 0.001, 0.0001];

// A level that was hidden stays silent under its patch after 'show', whereas an app that resumes
// gets the faint volume even with the sound off. Upright, an open level shows no patch; 'sideways'
// brings it back if the level was paused before. In the last row `setSound` raises the volume
// although the phone is upright, as it does not look at `lockGame`, and a second 'upright' leaves
// it so.
test.each<[does: (keyof typeof steps)[], volume: number, active: boolean, patch: boolean]>([
  [['hide'], OFF, false, false],
  [['hide', 'show'], ON, true, false],
  [['sound off', 'hide', 'show'], OFF, true, false],
  [['level opens', 'hide'], OFF, false, true],
  [['level opens', 'hide', 'show'], OFF, true, true],
  [['level opens', 'level ends', 'hide', 'show'], ON, true, false],
  [['app pauses'], OFF, false, false],
  [['app pauses', 'app resumes'], ON, true, false],
  [['sound off', 'app pauses', 'app resumes'], BACK, true, false],
  [['level opens', 'app pauses', 'app resumes'], BACK, true, true],
  [['level opens', 'app pauses', 'app resumes', 'patch tapped'], ON, true, false],
  [['level opens', 'ad comes', 'app pauses', 'app resumes'], BACK, true, false],
  [['level opens', 'upright'], OFF, true, false],
  [['level opens', 'upright', 'hide', 'show'], OFF, true, false],
  [['level opens', 'upright', 'sideways'], ON, true, false],
  [['sound off', 'upright', 'sideways'], OFF, true, false],
  [['hide', 'upright', 'sideways'], OFF, false, false],
  [['level opens', 'hide', 'show', 'upright'], OFF, true, false],
  [['level opens', 'hide', 'show', 'upright', 'sideways'], OFF, true, true],
  [['upright', 'new screen', 'upright'], ON, true, false],
])('%s: volume %d, active %s, pause patch %s', (does, volume, active, patch) => {
  for (const step of does) steps[step]();
  // The tap itself puts the patch away.
  if (does.includes('patch tapped')) turned(740, 360)();
  expect([player.volume, page.active, !elements.blackpatch!.hidden]).toEqual([volume, active, patch]);
  // Only the app's own events may touch `muted`: 'app pauses' sets true and 'app resumes' false,
  // in the order of the steps. For 'hide' and 'show' the list must be empty.
  expect(mute.mock.calls.flat()).toEqual(does.filter((step) => step.startsWith('app')).map((step) => step === 'app pauses'));
});

test('an app that comes back while the game loads is active again, and a page that hides then changes nothing', () => {
  page.gameStarted = false;
  steps['app pauses']();
  steps['app resumes']();
  expect([player.volume, page.active]).toEqual([BACK, true]);
  steps.hide();
  expect(page.active).toBe(true);
});

test.each<[device: 'windows' | 'Android' | 'IOS', sizes: string[]]>([
  ['windows', ['1000px 600px', '1600px 600px', '1000px 600px']],
  ['Android', ['1600px 600px', '1600px 600px', '1000px 600px']],
  ['IOS', ['1600px 600px', '1600px 600px', '1600px 600px']],
])('on %s the stage is as large as %j: at first, in full screen, and after it', (device, sizes) => {
  // `beforeEach` does not put the device back, so a test that depends on it must not come after
  // these.
  Object.assign(page, { detectDevice: device, isMobile: device !== 'windows' });
  followWindow(() => {});
  const seen = [null, {}, null].map((fullscreenElement, i) => {
    Object.assign(document, { fullscreenElement });
    if (i) document.dispatchEvent(new Event('fullscreenchange'));
    // The window has the same size each time, so whether the stage is 1000 or 1600 pixels wide
    // comes from the device and full screen alone.
    turned(1600, 600)();
    const { width, height } = elements.animation_container!.style as CSSStyleDeclaration;
    return `${width} ${height}`;
  });
  expect(seen).toEqual(sizes);
});
