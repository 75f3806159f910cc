// Level 3: she stands in her room, first in her robe, then in her dress with all that she puts on; and how she is carried about.
import type { Layer, Symbols } from '../../../engine/symbol';
import { free, off } from '../../../engine/symbol';
import { states } from '../../figure/states';
import { during } from '../../motion';
import { pose } from '../../pose';
import { rest } from '../../scripts';
import { carried } from '../figures';
import { moods } from '../moods';
import type { Piece } from '../wear';
import { standing as dressed } from '../wear';

/**
 * Each row pairs a state's name with the clip that shows it; a row with a name alone has no clip.
 * The plain dress moods use the same clips as in `inDress`.
 */
const robed = states([
  ['normal_gift', 'bodyBabynormalrobegift'],
  ['tense_gift', 'bodyBabywatchtenserobegiftcopy'],
  ['sob_gift', 'bodyBabysobbingrobegift'],
  ['normal_robe', 'bodyBabynormalrobe'],
  ['watch_robe', 'bodyBabyhappyrobe'],
  ['tense_robe', 'bodyBabywatchtenserobe'],
  ['sob_robe', 'bodyBabysobbingrobe'],
  ['cry_robe'],
  ['normal', 'bodyBabynormaldress'],
  ['watch', 'bodyBabyhappydress'],
  ['tense', 'bodyBabywatchtensedress'],
  ['sob', 'bodyBabysobbingdress'],
  ['cry'],
  ['look_at_gift', 'bodyBabylookingatthegift'],
]);

/**
 * A row's place, counted from 0, is its frame: `Ddoll` is 8, `normal_doll` 9, `normal_bow` 12 and
 * `cry_socks` 21. The shadow and `reachable` name such frames by number, so a row put in or moved
 * before them means changing those numbers too.
 */
const inDress = states([
  ['normal', 'bodyBabynormaldress'],
  ['watch', 'bodyBabyhappydress'],
  ['tense', 'bodyBabywatchtensedress'],
  ['sob', 'bodyBabysobbingdress'],
  ['cry'],
  ['clap', 'bodyBabyclapingdresscopy'],
  ['laugh', 'bodyBabylaughdress'],
  ['think1', 'bodyBabynormaldressthinkinganimation1'],
  ['Ddoll', 'bodyBabynormaldressdooldancing'],
  ['normal_doll', 'bodyBabynormaldressdool'],
  ['tense_doll', 'bodyBabywatchtensedresscopy'],
  ['sob_doll', 'bodyBabysobbingdresscopy'],
  ['normal_bow', 'bodyBabynormalclip'],
  ['watch_bow', 'bodyBabyhappydressclip'],
  ['tense_bow', 'bodyBabywatchtensedressclip'],
  ['sob_bow', 'bodyBabysobbingdressclip'],
  ['cry_bow'],
  ['normal_socks', 'bodyBabynormalclipcopy'],
  ['watch_socks', 'bodyBabyhappydressclipcopy'],
  ['tense_socks', 'bodyBabywatchtensedressclipcopy'],
  ['sob_socks', 'bodyBabysobbingdressclipcopy'],
  ['cry_socks'],
  ['Dshoe', 'bodyBabynormalshoe'],
  ['normal_shoe', 'bodyBabynormalclipcopy2'],
  ['watch_shoe', 'bodyBabyhappydressclipcopy2'],
  ['tense_shoe', 'bodyBabywatchtensedressclipcopy2'],
  ['sob_shoe', 'bodyBabysobbingdressclipcopy2'],
  ['cry_shoe'],
  ['normal_doll1', 'bodyBabynormalclipdoll'],
  ['pose', 'bodyBabynormalclipdollpose'],
  ['end_laugh', 'bodyBabylaughfinaldressclipcopy2'],
  ['look_gift', 'bodyBabynormaldresscopy'],
  ['ok_mom', 'bodyBabynormalclipcopy5'],
  ['clap_shoe', 'bodyBabyclapingdressclipcopy2'],
  ['', 'bodyBabyclapingdressclipcopy2'],
]);

/**
 * Both standing clips take their shadow and the figure's place from this one pose, so she doesn't
 * shift when she changes from robe to dress. The cast relies on the pose giving them in this
 * order.
 */
const [shadow, figure] = pose('Mc_BabystandingSTEP02copy') as [Layer, Layer];

/** As large as her doll and the arms around it, and then as her legs: what is brought to her finds her there. */
const reachable: Layer = {
  show: 'hitForSoundBnMusic',
  name: 'doll',
  play: during(9, 21, free),
  motion: { 9: { y: 41.8, scaleX: 1.84, scaleY: 2.1, ease: 'hold' }, 12: { x: -1.5, y: 145.1, scaleY: 2.49 } },
};

/**
 * Only the motion is taken from her calm mood, so its eyes and arms do not come along.
 */
const hanging = (worn: Piece): Layer => carried(dressed(worn, { mouth: 'laugh', motion: moods.normal.motion }));

/**
 * The second argument of `bodies` swaps a clip in this place only: the table keeps the old id
 * while another symbol is shown. The shadow is off on 8 because the dance clip brings its own, and
 * two would overlap. `reachable` covers 9 to 21, from `normal_doll` to `cry_socks`, and with its
 * `hold` jumps from the doll to her legs on 12, when the bow is on. The dragged figure wears the
 * dress on frames 0 and 2 and the bow on 1.
 */
export const standing: Symbols = {
  Mc_BabystandingSTEP02: robed.top([shadow, ...robed.bodies(figure, { bodyBabynormalrobegift: { show: 'tamsy-with-her-gift' } })]),
  Mc_BabystandingSTEP02copy: inDress.top([
    // The doll dance has a shadow of its own.
    { ...shadow, play: { 0: free, 4: off, 5: free, 8: off, 9: free, 16: off, 17: free } },
    ...inDress.bodies(figure, { bodyBabynormalclipcopy2: { show: 'tamsy-with-her-mom' } }),
    reachable,
  ]),
  mc_dragobjstep3: {
    frames: 3,
    layers: [
      { ...hanging('dress'), play: { 0: free, 1: off, 2: free } },
      { ...hanging('bow'), play: during(1, 1, free) },
    ],
    scripts: { 0: rest },
  },
};
