// Level 4: her first ballet class.
import type { Symbols } from '../../../engine/symbol';
import { arrival } from './arrival';
import { besideMom } from './beside-mom';
import { group } from './group';
import { lesson } from './lesson';
import { pirouettes } from './pirouette';
import { ribbonDance } from './ribbon';
import { speech } from './speech';
import { tops } from './tops';
import { turnedEyes, turnedParts } from './turned';

/**
 * Gathers the level's tables of clips into one read-only list, so a table exported by a sibling
 * file reaches users of this list only once it is added here.
 */
export const level4: readonly Symbols[] = [
  arrival,
  besideMom,
  lesson,
  group,
  ribbonDance,
  speech,
  pirouettes,
  tops,
  turnedEyes,
  turnedParts,
];
