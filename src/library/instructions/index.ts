// The page that introduces a level.
import type { Symbols } from '../../engine/symbol';

export const instructions: readonly Symbols[] = [];
