// The lesson: the teacher shows a step and Tamsy does it too, with drinks in between, until she dances with a ribbon.
import type { Beats, Told, Turn } from '../script';
import { tamsy, teacher } from './cast';

/** A bubble that is asked for now has grown by then. */
const BUBBLE = 28;

export const lessonBeats: Beats = {
  t_teacher1: {
    by: teacher,
    tap: 'teacher1',
    next: {
      show: {
        tamsy: 'look_teacher1',
        mia: 'look_teacher1',
        laila: 'look_teacher1',
        teacher: 'keep_hand_on_waist',
      },
    },
  },
  h_baby2: { tap: 'baby2', next: { show: { tamsy: 'keep_hands_on_waist' } } },
  t_teacher2: {
    by: teacher,
    tap: 'teacher1',
    next: {
      show: { teacher: 'tap_feet', tamsy: 'look_teacher11', laila: 'look_teacher1', mia: 'look_teacher1' },
    },
  },
  h_baby3: { tap: 'baby2', next: { show: { tamsy: 'tap_feet', teacher: 'look_baby2', jasmine: 'look_mia2' } } },

  // Drinks for everybody
  t_Ddrink: {
    by: teacher,
    point: 'drink1',
    pick: { take: 'drink', hide: ['drink1'], carry: 'Ddrink', point: 'baby2' },
    drop: 'baby2',
    next: { show: { mia: 'drink', tamsy: 'Ddrink' }, ask: true },
  },
  t_drink: {
    by: teacher,
    point: 'drink2',
    pick: { on: ['drink2', 'drink3'], hide: ['drink2', 'drink3'], carry: 'Ddrink', point: 'give_jas2' },
    drop: 'hitDrink',
    next: { show: { jasmine: 'drink', laila: 'drink' } },
  },

  // All of them stand up to dance.
  t_jasLaila: {
    by: teacher,
    pick: { on: ['jas2', 'laila2'], hide: ['jas2', 'laila2'], carry: 'Djas', point: 'drop_jasLaila', show: { Djas: 1 } },
    drop: 'hitLJas',
    next: {
      enter: { jasmine: ['jas3', 'watch'], laila: ['laila3', 'normal'] },
      show: { teacher: 'lets_dance1', tamsy: 'look_teacher1', mia: 'look_teacher1' },
    },
  },
  t_teacher3: {
    by: teacher,
    tap: 'teacher1',
    next: {
      show: { teacher: 'on_toe', tamsy: 'look_teacher1', mia: 'look_teacher1' },
      ask: true,
      wait: BUBBLE,
      next: { show: { tamsy: 'normal', mia: 'normal' } },
    },
  },
  h_baby4: {
    tap: 'baby2',
    next: { show: { tamsy: 'on_toe', mia: 'on_toe', laila: 'on_toe', jasmine: 'on_toe', teacher: 'look_baby2' } },
  },
  h_Dribbon: { pick: { take: 'ribbon', carry: 'Dribbon' }, drop: 'baby2', next: { show: { tamsy: 'Dribbon' } } },
};

const calmly: Turn['show'] = { tamsy: 'normal', mia: 'normal', jasmine: 'normal', laila: 'normal', teacher: 'normal' };

export const lessonCues = {
  keptHandWaistT: { show: { teacher: 'hand_on_waist', tamsy: 'normal', laila: 'normal', mia: 'normal' }, ask: true },
  keptHandWaistH: { show: { tamsy: 'hand_on_waist' }, ask: true },
  tapFeetT: { show: { teacher: 'normal', tamsy: 'hand_on_waist', laila: 'normal', mia: 'normal' }, ask: true },
  dntWantDance: { show: { teacher: 'grp_dance', tamsy: 'look_teacher1', mia: 'look_teacher1', laila: 'look_teacher1' } },
  grpDance: { show: { teacher: 'normal', tamsy: 'normal', mia: 'normal', laila: 'normal' }, ask: true },
  drinkDone: { place: ['drink', 'drink1'], show: { tamsy: 'normal', mia: 'normal' } },
  drinkDoneL: { place: ['drink2', 'drink3'], show: { laila: 'normal', jasmine: 'normal' }, ask: true },
  letsGrpDance: { show: { teacher: 'normal', tamsy: 'normal', mia: 'normal', jasmine: 'normal' }, ask: true },

  onToes: {
    wait: 25,
    next: {
      show: { teacher: 'normal', tamsy: 'laugh', mia: 'laugh', laila: 'laugh', jasmine: 'laugh' },
      wait: 'laugh',
      next: {
        show: calmly,
        wait: 10,
        next: () => {
          tamsy.show('look_ribbon');
          tamsy.think('think_ribbon');
        },
      },
    },
  },
  lookRibbon: () => {
    tamsy.closeBubble();
    return { show: { tamsy: 'ribbon_dance' } };
  },
  letMeShow: { show: { tamsy: 'normal' }, ask: true },
  ribbonDone: { hush: ['clap1SND'], reveal: ['ribbon'], show: { ...calmly, mom: 'look_baby2' }, ask: true },
} satisfies Partial<Told>;
