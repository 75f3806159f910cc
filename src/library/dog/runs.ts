// The dog runs to the place where he rests, and away from it.
import type { Symbols } from '../../engine/symbol';
import { free, off } from '../../engine/symbol';
import { playSound, sounds, stopSound } from '../../story/sounds';
import { rest } from '../press';
import { tells } from '../talk';

const jumps = () => {
  sounds.jumpSND = playSound('JumpSound');
};

export const runs: Symbols = {
  // Level 2, in by the door.
  runjumpcopy: {
    layers: [{ show: 'dognormalbark', play: { 0: free, 69: off }, motion: { 0: { x: -900 }, 6: { x: -900 }, 64: { x: 0 } } }],
    scripts: { 0: rest, 1: jumps, 44: jumps, 69: tells('dogCame') },
  },
  // Level 3, from the front of the room.
  runjump: {
    layers: [{ show: 'dognormalbark', play: { 0: free, 53: off }, motion: { 0: { x: -700 }, 6: { x: -700 }, 51: { x: 0 } } }],
    scripts: { 0: rest, 6: jumps, 20: jumps, 37: jumps, 53: tells('dogCame') },
  },
  // Level 2, out again.
  runjumpcopy2: {
    layers: [{ show: 'dognormalbark', play: { 0: free, 30: off }, motion: { 0: { x: 0 }, 6: { x: 0 }, 29: { x: -900 } } }],
    scripts: {
      15: jumps,
      30: (clip) => {
        clip.stop();
        stopSound(sounds.jumpSND);
      },
    },
  },
};
