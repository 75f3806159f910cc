// How she speaks, and what she does several times.
import type { ClipForm, Layer, Script } from '../../engine/symbol';
import type { Cues } from '../../story/cues';
import * as scripts from '../scripts';
import type { Times } from '../talk';
import { bubble, inside } from '../talk';

/** Where her bubbles begin, beside her head. */
export const TAIL = { x: -108, y: -84, scaleX: -1 };
/** Her speech bubble with a sentence of `texbtamsy`: it begins to grow on a frame, is full, begins to shrink, and is gone. */
export const says = (sentence: number, times: Times): Layer => bubble('texbtamsy', TAIL, sentence, times);

const NO = 3;
/** No, not this one: the thing itself stands in the bubble, beside the cross. */
export const refuses = (thing: string, times: Times): Layer[] => [
  says(NO, times),
  bubble({ layers: [inside({ layers: [{ show: thing, x: -30, y: -10, scaleX: 2.1, scaleY: 2.1 }] }, true)] }, TAIL, 0, times),
];

/** Her voice, from one frame until it falls silent on another. */
export const speak: Script = scripts.plays('TalkSound', 'TalkSND', true);
export const hush: Script = scripts.silences('TalkSND');

/** On the last frame of a stretch: plays it anew from its first frame until it has played `times`; then does what follows. */
export const repeat = (from: number | string, times: number, then?: Script): Script => scripts.repeat('loopCntH', from, times, then);

/** On the last frame of a clip that plays round and round: what follows when it has played `times`. */
export const rounds = (times: number, then: Script): Script => scripts.rounds('loopCntH', times, then);

/** Counts three rounds, and tells the story; what she does goes on through all of them. */
export const thrice = (frames: number, cue: keyof Cues, layers: readonly Layer[]): ClipForm => ({
  frames,
  layers: [{ show: { layers, frames: 3 * frames } }],
  scripts: { [frames - 1]: rounds(3, scripts.tells(cue)) },
});
