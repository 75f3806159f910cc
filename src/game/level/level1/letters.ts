// The word on the wall lacks four letters. Tamsy fishes them out of the water, among wrong things, in any order; after the second
// one her mom tries on the crown.
import { anyPlace, take } from '../../../engine/random';
import { playSound, sounds } from '../../../story/sounds';
import { state } from '../../../story/state';
import { reveal } from '../answers';
import { at } from '../scene';
import type { Beat, Beats, Told, Turn } from '../script';
import { applause } from '../sounds';
import { mom } from './cast';

/** The letters that the wall lacks. */
const LETTERS = ['balloonA1', 'balloonL2', 'balloonE', 'balloonN'];
const WRONG = ['wrongO', 'wrongM', 'wrongF'];

/** None of them is on the wall yet, and all are still to be drawn. */
export function prepareLetters(): void {
  state.balloonArray = [...LETTERS, ...WRONG].map((thing) => `h_${thing}`);
  for (const letter of LETTERS) for (const part of [letter, `${letter}1`]) at(`balloon1.${part}`).visible = false;
}

/** The next letter or wrong thing waits in the water, or the word is whole. */
export function nextLetter(): Turn {
  if (state.balloonCnt === LETTERS.length) {
    return {
      show: { tamsy: 'look_mom_crown', mom: 'clap' },
      sounds: applause,
      wait: 'laugh',
      next: { hush: ['SOUND_CLAP'], show: { mom: 'nice' } },
    };
  }
  state.b1 = anyPlace(state.balloonArray);
  return { show: { tamsy: 'normal_crown' }, ask: state.balloonArray[state.b1]! };
}

const searchLetter = (thing: string): Beat => ({
  point: 'give_baby22',
  tap: 'hitBaby2',
  next: () => {
    state.goTo = thing;
    sounds.searchhLetterSND = playSound('SearchLetter', true);
    return { show: { tamsy: 'search_loop_crown' } };
  },
});

const placeLetter = (letter: string): Beat => ({
  point: 'pick_balloon',
  pick: {
    on: 'hitBaby2',
    carry: `D${letter}`,
    point: `drop_${letter}`,
    show: { tamsy: 'normal_crown' },
    next: () => {
      reveal(`balloon1.${letter}`).alpha = 0.4;
    },
  },
  drop: `hitD${letter}`,
  next: () => {
    at(`balloon1.${letter}`).alpha = 1;
    reveal(`balloon1.${letter}1`);
    take(state.balloonArray, state.b1);
    state.balloonCnt++;
    return state.balloonCnt < LETTERS.length ? cheer() : { show: { tamsy: 'yes_yes' } };
  },
});

/** She cheers, her mom has a word of praise, and each letter has its own. */
function cheer(): Turn {
  const cheering = take(state.babyArray, anyPlace(state.babyArray));
  state.expM = take(state.momArray, anyPlace(state.momArray));
  const show = { tamsy: cheering, ...(state.expM !== 'good' && { mom: 'laugh1' }) };
  return cheering === 'hurray_crown' ? { show } : { show, wait: 'laugh', next: praise };
}

function praise(): Turn {
  const { expM } = state;
  return { show: { tamsy: 'look_mom_crown', mom: 'tarif', 'mom1.m1.text_b': expM } };
}

export const letterBeats: Beats = {
  ...Object.fromEntries([...LETTERS, ...WRONG].map((thing) => [`h_${thing}`, searchLetter(thing)])),
  ...Object.fromEntries(LETTERS.map((letter) => [`h_D${letter}`, placeLetter(letter)])),

  m_Dcrown: {
    by: mom,
    point: 'crownM',
    pick: { on: 'hitBaby2', carry: 'Dcrown', point: 'mom1', show: { tamsy: 'normal' } },
    drop: 'mom1',
    next: { show: { mom: 'normal_crown', tamsy: 'look_mom_sad' }, sounds: { SOUND_GRR: ['TamsyGrrrr'] }, ask: true },
  },
  h_balloonBurst: { point: 'give_baby22', tap: 'hitBaby2', next: { show: { tamsy: 'search_burst' } } },
  m_Dcrown1: {
    by: mom,
    point: 'crownB',
    pick: { on: 'mom1', hide: ['mom1.crown'], carry: 'Dcrown', point: 'drop_crown', show: { mom: 'normal' } },
    drop: 'hitBaby2',
    next: { show: { tamsy: 'splash', mom: 'laugh' } },
  },
};

export const letterCues = {
  randomBalloonHint: nextLetter,
  wrongObjDrop: () => {
    take(state.balloonArray, state.b1);
    return nextLetter();
  },
  rightObjPick: () => ({ show: { tamsy: `normal_${state.goTo.replace(/\d/, '')}` }, ask: `h_D${state.goTo}` }),
  hurrayDone: praise,
  tarifDone: (): Turn =>
    state.balloonCnt === 2
      ? { show: { tamsy: 'normal_crown', mom: 'normal' }, ask: 'm_Dcrown' }
      : { show: { mom: 'look_baby2' }, next: nextLetter },

  // The mom with the crown
  burstBalloon: { show: { tamsy: 'tense', mom: 'dnt_angry' } },
  dntGetAngry: { show: { mom: 'normal_crown' }, ask: 'm_Dcrown1' },
  splashDone: { show: { mom: 'look_baby2' }, next: nextLetter },
} satisfies Partial<Told>;
