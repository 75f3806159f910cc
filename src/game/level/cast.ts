// The characters of the levels, and how they laugh and clap.
import type { Voice } from './character';
import { Character } from './character';

export const tamsy = new Character({
  clip: 'currentBaby',
  asked: 'showBubble',
  delay: 'hintCntH',
  waits: 'isWaiting',
  clock: 'responseTime',
  bubble: 'hintH',
  carried: 'Dbaby',
  parts: { got_lizard: 'b1.b2' },
  voices: { watch: ['watchSND', 'WatchSound'], tense: ['tenseSND', 'TensedSound'], sob: ['sobbingSND', 'SobSound', true] },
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
});

export const giggle: Voice = ['SOUND_LAUGH', 'LaughSound'];
export const giggles: Voice = ['SOUND_LAUGH', 'LaughSound', true];
export const claps: Voice = ['SOUND_CLAP', 'ClapSound', true];
export const momLaughs: Voice = ['SOUND_LAUGHM', 'momLaugh'];
