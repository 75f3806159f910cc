// The heroine.
import type { Symbols } from '../../engine/symbol';
import { answers } from './answers';
import { bodies } from './bodies';
import { body } from './body';
import { cheers } from './cheers';
import { eyeClips } from './eyes';
import { faceClips } from './face';
import { finds } from './finds';
import { frog } from './frog';
import { gifts } from './gifts';
import { letters } from './letters';
import { moods } from './moods';
import { props } from './props';
import { scare } from './scare';
import { searching } from './searching';
import { speech } from './speech';
import { splashes } from './splashes';
import { standing } from './standing';
import { tub, tubBodies } from './tub';
import { water } from './water';

const written: readonly Symbols[] = [
  answers,
  cheers,
  gifts,
  eyeClips,
  letters,
  faceClips,
  bodies,
  standing,
  tub,
  scare,
  frog,
  props,
  water,
  speech,
  splashes,
  searching,
  finds,
];

/** Until all her actions are written, she rests in their place. */
const unwritten = tubBodies.filter((name) => !written.some((symbols) => name in symbols));
const resting: Symbols = Object.fromEntries(unwritten.map((name) => [name, { layers: body('bodyBabynormalsitcap', moods.normal) }]));

export const tamsy: readonly Symbols[] = [...written, resting];
