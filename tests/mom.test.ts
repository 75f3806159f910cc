// Each thing the mom does in level 1 comes to its end, and tells the story so at the right time.
import { beforeEach, expect, test, vi } from 'vitest';
import { Clip } from '../src/engine/clip';
import { create } from '../src/engine/library';
import '../src/library/index';
import { fulfil } from '../src/story/cues';
import { state } from '../src/story/state';

vi.mock('../src/story/sounds', () => ({ sounds: {}, playSound: vi.fn(), stopSound: vi.fn() }));

let stage: Clip;
let mom: Clip;
beforeEach(() => {
  stage = new Clip({ layers: [], frames: 1 });
  mom = stage.add(create('momsyep01') as Clip);
  stage.tick();
});

// A jump back, and a change from one clip to the next, take no tick of their own.
test.each([
  ['throw_water', 29, 'look_baby2'],
  ['baby_throw_water', 35, 'look_baby2'],
  ['yes_dear', 261, 'yesDear'],
  ['dnt_scare', 66, 'dntGetScared'],
  ['one_gift', 174, 'shallVPlay'],
  ['nice', 46, 'niceBaby'],
  ['normal_gift2', 95, 'hereUrGift2'],
  ['i_wl_b_back', 171, 'iWlBBack'],
  ['tarif', 65, 'tarifDone'],
  ['dnt_angry', 111, 'dntGetAngry'],
])('%s takes %i ticks and ends in %s', (label, ticks, end) => {
  let told = '';
  fulfil(new Proxy({}, { get: (_, cue) => () => (told = String(cue)) }));
  mom.gotoAndStop(label);
  let played = 0;
  while (!told && mom.currentLabel !== 'look_baby2' && played < 400) {
    stage.tick();
    Clip.settle(stage);
    played++;
  }
  expect([told || mom.currentLabel, played]).toEqual([end, ticks]);
  expect(state.loopCntM).toBe(0);
});

test('says the word of praise that was chosen as her talk began', () => {
  for (const word of ['superb', 'nice', 'good']) {
    mom.gotoAndStop('tarif');
    mom.child('m1')!.child('text_b')!.gotoAndStop(word);
    for (let i = 0; i < 65; i++) stage.tick();
    expect(mom.child('m1')!.child('text_b')!.currentLabel).toBe(word);
    mom.gotoAndStop('look_baby2');
  }
});
