// Level 1: Tamsy in her bath, and her mom beside the tub.
import { claps, heroine, mother } from '../cast';

export const tamsy = heroine({
  bubble: 'hintH',
  bubbles: { baby2: { x: 240, y: 214 } },
  // After the scare she kneels in a scene of its own.
  parts: { got_lizard: 'b1.b2' },
  voices: { clap: claps },
});

export const mom = mother();
