// The title, instruction, credits, level-up and win screens.
import type { Symbols } from '../../engine/symbol';
import { buttons } from './buttons';
import { heroine } from './heroine';
import { linkBarSymbols } from './link-bar';

export const screens: readonly Symbols[] = [buttons, linkBarSymbols, heroine];
