// Level 4: beside her mom she watches the other girls, says hello to Mia, and cheers when Mia has danced.
import type { Layer, Symbols } from '../../../engine/symbol';
import { free, off, once, single } from '../../../engine/symbol';
import type { Arm, Reach } from '../../figure/arms';
import { acted } from '../../figure/figure';
import { between, during, there } from '../../motion';
import { plays, tells } from '../../scripts';
import { apart, hands, side, together } from '../arms';
import { moods } from '../moods';
import { standing } from './body';
import { greets, says } from './speech';
import type { Look } from './turned';
import { turned } from './turned';

/** While she turns round, she is seen from the front for a moment. */
const TURN = 3;
/**
 * Covers `TURN` frames counting `from` itself: `turns(0)` fills 0 to 2, and `turns(56)` fills 56
 * to 58, the last of the `HELLO` frames. The layer beside it must be off for just those frames, or
 * she would be seen twice at once.
 */
const turns = (from: number): Layer => ({ show: { layers: standing(moods.normal) }, play: during(from, from + TURN - 1, free) });
/** For as long as Mia says hello. */
const HELLO = 59;

/** One arm hangs at rest, the other does this. */
const near = (reach: Arm['reach'], hand: number = hands.rest): Look['arms'] => ({ right: { reach, hand } });

/**
 * Steps by 4 like the head in the crying clip, so that hands and face shake to one beat; change
 * both together.
 */
const shakes = between(4, { x: 66, y: 6, bend: 0 }, { x: 54, y: 10, bend: 26 });

/**
 * Each row holds the clip's length, her look, and whether `turned` gets `folded`. Here only
 * crying, which moves both arms, sets it, as the clapping clip does too; looks that move one arm
 * leave it out. A loop should end as it began: sobbing has 20 frames, so its last key is 19, with
 * the same reach as at 0.
 */
const shown: { readonly [clip: string]: readonly [frames: number, look: Look, folded?: boolean] } = {
  bodyBaby34normaltable: [24, { motion: moods.normal.motion }],
  bodyBaby34watchtable: [25, { eyes: 'watch', mouth: 'laugh', motion: moods.watch.motion }],
  // A finger at her lips, a fist at her eye
  bodyBaby34tense_table: [25, { eyes: 'tense', mouth: 'sad', motion: moods.tense.motion, arms: near({ x: 2, y: 16, bend: -20 }) }],
  bodyBaby34sobingtable: [
    20,
    {
      eyes: 'sob',
      mouth: 'sad',
      motion: moods.sob.motion,
      arms: near(
        { 0: { x: 40, y: -10, bend: 10 }, 5: { x: 33, y: -6, bend: 16 }, 10: { x: 40, y: -10, bend: 10 }, 19: { x: 40, y: -10, bend: 10 } },
        hands.fist,
      ),
    },
  ],
  // She giggles behind her hand.
  bodyBaby34laughtable: [13, { mouth: 'laugh', motion: moods.laugh.motion, arms: near({ x: -4, y: 10, bend: 10 }, hands.aslant) }],
  // Both hands before her face, shaking
  bodyBaby34crytable: [
    9,
    {
      eyes: 'cry',
      mouth: 'cry',
      motion: { head: there(4, { rotation: 2, x: 1.5 }) },
      arms: { left: { reach: shakes, hand: hands.flat }, right: { reach: shakes, hand: hands.flat } },
    },
    true,
  ],
};

/**
 * With `over` this makes the wave: the hand shifts by only 6 across and 4 up, while the bend
 * swings from -14 to 18.
 */
const up: Reach = { x: 88, y: 0, bend: -14 };
const over: Reach = { x: 82, y: -4, bend: 18 };
/**
 * The 5 and the 40 are also those of her hops and nods in the clapping clip, and its script
 * reports `tamsyWow` on 40. A longer clap needs all of them changed.
 */
const claps = between(5, apart, together, 40);

/**
 * Its frames are counted as in the clip around it, which enters it at `TURN` and not at 0. So her
 * mouth talks from 18, when `hiSound` plays and the bubble has its second time, and opens at 31
 * with the third. By 49, when `babyHi` is told, her arm is down and her eyes are back.
 */
const greeting = () =>
  turned({
    eyes: {
      0: ['normal', once(0)],
      9: ['mia', once(8)],
      18: ['mia', single(0)],
      31: ['mia', once(0)],
      40: ['normal', once(8)],
      49: ['normal', single(0)],
    },
    mouth: { 0: 'smile', 18: 'talk', 31: 'open', 40: 'smile' },
    motion: { head: { 0: {}, 9: { y: 4 }, 18: { rotation: -7 }, 30: { rotation: -5 }, 49: {} } },
    arms: {
      right: {
        reach: { 0: side, 12: up, 18: over, 24: up, 30: over, 34: up, 49: side },
        hand: { 0: hands.rest, 9: hands.open, 44: hands.rest },
      },
    },
  });

/**
 * Where she looks at Mia, the inner clip keeps its own length of 59 frames although the outer one
 * has 24: seen from the side up to 55, from the front for the last three. In the clapping clip the
 * laugh's motion is spread first, so that the entries after it replace its parts; `mouth` and
 * `torso` get a single empty key, which holds them still while she hops.
 */
export const besideMom: Symbols = {
  ...Object.fromEntries(
    Object.entries(shown).map(([clip, [frames, look, folded]]) => [clip, acted(() => turned(look, folded), { frames })]),
  ),

  // She looks at Mia, and turns back to the room.
  bodyBaby34normaltablecopy: acted(
    () => [
      {
        show: {
          layers: [
            { show: { layers: turned({ eyes: 'mia', motion: moods.normal.motion }) }, play: { 0: free, [HELLO - TURN]: off } },
            turns(HELLO - TURN),
          ],
          frames: HELLO,
        },
      },
    ],
    { frames: 24 },
  ),

  bodyBaby34normalhi: acted(
    () => [turns(0), { show: { layers: greeting() }, play: { 0: off, [TURN]: once(TURN) } }, greets([12, 18, 31, 37])],
    {
      scripts: {
        18: plays('hiSound'),
        49: tells('babyHi'),
      },
    },
  ),

  bodyBaby34clapingtablecopy: acted(
    () => [
      ...turned(
        {
          eyes: 'normal',
          mouth: { 0: 'open', 5: 'talk', 35: 'open' },
          motion: {
            ...moods.laugh.motion,
            mouth: { 0: {} },
            whole: there(5, { y: -7 }, 40),
            head: there(5, { rotation: 3, y: -3 }, 40),
            torso: { 0: {} },
          },
          arms: { left: { reach: claps, hand: hands.aslant }, right: { reach: claps, hand: hands.aslant } },
        },
        true,
      ),
      says('speech-wow-mia', [0, 5, 35, 40], 'chair'),
    ],
    {
      scripts: {
        5: plays('HurraySound'),
        40: tells('tamsyWow'),
      },
    },
  ),
};
