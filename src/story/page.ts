// The state of the page that its window, the story and the promotion share.
import type { Clip } from '../engine/clip';
import { images } from '../engine/images';
import type { Stage } from '../engine/stage';
import { game } from './files';

/** Tests and tools do without the game's page. */
const element = <T extends HTMLElement>(id: string): T => globalThis.document?.getElementById(id) as T;

export const page = {
  game,
  gameName: game.name,
  /** The loaded images by their manifest id. */
  images,

  container: element('container'),
  animation_container: element('animation_container'),
  canvas: element<HTMLCanvasElement>('canvas'),
  dom_overlay_container: element('dom_overlay_container'),
  preloader_tamsy: element('preloader_tamsy'),
  progress_div: element('progress_div'),
  progress_count: element('progress_count'),
  splash_screen: element('splash-screen'),
  blackpatch: element('blackpatch'),
  tap: element('tap'),
  portraitHint: element('portraitHint'),

  /** There as soon as loading is done. */
  stage: undefined as Stage | undefined,
  /** The level played or prepared, 1 to 4; 5 on the win screen. */
  currentLevel: 1,
  maxLevel: 4,
  /** The screen or level that carries the link bar. */
  currentScreen: undefined as Clip | undefined,
  /** The sound switch. */
  isSound: true,
  /** A level stands still behind the pause patch. */
  Paused: false,
  /** Page and app are in the foreground. */
  active: true,
  /** Loading is done and the stage exists. */
  gameStarted: false,
  isAdPlaying: false,
  /** 1 while the page stands upright. */
  lockGame: undefined as 1 | undefined,
  gameMode: undefined as 'portrait' | 'landscape' | undefined,
  isMobile: undefined as boolean | undefined,
  detectDevice: 'windows' as 'windows' | 'Android' | 'IOS',
  fullScreenMode: false,
  /** Links are allowed. */
  showLink: true,
};
