// How clips play: frames, go-to, restart and what follows its parent.
import { describe, expect, test } from 'vitest';
import { Clip } from '../src/engine/clip';
import type { ClipForm, Layer, Play } from '../src/engine/symbol';
import { free, off, once, single, synched } from '../src/engine/symbol';

const log: string[] = [];
const say = (word: string) => () => void log.push(word);

/** A root with the clip on it; each step ticks and then shows what a draw would. */
function staged(form: ClipForm) {
  log.length = 0;
  const root = new Clip({ layers: [], frames: 1 });
  const clip = root.add(new Clip(form));
  const step = (ticks = 1) => {
    for (let i = 0; i < ticks; i++) {
      root.tick();
      Clip.settle(root);
    }
  };
  return { root, clip, step };
}

const long = (frames: number, scripts: ClipForm['scripts'] = {}): ClipForm => ({ layers: [], frames, scripts });
const child = (form: ClipForm, play: Layer['play'], name = 'child'): Layer => ({ show: form, name, play });

describe('the playhead', () => {
  test('shows frame 0 first, goes one frame a tick and wraps, with the scripts of each pass', () => {
    const { clip, step } = staged(long(3, { 0: say('0'), 2: say('2') }));
    const frames = Array.from({ length: 7 }, () => {
      step();
      return clip.currentFrame;
    });
    expect(frames).toEqual([0, 1, 2, 0, 1, 2, 0]);
    expect(log).toEqual(['0', '2', '0', '2', '0']);
  });

  test('a clip without a length of its own ends with its last child', () => {
    const gone = child(long(1), { 0: single(0), 5: off });
    expect(new Clip({ layers: [gone] }).totalFrames).toBe(5);
    expect(new Clip({ layers: [gone], scripts: { 7: () => {} } }).totalFrames).toBe(8);
  });

  test('a clip of one frame runs its script on every tick until it stops', () => {
    const { clip, step } = staged(long(1, { 0: say('again') }));
    step(3);
    clip.stop();
    step(2);
    expect(log).toEqual(['again', 'again', 'again']);
  });

  test('a clip with button behaviour stands on its first frame until the pointer sends it on', () => {
    const { clip, step } = staged({ layers: [{ ...child(long(4), free), button: true }], frames: 1 });
    step(3);
    expect(clip.child('child')!.currentFrame).toBe(0);
  });

  test('a clip made between ticks shows frame 0 at the next; made during one, it shows frame 0 at its draw and 1 at the next', () => {
    const { root, step } = staged(long(1));
    step();
    const between = root.add(new Clip(long(9)));
    step();
    expect(between.currentFrame).toBe(0);
    let during: Clip | undefined;
    root.on('tick', () => {
      during ??= root.add(new Clip(long(9, { 0: say('shown') })));
    });
    step();
    expect([during!.currentFrame, log]).toEqual([0, ['shown']]);
    step();
    expect(during!.currentFrame).toBe(1);
  });
});

describe('a go-to', () => {
  const labelled: ClipForm = {
    layers: [],
    frames: 10,
    labels: { 'dog come': 4, late: 7 },
    scripts: { 0: say('0'), 2: say('2'), 4: say('4'), 9: say('9') },
  };

  test.each<[target: string | number, frame: number, heard: string[]]>([
    ['dog come', 4, ['4']],
    [9, 9, ['9']],
    ['unknown', 1, []],
    [1, 1, []],
  ])('to %s stands on frame %i and runs that script alone, inside the call', (target, frame, heard) => {
    const { clip, step } = staged(labelled);
    step(2);
    log.length = 0;
    clip.gotoAndStop(target);
    expect([clip.currentFrame, clip.paused, log]).toEqual([frame, true, heard]);
    step();
    expect(clip.currentFrame).toBe(frame);
    clip.gotoAndPlay(target);
    step();
    expect(clip.currentFrame).toBe((frame + 1) % 10);
  });

  test('to the frame shown runs nothing, unless the clip came round to frame 0 in the meantime', () => {
    const { clip, step } = staged(labelled);
    step(5);
    log.length = 0;
    clip.gotoAndStop('dog come');
    expect(log).toEqual([]);
    clip.gotoAndPlay('late');
    step(3);
    log.length = 0;
    clip.gotoAndStop(0);
    clip.gotoAndStop(0);
    expect(log).toEqual(['0']);
    const single = staged(long(1, { 0: say('one') }));
    single.step(2);
    single.clip.gotoAndStop(0);
    single.clip.gotoAndStop(0);
    expect(log).toEqual(['one', 'one', 'one']);
  });

  test('to its own frame lets a script stop a clip that comes round to it', () => {
    const { step } = staged(long(2, { 0: (clip) => clip.gotoAndStop(0), 1: say('1') }));
    step(5);
    expect(log).toEqual([]);
    const round = staged(long(1, { 0: (clip) => log.push('0') < 3 || clip.gotoAndStop(0) }));
    round.step(5);
    expect(log).toEqual(['0', '0', '0', '0']);
  });

  test('names the nearest label at or before the frame', () => {
    const { clip } = staged(labelled);
    const labels = [3, 4, 6, 8].map((frame) => {
      clip.gotoAndStop(frame);
      return clip.currentLabel;
    });
    expect(labels).toEqual([undefined, 'dog come', 'dog come', 'late']);
  });
});

