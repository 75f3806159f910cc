// The title, instruction, credits, level-up and win screens.
import type { Symbols } from '../../engine/symbol';
import { linkBarSymbols } from './link-bar';

export const screens: readonly Symbols[] = [linkBarSymbols];
