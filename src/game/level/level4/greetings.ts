// She meets the other girls: Jasmine falls, Mia shows what she can do, and Laila is late.
import type { Beats, Told } from '../script';
import { applause, doorCloses, doorOpens } from '../sounds';
import { SWING } from './arrival';
import { jasmine, laila, mia } from './cast';

export const greetingBeats: Beats = {
  j_jas1: { by: jasmine, tap: 'jas1', next: { show: { teacher: 'look_jas1', jasmine: 'dance1' } } },
  click_jas1: {
    by: 'hand',
    point: 'click_jas1',
    tap: 'jas1',
    next: { show: { jasmine: 'normal', mia: 'normal', tamsy: 'normal', teacher: 'normal' }, ask: true },
  },
  m_mia1: {
    by: mia,
    pick: { take: 'mia1', carry: 'Dmia', point: 'drop_mia2' },
    drop: 'hitMia2',
    next: { enter: { mia: ['mia2', 'normal'] }, ask: true },
  },
  j_jas2: {
    by: jasmine,
    pick: { take: 'jas1', carry: 'Djas', point: 'drop_jas2' },
    drop: 'hitJas2',
    next: { enter: { jasmine: ['jas2', 'normal'] }, ask: true },
  },
  m_mia2: {
    by: mia,
    tap: 'mia2',
    next: { show: { mia: 'dance1', teacher: 'look_mia2', jasmine: 'look_mia2', tamsy: 'normal', mom: 'look_baby2' } },
  },
  h_baby1: {
    pick: { take: 'baby3', carry: 'Dbaby', point: 'drop_baby2', show: { Dbaby: 1 } },
    drop: 'hitBaby2',
    next: {
      enter: { tamsy: ['baby2', 'normal'] },
      wait: 10,
      next: {
        place: ['laila1'],
        show: { door: 1, laila1: 'come_in' },
        sounds: doorOpens,
        wait: 10,
        next: { play: { 'laila1.l1': 1 } },
      },
    },
  },
  l_laila1: {
    by: laila,
    pick: { take: 'laila1', carry: 'Dlaila', point: 'drop_laila2' },
    drop: 'hitLaila2',
    next: {
      enter: { laila: ['laila2', 'look_teacher1'] },
      show: { teacher: 'follow_steps', tamsy: 'look_teacher1', mia: 'look_teacher1' },
    },
  },
};

export const greetingCues = {
  babyHi: { show: { mia: 'hi_baby', tamsy: 'look_mia1' } },
  miaHi: { show: { mia: 'normal', tamsy: 'normal' }, ask: true },
  jasFall1: {
    show: { jasmine: 'jas_fall', mia: 'laugh', tamsy: 'laugh' },
    wait: 30,
    next: { show: { tamsy: 'normal', mia: 'normal', teacher: 'scold_HM' } },
  },
  // They did not mean it, and are sorry.
  scoldHM: { show: { teacher: 'look_jas1', tamsy: 'tense', mia: 'tense' }, ask: true },
  miaDance1: {
    show: { mia: 'normal', teacher: 'clap', tamsy: 'clap', mom: 'clap', jasmine: 'clap' },
    sounds: applause,
  },
  tamsyWow: {
    hush: ['SOUND_CLAP'],
    show: { tamsy: 'normal', mom: 'look_baby2', jasmine: 'normal', mia: 'look_teacher1', teacher: 'well_done' },
  },
  wellDone: { show: { teacher: 'normal', tamsy: 'normal', mia: 'normal' }, ask: true },
  lailaCame: {
    enter: { laila: ['laila1', 'normal'] },
    show: { teacher: 'look_laila', door: 0 },
    wait: SWING,
    next: { sounds: doorCloses, wait: 10, next: { show: { laila: 'gud_mrngT' } } },
  },
  gudMrng: { show: { teacher: 'gud_mrng', laila: 'normal' } },
  gudMrngT: { show: { teacher: 'normal' }, ask: true },
  followMySteps: { show: { teacher: 'normal', tamsy: 'normal', mia: 'normal', laila: 'normal' }, ask: true },
} satisfies Partial<Told>;
