// Level 4: Tamsy's first ballet class.
import type { Level4Cues } from '../../../story/cues';
import type { Script, Told } from '../script';
import { arrival, arrivalBeats, arrivalCues } from './arrival';
import { jasmine, laila, mia, mom, tamsy, teacher } from './cast';
import { danceBeats, danceCues } from './dance';
import { greetingBeats, greetingCues } from './greetings';
import { lessonBeats, lessonCues } from './lesson';

const cues: Told<keyof Level4Cues> = { ...arrivalCues, ...greetingCues, ...lessonCues, ...danceCues };

export const level4: Script = {
  cast: { tamsy, mom, teacher, mia, jasmine, laila },
  laugh: 30,
  prepare: {
    hide: [
      'baby1',
      'baby2',
      'baby3',
      'baby4',
      'baby5',
      'mom1',
      'mom2',
      'mom3',
      'teacher2',
      'mia2',
      'mia3',
      'jas1',
      'jas2',
      'jas3',
      'laila1',
      'laila2',
      'laila3',
    ],
    enter: { teacher: ['teacher1', 'normal'], jasmine: ['jas4', 'normal'], mia: ['mia1', 'normal'] },
  },
  start: arrival,
  beats: { ...arrivalBeats, ...greetingBeats, ...lessonBeats, ...danceBeats },
  cues,
};
