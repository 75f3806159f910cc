// The heroine.
import type { Symbols } from '../../engine/symbol';
import { bodies } from './bodies';
import { eyeClips } from './eyes';
import { faceClips } from './face';

export const tamsy: readonly Symbols[] = [eyeClips, faceClips, bodies];
