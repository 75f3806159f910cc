// How her arms are built, and where they rest.
import type { ByFrame } from '../../engine/symbol';
import { single } from '../../engine/symbol';
import type { Arm, Build, Reach, Side } from '../figure/arms';
import { resting } from '../figure/arms';
import { between } from '../motion';

/** Holding a thing out, upright. */
export const shows: Reach = { x: 98, y: 33, bend: 12 };

export const build: Build = {
  shoulder: { x: 33, y: 31.3 },
  upper: 34,
  forearm: 30,
  sleeves: { left: 'babyhand02copy2_1', right: 'Babyhand01copy2_1' },
  hand: { show: 'c_finger_1', regX: 6.2, regY: -14.3 },
  lower: (hand) => [{ show: 'hand', play: single(1), regY: -26.8 }, ...hand],
  chin: 70,
};

/** The frames of her hand table: empty hands, and those that hold something. All are drawn for the arm on the viewer's right. */
export const hands = {
  rest: 0,
  flat: 1,
  aslant: 5,
  fist: 3,
  grip: 4,
  cupped: 14,
  open: 15,
  spread: 2,
  thumb: 6,
  points: 11,
  offers: 12,
  stop: 10,
  ballToy: 17,
  crown: 8,
  frog: 9,
  flyingToy: 7,
  brush: 16,
  nails: 18,
} as const;

/** At her side; in the tub, under the foam. */
export const side: Reach = resting(build, 'tub', 'c_finger_1').right;
export const hanging: Arm = { reach: side };

type Arms = { readonly [side in Side]: Arm };
/** Both arms do the same. */
export const both = (reach: Reach | ByFrame<Reach>): Arms => ({ left: { reach }, right: { reach } });
/** Her hands as they clap: wide open, and together. */
export const [apart, together]: readonly [Reach, Reach] = [
  { x: 64, y: 38, aim: 190, ease: -0.6 },
  { x: 11, y: 50, aim: 165 },
];
const claps = between(5, apart, together);
/** One clap in ten frames. */
export const clap: Arms = { left: { reach: claps, hand: hands.aslant }, right: { reach: claps, hand: hands.flat } };
