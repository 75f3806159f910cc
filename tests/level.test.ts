// The engine of the levels on a small scene: every kind of beat, moods, laughs, and the pause that stops them all.
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Clip } from '../src/engine/clip';
import type { Part } from '../src/engine/part';
import type { ClipForm, Layer } from '../src/engine/symbol';
import { advanceTweens } from '../src/engine/tween';
import { heroine, mother } from '../src/game/level/cast';
import { closeLevel, tell } from '../src/game/level/index';
import { nextMood } from '../src/game/level/moods';
import type { Beat, Beats, Next, Script, Turn } from '../src/game/level/script';
import { cues } from '../src/story/cues';
import { page } from '../src/story/page';
import { sounds } from '../src/story/sounds';
import { resetScore, state } from '../src/story/state';

// Each part is a disc of radius 20 around its own place, so a hit depends on numbers alone and no
// picture is needed.
vi.mock('../src/engine/draw', () => ({ hits: (part: Part, x: number, y: number) => Math.hypot(part.x - x, part.y - y) < 20 }));
let moved: (x: number, y: number) => void;
vi.mock('../src/game/stage', () => ({
  stage: {
    // The listener is kept, so that a test can move the mouse by calling it. The function given
    // back stands for the one that ends the listening.
    onMove: (listener: typeof moved) => {
      moved = listener;
      return () => {};
    },
  },
  hideMouse() {},
}));

const stop = (clip: Clip) => clip.stop();
/**
 * One frame for each label, in the order given: 'toRight' is frame 0 and 'toLeft' frame 1. The
 * script on frame 0 keeps the clip from running on, so a label changes only when somebody sends it
 * there.
 */
const labelled = (...labels: string[]): ClipForm => ({
  layers: [],
  frames: labels.length,
  labels: Object.fromEntries(labels.map((label, frame) => [label, frame])),
  scripts: { 0: stop },
});
/** A thought in which something is carried one way or the other. */
const carried: ClipForm = { layers: [{ name: 'way', show: labelled('toRight', 'toLeft') }] };
/**
 * It rests on frame 0 until it is opened, then takes four ticks to grow to 'canAct'. There it
 * stops and tells the story that the player may act.
 */
