import type { Living } from '@engine/living';
import { scheduler, type Timer } from '@engine/scheduler';

/** Seconds until the player sees that he has to wait, and until he is not held up any longer. */
export const SIGN_SECONDS = 0.5;
export const LATE_SECONDS = 10;

/** How it stands with the files of a window. Nobody hears of those that are there at once. */
export type FileState = 'awaited' | 'late' | 'here' | 'missing';

/** While the files of a window, or what the server says about it, are on their way. */
export class FileWait {
  private state: FileState | null = null;
  private readonly timers: readonly Timer[];

  /** Nobody waits any longer once the owner is gone. */
  constructor(
    private readonly onState: (state: FileState) => void,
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

  private tell(state: FileState) {
    this.state = state;
    this.onState(state);
  }
}
