// She washes her hair and herself: foam grows under the finger, and the shower rinses it away.
import { state } from '../../../story/state';
import { at } from '../scene';
import type { Beat, Beats, Told, Turn } from '../script';

/** On her head: right, top and left. Each has a drop of shampoo, the lather that the drop leaves, and foam. */
const HEAD = ['right1', 'top1', 'left1'];
const lather = (spot: string) => `baby1.${spot}1`;
const hairFoam = (spot: string) => `baby1.${spot}F`;
/** Her cheeks and her chin. */
const FACE = ['foam1', 'foam2', 'foam3', 'foam4'].map((foam) => `baby1.${foam}`);
const TUMMY = ['foam5', 'foam6', 'foam7', 'foam8', 'foam9', 'foam10'].map((foam) => `baby1.${foam}`);

/** A little more foam with each move; tells whether the spot is full. */
function foams(spot: string): boolean {
  at(spot).visible = true;
  const growth = at(`${spot}.infoam`);
  if (growth.currentLabel === 'end1') return true;
  growth.gotoAndStop(growth.currentFrame + 1);
  return false;
}

/** The shower turns on, and washes the foam off these spots. */
const showerOn = (label: string, foam: readonly string[] = [], others: Turn = {}): Beat => ({
  point: 'headS',
  tap: 'hitHeadS',
  next: {
    ...others,
    show: { showerHead: 1, tamsy: label, ...Object.fromEntries(foam.map((spot) => [spot, 1])) },
    play: Object.fromEntries(foam.map((spot) => [`${spot}.out_foam`, 1])),
    sounds: { ShowerSND: ['ShowerSound', true] },
  },
});

const showerOff = (others: Turn = {}): Beat => ({
  point: 'headS',
  tap: 'hitHeadS',
  next: () => {
    state.loopCntH = 0;
    return { ...others, hush: ['ShowerSND'], show: { showerHead: 0, tamsy: 'normal_water' }, ask: true };
  },
});

/** She is soaped all over these spots; the foam then stands until the shower comes. */
const soaped = (label: string, becomes: string, of: readonly string[], next: Turn, point?: string): Beat => ({
  pick: { take: 'soap', carry: 'Dsoap', becomes, show: { tamsy: label }, ...(point && { point }) },
  spots: { of, rub: foams },
  next: { reveal: ['soap'], ...next, show: { ...next.show, ...Object.fromEntries(of.map((spot) => [spot, 1])) } },
});

export const washingBeats: Beats = {
  h_headS1: showerOn('head_shower'),
  h_headC1: showerOff({ hide: HEAD.flatMap((spot) => [`baby1.${spot}`, lather(spot), hairFoam(spot)]) }),
  h_Dshampoo: {
    pick: { take: 'shampoo', carry: 'Dshampoo', place: HEAD.map((spot) => `baby1.${spot}`), show: { tamsy: 'Dshampoo' } },
    spots: {
      of: HEAD.map((spot) => `hit${spot}`),
      press: (spot) => at(spot.replace('hit', 'baby1.')).gotoAndPlay(1),
      until: 'shampooDone',
      done: (spot) => {
        const drop = spot.replace('hit', '');
        at(`baby1.${drop}`).visible = false;
        at(lather(drop)).visible = true;
      },
    },
    next: { reveal: ['shampoo'], show: { tamsy: 'rub_anim' }, ask: true },
  },
  rub_shampoo: {
    spots: {
      of: HEAD.map((spot) => `hit${spot}1`),
      rub: (spot) => foams(hairFoam(spot.slice(3, -1))),
      done: (spot) => {
        at(spot.replace('hit', 'baby1.')).visible = false;
      },
    },
    next: { show: { tamsy: 'normal_water' }, ask: true },
  },
  h_headS2: showerOn('foam_shower1', HEAD.map(hairFoam)),
  h_headC2: showerOff(),
  h_Dsoap1: soaped('Dsoap1', 'rub_soap', FACE, { ask: true }),
  h_headS3: showerOn('water_soap', FACE),
  h_headC3: showerOff(),
  h_Dsoap2: soaped('Dsoap2', 'rub_soap1', TUMMY, { show: { tamsy: 'blow_bubble' } }, 'rub_stomach'),
  h_headS4: showerOn('water_soap', TUMMY, { hide: FACE }),
  h_headC4: showerOff(),
};

export const washingCues = {
  soapGone: { ask: true },
  bubbleDone: {
    show: { tamsy: 'laugh_bubble' },
    wait: 'laugh',
    next: { hide: HEAD.map(hairFoam), show: { tamsy: 'normal_water' }, ask: true },
  },
} satisfies Partial<Told>;
