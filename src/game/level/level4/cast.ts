// Level 4: six of them in the ballet class.
import { heroine, mother, SOBS, WAITS } from '../cast';
import type { Traits } from '../character';
import { Character } from '../character';

/** Five who laugh at once are as loud as two. */
const AMONG_MANY = 0.3;

// Six bubbles grow where they cover nobody's face; those that lean to the right are mirrored.
export const tamsy = heroine({
  bubbles: { baby2: { x: 356, y: 184, scaleX: -1 }, baby3: { x: 316, y: 202, scaleX: -1 }, baby4: { x: 352, y: 222, scaleX: -1 } },
});
export const mom = mother({
  letter: 'N',
  bubble: 'hintN',
  bubbles: { mom1: { x: 400, y: 146 }, mom2: { x: 342, y: 152, scaleX: -1 } },
  voices: { laugh: ['SOUND_LAUGHM', 'momLaugh', true, AMONG_MANY] },
});
export const teacher = new Character({
  letter: 'T',
  clip: 'currentTeacher',
  bubble: 'hintT',
  bubbles: {
    teacher1: { x: 540, y: 146 },
    teacher2: { x: 424, y: 146 },
    // Not over the door that she wants to be opened.
    t_openDoor: { x: 640, y: 196, scaleX: -0.85 },
  },
  carried: 'Dteacher',
});

/** The classmates lose patience alike, each in a voice of her own. */
const classmate = (name: 'Mia' | 'Jas' | 'Laila', own: Omit<Traits, 'voices'>): Character => {
  const sob = [`SOUND_SOB${own.letter}`, `sob${name}`, true, SOBS] as const;
  return new Character({
    ...own,
    voices: {
      watch: [`SOUND_WATCH${own.letter}`, `watch${name}`, false, WAITS],
      tense: [`SOUND_TENSE${own.letter}`, `tense${name}`, false, WAITS],
      sob,
      jas_fall: sob,
      laugh: [`SOUND_${own.letter}LAUGH`, `laugh${name}`, true, AMONG_MANY],
    },
  });
};

export const mia = classmate('Mia', {
  letter: 'M',
  clip: 'currentMia',
  bubble: 'hintM',
  bubbles: { mia1: { x: 186, y: 160, scaleX: -1 }, mia2: { x: 510, y: 232, scaleX: 1 }, mia3: { x: 614, y: 246, scaleX: -1 } },
  carried: 'Dmia',
});
export const jasmine = classmate('Jas', {
  letter: 'J',
  clip: 'currentJas',
  bubble: 'hintJ',
  bubbles: { jas4: { x: 276, y: 172, scaleX: -1 }, jas1: { x: 652, y: 256, scaleX: -0.88 } },
  carried: 'Djas',
});
export const laila = classmate('Laila', {
  letter: 'L',
  clip: 'currentLaila',
  bubble: 'hintL',
  bubbles: { laila1: { x: 436, y: 162 } },
  carried: 'Dlaila',
});
