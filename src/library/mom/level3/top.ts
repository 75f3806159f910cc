// The mom of level 3: one frame for each thing she does.
import type { Symbols } from '../../../engine/symbol';
import { free, off } from '../../../engine/symbol';
import { states } from '../../figure/states';
import { pose } from '../../pose';
import { asOne } from '../../scripts';

/**
 * The order matters: the shadow below is switched by the frames of these labels, so a state put
 * between `come_in` and `normal_bow` would have no shadow. `blank` names no clip.
 */
const home = states([
  ['', 'momcomewithplatecopy'],
  ['normal_sandwich', 'momcomewithplatecopy'],
  ['tense_sandwich', 'momcomewithplatecopy2'],
  ['come_in', 'momcomeing'],
  ['normal_bow', 'momcomenormalcopy4'],
  ['tense_bow', 'momcomenormalcopy5'],
  ['show_bow', 'momcomenormalcopy6'],
  ['normal', 'momcomenormalcopy'],
  ['tense', 'momcomenormalcopy7'],
  ['beautiful', 'momlookingbeautiful'],
  ['normal_camera', 'momcomenormalcamera'],
  ['tense_camera', 'momcomenormalcameracopy'],
  ['click_pic', 'momlookingbeautifulcopy'],
  ['laugh', 'momcomelaughing'],
  ['look_baby', 'momcomenormalcopy3'],
  ['blank'],
]);
const [shadow] = pose('mc_mom_step01');

/**
 * The shadow is a layer of its own and stands still, so it is off while she slides in through the
 * door, where it would lie there before her. It returns at `normal_bow` and goes again with her at
 * `blank`.
 */
export const top: Symbols = {
  mc_mom_step01: {
    layers: [
      { ...shadow!, play: { 0: free, [home.labels.come_in!]: off, [home.labels.normal_bow!]: free, [home.labels.blank!]: off } },
      ...home.bodies(),
    ],
    frames: home.frames,
    labels: home.labels,
    scripts: { 0: asOne, 1: asOne },
  },
};
