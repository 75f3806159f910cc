// What the drawing sheets tell: where each picture lies around its joint, and the poses.
import art from 'virtual:art';
import type { Drawing, Placement, Rect } from '../engine/symbol';

export interface PosePlacement extends Placement {
  /** A picture or another pose. */
  show: string;
  /** The part clip that carries the picture. */
  clip?: string;
  frame?: number;
  name?: string;
  /** The outline that clips it. */
  mask?: string;
}

export type Pictures = { readonly [id: string]: Rect };
/** Pictures that are one plain rectangle. */
export type Veils = { readonly [id: string]: Drawing['shapes'][number] };
export type Poses = {
  readonly [id: string]: { readonly clip: string; readonly frame?: number; readonly placements: readonly PosePlacement[] };
};

export const { pictures, veils, poses, masks } = art;
