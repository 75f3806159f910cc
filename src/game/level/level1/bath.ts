// Into the tub, a water fight, a candle, and the soap.
import { anyPlace, take } from '../../../engine/random';
import { playSound } from '../../../story/sounds';
import { state } from '../../../story/state';
import { burst } from '../answers';
import type { Beats, Told, Turn } from '../script';
import { mom } from './cast';

/** Her place in it, and all of the tub. */
export const INTO_THE_TUB = ['hitBaby2', 'baby2'];

/** She goes into the tub. */
export function splash(): void {
  burst('splash', 320, 282);
  playSound('WaterMovement');
}

/** The mom's first two wishes come in any order, then the soap. */
const nextWish = (): Turn =>
  state.randArray.length
    ? { show: { mom: 'normal' }, ask: take(state.randArray, anyPlace(state.randArray)) }
    : { show: { tamsy: 'normal' }, ask: 'h_Dsoap' };

/**
 * `next` is a plain turn where the answer is fixed, and a function where something must happen at
 * that moment. A call written straight into the table would run once, when the module loads.
 */
export const bathBeats: Beats = {
  h_baby1: {
    pick: { take: 'baby1', carry: 'Dbaby', point: 'drop_baby2' },
    drop: INTO_THE_TUB,
    // `splash` makes its effect and sound directly, so it sits inside a function and runs with the
    // drop.
    next: () => {
      splash();
      return { enter: { tamsy: ['baby2', 'normal_pony'] }, ask: true };
    },
  },
  h_openHair: {
    point: 'head',
    tap: 'baby2.head1',
    // `nextWish` is handed on uncalled. It takes a wish out of `state.randArray`, which `prepare`
    // fills only later than this table is built, so calling it here would read the list too early.
    next: () => {
      playSound('starAppear');
      return { reveal: ['clip'], show: { tamsy: 'normal' }, next: nextWish };
    },
  },
  m_water1: {
    by: mom,
    point: 'water1',
    tap: 'water1',
    next: { show: { mom: 'throw_water', tamsy: 'mom_throw_water' } },
  },
  h_baby2: {
    point: 'give_baby22',
    tap: 'hitBaby2',
    next: { show: { tamsy: 'throw_water', mom: 'baby_throw_water' } },
  },
  m_Dlighter: {
    by: mom,
    point: 'pick_lighter',
    pick: { take: 'lighter', carry: 'Dlighter', point: 'drop_lighter' },
    drop: 'hitCandle',
    next: { show: { mom: 'look_baby2', candle: 1 }, sounds: { LighterSND: ['LighterSound'] } },
  },
  h_Dsoap: {
    point: 'pick_soap',
    pick: { on: 'soap', carry: 'Dsoap', point: 'give_baby2', show: { soap: 1 } },
    drop: 'hitBaby2',
    next: { show: { tamsy: 'Dsoap' } },
  },
};

/**
 * `satisfies` checks the entries but keeps their exact keys. Annotated as `Partial<Told>`, each
 * cue would become optional, and the merged table in `index.ts` could no longer be checked for
 * completeness.
 */
export const bathCues = {
  momThrowWater: { show: { tamsy: 'laugh' }, wait: 'laugh', next: { show: { tamsy: 'normal' }, ask: 'h_baby2' } },
  babyThrowWater: {
    show: { mom: 'laugh', tamsy: 'laugh1' },
    wait: 'laugh',
    next: { show: { tamsy: 'normal', mom: 'look_baby2' }, next: nextWish },
  },
  candleDone: { reveal: ['lighter'], show: { candle: 2, mom: 'normal' }, next: nextWish },
  soapDropped: { show: { tamsy: 'normal' }, ask: 'h_water1' },
} satisfies Partial<Told>;
