// The mom of level 1: one frame for each thing she does, and the place where a crown belongs.
import type { Symbols } from '../../../engine/symbol';
import { free, hitArea, off } from '../../../engine/symbol';
import { states } from '../../figure/states';
import { pose } from '../../pose';
import { asOne, whole } from '../../scripts';

const bath = states([
  ['', 'momcomenormalondofa'],
  ['normal', 'momcomenormalondofa'],
  ['tense', 'momcometense'],
  ['laugh', 'momtoleftlaugh'],
  ['laugh1', 'momtoleftlaugh'],
  ['throw_water', 'momtothrowwater'],
  ['baby_throw_water', 'momtamsythrowswater'],
  ['yes_dear', 'momttalktotmz01'],
  ['dnt_scare', 'momttalktotmz01copy'],
  ['look_baby2', 'momtoleft'],
  ['one_gift', 'momttalktotmz01copy2'],
  ['complete_word', 'momttalktotmz01copy3'],
  ['nice', 'momttalktoNice'],
  ['normal_gift2', 'momshowgift'],
  ['ur_gift2', 'momshowgiftcopy'],
  ['i_wl_b_back', 'momttalktoPLAY'],
  ['tarif', 'momttalktotmz01copy4'],
  ['clap', 'momcomenormalondofacopy'],
  ['normal_crown', 'momcomenormalondofa_With_Crawon'],
  ['tense_crown', 'momcometense_Wid_Crwon'],
  ['dnt_angry', 'momttalktotmz01copy5dd'],
]);

const [shadow, , slippers] = pose('momsyep01');

export const seat: Symbols = {
  /** Where a crown is dropped, and from where it is taken: above her head, or around the crown that she wears. */
  hit: {
    layers: [{ show: hitArea(-111.2, -195.7, 222.5, 391.5) }],
    scripts: { 0: whole },
  },
  momsyep01: {
    layers: [
      shadow!,
      // The story chooses the word of praise in the clip `m1`.
      ...bath.bodies({}, { momttalktotmz01copy4: { name: 'm1' } }),
      slippers!,
      {
        show: 'hit',
        name: 'crown',
        play: { 0: free, [bath.labels.laugh!]: off, [bath.labels.normal_crown!]: free, [bath.labels.dnt_angry!]: off },
        motion: {
          0: { x: 6, y: -217, scaleX: 0.671, scaleY: 0.279, ease: 'hold' },
          [bath.labels.normal_crown!]: { x: 5, y: -222, scaleX: 0.43, scaleY: 0.21 },
        },
      },
    ],
    frames: bath.frames,
    labels: bath.labels,
    scripts: { 0: asOne, 1: asOne },
  },
};
