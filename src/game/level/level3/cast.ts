// Level 3: Tamsy dresses up in her room, and her mom comes to see.
import { heroine, mother } from '../cast';

export const tamsy = heroine({
  bubbles: { baby1: { x: 234, y: 236 }, baby2: { x: 394, y: 216 }, baby3: { x: 412, y: 212 } },
  voices: { clap: ['SOUND_CLAP', 'ClapSound', true] },
});
export const mom = mother({ bubbles: { mom1: { x: 303, y: 148 }, mom2: { x: 226, y: 146, scaleX: -1 } } });
