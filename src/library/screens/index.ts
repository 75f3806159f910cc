// The title, instruction, credits, level-up and win screens, and the page before each level.
import type { Symbols } from '../../engine/symbol';
import { buttons } from './buttons';
import { heroine } from './heroine';
import { introduction } from './introduction';
import { levelUp } from './level-up';
import { linkBarSymbols } from './link-bar';
import { pages } from './pages';
import { sparkle } from './sparkle';
import { titleScreen } from './title';
import { win } from './win';

export const screens: readonly Symbols[] = [buttons, linkBarSymbols, sparkle, heroine, titleScreen, pages, introduction, levelUp, win];
