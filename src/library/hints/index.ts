// The hint bubbles and the thought pictures in them.
import type { Symbols } from '../../engine/symbol';
import { level1 } from './level1';
import { level2 } from './level2';
import { level3 } from './level3';
import { level4 } from './level4';

export const hints: readonly Symbols[] = [level1, level2, level3, level4];
