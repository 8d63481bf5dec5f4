import type { Living } from '@engine/living';
import { scheduler, type Timer } from '@engine/scheduler';

const SECONDS_PER_SOUND = 1;
const scratch = () => void Zorv.audioManager.playOneShot('Trvel@Write');

/** Writes a text letter by letter, and ends with its owner. */
export class Typewriter {
  private text = '';
  private timers: Timer[] = [];

  constructor(
    private readonly owner: Living,
    private readonly secondsPerLetter: number,
    private readonly show: (text: string) => void,
    /** Called once, whether the text was written to its end or skipped. */
    private readonly onDone: () => void,
  ) {}

  get isWriting() {
    return this.timers.length > 0;
  }

  write(text: string) {
    this.text = text;
    const letters = [...text];
    let count = 0;
    const writeOn = () => {
      if (count === letters.length) this.finish();
      else this.show(letters.slice(0, ++count).join(''));
    };
    scratch();
    this.timers = [
      scheduler.every(this.secondsPerLetter, writeOn, this.owner),
      scheduler.every(SECONDS_PER_SOUND, scratch, this.owner),
    ];
  }

  /** What is still missing stands there at once. */
  finish() {
    if (!this.isWriting) return;
    for (const timer of this.timers) timer.cancel();
    this.timers = [];
    this.show(this.text);
    this.onDone();
  }
}
