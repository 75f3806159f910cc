// The level scenes and their props.
import type { Symbols } from '../../engine/symbol';
import { balletRoom } from './ballet-room';
import { bathroom } from './bathroom';
import { bedroom } from './bedroom';
import { bursts } from './bursts';
import { hands } from './hands';
import { levels } from './levels';
import { showers } from './showers';

/**
 * Each entry maps symbol names to their forms. The modules stay apart here, so nothing at this
 * point catches a name used in two.
 */
export const scenes: readonly Symbols[] = [bathroom, showers, bedroom, balletRoom, hands, bursts, levels];
