// The teacher as the story knows her: before the class, beside Tamsy, and as she hangs on the pointer.
import type { ClipForm, Layer, Symbols } from '../../engine/symbol';
import { states } from '../figure/states';
import { pose } from '../pose';
import type { Stance } from './dance';
import { dancing } from './dance';

/**
 * Only the first layer of this pose is used, so the shadow has to stay first in it.
 */
const SHADOW: Layer = pose('teacher1')[0]!;

/**
 * Positive y is down: her feet hang 10 and 17 below their place, one lower than the other.
 */
const floating: Stance = { feet: { left: { x: 6, y: 10, point: 1 }, right: { x: 2, y: 17, point: 1 } } };

/** These clips bring their own shadow along. */
const MOVING = new Set(['tap_feet']);

/**
 * Turns rows of label and clip into one clip with a state for each label, and lays the shadow
 * under those states that need it.
 */
function teacher(table: Parameters<typeof states>[0]): ClipForm {
  const { top, on, bodies } = states(table);
  // An empty array drops a label from the flattened list. Of the rows of teacher1 only 'tap_feet'
  // goes, as its clip slides a shadow of its own from side to side, and a second one would lie
  // still beneath it.
  const shaded = table.flatMap(([label]) => (MOVING.has(label) ? [] : label));
  // Layers run back to front, so the shadow comes before the bodies.
  return top([{ ...SHADOW, play: on(...shaded) }, ...bodies()]);
}

/**
 * The labels are used elsewhere too: teacher01pose ends with becomes('normal1'), so a label
 * renamed here must be renamed there.
 */
export const tops: Symbols = {
  teacher1: teacher([
    ['normal', 'teachernormal'],
    ['tense', 'teachertense'],
    ['Dremote', 'teacherremoteon'],
    ['cute1', 'teachernormalOhsheiscute'],
    ['look_mom2', 'teachernormallookmom'],
    ['look_baby2', 'teachernormallookmomcopy'],
    ['teacher_baby', 'teachernormalwtamsy'],
    ['dnt_wry', 'teachernormalwtamsycopy'],
    ['well_done', 'teachernormalwelldone'],
    ['keep_hand_on_waist', 'teachernormalcopy2'],
    ['hand_on_waist', 'teachernormalcopy4'],
    ['tap_feet', 'teachernormalcopy'],
    ['grp_dance', 'teacherNevergiveup'],
    ['on_toe', 'teacher01pose'],
    ['hand_front', 'teachernormalcopy6'],
    ['hand_in_front', 'teachernormalcopy5'],
    ['say_tap', 'teacher01tapthetoes'],
    ['laugh', 'teacherlaugh'],
    ['look_jas1', 'teacherlookjasmine'],
    ['scold_HM', 'teacher_nono'],
    ['look_mia2', 'teacherlookmia'],
    ['clap', 'teachernormalcopy3'],
    ['dance_well', 'teacher_udancesowell'],
    ['look_laila', 'teachernormallookatlaila'],
    ['normal1', 'teacher01posefronthandcopy'],
    ['lets_start', 'teachernormalOhsheiscutecopy'],
    ['hi_mom', 'teachernormalOhsheiscutecopy4'],
    ['gud_mrng', 'teachernormalgoodm'],
    ['follow_steps', 'teachernormalOhsheiscutecopy2'],
    ['lets_dance1', 'teachernormalOhsheiscutecopy3'],
  ]),
  teacher1copy: teacher([
    ['normal', 'teachernormal'],
    ['tense', 'teachertense'],
    ['hold_hand', 'teachernormal11'],
  ]),
  /** She floats, her toes pointed. */
  mc_dragobjteacherstep4: {
    layers: dancing({ 0: { ...floating, left: 'offers', right: 'offers' } }, { eyes: 'class' }),
    frames: 1,
  },
};
