// Level 4: six of them in the ballet class.
import { heroine, mother } from '../cast';
import type { Traits } from '../character';
import { Character } from '../character';

export const tamsy = heroine({});
export const mom = mother({ letter: 'N', bubble: 'hintN' });
export const teacher = new Character({ letter: 'T', clip: 'currentTeacher', bubble: 'hintT', carried: 'Dteacher' });

/** The classmates lose patience alike, each in a voice of her own. */
const classmate = (name: 'Mia' | 'Jas' | 'Laila', own: Omit<Traits, 'voices'>): Character => {
  const sob = [`SOUND_SOB${own.letter}`, `sob${name}`, true] as const;
  return new Character({
    ...own,
    voices: {
      watch: [`SOUND_WATCH${own.letter}`, `watch${name}`],
      tense: [`SOUND_TENSE${own.letter}`, `tense${name}`],
      sob,
      jas_fall: sob,
      laugh: [`SOUND_${own.letter}LAUGH`, `laugh${name}`, true],
    },
  });
};

export const mia = classmate('Mia', { letter: 'M', clip: 'currentMia', bubble: 'hintM', carried: 'Dmia' });
export const jasmine = classmate('Jas', { letter: 'J', clip: 'currentJas', bubble: 'hintJ', carried: 'Djas' });
export const laila = classmate('Laila', { letter: 'L', clip: 'currentLaila', bubble: 'hintL', carried: 'Dlaila' });
