// Frame scripts that stop a clip and say how it meets the pointer.
import type { Script } from '../engine/symbol';

export const rest: Script = (clip) => clip.stop();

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
