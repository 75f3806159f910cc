// The characters whom several levels have. Each level adds what is its own.
import type { Traits } from './character';
import { Character } from './character';

type Own = Partial<Traits>;

/** The voice of who claps. */
export const claps = ['SOUND_CLAP', 'ClapSound', true] as const;
/**
 * How loud looks, whimpers and sobs are, which are heard again and again for as long as the child needs: well below what is said. Sobs
 * are soft by themselves.
 */
export const [WAITS, SOBS] = [0.35, 0.5];
const giggles = ['SOUND_LAUGH', 'LaughSound', true] as const;

export const heroine = (own: Own): Character =>
  new Character({
    letter: 'H',
    clip: 'currentBaby',
    bubble: 'bubbleH',
    carried: 'Dbaby',
    looksRound: true,
    ...own,
    voices: {
      watch: ['watchSND', 'WatchSound', false, WAITS],
      tense: ['tenseSND', 'TensedSound', false, WAITS],
      sob: ['sobbingSND', 'SobSound', true, SOBS],
      ...own.voices,
      laugh: giggles,
      end_laugh: giggles,
    },
  });

export const mother = (own: Own = {}): Character =>
  new Character({
    letter: 'M',
    clip: 'currentMom',
    bubble: 'hintM',
    carried: 'Dmom',
    voices: { laugh: ['SOUND_LAUGHM', 'momLaugh', true] },
    ...own,
  });
