// The one source of chance, which a test can make repeatable.

let state = Math.floor(Math.random() * 2 ** 32);

/** From now on the same seed brings the same numbers. */
export function seed(value: number): void {
  state = value;
}

/** From 0 to just below 1. */
export function random(): number {
  state = (state + 0x6d2b79f5) | 0;
  let mixed = Math.imul(state ^ (state >>> 15), state | 1);
  mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
}

/** A place in a pool, each with the same chance. */
export const anyPlace = (pool: readonly unknown[]): number => Math.floor(random() * pool.length);

/** Takes out what stands at a place of a pool. */
export const take = <T>(pool: T[], place: number): T => pool.splice(place, 1)[0]!;
