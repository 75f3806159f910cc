// The level scenes and their props.
import type { Symbols } from '../../engine/symbol';

export const scenes: readonly Symbols[] = [];
