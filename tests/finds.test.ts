// In the tub of level 1 each search ends in the thing that the story has put into the water, and each action in what follows it.
import { beforeEach, expect, test, vi } from 'vitest';
import { Clip } from '../src/engine/clip';
import { create } from '../src/engine/library';
import '../src/library/index';
import { fulfil } from '../src/story/cues';
import { state } from '../src/story/state';

vi.mock('../src/story/sounds', () => ({ sounds: {}, playSound: vi.fn(), stopSound: vi.fn() }));

let stage: Clip;
let tub: Clip;
let told: string[];
beforeEach(() => {
  stage = new Clip({ layers: [], frames: 1 });
  tub = stage.add(create('Mc_Babysittingnightdresscopy') as Clip);
  stage.tick();
  told = [];
  // Whatever cue is asked for, the proxy answers with a function that notes its name, so no list
  // of cues has to be kept here.
  fulfil(new Proxy({}, { get: (_, cue) => () => told.push(String(cue)) }));
});

/** The ticks until the story hears of something or she shows another label than these. */
function playThrough(...labels: string[]): number {
  // Counting begins after the jump to the first label. The limit of 200 ends a clip that hangs,
  // and lies just above the longest entry of the table, 195.
  tub.gotoAndStop(labels[0]!);
  Clip.settle(stage);
  let ticks = 0;
  while (!told.length && labels.includes(tub.currentLabel!) && ticks < 200) {
    stage.tick();
    Clip.settle(stage);
    ticks++;
  }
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
])('%s takes %i ticks and tells %s', (label, ticks, cue) => {
  // The cues are spread into the list, so a second cue in the same tick fails as well as a wrong
  // one.
  expect([playThrough(label), ...told]).toEqual([ticks, cue]);
  expect(state.loopCntH).toBe(0);
});

test.each([
  ['search_soap', 'h_water2', 'got_ballToy1', ''],
  ['search_soap', 'h_Dcrown', 'got_crown', ''],
  ['search_loop_crown', 'm_Dfrog', 'got_lizard', 'balloonE'],
  ['search_loop_crown', 'm_Dgift1', 'got_ballToy2', 'balloonE'],
  ['search_loop_crown', 'h_balloonL2', 'balloonL2', 'balloonL2'],
  ['search_loop_crown', 'h_wrongM', 'wrongM', 'wrongM'],
])('%s before the task %s ends in %s', (search, next, found, letter) => {
  // Both must be set before the search begins, since they decide where it ends. With 'balloonE' as
  // the letter, m_Dfrog still leads to 'got_lizard', while h_balloonL2 leads to the label in the
  // letter itself.
  state.nextAction = next;
  state.goTo = letter;
  // The loop counts as part of the search, so playing stops at the first label after it.
  playThrough(search, 'search_loop');
  expect(tub.currentLabel).toBe(found);
  expect(state.loopCntH).toBe(0);
});
