import { host } from '@engine/host';

interface DelayedTask {
  delay: number;
  execute: () => unknown;
}

/** Runs tasks one after another; each starts its own delay after the one before it has completed. */
export class DelayTaskQueueAsync {
  private _queue: DelayedTask[] = [];
  private _isRunning = false;

  /** The delay is in seconds of real time. */
  add(execute: () => unknown, delay = 0) {
    this._queue.push({ delay, execute });
    return this;
  }

  start() {
    if (this._isRunning || this._queue.length === 0) return;
    this._isRunning = true;
    void this.run();
  }

  clear() {
    this._queue = [];
    this._isRunning = false;
  }

  /** Stays true after the last task, until `clear`. */
  get isRunning() {
    return this._isRunning;
  }

  private async run() {
    for (let task = this._queue.shift(); task; task = this._queue.shift()) {
      try {
        if (task.delay > 0) await host.clock.wait(task.delay * 1000);
        await task.execute();
      } catch (error) {
        console.error(error);
      }
    }
  }
}
