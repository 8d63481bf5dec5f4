import type { Living } from '@engine/living';
import { ease, stopTweens, tween } from '@engine/tween';
import type { Move } from './description';
import type { Shift, UIObject } from './object';

export interface PlayOptions {
  times?: number;
  delay?: number;
  onEnd?: () => void;
}

/** Which transition shows a child where it is: the one started last. */
const leaders = new WeakMap<UIObject, UITransition>();

/** A named animation of a component. It runs on game time, whether or not anything of it is visible. */
export class UITransition implements Living {
  private readonly moves: { child: UIObject; move: Move }[] = [];
  private length = 0;
  private roundsLeft = 0;
  private onEnd: (() => void) | undefined;

  constructor(private readonly owner: Living) {}

  get alive(): boolean {
    return this.owner.alive;
  }

  /** For the kit. */
  addMove(child: UIObject, move: Move): void {
    this.moves.push({ child, move });
    this.length = Math.max(this.length, (move.delay ?? 0) + move.time);
  }

  /**
   * Starts from the beginning, also when it runs already; the earlier run's `onEnd` never comes. `times`: default 1, −1 for
   * ever. During the `delay` the children have their first values. After the last round they keep their last ones and `onEnd` is
   * called, exactly once. Without moves, as with a name the component lacks, that happens before `play` returns. A child follows
   * the transition started last.
   */
  play({ times = 1, delay = 0, onEnd }: PlayOptions = {}): void {
    stopTweens(this);
    this.onEnd = onEnd;
    this.roundsLeft = times < 0 ? Number.POSITIVE_INFINITY : times;
    if (!this.moves.length || !this.roundsLeft || !this.alive) {
      this.end();
      return;
    }
    for (const { child } of this.moves) leaders.set(child, this);
    this.show(0);
    if (delay > 0)
      tween(this)
        .wait(delay)
        .call(() => this.start());
    else this.start();
  }

  /** Plays in a loop while something needs the player's attention; without it, nothing moves. */
  loop(isCalling = true): void {
    if (isCalling) this.play({ times: -1 });
    else this.stop();
  }

  /** Puts the children back where code and pages want them. `onEnd` is not called. */
  stop(): void {
    stopTweens(this);
    this.onEnd = undefined;
    for (const { child } of this.moves) {
      if (leaders.get(child) !== this) continue;
      leaders.delete(child);
      child._shift(null);
    }
  }

  private start(): void {
    tween(this as UITransition)
      .drive(this.length, (progress) => this.show(progress * this.length))
      .call(() => this.finishRound())
      .repeat();
  }

  private finishRound(): void {
    this.roundsLeft--;
    if (this.roundsLeft > 0) return;
    stopTweens(this);
    this.end();
  }

  private end(): void {
    const { onEnd } = this;
    this.onEnd = undefined;
    onEnd?.();
  }

  private show(seconds: number): void {
    for (const { child, move } of this.moves) {
      if (leaders.get(child) === this) child._shift(shiftAt(move, seconds));
    }
  }
}

function shiftAt(move: Move, seconds: number): Shift {
  const progress = move.time > 0 ? Math.min(1, Math.max(0, (seconds - (move.delay ?? 0)) / move.time)) : 1;
  const at = (values: readonly number[] | undefined, still: number) =>
    values?.length ? valueAt(values, progress) : still;
  return {
    x: at(move.x, 0),
    y: at(move.y, 0),
    angle: at(move.angle, 0),
    scale: at(move.scale, 1),
    alpha: at(move.alpha, 1),
  };
}

/** The values stand at even distances, and the way from each to the next is eased in and out. */
function valueAt(values: readonly number[], progress: number): number {
  const place = progress * (values.length - 1);
  const index = Math.min(values.length - 2, Math.floor(place));
  if (index < 0) return values[0]!;
  const from = values[index]!;
  return from + (values[index + 1]! - from) * ease.sineInOut(place - index);
}
