// The mom.
import type { Symbols } from '../../engine/symbol';

export const mom: readonly Symbols[] = [];
