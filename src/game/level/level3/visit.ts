// Mom brings a sandwich and a bow; in her new shoes Tamsy poses for a photo.
import { endLevel } from '../beats';
import type { Beats, Told } from '../script';
import { mom } from './cast';
import { AT_THE_TABLE } from './dressing';

export const visitBeats: Beats = {
  m_mom1: {
    by: mom,
    pick: { take: 'mom1', carry: 'Dmom', point: 'drop_mom2' },
    drop: 'hitMom2',
    next: { enter: { mom: ['mom2', 'normal_sandwich'] }, ask: true },
  },
  m_sand: {
    by: mom,
    pick: { on: 'hitSandwich', carry: 'Dsandwich', point: 'drop_sand1', show: { mom: 'normal_bow' } },
    drop: 'hitSandwich1',
    next: { reveal: ['sandwich1'], show: { tamsy: 'wow_mom' } },
  },
  h_Dbow: {
    point: 'pick_bow',
    pick: { on: 'hitSandwich', carry: 'Dbow', point: 'drop_bow', show: { mom: 'normal' } },
    drop: 'head',
    next: { show: { tamsy: 'normal_bow', mom: 'look_baby' }, ask: true },
  },
  h_Dsandwich1: {
    pick: { on: 'sandwich1', carry: 'Dsandwich1', show: { sandwich1: 1 } },
    drop: 'baby3',
    next: { show: { tamsy: 'sandwich' } },
  },
  h_baby4: {
    pick: { take: 'baby3', carry: 'Dbaby', point: 'drop_baby2', show: { Dbaby: 1 } },
    drop: AT_THE_TABLE,
    next: { enter: { tamsy: ['baby2', 'normal_bow'] }, ask: true },
  },
  h_Dsocks: {
    point: 'socks',
    pick: { take: 'socks', carry: 'Dsocks', point: 'drop_leg' },
    drop: 'baby2',
    next: { show: { tamsy: 'normal_socks' }, ask: true },
  },
  h_Dshoe: { pick: { take: 'shoe', carry: 'Dshoe', point: 'drop_leg' }, drop: 'baby2', next: { show: { tamsy: 'Dshoe' } } },

  // The photo
  m_Dcamera: {
    by: mom,
    point: 'camera',
    pick: { take: 'camera', carry: 'Dcamera' },
    drop: 'mom2',
    next: { show: { mom: 'normal_camera' }, ask: true },
  },
  h_Ddoll2: {
    point: 'pick_doll',
    pick: { on: 'doll', carry: 'Ddoll', show: { doll: 2 } },
    drop: 'baby2',
    next: { show: { tamsy: 'normal_doll1' }, ask: true },
  },
  m_mom2: { by: mom, tap: 'mom2', next: { show: { tamsy: 'pose', mom: 'click_pic' } } },
};

export const visitCues = {
  momCameIn: { show: { tamsy: 'look_dog2', mom: 'normal_sandwich' }, ask: true },
  wowMom: { show: { tamsy: 'look_dog2', mom: 'show_bow' } },
  showBowDone: { show: { tamsy: 'clap', mom: 'normal_bow' }, wait: 'laugh', next: { show: { tamsy: 'normal_comb' }, ask: true } },
  sandwichDone: { show: { sandwich1: 2, tamsy: 'normal_bow' }, ask: true },
  shoeDone: { show: { tamsy: 'normal_shoe', mom: 'beautiful' } },
  lookingBeautiful: { show: { tamsy: 'ok_mom', mom: 'normal' } },
  okMom: { show: { tamsy: 'clap_shoe' }, wait: 'laugh', next: { show: { tamsy: 'normal_shoe' }, ask: true } },
  picTook: {
    show: { tamsy: 'normal_doll1', mom: 'normal_camera' },
    wait: 15,
    next: {
      lay: { camera: { x: 217, y: 329, scaleX: 0.62, scaleY: 0.62 } },
      show: { tamsy: 'end_laugh', mom: 'laugh' },
      wait: 'laugh',
      next: endLevel,
    },
  },
} satisfies Partial<Told>;
