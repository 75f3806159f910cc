// The mom.
import type { Symbols } from '../../engine/symbol';
import { exit } from './exit';
import { eyeClips } from './eyes';
import { gifts } from './gift';
import { level1 } from './level1';
import { moodClips } from './moods';
import { partClips } from './parts';
import { speech } from './speech';
import { standing } from './standing';
import { talks } from './talks';
import { water } from './water';

export const mom: readonly Symbols[] = [eyeClips, partClips, speech, moodClips, talks, water, gifts, exit, level1, standing];
