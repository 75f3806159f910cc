// The props of the ballet class: the door that is knocked at, the car behind the window, the music player, and the ribbon.
import type { ByFrame, Layer, Stop, Symbols } from '../../engine/symbol';
import { free, off, rect, synched } from '../../engine/symbol';
import { during, living, move, there } from '../motion';
import { pose } from '../pose';
import { asOne, plays, rest, silences } from '../scripts';
import { openingDoor, shuttingDoor } from './class-door';

/** Three knocks, in time with their sound. */
const KNOCKS = [0, 6, 12];
const knocks = (hit: Stop, back: Stop): ByFrame<Stop> =>
  Object.fromEntries(
    KNOCKS.flatMap((at) => [
      [at, hit],
      [at + 5, back],
    ]),
  );

const DRIVE = 44;

/** A bar of light on the display, that leaps with the music. */
const bar = (i: number): Layer => {
  const high = (at: number) => ({ scaleY: 0.25 + ((i * 5 + at * 7) % 8) / 9 });
  return {
    show: { shapes: [{ path: rect(-2.6, -15, 5.2, 15), fill: ['#45cfc4', '#ffd766', '#ff9db8'][i % 3]! }] },
    x: -14 + i * 7,
    y: 0,
    motion: { 0: high(0), 3: high(1), 6: high(2), 9: high(3), 11: high(0) },
  };
};

export const balletRoom: Symbols = {
  // Shut, open, and shut while somebody knocks.
  do220: {
    layers: [
      { show: 'shutting-class-door', play: during(0, 0, free) },
      { show: 'opening-class-door', play: during(1, 1, free) },
      { show: 'knocked-door', play: { 0: off, 2: free } },
    ],
    frames: 3,
    scripts: { 0: asOne },
  },
  'shutting-class-door': shuttingDoor,
  'opening-class-door': openingDoor,
  'knocked-door': { layers: pose('do220-2', { _386: { motion: knocks({ scaleX: 0.975 }, { scaleX: 1 }) } }), frames: 60 },
  knock: {
    layers: [
      {
        show: '_387',
        play: during(0, 20, free),
        motion: knocks(
          { scaleX: 0.9, scaleY: 0.9, rotation: 0, alpha: 1, ease: -0.5 },
          { scaleX: 1.5, scaleY: 1.5, rotation: 16, alpha: 0 },
        ),
      },
    ],
    frames: 60,
    scripts: {
      0: plays('knockSound', 'knockSND'),
    },
  },

  // The window, and the street behind it.
  fdfgr2: { layers: pose('fdfgr2-car', { car: { x: 0, scaleX: 1, scaleY: 1 } }), frames: 1 },
  // The car comes by, slows down for a look, and is gone.
  fdferr: {
    layers: [
      {
        show: 'carpinkwithtamsy',
        scaleX: 0.454,
        scaleY: 0.454,
        play: during(1, DRIVE - 1, synched(4)),
        motion: { 0: { x: 195, ease: 0.4 }, 15: { x: 42 }, 30: { x: 14, ease: -0.5 }, [DRIVE]: { x: -200 } },
      },
    ],
    frames: DRIVE + 1,
    scripts: {
      0: rest,
      [DRIVE]: silences('carSND', rest),
    },
  },
  // Its springs rock it; wheels and shadow stay on the road.
  carpinkwithtamsy: {
    layers: pose('carpinkwithtamsy').flatMap((layer) =>
      /wheel|Shadow/.test(layer.show as string) ? [layer] : move([layer], [0, 100], there(9, { y: 3, scaleY: 0.975 })),
    ),
    frames: 19,
  },
  cardoor1: { layers: [{ show: '_393', motion: { 0: { ease: 'hold' }, 1: { scaleX: 0.26 } } }], frames: 2, scripts: { 0: asOne } },

  // The music player, off and on.
  mp3: {
    layers: [pose('mp3')[0]!, { show: 'mus', play: during(0, 0, free) }, { show: 'muscopy', play: { 0: off, 1: free } }],
    frames: 2,
    scripts: { 0: asOne },
  },
  muscopy: {
    layers: [
      ...move([{ show: 'ffw' }, ...[0, 1, 2, 3, 4].map(bar)], [0, 36], {
        0: { scaleX: 1.03, scaleY: 0.95 },
        5: { scaleX: 0.98, scaleY: 1.05 },
        11: { scaleX: 1.03, scaleY: 0.95 },
      }),
      { show: 'music', x: 40, y: -34, scaleX: 1.5, scaleY: 1.5 },
      { show: 'music', x: -40, y: -34, scaleX: -1.3, scaleY: 1.3 },
    ],
    frames: 11,
  },
  // A speaker, pulsing.
  fdfdecopy: {
    layers: pose('fdfdecopy', {
      _389: { motion: { 0: { scaleX: 0.93, scaleY: 0.93 }, 3: { scaleX: 1.03, scaleY: 1.03 }, 8: { scaleX: 0.93, scaleY: 0.93 } } },
    }),
    frames: 8,
  },

  // The ribbon, waving behind the hand that carries it.
  hint2: {
    layers: pose('hint2', {
      'ribbon-line': { show: { layers: [{ show: 'ribbon-line', motion: there(12, { skewY: 12, scaleY: 1.5, scaleX: 0.94 }) }] } },
    }),
    frames: 1,
  },
  Curtens: living(1, move([{ show: '_399' }], [0, -100], there(50, { skewX: 1.4 }))),
};
