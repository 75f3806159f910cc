// Music is put on, somebody knocks, and Tamsy comes in, hiding behind her mom.
import type { Beats, Next, Told } from '../script';
import { doorCloses, doorOpens } from '../sounds';
import { jasmine, mom, tamsy, teacher } from './cast';

/** How long the door swings until it is heard. */
export const SWING = 5;

export const arrival: Next = {
  play: { 'w1.car': 1 },
  sounds: { carSND: ['carSound'] },
  wait: 15,
  next: { show: { teacher: 'lets_start', mia: 'look_baby3' } },
};

export const arrivalBeats: Beats = {
  j_jas11: {
    by: jasmine,
    pick: { on: 'hitLJas', hide: ['jas4'], carry: 'Djas', point: 'drop_jas1', show: { Djas: 0 } },
    drop: 'hitJas1',
    next: { enter: { jasmine: ['jas1', 'normal'] }, ask: true },
  },
  t_Dremote: {
    by: teacher,
    pick: { take: 'remote', carry: 'Dremote' },
    drop: 'teacher1',
    next: { show: { teacher: 'Dremote' } },
  },
  t_openDoor: {
    by: teacher,
    point: 'open_door',
    tap: 'door',
    next: {
      hush: ['knockSND'],
      place: ['mom1', 'baby1'],
      show: { door: 1, mom1: 'come_in', baby1: 'come_in' },
      sounds: doorOpens,
      wait: 10,
      next: { play: { 'baby1.b1': 1, 'mom1.m1': 1 } },
    },
  },
  n_mom1: {
    by: mom,
    pick: { on: 'hitMom1', hide: ['mom1', 'baby1'], carry: 'Dmom', point: 'drop_mom2' },
    drop: 'hitMom2',
    next: {
      enter: { mom: ['mom2', 'look_teacher1'], tamsy: ['baby2', 'look_teacher1'] },
      show: { teacher: 'look_mom2' },
      wait: 10,
      next: { show: { teacher: 'hi_mom' } },
    },
  },
  t_baby1: {
    by: teacher,
    pick: { take: 'baby2', carry: 'Dbaby', point: 'drop_baby21', show: { Dbaby: 0 } },
    drop: 'hitBaby21',
    next: { show: { teacher: 'teacher_baby' }, wait: 10, next: { show: { teacher: 'dnt_wry' } } },
  },
  n_mom2: {
    by: mom,
    pick: { take: 'mom2', hide: ['baby2'], carry: 'Dmom', point: 'drop_mom3' },
    drop: 'hitMom3',
    next: {
      enter: { mom: ['mom3', 'look_baby2'], tamsy: ['baby3', 'normal'] },
      show: { teacher: 'look_mom2' },
      wait: 10,
      next: { show: { tamsy: 'hi_mia', mia: 'look_baby3', mom: 'look_baby3' } },
    },
  },
};

export const arrivalCues = {
  letsStart: { show: { teacher: 'normal', mia: 'normal' }, ask: 'j_jas11' },
  mp3Done: { lay: { remote: { x: 427, y: 221, scaleX: 0.23, scaleY: 0.15 } }, show: { teacher: 'normal', jasmine: 'pose1' } },
  bPoseJ1: {
    // Somebody is at the door: all look there.
    show: { jasmine: 'normal', teacher: 'look_laila', mia: 'look_baby3' },
    wait: 40,
    next: { show: { teacher: 'normal' }, ask: true },
  },
  momCameIn: () => {
    tamsy.enter('baby1', 'normal');
    // She would rather be called in soon.
    tamsy.expect();
    return { enter: { mom: ['mom1', 'normal'] }, show: { door: 0 }, ask: true, wait: SWING, next: { sounds: doorCloses } };
  },
  teacherSaidHi: { show: { teacher: 'look_mom2', mom: 'my_daughter' } },
  daughterH: { show: { teacher: 'cute1', mom: 'look_teacher1' } },
  beginDance: { show: { teacher: 'normal', tamsy: 'look_girls' } },
  behindMom: { ask: true },
  dntWry: { enter: { tamsy: ['baby2', 'normal'] }, show: { teacher: 'normal', mom: 'normal', mia: 'normal' }, ask: true },
} satisfies Partial<Told>;
