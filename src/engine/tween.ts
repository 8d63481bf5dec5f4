import { host } from './host';
import type { Living } from './living';
import { slack } from './scheduler';

/** From progress 0..1 to eased progress. */
export type Ease = (progress: number) => number;

export const ease = {
  sineIn: (p) => 1 - Math.cos((p * Math.PI) / 2),
  sineOut: (p) => Math.sin((p * Math.PI) / 2),
  sineInOut: (p) => (1 - Math.cos(p * Math.PI)) / 2,
  quadOut: (p) => 1 - (1 - p) ** 2,
  cubicOut: (p) => 1 - (1 - p) ** 3,
  cubicInOut: (p) => (p < 0.5 ? 4 * p ** 3 : 1 - (2 - 2 * p) ** 3 / 2),
  quartOut: (p) => 1 - (1 - p) ** 4,
  backIn: (p) => p * p * (2.70158 * p - 1.70158),
  bounceOut: (p) => {
    if (p < 1 / 2.75) return 7.5625 * p * p;
    if (p < 2 / 2.75) return 7.5625 * (p - 1.5 / 2.75) ** 2 + 0.75;
    if (p < 2.5 / 2.75) return 7.5625 * (p - 2.25 / 2.75) ** 2 + 0.9375;
    return 7.5625 * (p - 2.625 / 2.75) ** 2 + 0.984375;
  },
} satisfies Record<string, Ease>;

type NumbersOf<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

interface Step {
  seconds: number;
  /** Called once the step's turn has come; returns what shows its progress. */
  begin(): (progress: number) => void;
  ease?: Ease;
}

const still = () => {};
let tweens: Tween<object>[] = [];

/**
 * Steps that run one after another on number members of any object; without an ease, linear. It starts by itself: the
 * first value is written at the next tween phase, not when it is made. A step reads its start values when it begins,
 * and time left over flows into the next step. For parallel tracks make several tweens on the same target.
 */
export class Tween<T extends object> {
  private readonly steps: Step[] = [];
  private rounds = 1;
  private current = 0;
  private time = 0;
  private show: ((progress: number) => void) | null = null;
  private stopped = false;
  private isResting: (() => boolean) | undefined;

  constructor(readonly target: T) {}

  /** Moves to these values. With 0 seconds, sets them at once when its turn comes. */
  to(seconds: number, values: NumbersOf<T>, ease?: Ease): this {
    return this.change(seconds, values, ease, (_start, value) => value);
  }

  /** Changes the start values by these amounts. */
  by(seconds: number, values: NumbersOf<T>, ease?: Ease): this {
    return this.change(seconds, values, ease, (start, value) => start + value);
  }

  /** Calls `draw` with the eased progress every frame, and with 1 at the end. */
  drive(seconds: number, draw: (progress: number) => void, ease?: Ease): this {
    return this.add({ seconds, begin: () => draw, ease });
  }

  wait(seconds: number): this {
    return this.add({ seconds, begin: () => still });
  }

  call(callback: () => void): this {
    return this.add({ seconds: 0, begin: () => () => callback() });
  }

  /** Runs all steps that many times in all; without a number, for ever. */
  repeat(rounds = Number.POSITIVE_INFINITY): this {
    this.rounds = rounds;
    return this;
  }

  /** Time stands still for it meanwhile. */
  restWhile(isResting: () => boolean): this {
    this.isResting = isResting;
    return this;
  }

  /** Leaves the target as it is; later steps never run. */
  stop(): void {
    this.stopped = true;
  }

  /** Runs the remaining steps of this round now, calls included, and ends. */
  finish(): void {
    while (this.lives && this.current < this.steps.length) this.endStep();
    this.stop();
  }

  get lives(): boolean {
    return !this.stopped && (this.target as Partial<Living>).alive !== false;
  }

  /** Whether it has more to do. */
  tick(seconds: number): boolean {
    if (this.isResting?.()) return this.lives;
    this.time += seconds;
    let isNewTick = true;
    while (this.lives) {
      if (this.current === this.steps.length && !this.beginRound(isNewTick)) return !this.stopped;
      isNewTick = false;
      const step = this.steps[this.current]!;
      if (this.time < step.seconds - slack) {
        this.showStep(step);
        return true;
      }
      this.time -= step.seconds;
      this.endStep();
    }
    return false;
  }

  /** Whether there is another round to go on with now. An endless tween that takes no time has one a tick. */
  private beginRound(isNewTick: boolean): boolean {
    const isTimeless = this.steps.every((step) => step.seconds <= slack);
    if (this.rounds === Number.POSITIVE_INFINITY && isTimeless && !isNewTick) return false;
    if (--this.rounds <= 0 || !this.steps.length) this.stop();
    this.current = 0;
    return !this.stopped;
  }

  /** The step is over before its last call, so that this call may finish or stop the tween. */
  private endStep(): void {
    const step = this.steps[this.current++]!;
    const { show } = this;
    this.show = null;
    try {
      (show ?? step.begin())(1);
    } catch (error) {
      host.reportError(error);
    }
  }

  private showStep(step: Step): void {
    const progress = Math.max(0, this.time / step.seconds);
    try {
      this.show ??= step.begin();
      this.show(step.ease ? step.ease(progress) : progress);
    } catch (error) {
      host.reportError(error);
    }
  }

  private change(
    seconds: number,
    values: NumbersOf<T>,
    ease: Ease | undefined,
    goalOf: (start: number, value: number) => number,
  ): this {
    const target = this.target as Record<string, number>;
    const begin = () => {
      const tracks = Object.entries<number>(values as Record<string, number>).map(([key, value]) => {
        const start = target[key]!;
        return { key, start, goal: goalOf(start, value) };
      });
      return (progress: number) => {
        for (const { key, start, goal } of tracks) {
          target[key] = progress === 1 ? goal : start + (goal - start) * progress;
        }
      };
    };
    return this.add({ seconds, begin, ease });
  }

  private add(step: Step): this {
    this.steps.push(step);
    return this;
  }
}

export function tween<T extends object>(target: T): Tween<T> {
  const made = new Tween(target);
  tweens.push(made as unknown as Tween<object>);
  return made;
}

/** Stops every tween made on this very object. */
export function stopTweens(target: object): void {
  for (const running of tweens) if (running.target === target) running.stop();
}

/** Moves every tween on, in the order they were made. Called by the game; those made meanwhile wait for the next call. */
export function tickTweens(seconds: number): void {
  const batch = tweens;
  const { length } = batch;
  let hasEnded = false;
  for (let index = 0; index < length; index++) if (!batch[index]!.tick(seconds)) hasEnded = true;
  if (hasEnded) tweens = tweens.filter((running) => running.lives);
}

export function dropTweens(): void {
  for (const running of tweens) running.stop();
  tweens = [];
}
