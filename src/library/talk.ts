// How characters speak: the bubble that pops up with a sentence, and the stretches that a clip plays several times.
import type { Layer, Placement, Script } from '../engine/symbol';
import { off, single } from '../engine/symbol';
import { state } from '../story/state';

/**
 * A speech bubble that grows from the tip of its tail, which is its origin: it begins to grow on a frame, is full, begins to
 * shrink, and is gone.
 */
export function bubble(
  show: string,
  tail: Placement,
  sentence: number,
  [grow, full, shrink, gone]: readonly [number, number, number, number],
): Layer {
  const size = (share: number) => ({ scaleX: share * (tail.scaleX ?? 1), scaleY: share, alpha: share < 1 ? 0 : 1 });
  return {
    show,
    ...tail,
    play: { 0: off, [grow]: single(sentence), [gone + 1]: off },
    motion: {
      0: size(0.2),
      [grow]: { ...size(0.2), ease: 1 },
      [full]: size(1.09),
      [shrink]: { ...size(1.09), ease: -1 },
      [gone]: size(0.2),
    },
  };
}

/** On the last frame of a stretch: plays it anew from its first frame until it has played `times`; then does what follows. */
export const repeat =
  (passes: 'loopCntH' | 'loopCntM' | 'loopCntT' | 'loopCntL', from: number, times: number, then: Script = () => {}): Script =>
  (clip) => {
    state[passes]++;
    if (state[passes] < times) clip.gotoAndPlay(from);
    else {
      state[passes] = 0;
      then(clip);
    }
  };
