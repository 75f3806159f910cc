// The bar of link buttons on every screen and level. Its rules stand in the promotion room.
import type { Layer, Symbols } from '../../engine/symbol';
import { free, off } from '../../engine/symbol';
import { towards } from '../motion';
import { pose } from '../pose';
import { star } from './sparkle';

/** For the clips that carry the bar, in front of everything but what is carried over the scene. */
export const linkBar: readonly Layer[] = [
  { show: 'Symbol30_', name: 'BtnFacebook', x: 38.8, y: 35 },
  { show: 'Symbol9_', name: 'BtnYouTube', x: 114.6, y: 35 },
  ...pose('link-bar', { BtnXQV: { button: true } }),
];

/** The layers of a screen, with the whole bar where the sheet shows its logo. */
export const withLinkBar = (layers: readonly Layer[]): Layer[] => layers.flatMap((layer) => (layer.name === 'BtnXQV' ? linkBar : [layer]));

/** A square spark that flies off to one side and fades, over and over. */
const spark = (size: number, turn: number, far: number): Layer => {
  const at = (share: number) => towards(turn, far * share);
  return {
    show: { shapes: [{ path: star(size, 1 / 6), fill: '#fff' }] },
    motion: {
      0: { ...at(0.15), scaleX: 0.4, scaleY: 0.4, ease: 0.6 },
      7: { ...at(0.75), scaleX: 1, scaleY: 1 },
      13: { ...at(1), scaleX: 0.2, scaleY: 0.2, alpha: 0 },
    },
  };
};

export const linkBarSymbols: Symbols = {
  // The two slots for the pictures that the link settings name; they have none of their own.
  fb: { picture: 'fb', bounds: [-30.5, -29.7, 61, 59.4] },
  utube: { picture: 'utube', bounds: [-31.1, -30.3, 62.3, 60.6] },
  Symbol30_: { layers: [{ show: 'fb' }], frames: 1 },
  Symbol9_: { layers: [{ show: 'utube' }], frames: 1 },
  Symbol19_: {
    layers: [
      { show: 'FullScreen2', name: 'fullScreen2' },
      { show: 'fullScreen1', name: 'fullScreen1' },
    ],
    frames: 1,
  },
  moreGamescopytamsyGames: { layers: [{ show: 'FlowerLogo_' }], frames: 1 },
  // The logo at rest, under the pointer with sparks running over it, pressed, and as it is hit.
  Symbol1copy2: {
    layers: [
      { show: 'lim1', play: { 0: free, 1: off, 2: free } },
      { show: 'lim2', play: { 0: off, 1: free, 2: off } },
      { show: 'Mc_logoTotal_Linkcopynw', play: { 0: off, 1: free, 2: off } },
    ],
    frames: 4,
  },
  // A burst of sparks runs over the logo and back.
  Mc_logoTotal_Linkcopynw: {
    layers: [{ show: 'mcParticleInternal_linknw', motion: { 0: { x: -140, y: -3 }, 28: { x: 150, y: -9 }, 56: { x: -140, y: -3 } } }],
  },
  mcParticleInternal_linknw: {
    layers: [10, 55, 100, 145, 190, 235, 280, 325].map((turn, i) => spark(i % 2 ? 5 : 8, turn, i % 2 ? 34 : 24)),
  },
};
