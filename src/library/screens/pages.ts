// The instruction screen and the credits.
import type { Layer, Symbols } from '../../engine/symbol';
import { hitArea } from '../../engine/symbol';
import { pose } from '../pose';
import { whole } from '../scripts';
import type { Board, Layout } from './board';
import { board } from './board';
import { withLinkBar } from './link-bar';

const story: Board = {
  heading: 'Instructions',
  lines: [
    'Mom has found a dance class for Tamsy, and it',
    'starts today! Tamsy is happy, but a little nervous',
    'too. Will you be her friend and cheer her on?',
    'First she takes a bath with her ballet toys. Then',
    'you dress her up in a pretty ballet outfit, with',
    'jewels and shoes to go with it. And then it is time',
    'for the class, where Tamsy learns new steps with',
    'her friends. When she thinks of something, a',
    'cloud shows you what it is. Tap it or bring it to',
    'her, and Tamsy smiles. Have fun dancing!',
  ],
  things: 'things-all',
};

/**
 * Tighter than the page before a level, for ten lines: the last baseline is 173 + 9 * 19.5 =
 * 348.5. An eleventh would come to 368, only 32 above the middle of the pictures.
 */
const layout: Layout = {
  middle: 424,
  size: 18.5,
  heading: 150,
  first: 173,
  pitch: 19.5,
  things: 400,
  scale: 1.06,
  colors: ['#b0654b', '#000000'],
};

/** The middle of the credits, which a press finds while links are allowed. */
const middle: Layer = { show: 'rubhitcopy', name: 'zervaURL', x: 401.5, y: 240.4, scaleX: 2.171, scaleY: 0.712 };

/**
 * The order of the calls matters on the credits: withLinkBar first puts the bar in place of the
 * logo, and BtnFacebook is the bar's first layer, before which the middle then goes. So the bar
 * lies over the press area. That area is 138 * 2.171, about 300 wide, and 260 * 0.712, about 185
 * high, centred on its place.
 */
export const pages: Symbols = {
  InstructionScreen: {
    layers: withLinkBar(pose('instruction')).flatMap((layer) => (layer.name === 'BtnBack' ? [...board(story, layout), layer] : [layer])),
    frames: 1,
  },
  CreditScreen: {
    layers: withLinkBar(pose('credits')).flatMap((layer) => (layer.name === 'BtnFacebook' ? [middle, layer] : [layer])),
    frames: 1,
  },
  rubhitcopy: {
    layers: [{ show: hitArea(-69, -130, 138, 260) }],
    frames: 1,
    scripts: { 0: whole },
  },
};
