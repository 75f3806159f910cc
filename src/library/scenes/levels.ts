// The level scenes. The sheets draw each one with all that it shows at some time, the areas to tap, and what is carried.
import type { ClipForm, Symbols } from '../../engine/symbol';
import { free } from '../../engine/symbol';
import { pose } from '../pose';
import { linkBar } from '../screens/link-bar';
import { ASIDE } from './hands';

const scene = (level: string): ClipForm => ({
  layers: [
    // The story sends what has a name from frame to frame.
    ...pose(level).map((layer) => (layer.name ? { ...layer, play: free } : layer)),
    ...linkBar,
    { show: `handCursor_${level.toLowerCase()}`, name: 'hand' },
    { show: 'Symbol17', name: 'bigHand', ...ASIDE },
    ...pose(`${level}-carried`),
    { show: 'press-burst', name: 'burst' },
  ],
  frames: 1,
});

export const levels: Symbols = {
  Level1: scene('Level1'),
  Level2: scene('Level2'),
};
