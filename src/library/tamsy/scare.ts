// Level 1: she pulls the wind-up frog out of the water, throws it away with a scream, and stands up in the tub until she is comforted.
import type { Symbols } from '../../engine/symbol';
import { free, off, once } from '../../engine/symbol';
import { cues } from '../../story/cues';
import { playSound, sounds, stopSound } from '../../story/sounds';
import { masks } from '../art';
import { during } from '../motion';
import { SEAT } from './tub';

const MOODS = {
  normal: 'bodyBabynormalOPH',
  watch: 'bodyBabyhappyOPH',
  tense: 'bodyBabywatchtenseOPH',
  sob: 'bodyBabysobbingOPH',
  look_mom1: 'bodyBabynormalOPHlook_mom1step1',
  laughA: 'bodyBabylaughOPH',
};

export const scare: Symbols = {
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
