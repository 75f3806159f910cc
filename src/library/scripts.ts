// What clips do on their frames: they stop, meet the pointer, sound, play a stretch again, and tell the story.
import type { Clip } from '../engine/clip';
import type { Script } from '../engine/symbol';
import type { Cues } from '../story/cues';
import { cues } from '../story/cues';
import { playSound, sounds, stopSound } from '../story/sounds';
import { state } from '../story/state';

export const rest: Script = (clip) => clip.stop();

/** On the first frame of doors that shut: they stand on their last if nobody has opened them yet. */
export const already =
  (shut: number): Script =>
  (clip) => {
    if (clip.parent!.age < 3) clip.gotoAndStop(shut);
  };

/** A tap anywhere on it is a tap on the whole thing. */
export const whole: Script = (clip) => {
  clip.mouseChildren = false;
};

/** The same, and it stands still. */
export const asOne: Script = (clip) => {
  clip.stop();
  whole(clip);
};

/** The same again, and whether it takes taps at all. */
export const pressable =
  (mouseEnabled: boolean): Script =>
  (clip) => {
    asOne(clip);
    clip.mouseEnabled = mouseEnabled;
  };

type Passes = 'loopCntH' | 'loopCntM' | 'loopCntT' | 'loopCntL';

/** On the last frame of a stretch: plays it anew from its first frame until it has played `times`; then does what follows. */
export const repeat =
  (passes: Passes, from: number | string, times: number, then: Script = () => {}): Script =>
  (clip) => {
    state[passes]++;
    if (state[passes] < times) clip.gotoAndPlay(from);
    else {
      state[passes] = 0;
      then(clip);
    }
  };

/** On the last frame of a clip that plays round and round: what follows when it has played `times`. */
export const rounds =
  (passes: Passes, times: number, then: Script): Script =>
  (clip) => {
    if (++state[passes] < times) return;
    state[passes] = 0;
    clip.stop();
    then(clip);
  };

/** On the last frame: sends the character who shows this clip to another label. */
export const becomes =
  (label: string): Script =>
  (clip) => {
    clip.stop();
    (clip.parent as Clip).gotoAndStop(label);
  };

/** On the last frame: the story hears of it and goes on. */
export const tells =
  (cue: keyof Cues): Script =>
  (clip) => {
    clip.stop();
    cues[cue]();
  };

/** Plays a sound; under a handle, where somebody will stop it. */
export const plays =
  (sound: string, handle?: string, loop = false): Script =>
  () => {
    const played = playSound(sound, loop);
    if (handle) sounds[handle] = played;
  };

/** Stops the sound of that handle, and does what follows. */
export const silences =
  (handle: string, then: Script = () => {}): Script =>
  (clip) => {
    stopSound(sounds[handle]);
    then(clip);
  };
