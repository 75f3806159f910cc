// At the dressing table: jewellery and a comb for her, and a dress and a bow for the dog.
import type { Beats, Told } from '../script';
import { doorCloses, doorOpens } from '../sounds';

export const jewelBeats: Beats = {
  h_openJwell: {
    tap: 'box',
    next: { show: { box: 1, tamsy: 'laugh' }, wait: 'laugh', next: { show: { tamsy: 'normal' }, ask: true } },
  },
  h_Dnecklace: {
    point: 'pick_necklace',
    pick: { on: 'hitNecklace', hide: ['box.necklace'], carry: 'Dnecklace' },
    drop: 'baby3',
    next: { show: { tamsy: 'normal_necklace' }, ask: true },
  },
  h_DearRing: {
    point: 'pick_ring',
    pick: { on: 'hitEarRing', hide: ['box.earRing'], carry: 'DearRing' },
    drop: 'baby3',
    next: { show: { tamsy: 'normal_earRing' }, ask: true },
  },
  h_Dcomb: {
    point: 'pick_comb',
    pick: { on: 'hitComb', hide: ['box.comb'], carry: 'Dcomb', point: 'drop_comb' },
    drop: 'head',
    next: { show: { tamsy: 'Dcomb' } },
  },
  h_pickBox: {
    pick: { take: 'gift', carry: 'Dgift', point: 'drop_gift2', show: { Dgift: 1 } },
    drop: 'hitGift2',
    next: { reveal: ['gift2'], show: { gift2: 2 }, ask: true },
  },

  // The dog
  h_dog1: {
    pick: { take: 'dog2', carry: 'Ddog', point: 'drop_dog3' },
    drop: 'hitDog3',
    next: { place: ['dog3'], show: { dog3: 'normal' }, ask: true },
  },
  h_openC2: {
    point: 'openC',
    tap: 'cupboard',
    next: { hide: ['cupboard.dress'], show: { cupboard: 1 }, sounds: doorOpens, ask: true },
  },
  h_DdressB: {
    pick: { on: 'cupboard', hide: ['cupboard.dressB'], carry: 'DdressB', point: 'drop_dressB' },
    drop: 'dog3',
    next: { show: { cupboard: 0, dog3: 'dressB' }, sounds: doorCloses, ask: true },
  },
  h_DbowB: {
    pick: { take: 'bowB', carry: 'DbowB', point: 'drop_dressB' },
    drop: 'dog3',
    next: { show: { dog3: 'bowB' }, ask: true },
  },
};

export const jewelCues = {
  lookJBox: { show: { tamsy: 'normal' }, ask: true },

  // While she combs her hair the dog runs in, and wants to be pretty too.
  dog1Come: { place: ['dog1'], play: { 'dog1.d1': 2 } },
  dogCame: { hide: ['dog1'], place: ['dog2'], show: { dog2: 'bark' } },
  combDone: { reveal: ['box.comb'], show: { tamsy: 'u_also_want' } },
  uWantDress: { show: { dog2: 'jump', tamsy: 'look_dog2' }, wait: 60, next: { show: { tamsy: 'say_ok1' } } },
  saidOK: {
    hush: ['jumpSND'],
    show: { dog2: 'normal', tamsy: 'laugh1' },
    wait: 'laugh',
    next: { show: { tamsy: 'normal_comb' }, ask: true },
  },
} satisfies Partial<Told>;
