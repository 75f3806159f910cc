// The dog.
import type { Symbols } from '../../engine/symbol';
import { resting } from './dog';
import { runs } from './runs';
import { tops } from './tops';

export const dog: readonly Symbols[] = [resting, runs, tops];
