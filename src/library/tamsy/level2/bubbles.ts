// Level 2: she scoops foam off her tummy and blows soap bubbles out of it.
import type { Clip } from '../../../engine/clip';
import type { ByFrame, ClipForm, Drawing, Layer, Stop, Symbols } from '../../../engine/symbol';
import { disc, free, off, once, single } from '../../../engine/symbol';
import type { Arm, Build, Reach, Side } from '../../figure/arms';
import { arm } from '../../figure/arms';
import { during, move, there, towards } from '../../motion';
import { plays, rest, tells } from '../../scripts';
import { build, hands, side } from '../arms';
import { rig } from '../body';
import { wet } from './bodies';

const soapBubble: Drawing = {
  shapes: [
    {
      path: disc(5),
      fill: {
        radial: [-1.5, -1.8, 0, 0, 0, 5],
        stops: [
          [0, '#ffffff10'],
          [0.6, '#d9f3ff50'],
          [0.82, '#c9b8ff90'],
          [0.93, '#ffc4dcc0'],
          [1, '#8fd6f2e0'],
        ],
      },
    },
    { path: 'M-3.4-.9A3.5 3.5 0 0 1-.9-3.400', stroke: '#fff', width: 0.9 },
    { path: 'M1.8 2.4a.6 .6 0 1 0 1.2 0a.6 .6 0 1 0-1.2 0z', fill: '#fff' },
  ],
};

/** A spray of short strokes where a bubble was. */
const strokes: Drawing = {
  shapes: [
    {
      path: Array.from({ length: 9 }, (_, i) => {
        const { x, y } = towards(i * 40, 12);
        return `M${x} ${y}L${x * 1.5} ${y * 1.5}`;
      }).join(''),
      stroke: '#fff',
      width: 2.4,
    },
  ],
};

/** Never quite still, even where it hangs in the air. */
const floating: ClipForm = { layers: [{ show: 'bubble1', motion: there(16, { x: 0.6, y: -1.5 }) }] };

const POPS = { x: 92, y: -8 };
/** Three bubbles that part on their way past her cheek, none over her eyes; the middle one grows until it bursts. */
const group: ClipForm = {
  layers: [
    {
      show: floating,
      motion: {
        0: { along: [0, 0, 66, 0, 78, -44], scaleX: 0, scaleY: 0 },
        36: { x: 78, y: -44, scaleX: 2.2, scaleY: 2.2, alpha: 1 },
        44: { x: 80, y: -62, alpha: 0 },
      },
    },
    {
      show: floating,
      motion: {
        0: { scaleX: 0, scaleY: 0, ease: 0.4 },
        41: { ...POPS, scaleX: 3.7, scaleY: 3.7, alpha: 1 },
        43: { scaleX: 5, scaleY: 5, alpha: 0 },
      },
    },
    { show: 'Symbol112', ...POPS, scaleX: 1.6, scaleY: 1.6, play: during(40, 44, once(0)) },
    {
      show: floating,
      motion: {
        0: { along: [0, 0, 40, 26, 66, 16], scaleX: 0, scaleY: 0 },
        32: { x: 66, y: 16, scaleX: 2.2, scaleY: 2.2, alpha: 1 },
        44: { x: 82, y: 4, alpha: 0 },
      },
    },
  ],
  scripts: { 44: rest },
};

/** The last ones rise on either side of her as she laughs, and burst one after the other: from where, how big, and when. */
const LAST = [
  [-122, 20, 6, 36],
  [126, 40, 6.6, 50],
  [-168, 60, 4.4, 55],
  [174, 10, 4.8, 42],
] as const;
const rising: ClipForm = {
  layers: LAST.flatMap(([x, y, size, bursts]): Layer[] => {
    const top = { x: x * 1.1, y: y - 3.2 * bursts };
    return [
      {
        show: floating,
        play: during(0, bursts, free),
        motion: { 0: { x: x * 0.8, y, scaleX: 0, scaleY: 0 }, 8: { scaleX: size, scaleY: size }, [bursts]: top },
      },
      { show: 'Symbol112', ...top, scaleX: size / 2.4, scaleY: size / 2.4, play: during(bursts + 1, bursts + 4, once(0)) },
    ];
  }),
  frames: 60,
  scripts: { 59: rest },
};

/** The groups of a wave: how big each is, to the left where that is negative, and how far it is turned. */
const WAVE = [
  [-2, 6],
  [2.2, -4],
  [1.5, 22],
] as const;
const wave = (from: number): Layer[] =>
  WAVE.map(([size, rotation]) => ({
    show: 'bubble_ani',
    scaleX: size,
    scaleY: Math.abs(size),
    rotation,
    play: during(from, from + 44, once(0)),
  }));

