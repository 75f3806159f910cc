// Thrown water, with which mother and daughter splash each other.
import type { ByFrame, Layer, Stop } from '../engine/symbol';
import { towards } from './motion';

/** Drops that fly out of one point: the direction in degrees from straight to the right, how far, and how big. */
const DROPS = [
  [-66, 110, 0.8],
  [-58, 165, 1.1],
  [-50, 205, 0.8],
  [-42, 130, 1.4],
  [-36, 185, 1],
  [-30, 235, 0.9],
  [-24, 150, 1.5],
  [-18, 210, 1.1],
  [-12, 120, 1.2],
  [-6, 245, 0.9],
  [0, 175, 1.3],
  [8, 140, 0.9],
] as const;

export const drops = (frames: number, reach = 1): Layer[] =>
  DROPS.map(([degrees, far, size]): Layer => {
    const { x, y } = towards(degrees, far * reach);
    const half = Math.round(frames / 2);
    // The drop's tip trails behind it.
    const motion: ByFrame<Stop> = {
      0: { scaleX: size * 0.5, scaleY: size * 0.5, rotation: degrees, ease: 0.6 },
      [half]: { x: x * 0.75, y: y * 0.85, scaleX: size, scaleY: size, rotation: degrees + 10, ease: -0.4 },
      [frames - 1]: { x, y: y + 50, rotation: degrees + 55, alpha: 0 },
    };
    return { show: '_39', motion };
  });
