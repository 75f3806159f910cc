// The classmates Mia, Jasmine and Laila.
import type { Symbols } from '../../engine/symbol';
import { clapping } from './clap';

export const classmates: readonly Symbols[] = [clapping];
