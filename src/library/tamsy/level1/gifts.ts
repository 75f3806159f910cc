// Level 1: she wishes for a gift, opens it, and has a doll to love.
import type { ByFrame, Layer, Stop, Symbols } from '../../../engine/symbol';
import { free, off, once, single } from '../../../engine/symbol';
import type { Arm } from '../../figure/arms';
import { during, there, towards } from '../../motion';
import { pose } from '../../pose';
import { plays, silences, tells } from '../../scripts';
import { hands, side } from '../arms';
import { body } from '../body';
import { hugged, hugging } from '../figures';
import { sway } from '../moods';
import { hush, repeat, rounds, says, speak } from '../talk';
import { tellsMom } from './answers';

/** Open hands, held out to her mom: please, please! */
const asks: Arm = {
  reach: {
    0: side,
    12: { x: 84, y: 26, bend: -30 },
    25: { x: 90, y: 34, bend: -40 },
    31: { x: 84, y: 18, bend: -14 },
    36: { x: 91, y: 36, bend: -40 },
    42: { x: 84, y: 18, bend: -14 },
    47: { x: 90, y: 34, bend: -40 },
    59: side,
  },
  hand: { 0: hands.rest, 6: hands.open, 56: hands.rest },
};

/** Where the box stands, before her in the foam. */
const BOX = { x: 0, y: 48 } as const;
/**
 * The size of the doll in her arms, so the one that leaps from the box settles at the same scale
 * by frame 11 and does not grow or shrink when the two change places. The squash and stretch of
 * the leap are fractions of it: 0.4 by 0.3 at the start, then 0.9 by 1.2. Without a scaleX in
 * hugged, these products would be NaN.
 */
const SIZE = hugged.scaleX!;
/** Where the doll leaps, from the box, and to where it is lifted, beside her face. */
const OUT = { x: 50, y: -34 } as const;
/**
 * Measured in her space, while OUT is measured inside patrick01. With OUT as the registration
 * point, that clip is placed by its doll: at frame 8 it stands at 0 + 50 and 48 - 34, so (50, 14),
 * which leaves the box where it stood before. The hugged doll starts from LIFTED at frame 65, just
 * after patrick01 is last shown at 64, so both must use this point or the doll jumps.
 */
const LIFTED = { x: 106, y: -6 } as const;

/** The ribbon comes undone under her hands. */
const [, ...ribbon] = pose('gift-1');
/**
 * The first piece of the pose is left out, and the others get a motion of eight frames, 0 to 7.
 * That is just as long as the bow is shown over the closed box; from frame 8 the opening clip
 * takes its place, so the two spans must change together.
 */
const bow = ribbon.map((piece): Layer => {
  // A mirrored piece has a negative scaleX, and its sign sends each piece to its own side. With a
  // scaleX of -0.5, turn is -1: the piece ends at x -30, rotated by -80, and its scaleX of -0.2
  // keeps it mirrored. Each piece needs a scaleX and a y, or the sums give NaN.
  const turn = Math.sign(piece.scaleX!);
  const motion: ByFrame<Stop> = {
    0: {},
    3: { rotation: piece.rotation ?? 0 },
    7: { x: 30 * turn, y: piece.y! + 16, rotation: 80 * turn, scaleX: piece.scaleX! * 0.4, scaleY: 0.3 },
  };
  // A copy, so the piece from the pose stays as it was. The motion comes last and replaces one the
  // piece might already have.
  return { ...piece, motion };
});

/**
 * The order here is the order around the ring, and the length sets the spacing: seven pieces stand
 * about 51.4 degrees apart. Another name closes the gaps by itself.
 */
const PIECES = ['Symbol19', 'Symbol20', 'Symbol22', 'Symbol23', 'Symbol24', 'Symbol26', 'Symbol27'];

/**
 * Within a clip, labels, scripts and motions share one frame count, so a moved frame must be moved
 * in all of them. The talking starts at the label startTalk, frame 25, and its key poses are met
 * again where it ends: the head has rotation 5 at 25 and 47 when she begs, and rotation 3 at 25
 * and 60 with the doll. Keep these pairs equal, or the repeat shows a jerk. The open box is held
 * from 8 to 64, which covers the whole repeated stretch. Each of her three clips tells the story
 * on its last frame that it is done.
 */
