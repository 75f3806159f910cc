// The characters of the levels, with the sounds of their moods and joys.
import { Character } from './character';

export const tamsy = new Character({
  id: 'tamsy',
  bubble: 'hintH',
  carried: 'Dbaby',
  voices: {
    watch: ['WatchSound', 'watchSND'],
    tense: ['TensedSound', 'tenseSND'],
    sob: ['SobSound', 'sobbingSND', true],
    laugh: ['LaughSound', 'SOUND_LAUGH', true],
    clap: ['ClapSound', 'SOUND_CLAP', true],
  },
  looksRound: true,
});

export const mom = new Character({
  id: 'mom',
  bubble: 'hintM',
  carried: 'Dmom',
  voices: {
    laugh: ['momLaugh', 'SOUND_LAUGHM', true],
    clap: ['ClapSound', 'SOUND_CLAP', true],
  },
});
