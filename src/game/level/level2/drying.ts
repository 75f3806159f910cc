// Out of the tub: she is dried and wrapped up, wraps up her doll, and gets a gift.
import { endLevel } from '../beats';
import { at } from '../scene';
import type { Beats, Told } from '../script';

/**
 * Leads from lifting her out of the tub to the end of the level, mostly by dropping things on her.
 * The towel is one thing with three states: 1 while the first is carried, 0 when it is back, 2
 * once the second is taken. `endLevel` is passed uncalled, so it waits for the last laugh.
 */
export const dryingBeats: Beats = {
  h_baby1: {
    pick: { on: 'hitbaby', carry: 'Dbaby', point: 'drop_baby2', show: { baby1: 'blank' } },
    drop: { anywhere: 'baby2' },
    next: { enter: { tamsy: ['baby2', 'normal'] }, ask: true },
  },
  h_Dtowel1: {
    invites: 'towel.right',
    pick: { on: 'towel', carry: 'Dtowel1', becomes: 'rub_towel1', show: { towel: 1 } },
    spots: {
      of: [1, 2, 3, 4, 5, 6].map((spot) => `baby2.b2.mc${spot}`),
      // Gets one path at a time, from `baby2.b2.mc1` to `baby2.b2.mc6`, and hides just that spot.
      rub: (spot) => {
        at(spot).visible = false;
        return true;
      },
    },
    next: { show: { towel: 0, tamsy: 'normal_dry' }, ask: true },
  },
  h_Drobe: { pick: { take: 'robe1', carry: 'Drobe' }, drop: 'hitBaby2', next: { show: { tamsy: 'normal_robe' }, ask: true } },
  h_Dtowel2: {
    invites: 'towel.left',
    pick: { on: 'towel', carry: 'Dtowel2', show: { towel: 2 } },
    drop: 'hitBaby2',
    next: { show: { tamsy: 'normal_towel2' }, ask: true },
  },
  h_Ddoll1: { pick: { take: 'doll1', carry: 'Ddoll' }, drop: 'hitBaby2', next: { show: { tamsy: 'Ddoll1' } } },
  h_baby2: { tap: 'baby2', next: { show: { tamsy: 'wrap_doll' } } },
  h_Dgift: {
    pick: { take: 'gift', carry: 'Dgift' },
    drop: 'hitBaby2',
    next: { show: { tamsy: 'normal_gift' }, wait: 30, next: { show: { tamsy: 'end_laugh' }, wait: 'laugh', next: endLevel } },
  },
};

/**
 * `h_Ddoll1` and `h_baby2` ask for nothing themselves, so the story goes on from them only through
 * these cues.
 */
export const dryingCues = {
  towel2Done: { show: { tamsy: 'normal_doll' }, ask: true },
  dollWrapped: { show: { tamsy: 'normal_doll1' }, ask: true },
} satisfies Partial<Told>;
