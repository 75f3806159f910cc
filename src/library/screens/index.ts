// The title, instruction, credits, level-up and win screens.
import type { Symbols } from '../../engine/symbol';

export const screens: readonly Symbols[] = [];
