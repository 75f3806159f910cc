// The dog.
import type { Symbols } from '../../engine/symbol';
import { resting } from './dog';

export const dog: readonly Symbols[] = [resting];
