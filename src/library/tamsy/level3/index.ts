// Level 3: all that she does in her room, from her robe to the photo in her new shoes.
import type { Symbols } from '../../../engine/symbol';

export const level3: readonly Symbols[] = [];
