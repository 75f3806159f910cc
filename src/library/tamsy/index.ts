// The heroine.
import type { Symbols } from '../../engine/symbol';

export const tamsy: readonly Symbols[] = [];
