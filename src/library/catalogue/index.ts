// The small part clips that characters, props and scenes share.
import type { Symbols } from '../../engine/symbol';

export const catalogue: readonly Symbols[] = [];
