import type { Living } from '@engine/living';
import { scheduler, type Timer } from '@engine/scheduler';

/** Seconds until the player sees that he has to wait, and until he is not held up any longer. */
export const SIGN_SECONDS = 0.5;
export const LATE_SECONDS = 10;

/** How it stands with what the player waits for. Nobody hears of what is there at once. */
export type WaitState = 'awaited' | 'late' | 'here' | 'missing';

/** While the files of a window, or what the server says about it, are on their way. */
export class WindowWait {
  private state: WaitState | null = null;
  private readonly timers: readonly Timer[];

  /** Nobody waits any longer once the owner is gone. */
  constructor(
    private readonly onState: (state: WaitState) => void,
    owner?: Living,
  ) {
    this.timers = [
      scheduler.after(SIGN_SECONDS, () => this.tell('awaited'), owner),
      scheduler.after(LATE_SECONDS, () => this.tell('late'), owner),
    ];
  }

  get isLate() {
    return this.state === 'late';
  }

  /** For whoever asks for the window once more. */
  tellAgain() {
    if (this.isLate) this.tell('late');
  }

  end(isHere: boolean) {
    for (const timer of this.timers) timer.cancel();
    if (!isHere) this.tell('missing');
    else if (this.state) this.tell('here');
  }

  private tell(state: WaitState) {
    this.state = state;
    this.onState(state);
  }
}
