// Level 1: she pulls the wind-up frog out of the water, throws it away with a scream, and stands up in the tub until she is comforted.
import type { ByFrame, Filter, Layer, Stop, Symbols } from '../../../engine/symbol';
import { free, off, once, single } from '../../../engine/symbol';
import { playSound, sounds } from '../../../story/sounds';
import { state } from '../../../story/state';
import { masks } from '../../art';
import type { Reach } from '../../figure/arms';
import { states } from '../../figure/states';
import { during } from '../../motion';
import { pose } from '../../pose';
import { plays, rest, tells } from '../../scripts';
import { both, hands, shows, side } from '../arms';
import { body } from '../body';
import { SEAT } from '../figures';
import { moved } from '../moods';
import { isOut, pull, tugs } from '../pull';

/** Her moods once she stands, by frame: label and body. */
const moods = states([
  ['normal', 'bodyBabynormalOPH'],
  ['watch', 'bodyBabyhappyOPH'],
  ['tense', 'bodyBabywatchtenseOPH'],
  ['sob', 'bodyBabysobbingOPH'],
  ['cry', 'bodyBabycryOPH'],
  ['look_mom1', 'bodyBabynormalOPHlook_mom1step1'],
  ['laughA', 'bodyBabylaughOPH'],
  [''],
  [''],
  ['', 'bodyBabylaughfinalOPH'],
  ['', 'bodyBabyclapingOPH'],
]);

/** Both hands at her cheeks, trembling. */
const shock: ByFrame<Reach> = {
  27: { x: 58, y: -2, bend: -30 },
  39: { x: 58, y: -2, bend: -30 },
  42: { x: 60, y: 50 },
};
const trembling: ByFrame<Stop> = Object.fromEntries([28, 30, 32, 34, 36, 38].map((frame, i) => [frame, { x: i % 2 ? 2 : -2, y: 0 }]));

/** The frog in her hand, and where it lands: on the floor before the tub, where the level has one waiting. */
const IN_HAND = { x: 122, y: 6, scaleX: 1.3, scaleY: 1.3 };
const ON_FLOOR = { x: 227.6, y: 315, scaleX: 2.53, scaleY: 2.53 };

/** Jumping up out of the water: the shock, a blur in its wake. */
const jump = (frame: number, last: number, show: string, from: number, to: number): Layer => ({
  show,
  play: during(frame, last, free),
  motion: { [frame]: { y: from, ease: 0.5 }, [last]: { y: to } },
});

const starts = pull('tub-crowned', hands.frog, {
  eyes: { 12: ['held', once(7)], 18: ['held', single(0)], 24: ['tense', single(0)] },
  mouth: { 14: 'smile', 19: 'scream' },
  whole: {
    18: { x: 0, y: 0, rotation: 4, ease: 0.6 },
    21: { x: -8, y: -18, rotation: -9 },
    24: { x: 4, y: -10, rotation: 5 },
    27: { x: 0, y: 0, rotation: 0 },
    ...trembling,
    38: { x: 0, y: 0 },
    42: { y: 22 },
  },
  head: {
    18: { rotation: 8, y: 2, ease: 0.6 },
    21: { rotation: -6, y: -8 },
    25: { rotation: 4 },
    28: { rotation: 0, y: -3 },
    42: { y: 0 },
  },
  right: { 18: shows, 21: { x: 82, y: -14, bend: 20 }, 24: { x: 97, y: 36 }, ...shock },
  left: { 17: side, 21: { x: 84, y: 0, bend: -20 }, 24: { x: 84, y: 10, bend: -20 }, ...shock },
  hands: { left: { 16: hands.rest, 19: hands.open }, right: { 24: hands.open } },
});

/** Her hands on their way from the scream to a clasp. */
const lands = body('standing-crowned', {
  ...moved.tense,
  mouth: 'cry',
  arms: both({ 0: { x: 70, y: 14, bend: -6, ease: 0 }, 1: { x: 42, y: 32, bend: 24 } }),
});

/** How high she stands in the tub, and how the water tints her legs. */
const STANDS = -70;
const WATER: readonly Filter[] = [{ multiply: [0.45, 0.45, 0.45, 1], add: [36, 108, 138, 0] }];

const standing = pose('bodyBabynormalOPHcopy3');

export const scare: Symbols = {
  // What a nice frog! A frog?! She jumps up.
  bodyBabyremoveslizardtoy: {
    frames: 46,
    layers: [
      { show: { layers: starts, frames: 43 }, play: during(0, 42, once(0)) },
      jump(43, 44, 'Symbol88', 6, -40),
      { show: 'SD', play: { 0: off, 45: free }, y: -84 },
    ],
  },
  Symbol88: { layers: pose('Symbol88'), frames: 1 }, // in the middle of her jump
  // The same with her mouth not quite as wide.
  tamsyblur: { layers: pose('Symbol88', { Babymouth01_1: { play: single(4) } }), frames: 1 },

  // The same frog flies out of the tub. There the level shows its own, which hops once more.
  thrlizardtoy: {
    frames: 6,
    layers: [
      {
        show: 'dsdscxcvjhkhjucopy',
        play: during(1, 4, free),
        motion: {
          1: { ...IN_HAND, rotation: 0 },
          2: { x: 190, y: -50, scaleX: 1.8, scaleY: 1.8, rotation: 120 },
          3: { x: 226, y: 100, scaleX: 2.2, scaleY: 2.2, rotation: 240 },
          4: { ...ON_FLOOR, rotation: 350 },
        },
      },
    ],
    scripts: {
      0: rest,
      5: (clip) => {
        clip.stop();
        const landed = state.currentStep?.child('frog');
        if (!landed) return;
        landed.visible = true;
        landed.child('hops')?.gotoAndPlay(1);
      },
    },
  },

  tamsylizardtoyani: {
    frames: 49,
    labels: { endB: 48 },
    layers: [
      // Up to her knees in the water, behind the foam.
      { show: 'bodyBabyremovesSSAcopy2', name: 'b3', y: STANDS, play: { 0: off, 48: free }, filters: WATER, cache: [-74, 48, 148, 170] },
      { show: { layers: lands }, y: STANDS - 8, play: during(46, 47, once(0)) },
      {
        show: 'bodyBabyremovesSSA',
        name: 'b2',
        y: STANDS,
        play: { 0: off, 48: free },
        mask: 'M-300 -500H300V66H60Q30 62 0 67T-60 66H-300Z',
      },
      { show: 'bodyBabyremoveslizardtoy', play: during(0, 45, once(0)), mask: { path: masks['tub-mask']!, x: -SEAT.x, y: -SEAT.y } },
    ],
    scripts: {
      0: tugs(true),
      7: isOut,
      24: (clip) => {
        sounds.ScreamSND = playSound('ScreamSound');
        const thrown = clip.parent?.child('frog11');
        if (!thrown) return;
        thrown.visible = true;
        thrown.gotoAndPlay(1);
      },
      35: plays('WaterMovement', 'WaterMoveSND'),
      48: tells('lizardScared'),
    },
  },
  bodyBabyremovesSSA: {
    labels: moods.labels,
    layers: moods.bodies(),
    frames: moods.frames,
    scripts: { 0: rest },
  },
  /** Her legs alone. */
  bodyBabyremovesSSAcopy2: { layers: standing.filter(({ show }) => show === 'legfull01' || show === 'B_leg3_1'), frames: 1 },
};
