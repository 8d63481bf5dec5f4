const MINUTE = 60;
/** Seconds between two looks, by which the phone was away. */
const AWAY = 3;

/**
 * Calls back when so many seconds have gone by on the device's clock, and again after as many, at most a minute. Game time stands
 * still while the phone shows something else; what the player waits for does not.
 */
export class ClockTimer {
  private seconds = 0;
  private due = 0;
  private lookedAt = 0;

  constructor(private readonly callback: () => void) {}

  /** Starts a new countdown in place of the current one. */
  start(seconds: number) {
    this.stop();
    this.seconds = seconds;
    this.lookedAt = Zorv.timeSync.now();
    this.due = this.lookedAt + seconds;
    Zorv.timerManager.schedule(this.look, 1, this);
  }

  stop() {
    Zorv.timerManager.unschedule(this.look, this);
  }

  /** After the phone wakes up, waits for one more tick: the network is not back yet. */
  private look() {
    const now = Zorv.timeSync.now();
    const wasAway = now - this.lookedAt > AWAY;
    this.lookedAt = now;
    // The clock may have been set back meanwhile.
    this.due = Math.min(this.due, now + this.seconds);
    if (wasAway || now < this.due) return;
    this.due = now + Math.min(this.seconds, MINUTE);
    this.callback();
  }
}
