// Level 1: the mom at the tub.
import type { Symbols } from '../../../engine/symbol';
import { exit } from './exit';
import { gifts } from './gift';
import { moodClips } from './moods';
import { seat } from './seat';
import { speech } from './speech';
import { talks } from './talks';
import { water } from './water';

/**
 * The mom's own list spreads these groups, and the library defines them one by one; a new group
 * must be added here.
 */
export const level1: readonly Symbols[] = [exit, gifts, moodClips, seat, speech, talks, water];
