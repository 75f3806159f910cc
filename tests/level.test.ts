// The engine of the levels on a small scene: a hint, a pick, a drop, moods, laughs, and the pause that stops them all.
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Clip } from '../src/engine/clip';
import type { Part } from '../src/engine/part';
import type { ClipForm, Layer } from '../src/engine/symbol';
import type { Beat } from '../src/game/level/beats';
import { mom, tamsy } from '../src/game/level/cast';
import { tell } from '../src/game/level/index';
import { nextMood } from '../src/game/level/moods';
import { cues } from '../src/story/cues';
import { page } from '../src/story/page';
import { sounds } from '../src/story/sounds';
import { resetScore, state } from '../src/story/state';

vi.mock('../src/engine/draw', () => ({ hits: (part: Part, x: number, y: number) => Math.hypot(part.x - x, part.y - y) < 20 }));
vi.mock('../src/game/stage', () => ({ stage: { onMove: () => () => {} }, hideMouse() {} }));

const stop = (clip: Clip) => clip.stop();
const labelled = (...labels: string[]): ClipForm => ({
  layers: [],
  frames: labels.length,
  labels: Object.fromEntries(labels.map((label, frame) => [label, frame])),
  scripts: { 0: stop },
});
const bubble = (canAct: () => void): ClipForm => ({
  layers: [{ name: 'hint', show: labelled('empty', 'h_first', 'h_next') }],
  labels: { canAct: 4 },
  scripts: {
    0: stop,
    4: (clip) => {
      clip.stop();
      canAct();
    },
  },
});
const layer = (name: string, x: number, show: ClipForm = labelled('')): Layer => ({ name, x, show });

const scene: ClipForm = {
  layers: [
    layer('baby1', 100, labelled('normal', 'watch', 'tense', 'sob', 'laugh', 'dance')),
    layer('mom1', 200, labelled('normal', 'tense')),
    layer('soap', 300),
    layer('tub', 400),
    layer('Dsoap', 1000),
    layer(
      'hintH',
      0,
      bubble(() => cues.actHintH()),
    ),
    layer(
      'hintM',
      0,
      bubble(() => cues.actHintM()),
    ),
    layer('hand', 0, labelled('empty', 'soap', 'tub')),
    layer('bigHand', 0),
    layer('burst', 0),
  ],
  frames: 1,
};

const wash = vi.fn();
const first: Beat = {
  point: 'soap',
  pick: { from: 'soap', carry: 'Dsoap', point: 'tub' },
  drop: { on: 'tub', do: wash },
  next: 'h_next',
};

let root: Clip;
let level: Clip;
const tick = (ticks: number) => {
  for (let i = 0; i < ticks; i++) {
    root.tick();
    Clip.settle(root);
  }
};
const press = (x: number) => level.emit({ type: 'mousedown', target: level, stageX: x, stageY: 0 });
const part = (name: string) => level.child(name)!;

beforeEach(() => {
  wash.mockClear();
  resetScore();
  page.Paused = false;
  root = new Clip({ layers: [], frames: 1 });
  level = state.currentStep = root.add(new Clip(scene));
  tell(
    level,
    {
      cast: { h: tamsy, m: mom },
      things: ['soap'],
      areas: ['tub'],
      prepare: () => {
        tamsy.enter('baby1', 'normal');
        mom.enter('mom1', 'normal');
      },
      start: () => tamsy.ask('h_first'),
      beats: { h_first: first },
      cues: {},
    },
    () => {},
  );
});

/** Ticks to the first bubble: a breath, its delay, and its growth. */
const OPEN = 57;

describe('a beat', () => {
  test('opens with its bubble, and not a tick before', () => {
    tick(OPEN - 1);
    press(300);
    expect([part('hintH').currentFrame, state.dragObject]).toEqual([3, undefined]);
    tick(1);
    expect([part('hintH').child('hint')!.currentLabel, part('hand').currentLabel]).toEqual(['h_first', 'soap']);
    press(300);
    expect(state.dragObject).toBe(part('Dsoap'));
  });

  test('is carried over misses to its target', () => {
    tick(OPEN);
    press(300);
    expect([part('soap').visible, part('Dsoap').x, part('hand').currentLabel]).toEqual([false, 300, 'tub']);
    press(100);
    expect([state.dragObject, wash.mock.calls.length]).toEqual([part('Dsoap'), 0]);
    press(400);
    expect([state.dragObject, wash.mock.calls.length]).toEqual([undefined, 1]);
    expect([part('hintH').currentFrame, part('hand').currentFrame, part('Dsoap').visible]).toEqual([0, 0, false]);
  });
});

