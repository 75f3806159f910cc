// What Tamsy and her mom think of in level 3: dressing up.
import type { Layer, Rect, Symbols } from '../../engine/symbol';
import { pose } from '../pose';
import { bubble, thoughts } from './bubble';
import { carried, swaying, tapped } from './pictures';

/** A part of the sheets in another colour: how much of its own it keeps, and what red, green and blue are added. */
const tinted = (cache: Rect, keep: number, ...add: readonly [red: number, green: number, blue: number]): Partial<Layer> => ({
  cache,
  filters: [{ multiply: [keep, keep, keep, 1], add: [...add, 0] }],
});

/**
 * Left, top, width and height of the area to cache: a square of 28 that reaches 14 to each side of
 * the blossom's own origin.
 */
const BLOSSOM: Rect = [-14, -14, 28, 28];
/**
 * Keeps the colours in full and takes 75 off green, so a yellow of 255, 200, 0 turns into 255,
 * 125, 0. Three blossoms below share this one object, and a change here recolours them all.
 */
const orange = tinted(BLOSSOM, 1, 0, -75, 0);
/** Her jewel box has one kind of blossom in many colours. */
const print = {
  layers: pose('jewel-box-print', {
    'yiy67copy#2': orange,
    'yiy67copy#3': tinted(BLOSSOM, 1, -62, -69, 117),
    'yiy67copy#5': orange,
    'yiy67copy#6': tinted(BLOSSOM, 1, -108, 0, 0),
    'yiy67copy#8': orange,
  }),
};

/**
 * Each helper relies on part names in its pose. `carried` needs a `from` and a `to`, and `tapped`
 * a `hand`; without them building the picture fails, while `swaying` takes any pose. For
 * `h_openJwell` the edit puts the blossom print in place of what `thing` shows, and `thing` still
 * does its leap from frame 15 to 27, squashed to 0.94 and stretched to 1.05 on the way.
 */
export const level3: Symbols = {
  hinttamsyste03: bubble('hint-bubble-large', 'hint01thinkingtamsys03', 'actHintH'),
  hintmomste03: bubble('hint-bubble', 'hint01thinkingmom3', 'actHintM'),

  hint01thinkingtamsys03: thoughts(36, {
    h_Dgift: carried('thought-3-h_Dgift'),
    h_openBox: tapped('thought-3-h_openBox'),
    'h_openC1 h_openC2': tapped('thought-3-h_openC'),
    h_Ddress: carried('thought-3-h_Ddress'),
    h_baby1: carried('thought-3-h_baby1'),
    h_baby2: carried('thought-3-h_baby2'),
    h_baby3: tapped('thought-3-h_baby3'),
    h_baby4: carried('thought-3-h_baby4'),
    h_startBox: tapped('thought-3-h_startBox'),
    h_stopBox: tapped('thought-3-h_stopBox'),
    h_pickBox: carried('thought-3-h_pickBox'),
    think1: swaying('thought-3-think1', 18, 5),
    h_Ddoll: carried('thought-3-h_Ddoll'),
    h_Ddoll1: carried('thought-3-h_Ddoll1'),
    h_Ddoll2: carried('thought-3-h_Ddoll2'),
    h_openJwell: tapped('thought-3-h_openJwell', { thing: { show: print } }),
    h_Dnecklace: carried('thought-3-h_Dnecklace'),
    h_DearRing: carried('thought-3-h_DearRing'),
    h_Dcomb: carried('thought-3-h_Dcomb'),
    h_dog1: carried('thought-3-h_dog1'),
    h_DdressB: carried('thought-3-h_DdressB'),
    h_DbowB: carried('thought-3-h_DbowB'),
    h_Dpink: carried('thought-3-h_Dpink'),
    h_Dblack: carried('thought-3-h_Dblack'),
    h_Dbow: carried('thought-3-h_Dbow'),
    h_Dsandwich1: carried('thought-3-h_Dsandwich1'),
    h_Dsocks: carried('thought-3-h_Dsocks'),
    h_Dshoe: carried('thought-3-h_Dshoe'),
  }),

  hint01thinkingmom3: thoughts(4, {
    m_Dcamera: carried('thought-3-m_Dcamera'),
    m_mom1: carried('thought-3-m_mom1'),
    m_mom2: tapped('thought-3-m_mom2'),
    m_sand: carried('thought-3-m_sand'),
  }),
};