const bubble = (canAct: () => void): ClipForm => ({
  layers: [{ name: 'hint', show: { ...labelled('empty', 'h_first', 'h_next'), layers: [{ name: 'picture', show: carried }] } }],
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

/**
 * The things to press stand 100 apart, far more than the radius of a hit, so an x alone says which
 * one is meant. Dsoap begins at 1000, away from them all, so its place shows whether it was
 * brought to the mouse.
 */
const scene: ClipForm = {
  layers: [
    layer('baby1', 100, labelled('normal', 'watch', 'tense', 'sob', 'laugh', 'dance', 'normal_doll', 'tense_doll', 'sob_doll')),
    layer('mom1', 200, labelled('normal', 'tense', 'laugh')),
    layer('soap', 300),
    layer('tub', 400),
    layer('foam1', 500),
    layer('foam2', 600),
    layer('hitbaby', 700),
    layer('Dsoap', 1000),
    ...['hintH', 'hintM'].map((name) =>
      layer(
        name,
        0,
        bubble(() => cues[name === 'hintH' ? 'actHintH' : 'actHintM']()),
      ),
    ),
    layer('hand', 0, labelled('empty', 'soap', 'tub')),
    layer('bigHand', 0),
    layer('burst', 0, labelled('stars')),
  ],
  frames: 1,
};

/**
 * The bubble is mirrored for h_next and not otherwise. The test of the thoughts relies on this.
 */
const tamsy = heroine({ bubble: 'hintH', bubbles: { baby1: { scaleX: 1 }, h_next: { scaleX: -1 } } });
const mom = mother();
const next = vi.fn<() => undefined>();

let root: Clip;
let level: Clip;
/**
 * Tweens advance first, then the clips, and settling comes last, so what a test reads after a tick
 * is a finished state.
 */
const tick = (ticks: number) => {
  for (let i = 0; i < ticks; i++) {
    advanceTweens();
    root.tick();
    Clip.settle(root);
  }
};
/**
 * The target is a new clip that is no part of the scene, so what is hit follows from x. Its name
 * matters just for buttons such as BtnXQV.
 */
const press = (x: number, name = '') =>
  level.emit({ type: 'mousedown', target: Object.assign(new Clip({ layers: [] }), { name }), stageX: x, stageY: 0 });
const part = (name: string) => level.child(name)!;

/**
 * Cast, cues and state are shared by all tests, so the count of calls, the score and the pause are
 * reset before a new scene is built. A test that calls this again starts over from tick 0.
 */
function play(beats: Beats, told: Script['cues'] = {}): void {
  next.mockClear();
  resetScore();
  page.Paused = false;
  root = new Clip({ layers: [], frames: 1 });
  level = state.currentStep = root.add(new Clip(scene));
  const prepare = { enter: { tamsy: ['baby1', 'normal'], mom: ['mom1', 'normal'] } } as const;
  tell(level, { cast: { tamsy, mom }, laugh: 60, prepare, start: { ask: 'h_first' }, beats, cues: told }, () => {});
}

/**
 * Two beats in the order of the table: the soap is taken and carried as Dsoap to the tub, and then
 * h_next is due.
 */
const wash: Beats = {
  h_first: { point: 'soap', pick: { take: 'soap', carry: 'Dsoap', point: 'tub' }, drop: 'tub', next },
  h_next: { tap: 'tub', next },
};
beforeEach(() => play(wash));

/** Ticks to the first bubble: a breath, its delay, and its growth. */
const OPEN = 57;

describe('a beat', () => {
  test('opens with its bubble, and not a tick before', () => {
    tick(OPEN - 1);
    // At tick 56 the bubble is on frame 3, one short of 'canAct', so this press must be lost.
    press(300);
    expect([part('hintH').currentFrame, state.dragObject]).toEqual([3, undefined]);
    tick(1);
    expect([part('hintH').child('hint')!.currentLabel, part('hand').currentLabel]).toEqual(['h_first', 'soap']);
    press(300);
    expect(state.dragObject).toBe(part('Dsoap'));
  });

  test('is carried over misses to its target, and leads to the next one in the table', () => {
    tick(OPEN);
    press(300);
    expect([part('soap').visible, part('Dsoap').x, part('hand').currentLabel]).toEqual([false, 300, 'tub']);
    // This hits the heroine, who is not the target. The soap stays in the hand and the beat goes
    // on.
    press(100);
    expect([state.dragObject, next.mock.calls.length]).toEqual([part('Dsoap'), 0]);
    press(400);
    expect([next.mock.calls.length, state.nextAction]).toEqual([1, 'h_next']);
    expect([state.dragObject, part('hintH').currentFrame, part('hand').currentFrame, part('Dsoap').visible]).toEqual([
      undefined,
      0,
      0,
      false,
    ]);
  });

  test('takes a press a little beside the thing, and none on the link bar', () => {
    tick(OPEN);
    press(300, 'BtnXQV');
    // This is 34 from the middle of the soap and misses, while the 30 below still takes it. The
    // allowance beyond the radius of 20 is thus at least 10 and less than 14.
    press(300 + 20 + 14);
    expect(state.dragObject).toBeUndefined();
    press(300 + 20 + 10);
    expect(state.dragObject).toBe(part('Dsoap'));
  });

  test('can be asked for by somebody else, under a code that another beat has too', () => {
    // The second beat is called 'again' in the table but has the code h_first. It must be found by
    // its place after the first one, as the code alone would fit both.
    play({ h_first: { tap: 'soap', next: { ask: true } }, again: { code: 'h_first', by: mom, tap: ['foam1', 'foam2'], next } });
    tick(OPEN);
    press(300);
    tick(28);
    expect([part('hintM').currentLabel, part('hintM').child('hint')!.currentLabel]).toEqual(['canAct', 'h_first']);
    press(600);
    expect(next).toHaveBeenCalledOnce();
  });

  test('can be asked for by the hand alone, and be done anywhere', () => {
    play({ h_first: { by: 'hand', point: 'tub', pick: { on: 'soap', carry: 'Dsoap' }, drop: { anywhere: 'tub' }, next } });
    tick(30);
    expect([part('hand').currentLabel, part('hintH').currentFrame]).toEqual(['tub', 0]);
    press(300);
    // No part is at 777, and the beat still ends, because it may be done anywhere.
    press(777);
    expect(next).toHaveBeenCalledOnce();
  });
});

test.each<[string, Beat, string[], string[]]>([
  ['the thing that is taken', { pick: { take: 'soap', carry: 'Dsoap' }, drop: 'tub' }, ['soap'], ['tub']],
  [
    'all that goes with it',
    { pick: { on: 'soap', hide: ['soap', 'foam1'], carry: 'Dsoap' }, drop: 'hitbaby' },
    ['soap', 'foam1'],
    ['baby1'],
  ],
  ['who wishes, below an area that is not seen', { tap: 'hitbaby' }, ['baby1'], []],
  ['nothing that the hand points at', { point: 'soap', tap: 'soap' }, [], []],
])('until it is pressed, %s hops, and then whoever gets it', (_, beat, hopping, then) => {
  // The columns tell who hops before the press and who after it. The area 'hitbaby' is not seen
  // itself, so baby1 hops in its place, both as the wish and as the one who gets the soap.
  play({ h_first: beat });
  // The scene sets no y, so a y other than 0 means that the part is in the middle of a hop. Parts
  // that are no aims, such as the bubbles and the carried soap, are left out.
  const risen = () => level.childNames.filter((name) => !/^(Dsoap|bigHand|burst|hint)/.test(name) && part(name).y);
  tick(OPEN + 9);
  expect(risen()).toEqual(hopping);
  press(beat.tap === 'hitbaby' ? 700 : 300);
  expect(risen()).toEqual([]);
  tick(9);
  expect(risen()).toEqual(then);
});

test.each<[way: string, Beat, leaning: number]>([
  ['toRight', { pick: { take: 'soap', carry: 'Dsoap' }, drop: ['tub', 'baby1'] }, 1],
  ['toLeft', { pick: { on: 'soap', carry: 'Dsoap' }, drop: 'mom1' }, 1],
  ['toLeft', { thought: 'h_next', pick: { take: 'soap', carry: 'Dsoap' }, drop: { anywhere: 'baby1' } }, -1],
  ['toRight', { thought: 'h_next', pick: { take: 'soap', carry: 'Dsoap' }, spots: { of: ['foam1'] } }, -1],
])('the thought shows what is carried %s, as it goes in the room: %j', (way, beat, leaning) => {
  // The way follows from the places in the room: the soap is at 300, so the tub at 400 and foam1
  // at 500 lie to the right, mom1 at 200 and baby1 at 100 to the left. Of several targets the
  // first decides.
  play({ h_first: beat });
  tick(OPEN);
  const picture = part('hintH').child('hint')!.child('picture')!;
  // In a mirrored bubble the picture is mirrored once more: -1 times -1 is 1, so the arrow of the
  // way still points as it does in the room.
  expect([picture.child('way')!.currentLabel, part('hintH').scaleX, picture.scaleX]).toEqual([way, leaning, leaning]);
});

describe('spots', () => {
  const move = (x: number) => moved(x, 0);

  test('are rubbed by single moves while the bubble stays, in any order, each until it is done', () => {
    const left: { [spot: string]: number } = { foam1: 3, foam2: 1 };
    // A spot is done when this gives true, here when its count comes down to 0. Foam1 takes three
    // moves and foam2 one.
    const spots = { of: ['foam1', 'foam2'], rub: (spot: string) => --left[spot]! === 0 };
    play({ h_first: { pick: { on: 'soap', carry: 'Dsoap', becomes: 'h_next' }, spots, next } });
    tick(OPEN);
    // Nothing is in the hand yet, so this move must not count. If it did, foam1 would stand at 0
    // below, not at 1.
    move(500);
    press(300);
    expect([state.nextAction, part('hintH').child('hint')!.currentLabel, part('hintH').currentLabel]).toEqual([
      'h_next',
      'h_next',
      'canAct',
    ]);
    // Two moves bring foam1 from 3 to 1, and one finishes foam2. The second move at 600 must not
    // rub it again, or it would be at -1, and 700 is no spot.
    for (const x of [500, 500, 600, 600, 700]) move(x);
    expect([left, next.mock.calls.length]).toEqual([{ foam1: 1, foam2: 0 }, 0]);
    move(500);
    expect([next.mock.calls.length, state.dragObject, part('hintH').currentFrame]).toEqual([1, undefined, 0]);
  });

  test('are pressed one after the other, each after the animation of the last', () => {
    const pressed: string[] = [];
    const spots = { of: ['foam1', 'foam2'], press: (spot: string) => void pressed.push(spot), until: 'pinkDone' } as const;
    play({ h_first: { pick: { on: 'soap', carry: 'Dsoap' }, spots, next } });
    tick(OPEN);
    // The first press takes the soap and the second starts on foam2. The third comes while that
    // animation still runs and must be lost, so foam1 is not yet in the list.
    for (const x of [300, 600, 500]) press(x);
    expect([pressed, part('Dsoap').visible]).toEqual([['foam2'], false]);
    cues.pinkDone();
    expect(part('Dsoap').visible).toBe(true);
    // Foam2 is done and does not answer again, so just foam1 is added.
    for (const x of [600, 500]) press(x);
    cues.pinkDone();
    expect([pressed, next.mock.calls.length, state.dragObject]).toEqual([['foam2', 'foam1'], 1, undefined]);
  });
});

test('a thought without a wish opens nothing', () => {
  play(
    { h_first: { tap: 'soap', next } },
    {
      think1Done: () => {
        tamsy.think('h_next');
      },
    },
  );
  // After 35 ticks the bubble of the beat is not yet there. The thought needs four more to grow,
  // so at tick 40 an open bubble is that of the thought and not of the wish.
  tick(35);
  cues.think1Done();
  tick(5);
  expect([part('hintH').currentLabel, part('hintH').child('hint')!.currentLabel]).toEqual(['canAct', 'h_next']);
  press(300);
  expect(next).not.toHaveBeenCalled();
});

test('a bubble that is asked for again has only the rest of its delay to go', () => {
  tick(40);
  tamsy.closeBubble();
  tick(100);
  tamsy.ask();
  // Growth begins after 57 - 4 = 53 ticks. 40 had passed before the bubble was closed, so 13 are
  // left, and the 14th brings it to frame 1. The 100 ticks in between do not count.
  tick(14);
  expect(part('hintH').currentFrame).toBe(1);
});

test.each<[string, Turn, string]>([
  ['a part', { show: { nobody: 1 } }, 'The scene has no "nobody"'],
  ['a label', { show: { tamsy: 'lagh' } }, '"" has no label "lagh"'],
  ['a beat', { ask: true }, 'No beat is left to ask for after ""'],
])('%s that is missing is reported', (_, turn, report) => {
  // The reports are caught here and kept out of the output of the tests. The spy is taken away
  // again at the end, so later errors are shown.
  const error = vi.spyOn(console, 'error').mockReturnValue();
  play({}, { soap1Done: turn });
  cues.soap1Done();
  cues.sponge1Done();
  expect(error.mock.calls.flat()).toEqual([report, 'The story does not hear "sponge1Done"']);
  error.mockRestore();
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
    // A mood is left out where its label is missing. There is no watch_crownH, so normal_crownH
    // goes straight to tense_crownH, and without a sob_gift nothing follows tense_gift.
    const shown = 'normal watch tense sob watch_crown tense_crown sob_crown tense_crownH sob_crownH tense_gift';
    const labels = Object.fromEntries(shown.split(' ').map((one, frame) => [one, frame]));
    expect(nextMood(label, labels, calm)).toBe(next);
  });

  test('runs out every 80 ticks from the moment her bubble is there, and only hers', () => {
    // One tick short of the first 80. The next one brings 'watch', and the 160 after it bring
    // 'tense' and then 'sob'.
    tick(OPEN + 79);
    expect(part('baby1').currentLabel).toBe('normal');
    tick(1);
    expect(part('baby1').currentLabel).toBe('watch');
    tick(160);
    expect([part('baby1').currentLabel, part('mom1').currentLabel]).toEqual(['sob', 'normal']);
  });

  test.each<[string, string, Turn, string]>([
    ['calms her', 'normal', {}, 'normal'],
    ['leaves her what she holds', 'normal_doll', {}, 'normal_doll'],
    ['may lead on to something sad', 'normal', { show: { tamsy: 'tense' } }, 'tense'],
  ])('that has run out is no punishment: late help %s', (_, before, follows, after) => {
    play({ h_first: { tap: 'soap', next: follows } });
    tamsy.show(before);
    tick(OPEN + 240);
    // Three turns lead from 'normal' over 'watch' and 'tense' to 'sob'. With the doll there is no
    // watch, so they go to tense, to sob and back to tense, and both must be allowed.
    expect(part('baby1').currentLabel).toMatch(/^(tense|sob)/);
    press(300);
    tick(10);
    expect([part('baby1').currentLabel, sounds.sobbingSND]).toEqual([after, undefined]);
  });
});

