// Treasures in the water: a ball toy, her crown, a wind-up frog that scares her, and a toy that flies away.
import { state } from '../../../story/state';
import type { Beat, Beats, Told, Turn } from '../script';
import { applause } from '../sounds';
import { INTO_THE_TUB, splash } from './bath';
import { mom } from './cast';

/** She searches the water until she has it in her hand. */
const search = (find: string, turn: Turn): Beat => ({
  point: 'water1',
  tap: 'water1',
  next: () => {
    state.goTo = find;
    return turn;
  },
});
const bendsDown: Turn = { show: { tamsy: 'search_soap', mom: 'laugh' }, wait: 'laugh', next: { show: { mom: 'look_baby2' } } };
const crowned: Turn = { show: { tamsy: 'search_loop_crown' } };

export const treasureBeats: Beats = {
  h_water1: search('got_ballToy1', bendsDown),
  h_water2: search('got_crown', bendsDown),
  h_Dcrown: {
    point: 'crown',
    pick: { on: 'hitBaby2', carry: 'Dcrown', point: 'drop_crown', show: { tamsy: 'normal' } },
    drop: 'baby2',
    next: { show: { tamsy: 'look_up_crown' } },
  },
  h_water3: search('got_lizard', crowned),
  m_Dfrog: {
    by: mom,
    pick: { take: 'frog', carry: 'Dfrog', point: 'drop_frog' },
    drop: 'water1',
    next: {
      reveal: ['baby2.frog'],
      play: { 'baby2.frog': 0 },
      show: { mom: 'look_baby2', tamsy: 'laughA' },
      wait: 'laugh',
      next: { show: { tamsy: 'normal' }, ask: true },
    },
  },
  h_baby3: {
    pick: {
      on: 'hitBaby2',
      carry: 'Dbaby',
      point: 'drop_baby2',
      show: { Dbaby: 1 },
      hide: ['baby2.b1.b2', 'baby2.b1.b3'], // all of her, and her legs in the water
    },
    drop: INTO_THE_TUB,
    next: () => {
      splash();
      return { enter: { tamsy: ['baby2', 'normal_crown'] }, ask: true };
    },
  },
  h_water4: search('got_ballToy2', crowned),
};

export const treasureCues = {
  // The ball toy
  gotBallToy1: { show: { tamsy: 'normal_ballToy1', mom: 'yes_dear' } },
  yesDear: {
    lay: { ballToy11: { x: 367, y: 281, scaleX: 0.75, scaleY: 0.75 } },
    show: { tamsy: 'ok_ballToy1', mom: 'look_baby2' },
  },
  OKBallToy1: { show: { tamsy: 'laugh3' }, wait: 'laugh', next: { show: { tamsy: 'normal' }, ask: 'h_water2' } },

  // The crown
  gotCrown: { show: { tamsy: 'normal_crownH' }, ask: 'h_Dcrown' },
  lookCrownDone: { show: { tamsy: 'laugh_crown' }, wait: 'laugh', next: { show: { tamsy: 'normal_crown' }, ask: 'h_water3' } },

  // The wind-up frog: until she is lifted out, she kneels in the scene of the scare
  lizardScared: { show: { tamsy: 'tense', mom: 'dnt_scare' } },
  dntGetScared: { show: { tamsy: 'normal', mom: 'normal' }, ask: 'm_Dfrog' },

  // The flying toy
  startedBallToy2: {
    reveal: ['fly_doll'],
    play: { fly_doll: 12 },
    sounds: { SOUND_FLY1: ['FlySound', true], ...applause },
    show: { tamsy: 'laugh_crown1' },
    wait: 'laugh',
    next: {
      hush: ['SOUND_CLAP'],
      show: { tamsy: 'normal_crown' },
      wait: 15,
      next: { show: { tamsy: 'give_gift1', mom: 'look_baby2' } },
    },
  },
} satisfies Partial<Told>;
