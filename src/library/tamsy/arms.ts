// How her arms are built, and where they rest.
import { single } from '../../engine/symbol';
import type { Arm, Build, Reach } from '../arms';
import { resting } from '../arms';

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

/** At her side; in the tub, under the foam. */
export const side: Reach = resting(build, 'tub', 'c_finger_1').right;
export const hanging: Arm = { reach: side };
