const MINUTE = 60;

/**
 * Calls back when so many seconds have gone by on the device's clock, and again after as many, at most a minute. Game time stands
 * still while the phone shows something else; what the player waits for does not.
 */
export class ClockTimer {
  private seconds = 0;
  private due = 0;

  constructor(private readonly callback: () => void) {}

  /** In place of what it has waited for until now. */
  start(seconds: number) {
    this.stop();
    this.seconds = seconds;
    this.due = Zorv.timeSync.now() + seconds;
    Zorv.timerManager.schedule(this.look, 1, this);
  }

  stop() {
    Zorv.timerManager.unschedule(this.look, this);
  }

  private look() {
    const now = Zorv.timeSync.now();
    // The clock may have been set back meanwhile.
    this.due = Math.min(this.due, now + this.seconds);
    if (now < this.due) return;
    this.due = now + Math.min(this.seconds, MINUTE);
    this.callback();
  }
}
