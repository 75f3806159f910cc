// The form of a story: beats in which the player does something, and turns in which the story goes on by itself.
import type { Placement } from '../../engine/symbol';
import type { Cues } from '../../story/cues';
import type { Character } from './character';

/** What happens next. Its parts happen in the order in which they stand here. */
export interface Turn {
  /** Sounds that end, by their handles. */
  readonly hush?: readonly string[];
  readonly hide?: readonly string[];
  /** What is there at once, often in the place of what has just gone. */
  readonly place?: readonly string[];
  /** What pops up in the scene. */
  readonly reveal?: readonly string[];
  /** What somebody lays in its place, and where she held it until now. */
  readonly lay?: { readonly [part: string]: Placement };
  /** Characters who go on in another instance of theirs. */
  readonly enter?: { readonly [who: string]: readonly [place: string, label: string | number] };
  /** Characters and parts of the scene, and the label or frame that each is sent to. */
  readonly show?: { readonly [who: string]: string | number };
  /** Parts of the scene that play from a label or frame on. */
  readonly play?: { readonly [part: string]: string | number };
  /** By the handles that end them. */
  readonly sounds?: { readonly [handle: string]: readonly [sound: string, loop?: boolean, volume?: number] };
  /** Whoever the next beat belongs to wishes for it. A name leads on to another beat. */
  readonly ask?: true | string;
  /** What follows: at once, after that many ticks, or when those shown here have laughed. */
  readonly wait?: number | 'laugh';
  readonly next?: Next;
}

/** A turn, or what the moment decides. */
export type Next = Turn | (() => Turn | undefined);

/** One thing to press, one of several, or any place at all, though this one is meant. */
export type Place = string | readonly string[] | { readonly anywhere: string };

export interface Pick extends Turn {
  /** What is pressed. */
  readonly on?: Place;
  /** What is pressed and vanishes from its place. */
  readonly take?: string;
  /** What hangs on the pointer instead. */
  readonly carry: string;
  /** Where the hand points meanwhile. Without it, whoever gets it hops. */
  readonly point?: string;
  /** The hint code and thought under which the beat goes on, as its bubble stays. */
  readonly becomes?: string;
}

/** Several spots, each of which is done once, in any order. */
interface Spots {
  readonly of: readonly string[];
  /** Each single move of the pointer over a spot; tells whether the spot is done. */
  readonly rub?: (spot: string) => boolean;
  /** One press on a spot sets off an animation; what is carried comes back when it tells this cue. */
  readonly press?: (spot: string) => void;
  readonly until?: keyof Cues;
  readonly done?: (spot: string) => void;
}

/** A wish, and what the player does about it: tap something; take something and bring it somewhere; or do several spots. */
export interface Beat {
  /** The hint code, where it is not the beat's name. */
  readonly code?: string;
  /** What the bubble shows, where it is not the hint code's thought. */
  readonly thought?: string;
  /** Who wishes for it, if not the story's heroine. What the hand alone asks for has no bubble. */
  readonly by?: Character | 'hand';
  /** Where the hand points. Without it, what is to be pressed hops. */
  readonly point?: string;
  /** What hops, if that is only a part of what is pressed. */
  readonly invites?: string;
  readonly tap?: Place;
  readonly pick?: Pick;
  readonly drop?: Place;
  readonly spots?: Spots;
  /** What follows when it is done. The beat after it stands next in the table. */
  readonly next?: Next;
}

export type Beats = { readonly [name: string]: Beat };
/** What follows when an animation tells something. */
export type Told<Name extends keyof Cues = keyof Cues> = { readonly [cue in Name]: Next };

export interface Script {
  /** The heroine comes first. */
  readonly cast: { readonly [name: string]: Character };
  /** How long a laugh is enjoyed, in ticks. */
  readonly laugh: number;
  readonly prepare: Next;
  /** After a breath. */
  readonly start: Next;
  readonly beats: Beats;
  readonly cues: Partial<Told>;
}
