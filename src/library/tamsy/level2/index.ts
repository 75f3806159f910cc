// Level 2: all that she does in her second bath and after it.
import type { Symbols } from '../../../engine/symbol';
import { bodies } from './bodies';
import { bubbles } from './bubbles';
import { dollClips } from './doll';
import { drips } from './drips';
import { foam } from './foam';
import { shampoo } from './shampoo';
import { shower } from './shower';
import { standing } from './standing';
import { tub } from './tub';
import { visits } from './visits';
import { washing } from './washing';

export const level2: readonly Symbols[] = [bodies, bubbles, dollClips, drips, foam, shampoo, shower, standing, tub, visits, washing];
