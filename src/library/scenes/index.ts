// The level scenes and their props.
import type { Symbols } from '../../engine/symbol';
import { bathroom } from './bathroom';
import { bursts } from './bursts';
import { hands } from './hands';
import { levels } from './levels';
import { showers } from './showers';

export const scenes: readonly Symbols[] = [bathroom, showers, hands, bursts, levels];
