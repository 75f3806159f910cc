// The dog on his four legs: he barks, jumps for joy, hops and begs.
import type { ClipForm, Symbols } from '../../engine/symbol';
import { there } from '../motion';
import { plays, silences } from '../scripts';
import { dog, shadow } from './body';

/** One hop on the spot, to be carried along: he leaves the floor on frame 4. */
function hop(peak: number, landed: number, frames: number): ClipForm {
  // Peak has to lie above 5 and landed above peak, or stops would overwrite each other or swap
  // places. The last stop, landed + 6, must stay below frames: hop(9, 14, 21) reaches it on 20,
  // its final frame, while hop(10, 16, 30) is back in its stance from 22 on. The ways in runs are
  // timed to frame 4 and to landed: in runjump the hop entered at its frame 2 on 18 takes off on
  // 20 and lands on 30, just while x goes from -428 to -180. Change either and he slides along the
  // floor.
  return {
    layers: [
      shadow({ 4: 1, [peak]: 0.6, [landed]: 1 }),
      ...dog('dog-stand', {
        frames,
        mouth: 0,
        // The same eyes from hop to hop, so that he blinks in his own time.
        eyes: 'dogeyenormalcopy',
        body: {
          0: {},
          3: { y: 13, rotation: 2 },
          4: { y: 4, rotation: -12, ease: 1 },
          [peak]: { y: -52, rotation: -4, ease: -1 },
          [landed]: { y: 2, rotation: 12 },
          [landed + 2]: { y: 14, rotation: 3 },
          [landed + 5]: { y: 0, rotation: 0 },
        },
        head: {
          0: {},
          3: { y: 5, rotation: 4 },
          [peak]: { y: -3, rotation: 2 },
          [landed]: { y: -4, rotation: -10 },
          [landed + 3]: { y: 6, rotation: 2 },
          [landed + 6]: { y: 0, rotation: 0 },
        },
        front: { 0: {}, 3: { rotation: 14 }, [peak - 1]: { rotation: -62 }, [landed]: { rotation: -26 }, [landed + 3]: { rotation: 0 } },
        hind: {
          0: {},
          3: { rotation: 8 },
          5: { rotation: 54 },
          [peak]: { rotation: 44 },
          [landed]: { rotation: -30 },
          [landed + 3]: { rotation: 0 },
        },
      }),
    ],
    frames,
  };
}

/**
 * Kept apart from hop, which has no scripts, so that each run sets it off on frames of its own.
 * The second name is the one by which runjumpcopy2 silences it at the end, so both must agree.
 */
export const jumpSound = plays('JumpSound', 'jumpSND');

/**
 * Clips that leave the floor bring their own shadow, which goes down to 0.6 at the peak;
 * dognormalbark has none, since Dogmaincopy lays one under it and leaves it out for the jump. The
 * bark is silenced on 24, once body and head are back at 0. In dognormal1stand the head turns
 * against the body by nearly as much, 52 against -53 on frame 20, so a change to one needs the
 * other changed too.
 */
export const playing: Symbols = {
  dognormalbark: {
    layers: dog('dog-stand', {
      frames: 41,
      eyes: 'dogeyeTENCE',
      mouth: { 0: 5, 9: 3, 18: 5 },
      body: { 0: {}, 6: { y: 9, rotation: 5 }, 10: { y: -4, rotation: -9 }, 14: { y: -2, rotation: -6 }, 20: { y: 0, rotation: 0 } },
      head: {
        0: {},
        6: { y: 9, rotation: 9 },
        10: { y: -9, rotation: -9 },
        13: { rotation: -3 },
        16: { rotation: -7 },
        21: { y: 0, rotation: 0 },
      },
      tail: there(4, { rotation: -26 }, 40),
    }),
    frames: 41,
    scripts: {
      0: plays('dogBark', 'dogBarkSND'),
      24: silences('dogBarkSND'),
    },
  },

  dogjump: {
    layers: [
      shadow({ 4: 1, 8: 0.6, 13: 1 }),
      ...dog('dog-stand', {
        frames: 35,
        eyes: 'dogeyenormalloktamsy',
        mouth: 0,
        body: {
          0: {},
          3: { y: 15, rotation: 2 },
          4: { y: 6, rotation: -10, ease: 1 },
          8: { y: -78, rotation: -12, ease: -1 },
          13: { y: 0, rotation: 4 },
          15: { y: 14, rotation: 2 },
          20: { y: 0, rotation: 0 },
        },
        head: {
          0: {},
          3: { y: 7, rotation: 4 },
          7: { y: -6, rotation: 6 },
          13: { y: -3, rotation: -4 },
          16: { y: 7 },
          21: { y: 0, rotation: 0 },
        },
        front: { 0: {}, 3: {}, 7: { rotation: -48 }, 11: { rotation: -30 }, 14: { rotation: 0 } },
        hind: { 0: {}, 3: {}, 6: { rotation: 30 }, 11: { rotation: 12 }, 14: { rotation: 0 } },
        tail: there(4, { rotation: -24 }, 34),
      }),
    ],
    frames: 35,
    scripts: { 1: jumpSound },
  },

  dogjumpnewcopy2: hop(10, 16, 30),
  dogjumpnew: hop(9, 14, 21),

  // On his hind legs.
  dognormal1stand: {
    layers: dog('dog-stand', {
      frames: 34,
      mouth: 6,
      body: {
        0: {},
        6: { rotation: -52, x: -20, y: -22 },
        13: { rotation: -48 },
        20: { rotation: -53 },
        27: { rotation: -48 },
        33: { rotation: -52 },
      },
      head: { 0: {}, 6: { rotation: 50, x: 6 }, 13: { rotation: 45 }, 20: { rotation: 52 }, 27: { rotation: 46 }, 33: { rotation: 50 } },
      front: { 0: {}, 6: { rotation: -34 }, 13: { rotation: -20 }, 20: { rotation: -38 }, 27: { rotation: -20 }, 33: { rotation: -34 } },
    }),
    frames: 34,
  },
};
