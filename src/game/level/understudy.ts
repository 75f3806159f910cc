// Only while animations are still being drawn, and never in a shipped build: calls the cue of one that is not there to call it.
// To be deleted with the last missing clip.
import type { Cues } from '../../story/cues';
import { state } from '../../story/state';
import { mom } from './cast';
import { Character } from './character';
import { after } from './scene';

/** Longer than any animation and what it leads to. */
const OVERDUE = 230;

/** The cue at the end of what begins with a label. */
const cueOf = (label: string | number): keyof Cues | undefined => {
  if (label === 'search_soap') return state.nextAction === 'h_water2' ? 'gotBallToy1' : 'gotCrown';
  if (label === 'search_loop_crown') {
    const find = { m_Dfrog: 'lizardScared', m_Dgift1: 'startedBallToy2' } as const;
    return find[state.nextAction as 'm_Dfrog'] ?? (state.goTo.startsWith('wrong') ? 'wrongObjDrop' : 'rightObjPick');
  }
  return CUES[label];
};

const CUES: { readonly [label: string]: keyof Cues } = {
  mom_throw_water: 'momThrowWater',
  throw_water: 'babyThrowWater',
  Dsoap: 'soapDropped',
  yes_dear: 'yesDear',
  ok_ballToy1: 'OKBallToy1',
  look_up_crown: 'lookCrownDone',
  dnt_scare: 'dntGetScared',
  give_gift1: 'giveMeGift1',
  open_gift: 'gift1Opened',
  think1: 'think1Done',
  one_gift: 'shallVPlay',
  look_wall: 'lookAtWall',
  yes_doll: 'saidOK',
  hurray_crown: 'hurrayDone',
  tarif: 'tarifDone',
  yes_yes: 'randomBalloonHint',
  search_burst: 'burstBalloon',
  dnt_angry: 'dntGetAngry',
  splash: 'splashDone',
  nice: 'niceBaby',
  normal_gift2: 'hereUrGift2',
  i_wl_b_back: 'iWlBBack',
  ok_crown: 'saidOKCrown',
  think_crown: 'thinkCDone',
  0: 'momGone',
};

let all: Partial<Cues> | undefined;
let heard = 0;

/** Listens to the cues, and gives those that stay away. */
export function understudy(cues: Partial<Cues>): Partial<Cues> {
  if (!all) watchLabels();
  const counted = Object.entries(cues).map(([name, cue]) => {
    const call = () => {
      heard++;
      cue();
    };
    return [name, call];
  });
  all = Object.fromEntries(counted) as Partial<Cues>;
  return all;
}

function watchLabels(): void {
  const { show } = Character.prototype;
  Character.prototype.show = function (label) {
    show.call(this, label);
    const isMomsSplash = label === 'throw_water' && this === mom;
    const cue = isMomsSplash ? undefined : cueOf(label);
    const before = heard;
    const standIn = () => {
      if (heard !== before) return;
      console.info(`The animation of "${label}" is still to be drawn`);
      all?.[cue!]?.();
    };
    if (cue) after(OVERDUE, standIn);
  };
}