export const gifts: Symbols = {
  bodyBabyGivemegift: {
    labels: { startTalk: 25, b1: 26 },
    layers: [
      ...body('tub-crowned', {
        ...tellsMom('ahead'),
        motion: {
          whole: {
            0: {},
            6: { y: 5 },
            14: { y: -5, rotation: 5 },
            48: { y: -5, rotation: 5 },
            59: { y: 0, rotation: 0 },
          },
          head: {
            6: {},
            16: { rotation: 7 },
            25: { rotation: 5 },
            31: { rotation: 8, y: -3 },
            36: { rotation: 5, y: 0 },
            42: { rotation: 8, y: -3 },
            47: { rotation: 5, y: 0 },
            59: { rotation: 0 },
          },
        },
        arms: { left: asks, right: asks },
      }),
      says(1, [0, 5, 47, 52]),
    ],
    scripts: { 5: speak, 46: repeat('startTalk', 3), 47: hush, 59: tells('giveMeGift1') },
  },

  bodyBabygiftani: {
    labels: { startTalk: 25, b1: 26 },
    layers: [
      ...body('tub-crowned', {
        eyes: {
          0: ['down', single(0)],
          19: ['held', once(8)],
          44: ['held', once(0)],
          74: ['ahead', single(0)],
        },
        mouth: { 0: 'smile', 8: 'wow', 13: 'laugh', 25: 'talk', 65: 'laugh' },
        motion: {
          // She bends over the box, starts back, and is happy.
          head: {
            0: {},
            6: { rotation: 6, y: 4 },
            10: { rotation: -6, y: -8 },
            17: { rotation: -3, y: -3 },
            25: { rotation: 3, y: 0 },
            33: { rotation: -1, y: -2 },
            42: { rotation: 4, y: 0 },
            51: { rotation: -1, y: -2 },
            60: { rotation: 3, y: 0 },
            74: { rotation: 0 },
          },
          torso: there(9, { rotation: 1 }),
        },
        holds: [
          {
            show: 'patrick01',
            ...BOX,
            play: during(0, 7, single(0)),
            motion: { 0: {}, 4: { scaleX: 1.06, scaleY: 0.92 }, 7: { scaleX: 0.94, scaleY: 1.08 } },
          },
          { show: { layers: bow }, ...BOX, play: during(0, 7, once(0)) },
          // She takes the doll out of the open box, lets it dance, and hugs it.
          {
            show: 'patrick01',
            regX: OUT.x,
            regY: OUT.y,
            play: during(8, 64, once(1)),
            motion: {
              8: { x: BOX.x + OUT.x, y: BOX.y + OUT.y },
              18: {},
              25: { ...LIFTED, rotation: -6 },
              33: { rotation: -20 },
              42: { rotation: -4 },
              51: { rotation: -20 },
              60: { rotation: -6 },
            },
          },
          { ...hugged, play: { 0: off, 65: free }, motion: { 65: LIFTED, 74: { x: hugged.x!, y: hugged.y! } } },
        ],
        arms: {
          left: {
            reach: {
              0: { x: 24, y: 34, bend: 30 },
              3: { x: 36, y: 28, bend: 30 },
              7: { x: 66, y: 22, bend: 30 },
              11: { x: 78, y: 6, bend: -10 },
              25: { x: 82, y: 16, bend: -10 },
              33: { x: 78, y: 4, bend: 10 },
              42: { x: 82, y: 16, bend: -10 },
              51: { x: 78, y: 4, bend: 10 },
              65: { x: 82, y: 16, bend: -10 },
              74: hugging.left.reach,
            },
            hand: { 0: hands.cupped, 8: hands.spread, 70: ['Symbol90', 0] },
          },
          right: {
            reach: {
              0: { x: 24, y: 34, bend: 30 },
              3: { x: 36, y: 28, bend: 30 },
              7: { x: 66, y: 22, bend: 30 },
              11: { x: 86, y: 18, bend: -20 },
              18: { x: 66, y: 42 },
              25: { x: 94, y: 22 },
              65: { x: 94, y: 22 },
              74: hugging.right.reach,
            },
            hand: { 0: hands.cupped, 8: hands.spread, 17: hands.grip, 66: hands.rest },
          },
        },
      }),
      ...[-132, 132].map((x): Layer => ({ show: 'star', x, y: -10, scaleX: Math.sign(x), play: during(5, 19, once(0)) })),
      says(6, [18, 24, 60, 65]),
    ],
    scripts: {
      0: plays('starAppear', 'starAppearSND'),
      24: silences('starAppearSND', speak),
      59: repeat('startTalk', 3),
      60: hush,
      74: tells('gift1Opened'),
    },
  },

  /** The first gift: closed, then its lid and wrapping fly open and are gone, and the doll leaps out. */
  patrick01: {
    frames: 13,
    layers: [
      { show: '_112', play: during(0, 0, free) },
      {
        show: 'lkyds',
        play: { 0: off, 1: free },
        motion: { 1: { scaleX: 0.8, scaleY: 1.5, ease: 0.5 }, 4: { scaleX: 1.1, scaleY: 1 }, 12: { alpha: 0 } },
      },
      {
        show: 'doll_2',
        play: { 0: off, 1: free },
        motion: {
          1: { scaleX: SIZE * 0.4, scaleY: SIZE * 0.3, ease: 0.6 },
          5: { x: 40, y: -48, scaleX: SIZE * 0.9, scaleY: SIZE * 1.2, rotation: 14 },
          8: { x: 48, y: -32, scaleX: SIZE * 1.08, scaleY: SIZE * 0.92 },
          11: { ...OUT, scaleX: SIZE, scaleY: SIZE },
        },
      },
    ],
  },
  /** Her hand when it has let go. */
  Symbol90: { layers: [{ show: 'Bitmap2copy', x: 6.2, y: -14.3 }] },

  star: {
    frames: 15,
    layers: [
      { x: -26, y: -48 },
      { x: 30, y: -20, rotation: 70, scaleX: 0.8, scaleY: 0.8 },
      { x: -20, y: 14, rotation: 160, scaleX: 0.7, scaleY: 0.7 },
      { x: 22, y: 44, rotation: 250 },
    ].map((place): Layer => ({ show: 'mcParticleInternal', ...place, play: during(0, 13, free) })),
  },
  /** Stars, hearts and glitter that fly apart around a glow. */
  mcParticleInternal: {
    frames: 14,
    layers: [
      {
        show: 'Tween3',
        motion: { 0: { scaleX: 0.4, scaleY: 0.4 }, 4: { scaleX: 1.1, scaleY: 1.1 }, 13: { scaleX: 0.4, scaleY: 0.4, alpha: 0 } },
      },
      ...PIECES.map((show, i): Layer => {
        // A direction of length 1, so the numbers below are plain distances from the middle. The
        // angles run from 0 to about 308.6; 360 is not reached, as it would put the last piece on
        // top of the first.
        const { x, y } = towards((i / PIECES.length) * 360, 1);
        // The piece flies straight out, since x and y are scaled alike: 22 units in the first five
        // frames, then only 18 in the next eight. It does not fade as the glow does, but shrinks
        // back to 0.2 by frame 13, the last of this clip, so little is left to see when it
        // vanishes.
        return {
          show,
          motion: {
            0: { x: 4 * x, y: 4 * y, scaleX: 0.2, scaleY: 0.2, ease: 0.6 },
            5: { x: 26 * x, y: 26 * y, scaleX: 0.95, scaleY: 0.95, rotation: 50 },
            13: { x: 44 * x, y: 44 * y, scaleX: 0.2, scaleY: 0.2, rotation: 120 },
          },
        };
      }),
    ],
  },

  /** She pats her doll and dreams. */
  bodyBabynormalPATcopy2: {
    layers: body('tub-crowned', {
      eyes: 'upLeft',
      mouth: 'smile',
      motion: sway(),
      holds: [hugged],
      arms: {
        right: hugging.right,
        left: { reach: { 0: { x: -28, y: 22 }, 6: { x: -26, y: 4 }, 12: { x: -28, y: 22 }, 18: { x: -26, y: 4 }, 24: { x: -28, y: 22 } } },
      },
    }),
    frames: 25,
    scripts: { 24: rounds(3, tells('think1Done')) },
  },
};
