// The mom. What her levels share stands here, each level in a folder of its own.
import type { Symbols } from '../../engine/symbol';
import { eyeClips } from './eyes';
import { level1 } from './level1';
import { level3 } from './level3';
import { level4 } from './level4';
import { partClips } from './parts';

export const mom: readonly Symbols[] = [eyeClips, partClips, ...level1, ...level3, ...level4];
