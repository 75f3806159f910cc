// Level 3: the mom brings a sandwich and a bow, praises her daughter and takes a photo.
import type { Symbols } from '../../../engine/symbol';
import { idles } from './idles';
import { praise } from './praise';
import { top } from './top';
import { visit } from './visit';

export const level3: readonly Symbols[] = [idles, praise, top, visit];
