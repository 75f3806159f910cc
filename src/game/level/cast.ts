// The characters of the levels, with the sounds of their moods and joys.
import { Character } from './character';

export const tamsy = new Character({
  clip: 'currentBaby',
  asked: 'showBubble',
  delay: 'hintCntH',
  waits: 'isWaiting',
  clock: 'responseTime',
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
  clip: 'currentMom',
  asked: 'showBubbleM',
  delay: 'hintCntM',
  waits: 'isWaitingM',
  clock: 'responseTimeM',
  bubble: 'hintM',
  carried: 'Dmom',
  voices: {
    laugh: ['momLaugh', 'SOUND_LAUGHM', true],
    clap: ['ClapSound', 'SOUND_CLAP', true],
  },
});
