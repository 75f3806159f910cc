// Level 1: all that she does in the tub and beside it.
import type { Symbols } from '../../../engine/symbol';
import { answers } from './answers';
import { bodies } from './bodies';
import { cheers } from './cheers';
import { finds } from './finds';
import { gifts } from './gifts';
import { letters } from './letters';
import { scare } from './scare';
import { searching } from './searching';
import { splashes } from './splashes';
import { standing } from './standing';
import { tub } from './tub';

/**
 * The symbol tables of the level, one from each file beside this one that is imported above. A new
 * file needs both its import and a place here, or its symbols stay out of this list.
 */
export const level1: readonly Symbols[] = [answers, bodies, cheers, finds, gifts, letters, scare, searching, splashes, standing, tub];
