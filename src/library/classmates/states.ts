// The girls as the story knows them, each on her places in the room, and as she hangs on the pointer.
import type { ClipForm, Stop, Symbols } from '../../engine/symbol';
import { single } from '../../engine/symbol';
import { states } from '../figure/states';
import { during, move } from '../motion';
import { behindDoor } from '../scenes/class-door';
import { rest, tells } from '../scripts';
import { body, SHADOW } from './body';

/** Mia's places are told from her shoulders, the others' from their necks. */
export const MIA = { y: -9.35 };

/**
 * Where the clips of one table go. This is not the `Place` of the figure's steps that group.ts
 * uses.
 */
interface Place {
  /**
   * Moves both body and shadow; without it they stay at 0.
   */
  readonly y?: number;
  /** She sits, and has no shadow on the floor. */
  readonly seated?: true;
  /** How far from her place the dance leads her, and how much nearer to the viewer: there she waits at "normal1". */
  readonly far?: Stop;
}

/** The clips of these labels bring their own shadow along. */
const GOING = new Set(['tap_toe', 'dance2', 'come_in']);

/**
 * Builds one clip out of a table of labels and the clips they show. The shadow is added here once
 * for all labels, instead of in each clip.
 */
function girl(table: Parameters<typeof states>[0], { y = 0, seated, far }: Place = {}): ClipForm {
  const { top, on, bodies, labels } = states(table);
  // Drops the labels of `GOING` and keeps the others: of the 15 in `Mc_vinastep2acopy`, 13 remain.
  // A new clip that draws its own shadow must have its label in that set, or she gets two; a label
  // in the set whose clip draws none leaves her without.
  const standing = table.flatMap(([label]) => (GOING.has(label) ? [] : label));
  // Adds her own y to that of the shadow, so Mia's shadow goes up by 9.35 along with her. `SHADOW`
  // must have a y, for the sum would be NaN without it.
  const shadow = seated ? [] : [{ ...SHADOW, y: SHADOW.y! + y, play: on(...standing) }];
  // The shadow comes first in the list, before the bodies, as in the other clips. The one showing
  // `laylacome` gets the name `l1`.
  const layers = [...shadow, ...bodies({ y }, { laylacome: { name: 'l1' } })];
  if (!far) return top(layers);
  // A table with `far` must have a row `normal1`, as those of Jasmine and Layla do. The compiler
  // doesn't check this: without the row the stops below would get the keys `undefined` and `NaN`,
  // not frames.
  const there = labels.normal1!;
  // She stands at `far` on the frame of `normal1` only, and the next frame puts her back. Holding
  // the stops makes her jump there instead of gliding over the frames of other labels. As `move`
  // gets all the layers, her shadow goes with her, and Jasmine's grows by 1.04 as she does.
  return top(move(layers, [0, 0], { 0: { ease: 'hold' }, [there]: { ...far, ease: 'hold' }, [there + 1]: {} }));
}

/**
 * The rows tie the labels to clips defined in the other tables, by name alone, so a clip that is
 * renamed there must be renamed here. One clip may serve two labels: `normal` and `normal1` both
 * show `J_normal04` for Jasmine and differ just in where she stands. The tables marked as seated
 * show the clips made for the bench, and those have no shadow.
 */
