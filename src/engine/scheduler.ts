import { host } from './host';
import type { Living } from './living';

/** Sixtieths do not add up: without this slack most delays would end a frame late. */
export const slack = 1e-6;

export interface Timer {
  /** May change while the timer runs; the time already counted stays. */
  interval: number;
  cancel(): void;
}

class RunningTimer implements Timer {
  running = true;
  /** Time counted towards the next call. */
  private counted = 0;
  private sinceCall = 0;

  constructor(
    public interval: number,
    private readonly callback: (elapsed: number) => void,
    readonly owner: Living | undefined,
    private readonly once: boolean,
  ) {}

  cancel(): void {
    this.running = false;
  }

  get lives(): boolean {
    return this.running && this.owner?.alive !== false;
  }

  tick(seconds: number): void {
    this.counted += seconds;
    this.sinceCall += seconds;
    while (this.lives && this.counted >= this.interval - slack) {
      this.counted = this.interval > 0 ? this.counted - this.interval : 0;
      const isLast = this.once || this.interval <= 0 || this.counted < this.interval - slack;
      const rest = isLast ? 0 : this.counted;
      const elapsed = this.sinceCall - rest;
      this.sinceCall = rest;
      if (this.once) this.running = false;
      try {
        this.callback(elapsed);
      } catch (error) {
        host.reportError(error);
      }
      if (isLast) return;
    }
  }
}

/** Timers on game time. They ignore whether their owner is active; they end when it is destroyed. */
export class Scheduler {
  private timers: RunningTimer[] = [];

  /**
   * Calls back each time `interval` seconds have gone by, never at once; with 0, once a tick. What is left over counts
   * towards the next call, and a long tick makes several calls. `elapsed`: seconds since the previous call.
   */
  every(interval: number, callback: (elapsed: number) => void, owner?: Living): Timer {
    return this.add(new RunningTimer(interval, callback, owner, false));
  }

  /** Calls back once. With 0, at the next tick. */
  after(delay: number, callback: (elapsed: number) => void, owner?: Living): Timer {
    return this.add(new RunningTimer(delay, callback, owner, true));
  }

  cancelAll(owner: Living): void {
    for (const timer of this.timers) if (timer.owner === owner) timer.cancel();
  }

  /** Running timers, for tests. */
  get count(): number {
    return this.timers.filter((timer) => timer.lives).length;
  }

  /** Runs the due timers in the order they were made. Called by the game; tests may drive a scheduler by hand. */
  tick(seconds: number): void {
    const { timers } = this;
    const { length } = timers;
    let hasEnded = false;
    for (let index = 0; index < length; index++) {
      const timer = timers[index]!;
      if (timer.lives) timer.tick(seconds);
      hasEnded ||= !timer.lives;
    }
    if (hasEnded) this.timers = this.timers.filter((timer) => timer.lives);
  }

  clear(): void {
    for (const timer of this.timers) timer.cancel();
    this.timers = [];
  }

  private add(timer: RunningTimer): Timer {
    this.timers.push(timer);
    return timer;
  }
}

export const scheduler = new Scheduler();