test('the state tells how far a beat is, and the unseen area takes a press while it is awaited', () => {
  const seen = () => [state.nextAction, state.dragObject?.name, state.isWaiting, state.responseTime, part('tub').mouseEnabled];
  tick(OPEN + 9);
  expect(seen()).toEqual(['h_first', undefined, false, 10, false]);
  press(300);
  expect(seen()).toEqual(['h_first', 'Dsoap', false, 10, true]);
  press(400);
  expect(seen()).toEqual(['h_next', undefined, true, 0, false]);
});

test('a bubble that is asked for again has only the rest of its delay to go', () => {
  tick(40);
  tamsy.closeBubble();
  tick(100);
  tamsy.ask();
  tick(14);
  expect(part('hintH').currentFrame).toBe(1);
});

describe('patience', () => {
  test.each([
    // label, calm, next
    ['normal', true, 'watch'],
    ['watch', true, 'normal'],
    ['tense', true, undefined],
    ['normal_doll', true, undefined],
    ['normal', false, 'watch'],
    ['watch', false, 'tense'],
    ['tense', false, 'sob'],
    ['sob', false, 'tense'],
    ['normal_crown', false, 'watch_crown'],
    ['normal_crownH', false, 'tense_crownH'],
    ['sob_crownH', false, 'tense_crownH'],
    ['normal_gift', false, 'tense_gift'],
    ['tense_gift', false, undefined],
    ['laugh', false, undefined],
  ])('%s, calm %s: %s', (label, calm, next) => {
    const shown = 'normal watch tense sob watch_crown tense_crown sob_crown tense_crownH sob_crownH tense_gift';
    const labels = Object.fromEntries(shown.split(' ').map((one, frame) => [one, frame]));
    expect(nextMood(label, labels, calm)).toBe(next);
  });

  test('runs out every 80 ticks from the moment her bubble is there, and only hers', () => {
    tick(OPEN + 79);
    expect(part('baby1').currentLabel).toBe('normal');
    tick(1);
    expect(part('baby1').currentLabel).toBe('watch');
    tick(160);
    expect([part('baby1').currentLabel, part('mom1').currentLabel]).toEqual(['sob', 'normal']);
  });
});

test('a sob is heard until she shows something else', () => {
  tick(OPEN + 240);
  expect([part('baby1').currentLabel, sounds.tenseSND, sounds.sobbingSND]).toEqual(['sob', undefined, expect.anything()]);
  tamsy.show('laugh');
  tick(1);
  expect(sounds.sobbingSND).toBeUndefined();
});

describe('a laugh', () => {
  const goOn = vi.fn();
  beforeEach(() => {
    goOn.mockClear();
    tamsy.laugh('laugh', ['SOUND_LAUGH', 'LaughSound'], goOn);
  });

  test('lasts two seconds', () => {
    tick(59);
    expect(goOn).not.toHaveBeenCalled();
    tick(1);
    expect(goOn).toHaveBeenCalledOnce();
  });

  test('that is cut short leads nowhere, and the next one has its full time', () => {
    tick(30);
    tamsy.show('dance');
    tick(1);
    expect([state.isHappy, state.happyCnt]).toEqual([false, 0]);
    tick(100);
    tamsy.laugh('laugh', ['SOUND_LAUGH', 'LaughSound'], goOn);
    tick(59);
    expect(goOn).not.toHaveBeenCalled();
  });
});

test('a pause stops every count', () => {
  tick(40);
  page.Paused = true;
  tick(500);
  page.Paused = false;
  tick(OPEN - 41);
  expect(part('hintH').currentFrame).toBe(3);
});