export const tops: Symbols = {
  Mc_vinastep2asit: girl(
    [
      ['normal', 'vinanormalcopy'],
      ['watch', 'vinanormalwatchcopy'],
      ['tense', 'vinawatchtensecopy'],
      ['sob', 'vinasobbingcopy'],
      ['look_baby3', 'vinanormalcopy4'],
      ['hi_baby', 'vinanormalcopy2'],
      ['laugh', 'vinahappycopy'],
    ],
    { ...MIA, seated: true },
  ),
  Mc_vinastep2acopy: girl(
    [
      ['normal', 'vinanormal'],
      ['watch', 'vinanormalwatch'],
      ['tense', 'vinawatchtense'],
      ['sob', 'vinasobbing'],
      ['dance1', 'vinanormalcopy10'],
      ['on_toe', 'vinapose'],
      ['laugh', 'vinahappy'],
      ['clap', 'vinaclap'],
      ['hand_front', 'vinanormalcopy9'],
      ['hand_in_front', 'vinanormalcopy5'],
      ['tap_toe', 'gfggfghhhrs'],
      ['dance2', 'gfggfghhhrscopy'],
      ['drink', 'vinanormalcopy6'],
      ['look_teacher1', 'vinanormalcopy7'],
      ['laugh1', 'vinanormallaugh'],
    ],
    MIA,
  ),

  Jasminecopy: girl(
    [
      ['normal', 'J_normal04copy'],
      ['watch', 'J_normal04copy5'],
      ['tense', 'J_tencecopy'],
      ['sob', 'J_sobbingcopy'],
      ['look_mia2', 'J_normal04copy2'],
      ['clap', 'J_clappcopy'],
      ['drink', 'J_normal04copy7'],
    ],
    { seated: true },
  ),
  Jasmine: girl(
    [
      ['normal', 'J_normal04'],
      ['watch', 'J_normal04watch'],
      ['tense', 'J_tence'],
      ['sob', 'J_sobbing'],
      ['pose1', 'J_normalballerinapose'],
      ['dance1', 'J_normalpirouella'],
      ['jas_fall', 'J_normalpirouellacopy'],
      ['on_toe', 'J_normalpose'],
      ['laugh', 'J_normal04copy3'],
      ['clap', 'J_clapp'],
      ['hand_front', 'J_normal04copy8'],
      ['hand_in_front', 'J_normal04copy4'],
      ['tap_toe', 'hgtrtrt'],
      ['dance2', 'hgtrtrtcopy'],
      ['normal1', 'J_normal04'],
      ['laugh1', 'J_normal04laugh'],
    ],
    { far: { x: -111, y: -3, scaleX: 1.04, scaleY: 1.04 } },
  ),

  Laylacopy: girl([
    ['normal', 'L_normal'],
    ['watch', 'L_normalwatch'],
    ['tense', 'L_tence'],
    ['sob', 'L_sobbing'],
    ['come_in', 'laylacome'],
    ['gud_mrngT', 'L_normalcopy9'],
  ]),
  Laylasit: girl(
    [
      ['normal', 'L_normalcopy'],
      ['watch', 'L_normalcopy6'],
      ['tense', 'L_tencecopy'],
      ['sob', 'L_sobbingcopy'],
      ['drink', 'L_normalcopy7'],
      ['look_teacher1', 'L_normalcopy8'],
    ],
    { seated: true },
  ),
  Layla: girl(
    [
      ['normal', 'L_normal'],
      ['watch', 'L_normalwatch'],
      ['tense', 'L_tence'],
      ['sob', 'L_sobbing'],
      ['on_toe', 'L_normalpose'],
      ['laugh', 'L_normalcopy4'],
      ['clap', 'L_clapp'],
      ['hand_front', 'L_normalcopy10'],
      ['hand_in_front', 'L_normalcopy5'],
      ['tap_toe', 'vvdgrrhh'],
      ['dance2', 'vvdgrrhhcopy'],
      ['normal1', 'L_normal'],
      ['laugh1', 'L_normallaugh'],
    ],
    { far: { x: -96, y: -25, scaleX: 1.016, scaleY: 1.016 } },
  ),

  /** Laila comes in through the door. */
  laylacome: {
    layers: move([{ show: behindDoor([SHADOW, { show: 'L_normal' }], 455, 0.45) }], [0, 0], {
      0: { x: -26, y: -42, scaleX: 0.8, scaleY: 0.8 },
      9: { x: 0, y: 0, scaleX: 1, scaleY: 1 },
    }),
    scripts: { 0: rest, 9: tells('lailaCame') },
  },

  Mc_vinawin: {
    layers: [
      { ...SHADOW, y: 130 },
      { show: 'vinaclap', ...MIA },
    ],
    frames: 1,
    labels: { Happy: 0 },
    scripts: { 0: rest },
  },
  Jasminewin: { layers: [SHADOW, { show: 'J_clapp' }], frames: 1, labels: { laugh: 0 }, scripts: { 0: rest } },

  mc_miadragobjstep4: { layers: body('mia', { eyes: 'vinagirleyes' }), frames: 1 },
  mc_dragobjlailastep4: { layers: body('laila', { eyes: 'laylaeye' }), frames: 1 },
  /** Jasmine, and on the second frame Laila at her side. */
  mc_lialadragobjstep4: {
    layers: [
      { show: 'J_normal04', scaleX: -0.855, scaleY: 0.855 },
      { show: 'L_normal', x: -98, y: 6, scaleX: -0.8, scaleY: 0.8, play: during(1, 1, single(0)) },
    ],
    frames: 2,
    scripts: { 0: rest },
  },
};
