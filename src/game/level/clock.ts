// What follows in a level after a time. Every count is one of ticks, and stands still while the level does.

interface Wait {
  ticks: number;
  readonly act: () => void;
}

let waits: Wait[] = [];

export function resetClock(): void {
  waits = [];
}

/** The story goes on in that many ticks. */
export function after(ticks: number, act: () => void): void {
  waits.push({ ticks, act });
}

export function tickClock(): void {
  for (const wait of waits) wait.ticks--;
  const due = waits.filter(({ ticks }) => ticks <= 0);
  waits = waits.filter(({ ticks }) => ticks > 0);
  for (const { act } of due) act();
}

/**
 * All that still waits happens now. In a pause the clips go on and a beat may open, while what follows an earlier one stands still here:
 * it must not come after what the player does next, and undo it.
 */
export function catchUp(): void {
  while (waits.length) tickClock();
}
