// Level 1: the word on the wall lacks four letters. Tamsy fishes them out of the water, among wrong things, in any order.
import { anyPlace, take } from '../../engine/random';
import { playSound, sounds } from '../../story/sounds';
import { state } from '../../story/state';
import { reveal } from './answers';
import type { Beat, Script } from './beats';
import { claps, giggles, mom, momLaughs, tamsy } from './cast';
import { at } from './scene';

/** The letters that the wall lacks. */
export const LETTERS = ['balloonA1', 'balloonL2', 'balloonE', 'balloonN'];
const WRONG = ['wrongO', 'wrongM', 'wrongF'];

/** None of them is on the wall yet, and all are still to be drawn. */
export function prepareLetters(): void {
  state.balloonArray = [...LETTERS, ...WRONG].map((thing) => `h_${thing}`);
  for (const letter of LETTERS) for (const part of [letter, `${letter}1`]) at(`balloon1.${part}`).visible = false;
}

/** With the crown on she does not bend down first. */
export function searchOn(): void {
  tamsy.show('search_loop_crown');
  sounds.searchhLetterSND = playSound('SearchLetter', true);
}

/** The next letter or wrong thing waits in the water, or the word is whole. */
export function randomBalloonHint(): void {
  if (state.balloonCnt === LETTERS.length) {
    tamsy.settle('look_mom_crown');
    state.nextAction = 'm_Dgift2';
    mom.laugh('clap', claps, () => mom.show('nice'));
  } else {
    tamsy.settle('normal_crown');
    state.b1 = anyPlace(state.balloonArray);
    tamsy.ask(state.balloonArray[state.b1]!);
  }
}

const searchLetter = (thing: string): Beat => ({
  point: 'give_baby22',
  tap: {
    on: 'hitBaby2',
    do: () => {
      state.goTo = thing;
      searchOn();
    },
  },
});

const placeLetter = (letter: string): Beat => ({
  point: 'pick_balloon',
  pick: {
    on: 'hitBaby2',
    carry: `D${letter}`,
    point: `drop_${letter}`,
    do: () => {
      tamsy.show('normal_crown');
      tamsy.closeBubble();
      reveal(`balloon1.${letter}`).alpha = 0.4;
    },
  },
  drop: {
    on: `hitD${letter}`,
    do: () => {
      at(`balloon1.${letter}`).alpha = 1;
      reveal(`balloon1.${letter}1`);
      take(state.balloonArray, state.b1);
      state.balloonCnt++;
      mom.relax();
      if (state.balloonCnt < LETTERS.length) cheer();
      else tamsy.show('yes_yes');
    },
  },
});

/** She cheers, her mom has a word of praise, and each letter has its own. */
function cheer(): void {
  state.rB = anyPlace(state.babyArray);
  state.rM = anyPlace(state.momArray);
  state.expB = take(state.babyArray, state.rB);
  state.expM = take(state.momArray, state.rM);
  if (state.expB === 'hurray_crown') tamsy.show(state.expB);
  else tamsy.laugh(state.expB, state.expB === 'clap_crown' ? claps : giggles, praise);
  if (state.expM !== 'good') mom.laugh('laugh1', momLaughs, praise);
}

function praise(): void {
  tamsy.settle('look_mom_crown');
  mom.show('tarif');
  at('mom1.m1.text_b').gotoAndStop(state.expM);
}

export const letterBeats: Script['beats'] = {
  ...Object.fromEntries([...LETTERS, ...WRONG].map((thing) => [`h_${thing}`, searchLetter(thing)])),
  ...Object.fromEntries(LETTERS.map((letter) => [`h_D${letter}`, placeLetter(letter)])),
};

export const letterCues: Script['cues'] = {
  randomBalloonHint,
  wrongObjDrop: () => {
    take(state.balloonArray, state.b1);
    randomBalloonHint();
  },
  rightObjPick: () => {
    tamsy.settle(`normal_${state.goTo.replace(/\d/, '')}`);
    tamsy.ask(`h_D${state.goTo}`);
  },
  hurrayDone: praise,
  tarifDone: () => {
    mom.show('look_baby2');
    if (state.balloonCnt === 2) {
      tamsy.settle('normal_crown');
      mom.show('normal');
      mom.ask('m_Dcrown');
      mom.think();
    } else randomBalloonHint();
  },
};
