/** Effects that play one after the other. */
export class EffectQueue<T> {
  private readonly waiting: T[] = [];
  private isPlaying = false;

  /** `play` calls `onDone` once; it returns false if there is nothing to play the effect with. */
  constructor(private readonly play: (effect: T, onDone: () => void) => boolean) {}

  add(effect: T) {
    this.waiting.push(effect);
    if (!this.isPlaying) this.next();
  }

  private next() {
    const effect = this.waiting.shift();
    this.isPlaying = effect !== undefined;
    if (effect !== undefined && !this.play(effect, () => this.next())) this.isPlaying = false;
  }
}
