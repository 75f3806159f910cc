// Level 2: she calls the dog, and bursts a balloon that wakes him.
import type { Symbols } from '../../../engine/symbol';
import { playSound, sounds, stopSound } from '../../../story/sounds';
import { tells } from '../../talk';
import { body } from '../body';
import { moods } from '../moods';
import { hush, says, speak } from '../talk';

export const visits: Symbols = {
  bodyBabyBrunocomehere: {
    layers: [...body('tub-crowned', { ...moods.normal }), says(9, [0, 5, 41, 46])],
    scripts: { 14: speak, 46: hush, 53: tells('callDog') },
  },
  bodyBabyremovesstarballcopy3: {
    layers: body('tub-crowned', moods.normal),
    scripts: {
      0: () => {
        sounds.pullOutSND = playSound('pullOutThing');
      },
      10: () => stopSound(sounds.pullOutSND),
      42: () => {
        sounds.balloonBlastSND = playSound('balloonBlast');
      },
      53: () => playSound('dogBark'),
      62: (clip) => {
        stopSound(sounds.balloonBlastSND);
        tells('burstBalloon')(clip);
      },
    },
  },
};
