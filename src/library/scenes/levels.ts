// The level scenes. The sheets draw each one with all that it shows at some time, the areas to tap, and what is carried.
import type { ClipForm, Layer, Symbols } from '../../engine/symbol';
import { free } from '../../engine/symbol';
import { during } from '../motion';
import { pose } from '../pose';
import { linkBar } from '../screens/link-bar';
import { rest, tells } from '../scripts';
import { ASIDE } from './hands';

const scene = (level: string, edits: { readonly [name: string]: Partial<Layer> } = {}): ClipForm => {
  // The story sends what has a name from frame to frame.
  const layers = pose(level).map((layer) => (layer.name ? { ...layer, play: free, ...edits[layer.name] } : layer));
  const bubbles = layers.findIndex(({ name }) => /^(hint|bubble)[A-Z]$/.test(name ?? ''));
  return {
    layers: [
      ...layers.slice(0, bubbles),
      // No button may cover a thought.
      ...linkBar.map((layer) => ({ ...layer, ...edits[layer.name!] })),
      ...layers.slice(bubbles),
      { show: `handCursor_${level.toLowerCase()}`, name: 'hand' },
      { show: 'Symbol17', name: 'bigHand', ...ASIDE },
      ...pose(`${level}-carried`),
      { show: 'press-burst', name: 'burst' },
    ],
    frames: 1,
  };
};

/** Level 3 comes close to her hands while her nails are painted, and goes back. */
const CLOSE = 14;
const FAR = 24;
/** Her arms reach in from below, so that nobody sees where they end. */
const below = { x: 470, y: 640, scaleX: 0.9, scaleY: 0.9 };
/** The polish bottles stand up beside her hands, and sink again. */
const bottle = {
  play: during(7, 21, free),
  motion: { 7: { y: 580 }, 12: { y: 288 }, [CLOSE]: { y: 302 }, 21: { y: 580 } },
};

export const levels: Symbols = {
  Level1: scene('Level1'),
  Level2: scene('Level2'),
  Level3: {
    ...scene('Level3', {
      baby31: {
        motion: {
          0: { ...below, ease: 0.5 },
          11: { x: 406, y: 386, scaleX: 1.88, scaleY: 1.88 },
          [CLOSE]: { y: 392.5, scaleX: 1.82, scaleY: 1.82, ease: -0.5 },
          [FAR]: below,
        },
      },
      blackOut: { motion: { 0: { alpha: 0 }, [CLOSE]: { alpha: 1 }, [FAR]: { alpha: 0 } } },
      pink: bottle,
      black: bottle,
    }),
    frames: FAR + 1,
    labels: { go1: 1, bla1: 2, go2: 15, bla2: 16 },
    scripts: {
      0: rest,
      [CLOSE]: tells('zoomIn'),
      15: (clip) => {
        clip.child('nPaint')!.visible = true;
      },
      [FAR]: tells('zoomOut'),
    },
  },
  Level4: scene('Level4', { moreBtn: { y: 425.8 } }),
};
