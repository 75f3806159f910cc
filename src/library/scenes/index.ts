// The level scenes and their props.
import type { Symbols } from '../../engine/symbol';
import { bathroom } from './bathroom';
import { hands } from './hands';
import { levels } from './levels';

export const scenes: readonly Symbols[] = [bathroom, hands, levels];
