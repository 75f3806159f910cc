// The page that introduces a level.
import type { Symbols } from '../../engine/symbol';
import { page } from './page';

export const instructions: readonly Symbols[] = [page];
