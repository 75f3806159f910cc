// Level 4: what she says in the class, where her bubbles cover nobody's face.
import type { Layer, Placement, Symbols } from '../../../engine/symbol';
import type { Times } from '../../talk';
import { bubble, sentences } from '../../talk';

const SENTENCES = ['speech-no-dancing', 'speech-wow-mia', 'speech-my-ribbon'] as const;

/** Her bubble rises over the girl at her side; beside her mom she is drawn the other way round. */
const TAILS = {
  class: { x: 36, y: -196, scaleX: 1.05, scaleY: 1.05 },
  chair: { x: -92, y: -120, scaleX: -1.2, scaleY: 1.2 },
} satisfies { [place: string]: Placement };

export const says = (sentence: (typeof SENTENCES)[number], times: Times, place: keyof typeof TAILS = 'class'): Layer =>
  bubble('texbtamsy4copy', TAILS[place], SENTENCES.indexOf(sentence), times);
export const greets = (times: Times): Layer => bubble('texbtamsy4', TAILS.chair, 0, times);

export const speech: Symbols = {
  texbtamsy4copy: sentences(SENTENCES),
  texbtamsy4: { ...sentences(['speech-hello-mia'], true), frames: 1 },
};
