// The heroine. What her levels share stands here, each level in a folder of its own.
import type { Symbols } from '../../engine/symbol';
import { eyeClips } from './eyes';
import { faceClips } from './face';
import { frog } from './frog';
import { level1 } from './level1';
import { level2 } from './level2';
import { level3 } from './level3';
import { level4 } from './level4';
import { props } from './props';
import { speech } from './speech';
import { tables } from './tables';
import { water } from './water';

export const tamsy: readonly Symbols[] = [
  eyeClips,
  faceClips,
  tables,
  speech,
  frog,
  props,
  water,
  ...level1,
  ...level2,
  ...level3,
  ...level4,
];
