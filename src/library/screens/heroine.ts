// The heroine as she shows on the title, instruction and level-up screens.
import type { ByFrame, Stop, Symbols } from '../../engine/symbol';
import { free, off, once, single } from '../../engine/symbol';
import type { Reach } from '../figure/arms';
import { during, move } from '../motion';
import { pose } from '../pose';
import { plays, rest, silences } from '../scripts';
import { hands } from '../tamsy/arms';
import { body } from '../tamsy/body';
import { laugh, sway } from '../tamsy/moods';

/** Both hands up, and a little further with each hop. */
const up: Reach = { x: 82, y: 20 };
/**
 * Both arms spread this after their own painting keys. Its first key is 45 and theirs end at 38
 * and 41, so nothing is overwritten; a painting key past 45 would mix into the hops. The hands are
 * higher (y 26) at 57, 68 and 79, when the body is at the top of a hop, and lower (y 38) at each
 * landing. The last key equals frame 0 of the nails, so the left hand starts over without a jump.
 */
const glad: ByFrame<Reach> = {
  45: up,
  51: { x: 75, y: 38 },
  57: { x: 80, y: 26 },
  62: { x: 75, y: 38 },
  68: { x: 80, y: 26 },
  73: { x: 75, y: 38 },
  79: { x: 80, y: 26 },
  84: { x: 75, y: 44 },
};

/** Low enough for the brush to pass below her face. */
const below: Reach = { x: 42, y: 82 };
/** The hand turns nail after nail to the brush, and the brush dabs at each. */
const nails: ByFrame<Reach> = {
  0: { x: 75, y: 44 },
  7: { x: 75, y: 44 },
  16: { x: 62, y: 62, bend: -60 },
  22: { x: 62, y: 62, bend: -60 },
  25: { x: 63, y: 61, bend: -38 },
  30: { x: 63, y: 61, bend: -38 },
  33: { x: 63, y: 60, bend: -16 },
  38: { x: 63, y: 60, bend: -16 },
};
/**
 * Timed against the nails: each dab falls while the other hand holds still (16 to 22, 25 to 30, 33
 * to 38), and the brush draws back to x 12 at 24 and 32, while that hand turns. Shift one table
 * and the other must follow. The low point stands on both sides of the strokes, at 12 and 41, for
 * the way in and the way out.
 */
const brush: ByFrame<Reach> = {
  0: { x: 75, y: 46 },
  7: { x: 75, y: 46 },
  12: below,
  16: { x: 8, y: 54 },
  18: { x: 0, y: 54 },
  21: { x: -3, y: 52 },
  24: { x: 12, y: 56 },
  27: { x: 1, y: 54 },
  29: { x: -2, y: 52 },
  32: { x: 12, y: 56 },
  35: { x: 1, y: 54 },
  38: { x: -2, y: 52 },
  41: below,
};

/** She paints one nail after another, looks at them with joy, and laughs. */
const painting = body('bodyBabynormalWELCOME', {
  eyes: {
    0: ['ahead', once(1)],
    8: ['down', once(8)],
    17: ['down', single(0)],
    45: ['down', once(0)],
    51: ['ahead', single(0)],
  },
  mouth: { 0: 'smile', 45: 'laugh' },
  arms: { left: { hand: hands.nails, reach: { ...nails, ...glad } }, right: { hand: hands.brush, reach: { ...brush, ...glad } } },
  motion: {
    head: {
      0: {},
      14: { rotation: -6, y: 3 },
      22: { rotation: -5, y: 3 },
      26: { rotation: -8, y: 3 },
      31: { rotation: -6, y: 3 },
      34: { rotation: -9, y: 3 },
      39: { rotation: -7, y: 4 },
      46: { rotation: -8 },
      51: { rotation: 2 },
      57: { rotation: 4, y: -2 },
      62: { rotation: 1 },
      68: { rotation: -3, y: -2 },
      73: {},
      79: { rotation: 3, y: -2 },
      84: {},
    },
  },
});

/** Three hops, after she has crouched a little. */
const hops: ByFrame<Stop> = {
  0: {},
  43: { ease: 0.5 },
  47: { scaleY: 0.97, ease: 0.5 },
  51: { ease: 0.8 },
  57: { y: -9, ease: -0.8 },
  62: { ease: 0.8 },
  68: { y: -9, ease: -0.8 },
  73: { ease: 0.8 },
  79: { y: -9, ease: -0.8 },
  84: {},
};
/**
 * The point about which the hopping layers are squashed. At frame 47 a scaleY of 0.97 brings what
 * is 100 units above it down by 3, while the point itself stays.
 */
const FEET = [0, 185] as const;
/**
 * Splits the painted body in two, so that the legs get no hop while all the rest rises by 9. A
 * layer can also show a drawing instead of a name; that never equals the string and so counts as
 * no leg.
 */
const isLeg = ({ show }: { show: unknown }) => show === 'tmzleginbathroom';

/**
 * On the title she rests on frame 0 and paints; going to the label laugh swaps in the other clip
 * at the same place, as both layers spread the same pose and then set their own show and play. The
 * painting clip starts its sound on 45, the frame on which the mouth turns to laughing, and
 * silences it on 84, where the last hop ends.
 */
export const heroine: Symbols = {
  Mc_Babywelcome: {
    layers: [
      { ...place('Mc_Babywelcome'), show: 'bodyBabynormalWELCOME', play: during(0, 0, free) },
      { ...place('Mc_Babywelcome'), show: 'bodyBabylaughsitecopy4', play: { 0: off, 1: free } },
    ],
    labels: { 'look at mom': 0, laugh: 1 },
    scripts: { 0: rest },
  },
  bodyBabynormalWELCOME: {
    layers: [
      ...painting.filter(isLeg),
      ...move(
        painting.filter((layer) => !isLeg(layer)),
        FEET,
        hops,
      ),
    ],
    scripts: {
      45: plays('LaughSound', 'SOUND_LAUGH', true),
      84: silences('SOUND_LAUGH'),
    },
  },
  bodyBabylaughsitecopy4: {
    layers: body('bodyBabynormalWELCOME', {
      eyes: 'ahead',
      mouth: 'laugh',
      arms: { left: { reach: { x: 75, y: 40 } }, right: { reach: { x: 75, y: 40 } } },
      motion: laugh,
    }),
  },

  // She waves to the one who reads.
  bodyBabyinstruction: {
    layers: [
      {
        show: {
          layers: body('bodyBabyinstruction', {
            arms: {
              left: { reach: { x: 62, y: 84 } },
              right: {
                hand: hands.fist,
                reach: {
                  0: { x: 91, y: 10 },
                  8: { x: 80, y: -10, bend: 10 },
                  16: { x: 91, y: 10 },
                  24: { x: 80, y: -10, bend: 10 },
                  32: { x: 91, y: 10 },
                  70: { x: 91, y: 10 },
                },
              },
            },
            motion: sway(35),
          }),
        },
      },
    ],
    frames: 1,
  },
};

/** Where the only part of a pose stands. */
function place(id: string) {
  // Called while the table above is being built, which works because a function declaration is
  // hoisted; a const arrow here would throw. A pose without parts would give undefined, which
  // spreads to nothing, and the picture would lose its place without an error.
  return pose(id)[0]!;
}
