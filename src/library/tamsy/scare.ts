// Level 1: she pulls the wind-up frog out of the water, throws it away with a scream, and stands up in the tub until she is comforted.
import type { ByFrame, Stop, Symbols } from '../../engine/symbol';
import { free, off, once, single } from '../../engine/symbol';
import { cues } from '../../story/cues';
import { playSound, sounds, stopSound } from '../../story/sounds';
import { state } from '../../story/state';
import { masks } from '../art';
import { during } from '../motion';
import type { Reach } from './arms';
import { shows, side } from './arms';
import { pull, seated } from './finds';
import { SEAT } from './tub';

const MOODS = {
  normal: 'bodyBabynormalOPH',
  watch: 'bodyBabyhappyOPH',
  tense: 'bodyBabywatchtenseOPH',
  sob: 'bodyBabysobbingOPH',
  look_mom1: 'bodyBabynormalOPHlook_mom1step1',
  laughA: 'bodyBabylaughOPH',
};

/** Both hands at her cheeks, trembling. */
const shock: ByFrame<Reach> = {
  27: { x: 58, y: -2, bend: -30 },
  39: { x: 58, y: -2, bend: -30, ease: -0.5 },
  44: { x: 60, y: 60 },
};
const trembling: ByFrame<Stop> = Object.fromEntries([28, 30, 32, 34, 36, 38].map((frame, i) => [frame, { x: i % 2 ? 2 : -2, y: 0 }]));

/** The frog in her hand, and where it lands: on the floor before the tub, where the level has one waiting. */
const IN_HAND = { x: 122, y: 6, scaleX: 1.3, scaleY: 1.3 };
const ON_FLOOR = { x: 227.6, y: 315, scaleX: 2.53, scaleY: 2.53 };

export const scare: Symbols = {
  // What a nice frog! A frog?!
  bodyBabyremoveslizardtoy: {
    frames: 46,
    layers: pull('tub-crowned', seated, 9, {
      eyes: { 12: ['Eyefrontblinkcoin', once(7)], 18: ['Eyefrontblinkcoin', single(0)], 24: ['Babyst4tense', single(0)] },
      mouth: { 14: 1, 19: 5 },
      whole: {
        18: { x: 0, y: 0, rotation: 4, ease: 0.6 },
        21: { x: -8, y: -18, rotation: -9 },
        24: { x: 4, y: -10, rotation: 5 },
        27: { x: 0, y: 0, rotation: 0 },
        ...trembling,
        39: { x: 0, y: 0, ease: -0.5 },
        44: { y: 24 },
      },
      head: {
        18: { rotation: 8, y: 2, ease: 0.6 },
        21: { rotation: -6, y: -8 },
        25: { rotation: 4 },
        28: { rotation: 0, y: -3 },
        44: { y: 0 },
      },
      right: { 18: shows, 21: { x: 82, y: -14, bend: 20, ease: -0.5 }, 24: { x: 97, y: 36 }, ...shock },
      left: { 17: { ...side, ease: 0.5 }, 21: { x: 84, y: 0, bend: -20 }, 24: { x: 84, y: 10, bend: -20 }, ...shock },
      hands: { left: { 16: 0, 19: 15 }, right: { 24: 15 } },
    }),
  },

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
      0: (clip) => clip.stop(),
      5: (clip) => {
        clip.stop();
        const landed = state.currentStep?.child('frog');
        if (!landed) return;
        landed.visible = true;
        landed.gotoAndPlay(1);
      },
    },
  },

  tamsylizardtoyani: {
    frames: 49,
    labels: { endB: 48 },
    layers: [
      {
        show: 'bodyBabyremovesSSA',
        name: 'b2',
        play: { 0: off, 45: free },
        // Up to her knees in the water, behind the foam.
        motion: { 45: { y: -8, ease: 1 }, 47: { y: -78 }, 48: { y: -70 } },
      },
      { show: 'bodyBabyremoveslizardtoy', play: during(0, 44, once(0)), mask: { path: masks['tub-mask']!, x: -SEAT.x, y: -SEAT.y } },
    ],
    scripts: {
      0: () => {
        stopSound(sounds.searchhLetterSND);
        sounds.SOUND_PULLOUT = playSound('pullOutThing', true);
      },
      7: () => stopSound(sounds.SOUND_PULLOUT),
      24: (clip) => {
        sounds.ScreamSND = playSound('ScreamSound');
        const thrown = clip.parent?.child('frog11');
        if (!thrown) return;
        thrown.visible = true;
        thrown.gotoAndPlay(1);
      },
      35: () => {
        sounds.WaterMoveSND = playSound('WaterMovement');
      },
      48: (clip) => {
        clip.stop();
        cues.lizardScared();
      },
    },
  },
  bodyBabyremovesSSA: {
    labels: Object.fromEntries(Object.keys(MOODS).map((label, frame) => [label, frame])),
    layers: Object.values(MOODS).map((show, frame) => ({ show, play: during(frame, frame, free) })),
    frames: Object.keys(MOODS).length,
    scripts: { 0: (clip) => clip.stop() },
  },
};
