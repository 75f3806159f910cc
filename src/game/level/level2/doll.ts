// She washes her doll, the dog looks in, and she lays crown and dress aside.
import type { Beats, Told } from '../script';

/**
 * Shared by both showers, so they start the same sound under the one name `ShowerSND`, which
 * `shower1Done` uses to hush it. `as const` keeps the pair a fixed tuple of name and flag. Around
 * it, the beats start animations and the cues bring back what was used and ask for the next wish.
 */
const sprays = { ShowerSND: ['ShowerSound', true] } as const;

export const dollBeats: Beats = {
  h_shower1: { point: 'handS', tap: 'hitHandS', next: { show: { handShower: 2, tamsy: 'hand_shower' }, sounds: sprays } },
  h_Dsoap: { pick: { take: 'soap', carry: 'Dsoap' }, drop: 'hitbaby', next: { show: { tamsy: 'Dsoap' } } },
  h_Dsponge: { pick: { take: 'sponge', carry: 'Dsponge' }, drop: 'hitbaby', next: { show: { tamsy: 'Dsponge' } } },
  h_shower2: { point: 'handS', tap: 'hitHandS', next: { show: { handShower: 2, tamsy: 'foam_shower' }, sounds: sprays } },
  h_Ddoll: {
    point: 'doll',
    pick: { on: 'doll', carry: 'Ddoll', point: 'drop_doll1', show: { tamsy: 'normal_crown' } },
    drop: 'hitDoll1',
    next: { place: ['dog1'], reveal: ['doll1'], show: { dog1: 'come_in' }, play: { 'dog1.d1': 1 }, sounds: { barkSND: ['dogBark'] } },
  },
  h_baby4: { tap: 'hitbaby', next: { show: { tamsy: 'pick_balloon' } } },
  h_Dcrown: {
    point: 'crown',
    pick: { on: 'crown', carry: 'Dcrown', point: 'drop_crown1', show: { tamsy: 'normal' } },
    drop: 'hitCrown1',
    next: { reveal: ['crown1'], ask: true },
  },
  h_Ddress: {
    point: 'dress',
    pick: { on: 'hitbaby', carry: 'Ddress', point: 'drop_dress', show: { tamsy: 'normal_nDress' } },
    drop: 'hitDress',
    next: { reveal: ['dress1'], ask: true },
  },
};

/**
 * Soap and sponge were taken away when picked up, so their cues reveal them again. The dog is two
 * things that swap places: `dog1` comes in and runs out, `dog2` stays and sleeps. Whoever shows
 * one must hide the other, or two dogs would be seen. Its waits add up: 30 awake and 20 asleep
 * make 50 before she calls.
 */
export const dollCues = {
  shower1Done: { hush: ['ShowerSND'], show: { handShower: 0, tamsy: 'normal_doll' }, ask: true },
  soap1Done: { reveal: ['soap'], show: { tamsy: 'normal_doll_foam' }, ask: true },
  sponge1Done: { reveal: ['sponge'], show: { tamsy: 'normal_doll_foam' }, ask: true },

  // The dog looks in, dozes off, is called, and runs from the bang of the balloon.
  dogCame: {
    hide: ['dog1'],
    place: ['dog2'],
    show: { dog2: 'normal' },
    wait: 30,
    next: { show: { dog2: 'sleep' }, wait: 20, next: { show: { tamsy: 'call_dog' } } },
  },
  callDog: { show: { tamsy: 'normal_crown' }, ask: true },
  burstBalloon: {
    hide: ['dog2'],
    place: ['dog1'],
    show: { tamsy: 'clap', dog1: 'go_out' },
    play: { 'dog1.d1_1': 1 },
    wait: 'laugh',
    next: { show: { tamsy: 'normal_crown' }, ask: true },
  },
} satisfies Partial<Told>;
