// The form of a symbol: a clip, a drawing or a lettering as plain data. Nothing here runs; Clip plays it.

/** Where a child stands: its point (regX, regY) lies at (x, y), scaled, turned and skewed in degrees. */
export interface Placement {
  x?: number;
  y?: number;
  scaleX?: number;
  scaleY?: number;
  rotation?: number;
  skewX?: number;
  skewY?: number;
  regX?: number;
  regY?: number;
  alpha?: number;
}

/** How a child that is a clip runs: by itself, frozen, in step with its parent, or not shown at all. */
export type Play =
  | { readonly mode: 'free' }
  | { readonly mode: 'off' }
  | { readonly mode: 'single'; readonly frame: number }
  | { readonly mode: 'synched'; readonly frame: number; readonly loop: boolean };

/** Plays by itself from frame 0 each time it comes on display. */
export const free: Play = { mode: 'free' };
/** Not on display. */
export const off: Play = { mode: 'off' };
/** Frozen on a frame. */
export const single = (frame: number): Play => ({ mode: 'single', frame });
/** In step with the parent: shows `frame` on the parent's frame that says so, then one further for each, round and round. */
export const synched = (frame: number): Play => ({ mode: 'synched', frame, loop: true });
/** In step with the parent, and holds its last frame. */
export const once = (frame: number): Play => ({ mode: 'synched', frame, loop: false });

/** Values by the frame from which they hold. */
export type ByFrame<T> = { readonly [frame: number]: T };

/**
 * How a child glides from one stop to the next: from -1 (slow start) over 0 (evenly) to 1 (fast start); `soft` sets out and
 * arrives slowly, but keeps its speed through stops that it only passes; `hold` stays and jumps.
 */
export type Ease = number | 'soft' | 'hold';

/** A stop of a motion. What it leaves out is as at the stop before. */
export interface Stop extends Placement {
  ease?: Ease;
  /** Glide along curves instead of straight: x0, y0, then a control point and an end point for each curve. */
  along?: readonly number[];
}

/**
 * Carries children along as one. Its stops tell how far it is from its rest, about the pivot (x, y): a shift, a turn, a stretch,
 * a factor for the opacity. What a stop leaves out is at rest there, and the way is soft.
 */
export interface Body {
  readonly x: number;
  readonly y: number;
  readonly motion: ByFrame<Stop>;
  /** What carries this one along in turn. */
  readonly outer?: Body;
  readonly joint?: string;
  /** Runs round and round in its own time, however short the clip is. */
  readonly isFree?: true;
}

/** An outline as an SVG path, at a place of its own where it moves. */
export type Outline = string | { readonly path: string; readonly x?: number; readonly y?: number };

export type Rect = readonly [x: number, y: number, width: number, height: number];

export type Filter =
  | { readonly multiply: readonly [number, number, number, number]; readonly add?: readonly [number, number, number, number] }
  | { readonly brightness: number; readonly contrast: number; readonly saturation: number; readonly hue: number };

export interface Shadow {
  readonly color: string;
  readonly x: number;
  readonly y: number;
  readonly blur: number;
}

/** One child of a clip over all the clip's frames. */
export interface Layer extends Placement {
  /** The symbol by its name, or a form of this clip alone. */
  show: string | SymbolForm;
  /** The name by which code asks for the child. */
  name?: string;
  /** Default: plays by itself on all frames. */
  play?: Play | ByFrame<Play>;
  motion?: ByFrame<Stop>;
  /** Of the stops that have none of their own; default 0. */
  ease?: Ease;
  body?: Body;
  /** Shows one of several clips of the same figure: the next one takes over its joints as they are, and travels on from there. */
  isFigure?: true;
  /** The name that a joint has in all clips of a figure. */
  joint?: string;
  /** Clips the child, in this clip's coordinates; null clips nothing. */
  mask?: Outline | ByFrame<Outline | null>;
  /** Applied once; the picture that `cache` covers is drawn from then on. */
  filters?: readonly Filter[];
  cache?: Rect;
  shadow?: Shadow;
  /** Frames 0 to 2 are its faces at rest, under the pointer and pressed; it reacts where frame 3 has content. */
  button?: boolean;
}

export type Script = (clip: import('./clip').Clip) => void;

export interface ClipForm {
  /** Back to front: a later layer covers the earlier ones. */
  readonly layers: readonly Layer[];
  /** Default: until the last child has gone or come to rest, and as far as the labels and scripts reach. */
  readonly frames?: number;
  readonly labels?: { readonly [label: string]: number };
  readonly scripts?: ByFrame<Script>;
  /** x, y, width and height of the whole drawing. */
  readonly bounds?: Rect;
}

export type Paint =
  | string
  | {
      /** From a point to a point, or from a circle (x, y, radius) to a circle. */
      readonly linear?: readonly [number, number, number, number];
      readonly radial?: readonly [number, number, number, number, number, number];
      readonly stops: readonly (readonly [at: number, color: string])[];
    };

/** A vector drawing: outlines as SVG paths, back to front. */
export interface Drawing {
  readonly shapes: readonly {
    readonly path: string;
    readonly fill?: Paint;
    readonly stroke?: Paint;
    readonly width?: number;
    /** Of fill and stroke; default 1. */
    readonly opacity?: number;
  }[];
}

/** A word or line in the game's font. */
export interface Lettering {
  readonly text: string;
  readonly size: number;
  readonly color: Paint;
  readonly weight?: number;
  readonly outline?: { readonly color: string; readonly width: number };
  readonly align?: 'left' | 'center' | 'right';
  /** Radius of the circle over whose top the line runs; default straight. */
  readonly arc?: number;
}

/** An image of the manifest around its joint, in clip units. */
export interface PictureForm {
  readonly picture: string;
  readonly bounds: Rect;
}

export type SymbolForm = ClipForm | PictureForm | Drawing | Lettering;
export type Symbols = { readonly [name: string]: SymbolForm };

/** A rectangle as a path. */
export const rect = (x: number, y: number, width: number, height: number): string => `M${x} ${y}h${width}v${height}h${-width}z`;

/** A circle around the origin as a path. */
export const disc = (radius: number): string =>
  `M${-radius} 0a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

/** An area that is not seen, but found by a tap. */
export const hitArea = (x: number, y: number, width: number, height: number): Drawing => ({
  shapes: [{ path: rect(x, y, width, height), fill: '#fff', opacity: 0.008 }],
});
