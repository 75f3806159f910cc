// The mom of level 4: at the door, beside the teacher, and on her chair.
import type { Symbols } from '../../../engine/symbol';
import { states } from '../../figure/states';
import { pose } from '../../pose';

/**
 * The waiting clip `momcomenormalcopy` is the one from level 3, so a change there shows here and
 * beside the teacher too.
 */
const atDoor = states([
  ['normal', 'momcomenormalcopy'],
  ['tense', 'momcomenormalcopy8'],
  ['come_in', 'momcome'],
]);
const atTeacher = states([
  ['normal', 'momcomenormalcopy'],
  ['tense', 'momcomenormalcopy8'],
  ['my_daughter', 'momlookingHi'],
  ['look_teacher1', 'momcomenormalcopy2'],
]);
/**
 * `look_baby3` shows the same clip as `normal`, yet keeps a label of its own.
 */
const onChair = states([
  ['normal', 'momcomenormalondofacopy2'],
  ['clap', 'momcomenormalondofacopy3'],
  ['laugh', 'momcomenormalondofacopy5'],
  ['look_baby3', 'momcomenormalondofacopy2'],
  ['look_baby2', 'momcomenormalondofacopy4fgh'],
]);

const [shadow] = pose('mc_mom_step04');
const [chairShadow] = pose('momsyep01copy');

/**
 * At the door the shadow is limited to `normal` and `tense`, because `momcome` draws the same
 * shadow inside itself and moves it along with her; a second one would stay behind. The other two
 * tops have it in every state.
 */
export const tops: Symbols = {
  mc_mom_step04: atDoor.top([{ ...shadow!, play: atDoor.on('normal', 'tense') }, ...atDoor.bodies({}, { momcome: { name: 'm1' } })]),
  mc_mom_step04copy: atTeacher.top([shadow!, ...atTeacher.bodies()]),
  momsyep01copy: onChair.top([chairShadow!, ...onChair.bodies()]),
};
