// The hint bubbles and the thought pictures in them.
import type { Symbols } from '../../engine/symbol';

export const hints: readonly Symbols[] = [];
