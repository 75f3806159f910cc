// Her hands in close-up: ten nails get a pink coat, and then a black pattern.
import type { Clip } from '../../../engine/clip';
import { state } from '../../../story/state';
import { at, send } from '../scene';
import type { Beat, Beats, Told, Turn } from '../script';

const NAILS = ['cuttingAnim2.rnail', 'cuttingAnim1.lnail'].flatMap((nail) => [1, 2, 3, 4, 5].map((i) => `baby31.b3.${nail}${i}`));

/** Comes close to her hands, or leaves them again. */
const zoom = (label: 'go1' | 'go2') => (): undefined => {
  state.currentStep!.gotoAndPlay(label);
};

/** The brush leans towards the other hand: on each hand, the next nail to be painted lies further out. */
const lean = (brush: Clip, nail: string): void => {
  brush.rotation = Math.abs(brush.rotation) * (nail.includes('rnail') ? -1 : 1);
};

/** The brush is dipped once and then paints nail after nail. */
const paint = (colour: 'pink' | 'black', next: Turn): Beat => {
  const brush = `D${colour}`;
  return {
    by: 'hand',
    point: `pick_${colour}`,
    pick: { on: colour, carry: brush, show: { [colour]: 1 } },
    spots: {
      of: NAILS,
      press: (nail) => send(at(nail), brush),
      until: `${colour}Done`,
      done: (nail) => {
        send(at(nail), `${colour}1`);
        lean(at(brush), nail);
      },
    },
    next: { show: { [colour]: 0 }, ...next },
  };
};

export const nailBeats: Beats = {
  h_baby3: {
    tap: 'baby3',
    next: { place: ['baby31', 'pink', 'black'], show: { baby31: 'show_nails' }, next: zoom('go1') },
  },
  h_Dpink: paint('pink', { wait: 15, next: { ask: true } }),
  h_Dblack: paint('black', { wait: 25, next: zoom('go2') }),
};

export const nailCues = {
  zoomIn: { hide: ['nPaint'], wait: 15, next: { ask: true } },
  zoomOut: {
    hide: ['baby31', 'black', 'pink'],
    wait: 5,
    next: { place: ['mom1'], show: { mom: 'come_in' }, sounds: { AppearSND: ['appearSound'] } },
  },
} satisfies Partial<Told>;