test('a sob is heard until she shows something else', () => {
  tick(OPEN + 240);
  expect([part('baby1').currentLabel, sounds.tenseSND, sounds.sobbingSND]).toEqual(['sob', undefined, expect.anything()]);
  tamsy.show('laugh');
  tick(1);
  expect(sounds.sobbingSND).toBeUndefined();
});

test.each<[string, Beats, heard: boolean]>([
  ['while the player is awaited', wash, true],
  ['not while the story goes on by itself', {}, false],
])('a look is heard %s', (_, beats, heard) => {
  // The sounds outlive a scene, so one left by an earlier test would pass for a new one.
  sounds.watchSND = undefined;
  play(beats);
  tick(OPEN + 80);
  // She looks up in both cases. Just the sound depends on whether there is a beat for the player
  // to do.
  expect([part('baby1').currentLabel, Boolean(sounds.watchSND)]).toEqual(['watch', heard]);
});

test('nobody of a closed scene is heard', () => {
  mom.show('laugh');
  expect(sounds.SOUND_LAUGHM).toBeDefined();
  closeLevel();
  tick(1);
  expect(sounds.SOUND_LAUGHM).toBeUndefined();
});

describe('a laugh', () => {
  const laughs = (next: Next): Turn => ({ show: { tamsy: 'laugh' }, wait: 'laugh', next });

  test('lasts two seconds, and what waits beside it is kept', () => {
    const other = vi.fn<() => undefined>();
    play(wash, { soap1Done: laughs(next), sponge1Done: { show: { mom: 'laugh' }, wait: 'laugh', next: other } });
    cues.soap1Done();
    // The laughs overlap: one runs from tick 0 to 60, the other from 30 to 90. Each wait must keep
    // its own end, so neither the second laugh nor the end of the first may drop the other.
    tick(30);
    cues.sponge1Done();
    tick(29);
    expect(next).not.toHaveBeenCalled();
    tick(1);
    expect(next).toHaveBeenCalledOnce();
    tick(29);
    expect(other).not.toHaveBeenCalled();
    tick(1);
    expect(other).toHaveBeenCalledOnce();
  });

  test('that is cut short leads nowhere', () => {
    play(wash, { soap1Done: laughs(next) });
    cues.soap1Done();
    tick(10);
    // Another label ends the laugh after 10 of its 60 ticks. Its sound stops at once, and the turn
    // that waited for its end is dropped.
    tamsy.show('dance');
    expect(sounds.SOUND_LAUGH).toBeUndefined();
    tick(100);
    expect(next).not.toHaveBeenCalled();
  });
});

test('a pause stops every count', () => {
  tick(40);
  page.Paused = true;
  tick(500);
  page.Paused = false;
  // 40 + 16 = 56 ticks are counted without the 500 of the pause, so the bubble is one frame short
  // of open.
  tick(OPEN - 41);
  expect(part('hintH').currentFrame).toBe(3);
});

test('what still waits when a pause is over comes before what the next press begins, and never undoes it', () => {
  const late: Turn = { ask: true, wait: 28, next: { wait: 10, next: { reveal: ['soap'], show: { tamsy: 'normal' } } } };
  play({ h_first: { tap: 'soap', next: { hide: ['soap'], ...late } }, h_next: { tap: 'tub', next: { show: { tamsy: 'dance' } } } });
  tick(OPEN);
  press(300);
  // 26 of the 28 + 10 ticks have gone by when the tub is pressed, so the last turn is still due.
  // It must run before the press: later, its 'normal' would replace the 'dance', and without it
  // the soap would stay hidden.
  tick(26);
  page.Paused = true;
  tick(10);
  page.Paused = false;
  press(400);
  tick(60);
  expect([part('baby1').currentLabel, part('soap').visible]).toEqual(['dance', true]);
});
