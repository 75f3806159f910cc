// How she speaks: the bubble with its sentence, and the stretches that a clip plays several times.
import type { Layer, Script } from '../../engine/symbol';
import { off, single } from '../../engine/symbol';
import { state } from '../../story/state';

/** The tip of the bubble's tail, beside her head. */
const TAIL = { x: -108, y: -84 };

/** Her speech bubble with a sentence of `texbtamsy`: it begins to grow on a frame, is full, begins to shrink, and is gone. */
export function says(sentence: number, [grow, full, shrink, gone]: readonly [number, number, number, number]): Layer {
  const tiny = { scaleX: 0.2, scaleY: 0.2, alpha: 0 };
  const large = { scaleX: 1.09, scaleY: 1.09, alpha: 1 };
  return {
    show: 'texbtamsy',
    ...TAIL,
    play: { 0: off, [grow]: single(sentence), [gone + 1]: off },
    motion: { 0: tiny, [grow]: { ...tiny, ease: 1 }, [full]: large, [shrink]: { ...large, ease: -1 }, [gone]: tiny },
  };
}

/** On the last frame of a stretch: plays it anew from its first frame until it has played `times`; then does what follows. */
export const repeat =
  (from: number, times: number, then: Script = () => {}): Script =>
  (clip) => {
    state.loopCntH++;
    if (state.loopCntH < times) clip.gotoAndPlay(from);
    else {
      state.loopCntH = 0;
      then(clip);
    }
  };
