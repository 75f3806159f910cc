// The small part clips that characters, props and scenes share.
import type { Symbols } from '../../engine/symbol';
import { clips } from './clips';
import { holders } from './holders';

export const catalogue: readonly Symbols[] = [holders, clips];
