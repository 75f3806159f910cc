// Level 4: the mom at the ballet class.
import type { Symbols } from '../../../engine/symbol';
import { ballet } from './class';
import { tops } from './top';

export const level4: readonly Symbols[] = [ballet, tops];
