// The classmates Mia, Jasmine and Laila.
import type { Symbols } from '../../engine/symbol';
import { drinking } from './drinks';
import { eyeClips } from './eyes';
import { greetings } from './greetings';
import { group } from './group';
import { joys } from './joys';
import { lesson } from './lesson';
import { moods } from './moods';
import { parts } from './parts';
import { solos } from './solos';
import { tops } from './states';

/**
 * Each entry is a table of clips under their names. The tables refer to one another by those
 * strings, as `tops` does when it shows `J_clapp` from `joys`.
 */
export const classmates: readonly Symbols[] = [parts, eyeClips, moods, lesson, joys, drinking, solos, group, greetings, tops];
