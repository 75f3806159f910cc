// Toes are tapped until three of them fall, friends help each other up, and all dance together. Then comes her pirouette.
import { endLevel } from '../beats';
import { SOBS } from '../cast';
import type { Beats, Told } from '../script';
import { applause } from '../sounds';
import { mia, teacher } from './cast';

/** Girls who do the same thing. */
const all = (label: string) => ({ tamsy: label, mia: label, laila: label, jasmine: label });

export const danceBeats: Beats = {
  t_teacher4: {
    by: teacher,
    tap: 'teacher1',
    next: { show: { teacher: 'hand_front', tamsy: 'look_teacher1', mia: 'look_teacher1' } },
  },
  h_baby5: { tap: 'baby2', next: { show: all('hand_front') } },
  h_baby6: { tap: 'baby2', next: { show: { ...all('tap_toe'), teacher: 'look_baby2' } } },

  // One after the other is helped up.
  h_baby7: {
    by: 'hand',
    point: 'pick_baby2',
    tap: 'baby2',
    next: { hush: ['sobbingSND'], show: { tamsy: 'sob' }, wait: 10, next: { ask: true } },
  },
  pick_laila3: {
    by: 'hand',
    point: 'pick_laila3',
    tap: 'laila3',
    next: { show: { laila: 'normal' }, wait: 10, next: { ask: true } },
  },
  pick_jas3: {
    by: 'hand',
    point: 'pick_jas3',
    tap: 'jas3',
    next: { show: { jasmine: 'normal', teacher: 'normal', mia: 'normal' }, ask: true },
  },

  // The teacher takes her by the hand.
  t_teacher5: {
    by: teacher,
    pick: { take: 'teacher1', carry: 'Dteacher', point: 'drop_teacher2' },
    drop: 'hitTeacher2',
    next: { enter: { teacher: ['teacher2', 'normal'] }, ask: true },
  },
  t_baby2: { by: teacher, tap: 'baby2', next: { hide: ['baby2'], show: { tamsy: 'normal', teacher: 'hold_hand' } } },
  t_teacher6: {
    by: teacher,
    pick: { take: 'teacher2', carry: 'Dteacher', point: 'drop_teacher1' },
    drop: 'hitTeacher1',
    next: { enter: { teacher: ['teacher1', 'normal'] }, ask: true },
  },
  mia_back: {
    code: 'm_mia2',
    thought: 'm_mia1',
    by: mia,
    pick: { take: 'mia3', carry: 'Dmia', point: 'drop_mia2' },
    drop: 'hitMia2',
    next: { enter: { mia: ['mia2', 'normal'] }, show: { tamsy: 'normal' }, ask: true },
  },

  h_baby8: { tap: 'baby2', next: { show: { ...all('dance2'), teacher: 'look_baby2' } } },
  h_baby9: {
    pick: { take: 'baby2', carry: 'Dbaby', point: 'drop_baby4', show: { Dbaby: 1 } },
    drop: 'hitBaby4',
    next: { enter: { tamsy: ['baby4', 'normal'] }, ask: true },
  },
  h_baby10: { tap: 'baby4', next: { show: { tamsy: 'pose1' } } },
};

export const danceCues = {
  handInFront: { show: { teacher: 'hand_in_front', tamsy: 'normal' }, ask: true },
  tookInFrontH: { show: { teacher: 'say_tap', tamsy: 'hand_in_front' } },
  saidTapToe: { show: { teacher: 'normal' }, ask: true },
  tapDoneH: {
    hush: ['SOUND_FALL', 'SOUND_FALL1'],
    show: { teacher: 'tense' },
    sounds: { sobbingSND: ['SobSound', true, SOBS] },
    wait: 10,
    next: { ask: true },
  },
  tapDoneM: { hide: ['mia2'], enter: { mia: ['mia3', 'tense'] } },
  tamsyHoldHand: {
    place: ['baby2'],
    show: { tamsy: 'laugh1', teacher: 'normal' },
    wait: 'laugh',
    next: { show: { tamsy: 'normal' }, ask: true },
  },
  dance2Done: { show: all('normal'), ask: true },

  // Applause, praise, and everybody laughs.
  spinDone: {
    show: { tamsy: 'laugh', mom: 'clap', mia: 'clap', jasmine: 'clap', laila: 'clap', teacher: 'clap' },
    sounds: applause,
    wait: 'laugh',
    next: {
      hush: ['SOUND_CLAP'],
      show: { ...all('normal'), mia: 'look_teacher1', mom: 'normal', teacher: 'dance_well' },
    },
  },
  danceWell: {
    show: { teacher: 'normal' },
    wait: 10,
    next: {
      show: { mom: 'laugh', teacher: 'laugh', ...all('laugh1'), tamsy: 'end_laugh' },
      wait: 'laugh',
      next: endLevel,
    },
  },
} satisfies Partial<Told>;
