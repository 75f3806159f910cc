// The heroine.
import type { Symbols } from '../../engine/symbol';
import { answers } from './answers';
import { bodies } from './bodies';
import { cheers } from './cheers';
import { eyeClips } from './eyes';
import { faceClips } from './face';
import { finds } from './finds';
import { frog } from './frog';
import { gifts } from './gifts';
import { letters } from './letters';
import { props } from './props';
import { scare } from './scare';
import { searching } from './searching';
import { speech } from './speech';
import { splashes } from './splashes';
import { standing } from './standing';
import { tables } from './tables';
import { tub } from './tub';
import { water } from './water';

export const tamsy: readonly Symbols[] = [
  answers,
  cheers,
  gifts,
  eyeClips,
  letters,
  faceClips,
  tables,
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
