// The dog runs to the place where he rests, which is the origin, and away from it. He faces right.
import type { ByFrame, ClipForm, Layer, Stop, Symbols } from '../../engine/symbol';
import { free, off, once, single, synched } from '../../engine/symbol';
import { during } from '../motion';
import { pose } from '../pose';
import { rest, silences, tells } from '../scripts';
import { dog, shadow } from './body';
import { jumpSound } from './playing';

/** Carries what he does along his way: where his paws are, and how near he is. */
const along = (does: readonly Layer[], way: ByFrame<Stop>): Layer => ({
  show: { layers: does, frames: 70 },
  play: once(0),
  y: 100,
  regY: 100,
  motion: way,
});

/** He comes to a stop on stiff legs, and drops on his haunches. */
const skids: ClipForm = {
  layers: [
    shadow(),
    ...dog('dog-stand', {
      frames: 9,
      mouth: 6,
      body: { 0: { y: 2, rotation: 12 }, 3: { y: 12, rotation: -9 }, 8: { y: 8, rotation: -12 } },
      head: { 0: { y: -4, rotation: -10 }, 3: { x: 5, y: 6, rotation: 12 }, 8: { x: -12, y: 4, rotation: 6 } },
      front: { 0: { rotation: -26 }, 3: { rotation: -44 }, 8: { rotation: -30 } },
      hind: { 0: { rotation: -30 }, 3: { rotation: -40 }, 8: { rotation: -28 } },
      tail: { 0: {}, 4: { rotation: 30 }, 8: { rotation: 10 } },
    }),
  ],
};
const sits = [
  pose('Dogmaincopy')[0]!,
  ...dog('dog-sit', { frames: 5, body: { 0: { scaleY: 0.9 }, 2: { scaleY: 1.04 }, 4: { scaleY: 1 } } }),
];

/** He starts out of his sleep. */
const wakes = [
  pose('Dogmaincopy2-3')[0]!,
  ...dog('dog-sleep', {
    frames: 4,
    eyes: 'dogeyenormal',
    mouth: 5,
    head: { 0: {}, 1: { y: -14 }, 3: { x: 4, y: -52, rotation: -6 } },
  }),
];

export const runs: Symbols = {
  // Level 2: in by the door, in three hops.
  runjumpcopy: {
    layers: [
      along(
        [
          { show: 'dogjumpnewcopy2', play: { 0: single(0), 1: synched(1), 21: synched(2), 42: synched(2), 56: off } },
          { show: skids, play: during(56, 64, once(0)) },
          ...sits.map((layer) => ({ ...layer, play: during(65, 68, once(0)) })),
        ],
        {
          0: { x: -900 },
          4: { x: -900 },
          16: { x: -640 },
          18: { x: -625 },
          23: { x: -625 },
          35: { x: -370 },
          37: { x: -355 },
          44: { x: -355 },
          56: { x: -130, ease: 0.9 },
          64: { x: -16 },
          65: { x: 0 },
        },
      ),
    ],
    frames: 70,
    scripts: { 0: rest, 1: jumpSound, 44: jumpSound, 69: tells('dogCame') },
  },

  // Level 3: from the front of the room to its back.
  runjump: {
    layers: [
      {
        ...along([{ show: 'dogjumpnew', play: { 0: single(0), 2: synched(0), 18: synched(2), 35: synched(2) } }], {
          0: { x: -750, y: 275, scaleX: 1.26, scaleY: 1.26 },
          6: { x: -750 },
          16: { x: -440, y: 272 },
          20: { x: -428 },
          30: { x: -180, y: 240, scaleX: 1.2, scaleY: 1.2 },
          37: { x: -165 },
          47: { x: -10, y: 103, scaleX: 1, scaleY: 1 },
          50: { x: 0, y: 100 },
        }),
        play: { 0: once(0), 53: off },
      },
    ],
    scripts: { 0: rest, 6: jumpSound, 20: jumpSound, 37: jumpSound, 53: tells('dogCame') },
  },

  // Level 2: up and out again, the way he came.
  runjumpcopy2: {
    layers: [
      ...wakes.map((layer) => ({ ...layer, play: during(0, 3, once(0)) })),
      { show: 'dogjumpnewcopy', play: during(4, 4, free) },
      {
        ...along([{ show: 'dogjumpnew', scaleX: -1, play: { 0: off, 5: synched(4), 15: synched(1), 18: synched(4) } }], {
          0: { x: 0 },
          5: { x: 0 },
          15: { x: -400 },
          18: { x: -430 },
          29: { x: -920 },
        }),
        play: { 0: off, 5: once(5), 30: off },
      },
    ],
    scripts: {
      15: jumpSound,
      30: silences('jumpSND', rest),
    },
  },
};