describe('children', () => {
  test.each<[what: string, play: Play, frames: number[]]>([
    ['by itself', { mode: 'free' }, [0, 1, 2, 3, 0]],
    ['frozen', single(2), [2, 2, 2, 2, 2]],
    ['in step', synched(2), [2, 3, 0, 1, 2]],
    ['in step, once', once(2), [2, 3, 3, 3, 3]],
  ])('%s show their frame from the moment they come on display', (_, play, frames) => {
    const { clip, step } = staged({ layers: [child(long(4, { 0: say('script') }), { 0: off, 2: play })], frames: 9 });
    step(2);
    expect(clip.display).toEqual([]);
    const seen = frames.map(() => {
      step();
      return clip.child('child')!.currentFrame;
    });
    expect(seen).toEqual(frames);
    expect(log.length > 0).toBe(play.mode === 'free');
  });

  test('start over when they come back, and not when both frames show them', () => {
    const { clip, step } = staged({ layers: [child(long(50), { 0: { mode: 'free' }, 2: off, 3: { mode: 'free' } })], frames: 4 });
    step();
    clip.gotoAndStop(1);
    step(4);
    expect(clip.child('child')!.currentFrame).toBe(4);
    clip.gotoAndStop(2);
    clip.gotoAndStop(3);
    expect(clip.child('child')!.currentFrame).toBe(0);
  });

  test('of a new clip are reset by its first tick; of a clip just sent to a frame they stay where code sends them, at any depth', () => {
    const inner = child(long(9), { mode: 'free' }, 'inner');
    const { clip, step } = staged({
      layers: [child({ layers: [inner], frames: 9 }, { 0: { mode: 'free' }, 1: off, 2: { mode: 'free' } })],
      frames: 3,
    });
    const deep = () => clip.child('child')!.child('inner')!;
    deep().gotoAndStop(5);
    step();
    expect(deep().currentFrame).toBe(0);
    clip.gotoAndStop(1);
    clip.gotoAndStop(2);
    deep().gotoAndStop(5);
    step(2);
    expect(deep().currentFrame).toBe(5);
  });

  test('that are hidden play on with their scripts', () => {
    const { clip, step } = staged({ layers: [child(long(2, { 0: say('knock') }), { mode: 'free' })] });
    step();
    clip.child('child')!.visible = false;
    step(4);
    expect(log).toEqual(['knock', 'knock', 'knock']);
  });

  test('keep what code sets on them where no motion keys it', () => {
    const moving: Layer = { ...child(long(1), { mode: 'free' }), y: 3, motion: { 0: { x: 0 }, 4: { x: 40, ease: 'hold' }, 6: { x: 0 } } };
    const { clip, step } = staged({ layers: [moving] });
    step();
    const part = clip.child('child')!;
    Object.assign(part, { x: 99, y: 7 });
    const seen = Array.from({ length: 6 }, () => {
      step();
      return part.x;
    });
    expect([seen, part.y]).toEqual([[10, 20, 30, 40, 40, 0], 7]);
  });
});

test('an ease of 1 starts fast, of -1 slowly', () => {
  const at = (ease: number) => {
    const { clip, step } = staged({ layers: [{ ...child(long(1), { mode: 'free' }), motion: { 0: { x: 0, ease }, 10: { x: 100 } } }] });
    step(6);
    return clip.child('child')!.x;
  };
  expect([at(0), at(1), at(-1)]).toEqual([50, 75, 25]);
});

test('a soft way sets out and arrives slowly, keeps its speed through a stop that it passes, and never overshoots', () => {
  const motion = { 0: { x: 0 }, 5: { x: 40 }, 10: { x: 100 }, 15: { x: 100 }, 20: { x: 60 } };
  const { clip, step } = staged({ layers: [{ ...child(long(1), { mode: 'free' }), ease: 'soft', motion }] });
  const way = Array.from({ length: 21 }, () => {
    step();
    return clip.child('child')!.x;
  });
  const speeds = way.slice(1).map((x, frame) => Math.round(x - way[frame]!));
  expect([0, 5, 10, 15, 20].map((frame) => way[frame])).toEqual([0, 40, 100, 100, 60]);
  expect([speeds[0], speeds[9], speeds[10], speeds[15], speeds[19]]).toEqual([3, 5, 0, -4, -4]);
  expect(Math.min(speeds[4]!, speeds[5]!)).toBeGreaterThan(9);
  expect(Math.max(...way)).toBe(100);
});

test('a child glides along curves, by the eased way', () => {
  const along = [0, 0, 10, 20, 20, 0, 30, -20, 40, 0];
  const { clip, step } = staged({ layers: [{ ...child(long(1), { mode: 'free' }), motion: { 0: { along }, 4: { x: 40, y: 0 } } }] });
  const way = Array.from({ length: 5 }, () => {
    step();
    return [clip.child('child')!.x, clip.child('child')!.y];
  });
  expect(way).toEqual([
    [0, 0],
    [10, 10],
    [20, 0],
    [30, -10],
    [40, 0],
  ]);
});

test('a clip without bounds of its own has those of what its first frame shows', () => {
  const still = { picture: 'hand', bounds: [0, 0, 20, 10] } as const;
  const turned: ClipForm = {
    layers: [
      { show: still, x: 5, rotation: 90 },
      { show: still, x: 100, play: { 0: off, 3: single(0) } },
    ],
  };
  const outer = new Clip({ layers: [{ show: turned, y: 1, scaleX: 2 }] });
  expect(outer.nominalBounds!.map(Math.round)).toEqual([-10, 1, 20, 20]);
});
