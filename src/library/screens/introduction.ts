// The page before each level, a frame for each: what is to come, in words and pictures, and the button that starts it.
import type { ByFrame, Layer, Symbols } from '../../engine/symbol';
import { free } from '../../engine/symbol';
import { during } from '../motion';
import { pose } from '../pose';
import { rest } from '../scripts';
import type { Layout } from './board';
import { board } from './board';
import { withLinkBar } from './link-bar';

/**
 * The index is the frame, and one more gives the level in the heading and the pose of the
 * pictures. Lines are broken by hand, since each string becomes a text of its own.
 */
const TEXTS: readonly (readonly string[])[] = [
  [
    'Today Tamsy has her very first dance',
    'class! But first she needs a nice, warm',
    'bath. Mom has bought her lovely',
    'ballerina toys to play with, and a few',
    'presents too. Wash Tamsy, give her the',
    'toys and keep her happy. Then a surprise',
    'present from Mom is waiting for her!',
  ],
  [
    'Hurray! Tamsy loves her presents',
    'from Mom. Now she wants to be',
    'washed once more, and her hair as',
    'well, before it is time for the dance',
    'class. Look what Tamsy is thinking',
    'of, and give her all she needs. Then',
    'she is happy and smiles at you!',
  ],
  [
    'What a lovely bath! Tamsy feels',
    'fresh again, and now she must get',
    'dressed for the ballet class. Choose',
    'pretty clothes for her, and jewels to',
    'go with them. When Tamsy wishes',
    'for something, be quick, and she',
    'stays cheerful.',
  ],
  [
    'Tamsy and her friends are here for',
    'the ballet class! But Tamsy is shy',
    'and a little nervous. Help her',
    'follow the teacher and learn all the',
    'steps. Take good care of Tamsy,',
    'give her what she needs, and she',
    'will dance with joy!',
  ],
];

/**
 * Seven lines end at 180 + 6 * 22.5 = 315, which is 61 above the middle of the pictures.
 */
const layout: Layout = {
  middle: 398,
  size: 20,
  heading: 152,
  first: 180,
  pitch: 22.5,
  things: 376,
  scale: 1.08,
  colors: ['#000000', '#003333'],
};

/** The room of the level behind the board, by the frame from which it shows. */
const ROOMS: ByFrame<string> = { 0: 'level-1', 2: 'level-3', 3: 'level-4' };
/**
 * Has to stay the index of the last text: it sets both the length of the clip and the end of the
 * last room.
 */
const LAST = 3;

/**
 * Integer keys come out in ascending order, however they are written, and as strings: here 0, 2,
 * 3.
 */
const starts = Object.keys(ROOMS).map(Number);
/**
 * A room stays until the frame before the next one starts: level-1 on 0 and 1, level-3 on 2,
 * level-4 on 3.
 */
const rooms = starts.map((start, i): Layer => ({ ...pose(ROOMS[start]!)[0]!, play: during(start, (starts[i + 1] ?? LAST + 1) - 1, free) }));

const texts = TEXTS.flatMap((lines, i) =>
  board({ heading: `Level ${i + 1}`, lines, things: `things-${i + 1}` }, layout).map((layer) => ({ ...layer, play: during(i, i, free) })),
);

/**
 * The texts of all levels go in just before the start button, so they lie over the rooms and under
 * the button. They hang on that name: without a BtnStart in the pose no board would show.
 */
export const introduction: Symbols = {
  LevelInstruction: {
    layers: withLinkBar([
      ...rooms,
      ...pose('level-1', { step1T: null }).flatMap((layer) => (layer.name === 'BtnStart' ? [...texts, layer] : [layer])),
    ]),
    frames: LAST + 1,
    scripts: { 0: rest },
  },
};
