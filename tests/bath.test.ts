// Level 1: what Tamsy and her mom do comes to its end at the right time, and leads on to what the story expects.
import { beforeEach, expect, test, vi } from 'vitest';
import { Clip } from '../src/engine/clip';
import { create } from '../src/engine/library';
import '../src/library/index';
import { fulfil } from '../src/story/cues';
import { state } from '../src/story/state';

// Vitest lifts this call above the imports, so the modules below get the silent functions from the
// start.
vi.mock('../src/story/sounds', () => ({ sounds: {}, playSound: vi.fn(), stopSound: vi.fn() }));

let stage: Clip;
let tamsy: Clip;
let mom: Clip;
let told: string[];
const tick = () => {
  stage.tick();
  Clip.settle(stage);
};
beforeEach(() => {
  stage = new Clip({ layers: [], frames: 1 });
  tamsy = stage.add(create('Mc_Babysittingnightdresscopy'));
  mom = stage.add(create('momsyep01'));
  // The first tick comes before the list is emptied, so cues that the clips give while they take
  // their places do not count.
  tick();
  told = [];
  // The proxy has a function for whatever cue is asked for, so an unexpected one is recorded too
  // and fails the test by its name.
  fulfil(new Proxy({}, { get: (_, cue) => () => told.push(String(cue)) }));
});

/** The ticks until the story hears of something, or she has come to another label. */
function playThrough(who: Clip, label: string, end: string): number {
  who.gotoAndStop(label);
  Clip.settle(stage);
  let ticks = 0;
  // Ends with the first cue, at the label, or after 400 ticks, which keeps an endless loop from
  // hanging the test. The check puts a cue before the label: 'look_baby2' passes only if nothing
  // else was told on the way.
  for (; !told.length && who.currentLabel !== end && ticks < 400; ticks++) tick();
  expect(told[0] ?? who.currentLabel).toBe(end);
  // `state` is not reset between tests, so a pass count left behind could spill into a later
  // animation.
  expect([state.loopCntH, state.loopCntM]).toEqual([0, 0]);
  return ticks;
}

test.each([
  ['mom_throw_water', 48, 'momThrowWater'],
  ['throw_water', 45, 'babyThrowWater'],
  ['splash', 44, 'splashDone'],
  ['Dsoap', 49, 'soapDropped'],
  ['look_up_crown', 55, 'lookCrownDone'],
  ['got_crown', 35, 'gotCrown'],
  ['got_lizard', 48, 'lizardScared'],
  ['start_ballToy2', 24, 'startedBallToy2'],
  ['search_burst', 62, 'burstBalloon'],
  ['balloonE', 120, 'rightObjPick'],
  ['wrongF', 97, 'wrongObjDrop'],
  ['i_got_ballToy1', 103, 'gotBallToy1'],
  ['ok_ballToy1', 46, 'OKBallToy1'],
  ['give_gift1', 101, 'giveMeGift1'],
  ['open_gift', 142, 'gift1Opened'],
  ['think1', 74, 'think1Done'],
  ['look_wall', 57, 'lookAtWall'],
  ['yes_doll', 46, 'saidOK'],
  ['hurray_crown', 44, 'hurrayDone'],
  ['yes_yes', 114, 'randomBalloonHint'],
  ['ok_crown', 49, 'saidOKCrown'],
  ['think_crown', 195, 'thinkCDone'],
])('Tamsy: %s takes %i ticks and leads to %s', (label, ticks, end) => {
  expect(playThrough(tamsy, label, end)).toBe(ticks);
});

test.each([
  ['throw_water', 28, 'look_baby2'],
  ['baby_throw_water', 34, 'look_baby2'],
  ['yes_dear', 260, 'yesDear'],
  ['dnt_scare', 65, 'dntGetScared'],
  ['one_gift', 173, 'shallVPlay'],
  ['nice', 45, 'niceBaby'],
  ['normal_gift2', 94, 'hereUrGift2'],
  ['i_wl_b_back', 170, 'iWlBBack'],
  ['tarif', 64, 'tarifDone'],
  ['dnt_angry', 110, 'dntGetAngry'],
])('mom: %s takes %i ticks and leads to %s', (label, ticks, end) => {
  expect(playThrough(mom, label, end)).toBe(ticks);
});

test.each([
  ['search_soap', 'got_ballToy1'],
  ['search_loop_crown', 'got_lizard'],
  ['search_loop_crown', 'wrongM'],
])('%s ends in %s, which the story has put into the water', (search, found) => {
  // 'search_loop_crown' has two ends in the table, and only this value differs between them.
  state.goTo = found;
  playThrough(tamsy, search, found);
});

test('the mom says the word of praise that was chosen as her talk began', () => {
  for (const word of ['superb', 'nice', 'good']) {
    mom.gotoAndStop('tarif');
    mom.child('m1')!.child('text_b')!.gotoAndStop(word);
    // 'tarif' takes 64 ticks in the table above, so 65 see it through to its end.
    for (let i = 0; i < 65; i++) tick();
    expect(mom.child('m1')!.child('text_b')!.currentLabel).toBe(word);
    // Leaves 'tarif', so that the next round enters it anew.
    mom.gotoAndStop('look_baby2');
  }
});
