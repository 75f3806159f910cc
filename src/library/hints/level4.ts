// What everybody thinks of in level 4: the ballet class.
import type { ClipForm, Symbols } from '../../engine/symbol';
import { free } from '../../engine/symbol';
import { during } from '../motion';
import { bubble, thoughts } from './bubble';
import { carried, swaying, tapped } from './pictures';

/** Round and round: from the front, the side, behind, the other side. */
const spins: ClipForm = {
  layers: [
    { show: 'thought-tamsy-toes', play: during(0, 4, free) },
    { show: 'thought-tamsy-turned', play: during(5, 7, free) },
    { show: 'thought-tamsy-back', play: during(8, 11, free) },
    { show: 'thought-tamsy-turned', scaleX: -1, play: during(12, 14, free) },
  ],
  frames: 15,
};

/**
 * Six thinkers, each with a bubble that names its own thoughts clip; the spelling must agree on
 * both sides, as with `hint01thinkingreacher`. The action names do not carry over from level 3:
 * there `actHintM` belongs to the mom, here it goes to Mia's bubble and the mom has `actHintN`.
 * Her picture keys change likewise from `m_` to `n_`. The entry `' '` has no layers, so it draws
 * nothing. In `h_baby10` the edit goes by the symbol shown, not by a part name, and puts the 15
 * frames of `spins` inside a picture of 84 frames.
 */
export const level4: Symbols = {
  hinttamsyste04: bubble('hint-bubble', 'hint01thinkingtamsys04', 'actHintH'),
  hintmiaste04: bubble('hint-bubble', 'hint01thinkingmia', 'actHintM'),
  hintlialaste04: bubble('hint-bubble', 'hint01thinkingliala', 'actHintL'),
  hintjasmineste04: bubble('hint-bubble', 'hint01thinkingjasmine', 'actHintJ'),
  hintteacherste04: bubble('hint-bubble', 'hint01thinkingreacher', 'actHintT'),
  hintmomste04: bubble('hint-bubble', 'hint01thinkingmom4', 'actHintN'),

  hint01thinkingtamsys04: thoughts(12, {
    h_baby1: carried('thought-4-h_baby1'),
    h_baby2: tapped('thought-4-h_baby2'),
    h_baby4: tapped('thought-4-h_baby4'),
    h_baby5: tapped('thought-4-h_baby5'),
    // Only the hand asks for `h_baby7`.
    'h_baby6 h_baby7': tapped('thought-4-h_baby6'),
    h_baby8: tapped('thought-4-h_baby8'),
    h_baby9: carried('thought-4-h_baby9'),
    h_baby10: tapped('thought-4-h_baby10', { 'thought-tamsy-toes': { show: spins } }),
    h_baby3: tapped('thought-4-h_baby3'),
    h_Dribbon: carried('thought-4-h_Dribbon'),
    think_ribbon: swaying('thought-4-think_ribbon', 18, 5),
  }),

  hint01thinkingreacher: thoughts(13, {
    t_Dremote: carried('thought-4-t_Dremote'),
    t_baby1: carried('thought-4-t_baby1'),
    t_baby2: tapped('thought-4-t_baby2'),
    t_teacher1: tapped('thought-4-t_teacher1'),
    t_teacher3: tapped('thought-4-t_teacher3'),
    t_teacher4: tapped('thought-4-t_teacher4'),
    t_teacher5: carried('thought-4-t_teacher5'),
    t_teacher6: carried('thought-4-t_teacher6'),
    t_teacher2: tapped('thought-4-t_teacher2'),
    t_Ddrink: carried('thought-4-t_Ddrink'),
    t_drink: carried('thought-4-t_drink'),
    t_jasLaila: carried('thought-4-t_jasLaila'),
    t_openDoor: tapped('thought-4-t_openDoor'),
  }),

  hint01thinkingmom4: thoughts(4, {
    ' ': { layers: [] },
    n_mom1: carried('thought-4-n_mom1'),
    n_mom2: carried('thought-4-n_mom2'),
  }),

  hint01thinkingmia: thoughts(3, {
    m_mia1: carried('thought-4-m_mia1'),
    m_mia2: tapped('thought-4-m_mia2'),
  }),

  hint01thinkingliala: thoughts(2, { l_laila1: carried('thought-4-l_laila1') }),

  hint01thinkingjasmine: thoughts(3, {
    j_jas1: tapped('thought-4-j_jas1'),
    j_jas11: carried('thought-4-j_jas11'),
    j_jas2: carried('thought-4-j_jas2'),
  }),
};
