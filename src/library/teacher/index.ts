// The ballet teacher.
import type { Symbols } from '../../engine/symbol';
import { eyeClips } from './eyes';
import { lesson } from './lesson';
import { moods } from './moods';
import { parts } from './parts';
import { tops } from './states';
import { talks } from './talks';
import { together } from './together';

/**
 * The tables refer to each other by clip name: tops shows clips of moods, lesson and talks, which
 * need parts and eyeClips.
 */
export const teacher: readonly Symbols[] = [parts, eyeClips, moods, lesson, talks, together, tops];
