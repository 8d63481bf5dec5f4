import { type Timer as Schedule, type Scheduler, scheduler } from '@engine/scheduler';
import type { Callback } from './callback';
import { singleton } from './singleton';

/** One repeating call, known by its callback and target. */
export class Timer {
  private _schedule: Schedule | null = null;

  constructor(
    readonly callback: Callback,
    readonly target: object | undefined,
    private _interval: number,
    private _repeat: number,
    private _delay: number,
  ) {}

  equals(callback: Callback, target?: object) {
    return this.callback === callback && this.target === target;
  }

  /** The first call comes after the delay, or after one interval if there is none; `repeat` further calls follow. */
  start(clock: Scheduler) {
    if (this._delay <= 0) {
      this._schedule = clock.every(this._interval, (elapsed) => this.tick(elapsed));
      return;
    }
    this._schedule = clock.after(this._delay, (elapsed) => {
      this._delay = 0;
      this._schedule = clock.every(this._interval, (next) => this.tick(next));
      this.tick(elapsed);
    });
  }

  /** The time already counted towards the next call stays, and so does the delay of the first one. */
  set interval(seconds: number) {
    this._interval = seconds;
    if (this._schedule && this._delay <= 0) this._schedule.interval = seconds;
  }

  stop() {
    this._schedule?.cancel();
    this._schedule = null;
  }

  update(elapsed: number) {
    this.callback.call(this.target, elapsed);
  }

  private tick(elapsed: number) {
    if (this._repeat <= 0) this.stop();
    this._repeat -= 1;
    this.update(elapsed);
  }
}

interface OnceTimer {
  callback: Callback;
  delay: number;
  target?: object;
}

/** Timers on game time. Whoever schedules a repeating timer stops it with the same callback and target. */
export class TimerManager {
  static getInstance() {
    return singleton(TimerManager);
  }

  private _scheduler: Scheduler | null = scheduler;
  private _timers = new Set<Timer>();
  private _timerOnce: OnceTimer | null = null;
  private _timersOnceQueue: OnceTimer[] = [];

  /** Calls back every `interval` seconds. A timer that runs already for this callback and target takes the new interval. */
  schedule(callback: Callback, interval = 0, target?: object, repeat = Number.POSITIVE_INFINITY, delay = 0) {
    if (!this.hasScheduler()) return;
    const running = this.find(callback, target);
    if (running) {
      console.warn('Timer already exists, updating interval.');
      running.interval = interval;
      return;
    }
    const timer = new Timer(callback, target, interval, repeat, delay);
    this._timers.add(timer);
    timer.start(this._scheduler!);
  }

  /** Cannot be stopped. It also runs beside a repeating timer of the same callback and target. */
  scheduleOnce(callback: Callback, delay = 0, target?: object, extraDelay = 0) {
    if (!this.hasScheduler()) return;
    this._scheduler!.after(delay + extraDelay, (elapsed) => callback.call(target, elapsed));
  }

  unschedule(callback: Callback, target?: object) {
    const timer = this.find(callback, target);
    if (!timer) return;
    this._timers.delete(timer);
    timer.stop();
  }

  checkExists(callback: Callback, target?: object) {
    return this.find(callback, target) !== undefined;
  }

  /** Calls back once, `delay` seconds after the sequential call before it. */
  pushScheduleOnce(callback: Callback, delay: number, target?: object) {
    this._timersOnceQueue.push({ callback, delay, target });
    if (!this._timerOnce) this.startNextOnce();
  }

  destroy() {
    for (const timer of this._timers) timer.stop();
    this._timers.clear();
    this._scheduler = null;
  }

  private startNextOnce() {
    this._timerOnce = this._timersOnceQueue.shift() ?? null;
    if (this._timerOnce) this.scheduleOnce(this.runOnce, this._timerOnce.delay, this);
  }

  private runOnce(elapsed: number) {
    const { callback, target } = this._timerOnce!;
    try {
      callback.call(target, elapsed);
    } finally {
      this.startNextOnce();
    }
  }

  private find(callback: Callback, target?: object) {
    for (const timer of this._timers) if (timer.equals(callback, target)) return timer;
    return undefined;
  }

  private hasScheduler() {
    if (!this._scheduler) console.error('Scheduler is not initialized.');
    return this._scheduler !== null;
  }
}
