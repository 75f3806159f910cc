// The mom. What her levels share stands here, each level in a folder of its own.
import type { Symbols } from '../../engine/symbol';
import { eyeClips } from './eyes';
import { level1 } from './level1';
import { partClips } from './parts';
import { standing } from './standing';

export const mom: readonly Symbols[] = [eyeClips, partClips, standing, ...level1];