/** Both hands scoop, hold the foam before her mouth, and sink again. */
const held: Reach = { x: 17, y: 42, bend: 40 };
const scoops: Arm = {
  reach: {
    0: side,
    9: { x: 20, y: 80, bend: 40 },
    13: { x: 15, y: 78, bend: 50 },
    22: held,
    46: held,
    56: { x: 56, y: 70, bend: 20 },
    68: side,
  },
  hand: { 0: hands.rest, 8: hands.flat, 60: hands.rest },
};
/** How she breathes in, and out. */
const breath: ByFrame<Stop> = { 0: {}, 22: { scaleY: 1.03 }, 44: { scaleY: 0.99 }, 56: {} };

/** Lather all down her arms: as they come up out of it, it slides off, but for her shoulders. */
const lather = (places: readonly number[], stays = false): Layer[] =>
  places.map((y, i) => ({
    show: 'lather',
    x: i % 2 ? 4 : -4,
    y,
    scaleX: 0.75,
    scaleY: 0.75,
    ...(!stays && {
      motion: {
        0: { scaleX: 0.95, scaleY: 0.95 },
        4: {},
        12: { y: y + 8, scaleX: 0, scaleY: 0 },
        58: { y, scaleX: 0, scaleY: 0 },
        67: { scaleX: 0.95, scaleY: 0.95 },
      },
    }),
  }));
const soaped: Build = { ...build, lower: (hand) => [...build.lower(hand), ...lather([2, 14, 26, 38])] };
const soapedArm = (which: Side): Layer[] => {
  const { upper, front } = arm(soaped, which, scoops);
  const sleeve = { layers: [{ show: upper.show }, ...lather([14, 26]), ...lather([-5, 5, 14], true)] };
  return [{ ...upper, show: sleeve, play: once(0) }, front];
};

export const bubbles: Symbols = {
  bubble1: soapBubble,
  // A bubble bursts.
  Symbol112: {
    layers: [
      {
        show: strokes,
        play: during(0, 3, free),
        motion: { 0: { scaleX: 0.7, scaleY: 0.7, alpha: 0 }, 3: { scaleX: 1.4, scaleY: 1.4, alpha: 0.8 } },
      },
    ],
    frames: 5,
  },
  bubble_ani: group,
  bubbleanimation: {
    layers: [...wave(0), ...wave(5), { show: rising, play: { 0: off, 49: free } }],
    frames: 50,
    scripts: { 0: rest, 49: rest },
  },

  bodyBabylaughsitOPHcopy7: {
    layers: wet({
      eyes: {
        0: ['ahead', single(0)],
        6: ['down', single(0)],
        18: ['ahead', single(7)],
        24: ['down', single(0)],
        44: ['ahead', single(7)],
        47: 'up',
      },
      mouth: { 0: 'smile', 17: 'laugh', 24: 'blow', 47: 'laugh' },
      motion: {
        head: {
          0: {},
          10: { y: 3 },
          22: { y: -6, rotation: -3 },
          26: { y: 3, rotation: 1 },
          44: { y: 3, rotation: 1 },
          56: { y: -3, rotation: 4 },
          66: { y: -3, rotation: -2 },
          77: { y: 0, rotation: 0 },
        },
        torso: breath,
      },
      arms: { left: scoops, right: scoops },
    }),
    scripts: {
      23: plays('blowBubble', 'blowBubbleSND'),
      27: (clip) => (clip.parent as Clip).child('bubble')?.gotoAndPlay(1),
      77: tells('bubbleDone'),
    },
  },
  /** The same hands once more, before the lather on her, and what they hold. */
  'blowing-hands': {
    layers: [
      {
        show: 'Symbol97',
        play: { 0: off, 9: single(29), 47: off },
        motion: {
          9: { x: 0, y: 76, scaleX: 0.3, scaleY: 0.3 },
          13: { y: 66, scaleX: 0.8, scaleY: 0.7 },
          22: { y: 16 },
          26: { y: 16, scaleX: 0.85, scaleY: 0.75 },
          46: { y: 20, scaleX: 0.1, scaleY: 0.1 },
        },
      },
      ...move([...soapedArm('left'), ...soapedArm('right')], rig.seat, breath),
    ],
    frames: 78,
    scripts: { 77: rest },
  },
};
