// The dog.
import type { Symbols } from '../../engine/symbol';
import { face } from './face';
import { playing } from './playing';
import { resting } from './resting';
import { runs } from './runs';
import { tops } from './tops';

/**
 * No clip name stands in two of these five tables, so none hides another.
 */
export const dog: readonly Symbols[] = [face, playing, resting, runs, tops];
