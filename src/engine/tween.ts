// Tweens that code starts: a part glides to values over ticks of the stage, one step after the other.

type Ease = (t: number) => number;
export const ease = {
  linear: (t) => t,
  sineOut: (t) => Math.sin((t * Math.PI) / 2),
  quadInOut: (t) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2),
  // Dips below 0 until t passes 1.7 / 2.7, about 0.63, so values first move away from their goal;
  // backOut is its mirror and overshoots 1.
  backIn: (t) => t * t * (2.7 * t - 1.7),
  backOut: (t) => 1 - (1 - t) * (1 - t) * (2.7 * (1 - t) - 1.7),
  bounceOut: (t) => {
    for (const [until, centre, base] of BOUNCES) if (t < until) return 7.5625 * (t - centre) ** 2 + base;
    return 1;
  },
  // Both ends are returned as they are, because the formula gives about 1.0005 at t = 1 and would
  // leave the target slightly off.
  elasticOut: (t) => (t === 0 || t === 1 ? t : 2 ** (-10 * t) * Math.sin(((t - 0.075) * 2 * Math.PI) / 0.3) + 1),
} satisfies Record<string, Ease>;

/**
 * Each row is a parabola: where it ends, its centre and its lowest value. The last limit lies just
 * above 1 so that t = 1 still falls in it and gives 1.
 */
const BOUNCES = [
  [1 / 2.75, 0, 0],
  [2 / 2.75, 1.5 / 2.75, 0.75],
  [2.5 / 2.75, 2.25 / 2.75, 0.9375],
  [1.0001, 2.625 / 2.75, 0.984375],
] as const;

type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };
type Step = { ticks: number; to?: Record<string, number>; ease: Ease; call?: () => void };

export const TICKS_PER_SECOND = 30;

class Tween<T extends object> {
  private readonly steps: Step[] = [];
  private index = 0;
  private passed = 0;
  private from: Record<string, number> = {};

  constructor(
    readonly target: T,
    private readonly loop: boolean,
  ) {}

  to(values: Numbers<T>, milliseconds: number, by: Ease = ease.linear): this {
    // At least one tick, so 0 ms sets the values on the next advance; 100 ms make 3 ticks.
    this.steps.push({
      ticks: Math.max(1, Math.round((milliseconds * TICKS_PER_SECOND) / 1000)),
      to: values as Record<string, number>,
      ease: by,
    });
    return this;
  }

  wait(milliseconds: number): this {
    this.steps.push({ ticks: Math.max(1, Math.round((milliseconds * TICKS_PER_SECOND) / 1000)), ease: ease.linear });
    return this;
  }

  call(action: () => void): this {
    this.steps.push({ ticks: 0, ease: ease.linear, call: action });
    return this;
  }

  /** One tick further; false when it has ended. */
  advance(): boolean {
    const step = this.steps[this.index];
    if (!step) return false;
    const values = this.target as Record<string, number>;
    // Read when the step begins, not when it was added, so it sets out from wherever earlier steps
    // or other code left the target.
    if (step.to && this.passed === 0) for (const key of Object.keys(step.to)) this.from[key] = values[key]!;
    this.passed++;
    const t = step.ease(Math.min(1, this.passed / step.ticks));
    if (step.to) for (const key of Object.keys(step.to)) values[key] = this.from[key]! + (step.to[key]! - this.from[key]!) * t;
    if (this.passed < step.ticks) return true;
    this.next();
    while (this.steps[this.index]?.call) {
      const { call } = this.steps[this.index]!;
      // Moves on before calling, so that an action that throws is not run again on the next tick.
      this.next();
      call!();
    }
    return this.index < this.steps.length;
  }

  private next(): void {
    this.passed = 0;
    this.index++;
    if (this.loop && this.index >= this.steps.length) this.index = 0;
  }
}

let running: Tween<object>[] = [];

/** Starts a tween; the steps are added to what it returns. */
export function tween<T extends object>(target: T, { loop = false } = {}): Tween<T> {
  const made = new Tween(target, loop);
  // It runs from here on, still empty; steps must be added before the next advanceTweens, which
  // drops a tween without any.
  running.push(made as unknown as Tween<object>);
  return made;
}

/** Stops the tweens of a target, or all there are. */
export function stopTweens(target?: object): void {
  // Values stay as the last tick left them.
  running = target ? running.filter((one) => one.target !== target) : [];
}

export function advanceTweens(): void {
  // Goes through a copy, since calls may start or stop tweens: new ones wait for the next tick,
  // stopped ones are skipped at once.
  for (const one of [...running]) if (running.includes(one) && !one.advance()) running = running.filter((other) => other !== one);
}
