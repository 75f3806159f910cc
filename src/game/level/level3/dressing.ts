// She puts her gift down, gets dressed, and finds a music box in the gift.
import { ease, tween } from '../../../engine/tween';
import { softenMusic } from '../../sound';
import { at, send } from '../scene';
import type { Beats, Told } from '../script';
import { doorCloses, doorOpens } from '../sounds';
import { tamsy } from './cast';

const thinks = (): undefined => {
  tamsy.show('think1');
  tamsy.think('think1');
};

/** Once her gift is taken, her doll hops from her arm to its towel beside the bed, and bounces there. */
const dollHopsHome = (): undefined => {
  const [doll, towel] = [at('Ddoll'), at('doll')];
  const { scaleX, scaleY } = doll;
  const { x, rotation } = towel;
  // It hangs by its hair.
  const y = towel.y - 26;
  Object.assign(doll, { visible: true, mouseEnabled: false, x: 322, y: 322, scaleX: 0.13, scaleY: 0.13 });
  tween(doll).to({ x, rotation }, 400, ease.sineOut);
  tween(doll)
    .to({ y: y - 30 }, 270, ease.quadInOut)
    .to({ y }, 400, ease.bounceOut)
    .call(() => {
      Object.assign(doll, { visible: false, x: -300, rotation: 0, scaleX, scaleY });
      send(towel, 1);
    });
};

/** Her place before the dressing table, and the table itself, which is all that her thought shows. */
export const AT_THE_TABLE = ['hitBaby2', 'dressingTable'];

export const dressingBeats: Beats = {
  h_Dgift: {
    pick: {
      on: 'baby1',
      carry: 'Dgift',
      point: 'drop_gift1',
      reveal: ['doll'],
      show: { tamsy: 'normal_robe', doll: 2 },
      next: dollHopsHome,
    },
    drop: 'hitGift1',
    next: { reveal: ['gift'], ask: true },
  },
  h_openC1: { point: 'openC', tap: 'cupboard', next: { show: { cupboard: 1 }, sounds: doorOpens, ask: true } },
  h_Ddress: {
    pick: { on: 'cupboard', hide: ['cupboard.dress'], carry: 'Ddress' },
    drop: 'baby1',
    next: {
      place: ['hanger'],
      show: { tamsy: 'normal', cupboard: 0 },
      sounds: doorCloses,
      wait: 5,
      next: { show: { tamsy: 'look_at_gift' } },
    },
  },
  h_baby1: {
    pick: { take: 'baby1', carry: 'Dbaby', point: 'drop_baby2' },
    drop: AT_THE_TABLE,
    next: { enter: { tamsy: ['baby2', 'normal'] }, ask: true },
  },

  // The music box
  h_openBox: { tap: 'gift', next: { show: { gift: 1 } } },
  h_startBox: {
    tap: 'gift',
    next: {
      show: { gift: 3 },
      sounds: { GiftSND: ['giftMusic', true] },
      next: () => {
        softenMusic(0.1);
        return { wait: 5, next: { show: { tamsy: 'clap' }, wait: 'laugh', next: thinks } };
      },
    },
  },
  h_Ddoll: {
    point: 'pick_doll',
    pick: { on: 'doll', carry: 'Ddoll', show: { doll: 2 } },
    drop: 'baby2',
    next: { show: { tamsy: 'Ddoll' } },
  },
  h_Ddoll1: {
    pick: { on: 'baby2', carry: 'Ddoll', point: 'drop_doll', show: { tamsy: 'normal' } },
    drop: 'hitDoll',
    next: { show: { doll: 1 }, wait: 5, next: { show: { tamsy: 'look_gift' } } },
  },
  h_stopBox: { tap: 'gift', next: { hush: ['GiftSND'], show: { gift: 2 }, ask: true, next: () => softenMusic(1) } },
  h_baby2: {
    pick: { take: 'baby2', carry: 'Dbaby', point: 'drop_baby3' },
    drop: 'hitBaby3',
    next: { enter: { tamsy: ['baby3', 'normal'] }, wait: 5, next: { show: { tamsy: 'look_jwellery_box' } } },
  },
};

export const dressingCues = {
  lookGiftDone: { show: { tamsy: 'normal' }, ask: true },
  giftOpened: { show: { gift: 2 }, ask: true },
  think1Done: () => {
    tamsy.closeBubble();
    return { show: { tamsy: 'laugh' }, wait: 'laugh', next: { show: { tamsy: 'normal' }, ask: true } };
  },
  dance1Done: { show: { tamsy: 'normal_doll' }, ask: true },
} satisfies Partial<Told>;
