import { host } from '@engine/host';
import { singleton } from './singleton';

/** The server's clock in whole seconds, carried on by the device's clock between two syncs. */
export class TimeSync {
  static getInstance() {
    return singleton(TimeSync);
  }

  private _initServerTime = 0;
  private _initClientTime = 0;

  serverTimeSync(serverSeconds: number) {
    this._initServerTime = serverSeconds;
    this._initClientTime = this.now();
  }

  /** The server's time or, before the first sync, the device's. */
  getServerTime() {
    return this._initServerTime - this._initClientTime + this.now();
  }

  /** The device's clock. */
  now() {
    return Math.floor(host.clock.now() / 1000);
  }

  /** What remains of a duration that began at `start` on the server's clock. */
  getLeftTime(start: number, duration: number) {
    return Math.max(0, duration - this.getDiff(start));
  }

  getDiff(seconds: number) {
    return this.getServerTime() - seconds;
  }

  timePassed(start: number, duration: number) {
    return this.getDiff(start) >= duration;
  }
}
