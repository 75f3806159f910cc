// What follows in a level after a time. Every count is one of ticks, and stands still while the level does.
import { state } from '../../story/state';

/** A laugh or clap is enjoyed for two seconds. */
const HAPPY_TIME = 60;

type Step = 'isCan1' | 'isCan2' | 'isCan3' | 'isCan4' | 'isCan5' | 'isCan6' | 'isCan7';

interface Laugh {
  /** Nothing has cut it short. */
  readonly isOn: () => boolean;
  readonly then: () => void;
}

const steps = new Map<Step, { readonly ticks: number; readonly then: () => void }>();
let laughs: Laugh[] = [];

export function resetClock(): void {
  steps.clear();
  laughs = [];
}

/** The story goes on in that many ticks. Steps share one count, as there is never more than one. */
export function after(step: Step, ticks: number, then: () => void): void {
  state[step] = true;
  steps.set(step, { ticks, then });
}

/** The story goes on when the happy time is over; of those who laugh together, the first who still does leads on. */
export function afterLaugh(isOn: () => boolean, then: () => void): void {
  state.isHappy = true;
  laughs.push({ isOn, then });
}

export function tickClock(): void {
  tickLaugh();
  for (const [step, { ticks, then }] of steps) {
    if (++state.loopCnt < ticks) continue;
    state.loopCnt = 0;
    state[step] = false;
    steps.delete(step);
    then();
  }
}

function tickLaugh(): void {
  if (!state.isHappy) return;
  const first = laughs.find(({ isOn }) => isOn());
  if (first && ++state.happyCnt < HAPPY_TIME) return;
  state.isHappy = false;
  state.happyCnt = 0;
  laughs = [];
  first?.then();
}
