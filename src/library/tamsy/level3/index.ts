// Level 3: all that she does in her room, from her robe to the photo in her new shoes.
import type { Symbols } from '../../../engine/symbol';
import { paintedHands } from '../wear';
import { admiring } from './admiring';
import { bodies } from './bodies';
import { music } from './music';
import { nails } from './nails';
import { photo } from './photo';
import { standing } from './standing';
import { table } from './table';
import { tableActs } from './table-acts';
import { tableTalk } from './table-talk';

export const level3: readonly Symbols[] = [paintedHands, admiring, bodies, music, photo, standing, table, tableActs, tableTalk, nails];
