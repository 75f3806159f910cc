// A gift with a doll in it, a second gift for later, and the mom's farewell.
import { endLevel } from '../beats';
import type { Beats, Told } from '../script';
import { doorOpens } from '../sounds';
import { mom, tamsy } from './cast';
import { nextLetter } from './letters';

/**
 * Carries the story from the first gift to the end of the level, with the letters in between.
 * Beats answer the player's hand and start an animation or a wait; the cues below pick up from
 * there and name the beat to ask for. Dropping the doll hands over to `nextLetter`, and `niceBaby`
 * takes the story up again with the second gift. `hitDoll1` serves three times: to grasp `gift1`,
 * to drop the doll, and to grasp `doll1` at the end.
 */
export const giftBeats: Beats = {
  m_Dgift1: {
    by: mom,
    pick: { on: 'hitDoll1', hide: ['gift1'], carry: 'Dgift1', point: 'give_baby2' },
    drop: 'hitBaby2',
    next: { show: { mom: 'look_baby2', tamsy: 'open_gift' } },
  },
  h_Ddoll: {
    point: 'doll',
    pick: { on: 'hitBaby2', carry: 'Ddoll', point: 'drop_doll1', show: { tamsy: 'normal_crown' } },
    drop: 'hitDoll1',
    next: { reveal: ['doll1'], next: nextLetter },
  },
  m_Dgift2: {
    by: mom,
    pick: { take: 'gift2', carry: 'Dgift2', point: 'give_mom1' },
    drop: 'mom1',
    next: { show: { tamsy: 'look_mom_crown', mom: 'normal_gift2' } },
  },
  m_openDoor: {
    by: mom,
    point: 'openDoor',
    tap: 'door',
    next: { show: { door: 1 }, sounds: doorOpens, ask: true },
  },
  m_mom1: {
    by: mom,
    pick: { take: 'mom1', carry: 'Dmom', point: 'drop_mom2' },
    drop: 'hitMom2',
    next: { enter: { mom: ['mom2', 0] }, wait: 10, next: { play: { 'mom2.m1': 2 }, sounds: { AppearSND: ['appearSound'] } } },
  },
  h_Ddoll1: {
    pick: { on: 'hitDoll1', hide: ['doll1'], carry: 'Ddoll', point: 'give_baby2' },
    drop: 'hitBaby2',
    next: { show: { tamsy: 'normal_doll' }, wait: 15, next: { show: { tamsy: 'end_laugh' }, wait: 'laugh', next: endLevel } },
  },
};

/**
 * Mostly plain turns. Where a turn has `wait`, its inner `next` holds what must not show yet.
 */
export const giftCues = {
  // The doll in the gift
  giveMeGift1: { show: { tamsy: 'normal_crown', mom: 'normal' }, ask: 'm_Dgift1' },
  // A function, because the thought bubble is opened by a call on `tamsy`. It returns no turn, so
  // the story rests until `think1Done`.
  gift1Opened: () => {
    tamsy.show('think1');
    tamsy.think('think1');
  },
  // Closes the bubble before the laugh starts, then returns the rest as a turn: laugh,
  // `normal_doll`, a wait of 10, and only then the look at her mom.
  think1Done: () => {
    tamsy.closeBubble();
    return {
      show: { tamsy: 'laugh_doll' },
      wait: 'laugh',
      next: { show: { tamsy: 'normal_doll' }, wait: 10, next: { show: { tamsy: 'look_mom_doll', mom: 'one_gift' } } },
    };
  },
  shallVPlay: { show: { tamsy: 'look_wall', mom: 'look_baby2' } },
  lookAtWall: { show: { tamsy: 'yes_doll' } },
  saidOK: { hush: ['yesSND'], show: { tamsy: 'normal_doll' }, ask: 'h_Ddoll' },

  // The second gift and the farewell
  niceBaby: { show: { tamsy: 'normal_crown', mom: 'normal' }, ask: 'm_Dgift2' },
  hereUrGift2: { lay: { gift3: { x: 556, y: 334, scaleX: 0.72, scaleY: 0.72 } }, show: { mom: 'i_wl_b_back' } },
  iWlBBack: { show: { tamsy: 'ok_crown', mom: 'look_baby2' } },
  saidOKCrown: { hush: ['SOUND_OK'], show: { tamsy: 'normal_crown', mom: 'normal' }, ask: 'm_openDoor' },
  momGone: { hush: ['AppearSND'], hide: ['mom2'], show: { tamsy: 'normal_crown' }, wait: 10, next: { show: { tamsy: 'think_crown' } } },
  thinkCDone: { show: { tamsy: 'normal_crown' }, ask: 'h_Ddoll1' },
} satisfies Partial<Told>;
