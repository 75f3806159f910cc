// Level 4: what she says in the class. Her bubble lies to her other side, mirrored.
import type { Layer, Symbols } from '../../../engine/symbol';
import type { bubble as speaks } from '../../talk';
import { bubble, sentences } from '../../talk';

const TAIL = { x: -100, y: -76, scaleX: -1.2, scaleY: 1.2 };

/** No dancing for me; how Mia dances!; and let me show you something with the ribbon. */
export const says = (sentence: number, times: Parameters<typeof speaks>[3], tail = TAIL): Layer =>
  bubble('texbtamsy4copy', tail, sentence, times);
export const greets = (times: Parameters<typeof speaks>[3]): Layer => bubble('texbtamsy4', TAIL, 0, times);

export const speech: Symbols = {
  texbtamsy4copy: sentences(['speech-no-dancing', 'speech-wow-mia', 'speech-my-ribbon'], true),
  texbtamsy4: { ...sentences(['speech-hello-mia'], true), frames: 1 },
};
