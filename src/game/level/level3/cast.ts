// Level 3: Tamsy dresses up in her room, and her mom comes to see.
import { heroine, mother } from '../cast';

export const tamsy = heroine({ voices: { clap: ['SOUND_CLAP', 'ClapSound', true] } });
export const mom = mother();
