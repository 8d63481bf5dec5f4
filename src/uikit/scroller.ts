import type { Living } from '@engine/living';
import type { Node } from '@engine/node';
import { scheduler, type Timer } from '@engine/scheduler';
import type { Finger, NodeTouch } from '@engine/touch';
import { ease, stopTweens, tween } from '@engine/tween';
import { Hold } from './fingers';

/** What a scroller moves. */
export interface Scrolled {
  /** How far it is scrolled. The scroller also writes places a little beyond the ends, and brings it back. */
  position: number;
  /** The last place at which it still fills its view; 0 when all of it is in view. */
  readonly limit: number;
}

/** Each second a swing keeps this share of its speed. */
const swingLeft = 0.08;
/** Slower than this, in pixels a second, it stands. */
const standstill = 20;
/** Share of the finger's movement that counts beyond the ends. */
const stretch = 0.35;

/** Scrolls under the finger and the wheel: swings on when the finger is lifted, and springs back from beyond the ends. */
export class Scroller implements Living {
  private readonly hold: Hold;
  private speed = 0;
  /** What the finger has moved it by since the last frame. */
  private dragged = 0;
  private motion: Timer | null = null;

  constructor(
    private readonly node: Node,
    private readonly way: 'x' | 'y',
    private readonly target: Scrolled,
  ) {
    this.hold = new Hold(node, way, {
      accepts: () => this.target.limit > 0,
      start: () => this.grab(),
      move: (finger) => this.follow(finger),
      end: () => {},
    });
    node.on('touchstart', this.onTouch, this);
    node.on('wheel', this.onWheel, this);
  }

  get alive(): boolean {
    return this.node.alive;
  }

  /** False: neither finger nor wheel moves it, and a finger that does has to let go. */
  get enabled(): boolean {
    return this.hold.enabled;
  }
  set enabled(value: boolean) {
    this.hold.enabled = value;
    if (!value) this.hold.letGo();
  }

  /** Whether a finger or a swing moves it, so that it may stand beyond its ends. */
  get isMoving(): boolean {
    return !!this.motion;
  }

  /** Ends every motion but the finger's. */
  stop(): void {
    stopTweens(this);
    this.catch();
  }

  private catch(): void {
    this.speed = 0;
    if (this.hold.running) return;
    this.motion?.cancel();
    this.motion = null;
  }

  /** The place may change on the way. */
  glideTo(place: () => number, seconds: number, onEnd: () => void): void {
    this.stop();
    let done = 0;
    tween(this as Scroller)
      .drive(
        seconds,
        (progress) => {
          const part = done < 1 ? (progress - done) / (1 - done) : 1;
          done = progress;
          this.target.position += (place() - this.target.position) * part;
        },
        ease.cubicInOut,
      )
      .call(onEnd);
  }

  /** A finger catches what swings, and does not tap with the same touch. What glides to a place gets there, unless the finger drags it. */
  private onTouch({ finger }: NodeTouch): void {
    if (!this.enabled) return;
    if (Math.abs(this.speed) > standstill * 5) finger.tap = false;
    if (!this.hold.running) this.catch();
  }

  private onWheel(touch: NodeTouch): void {
    if (!this.enabled || !this.target.limit) return;
    touch.stop();
    stopTweens(this);
    this.speed -= touch.scroll * 3.5;
    this.move();
  }

  private grab(): void {
    this.stop();
    this.dragged = 0;
    this.move();
  }

  private follow({ previous, point }: Finger): void {
    const way = this.way === 'x' ? previous.x - point.x : point.y - previous.y;
    const inside = this.inRange(this.target.position);
    const wanted = inside + (this.target.position - inside) / stretch + way;
    const allowed = this.inRange(wanted);
    this.target.position = allowed + (wanted - allowed) * stretch;
    this.dragged += way;
  }

  private move(): void {
    this.motion ??= scheduler.every(0, (seconds) => this.tick(seconds), this);
  }

  private tick(seconds: number): void {
    const { target } = this;
    if (this.hold.running) {
      // The last few frames count, so that neither a pause nor a jerk before lifting the finger decides alone.
      this.speed += (this.dragged / seconds - this.speed) * 0.4;
      this.dragged = 0;
      return;
    }
    const beyond = target.position - this.inRange(target.position);
    if (beyond) {
      this.speed *= 0.0001 ** seconds;
      const left = beyond * 0.00001 ** seconds + this.speed * seconds;
      target.position += Math.abs(left) < 0.5 ? -beyond : left - beyond;
      if (Math.abs(left) < 0.5) this.stop();
      return;
    }
    target.position += this.speed * seconds;
    this.speed *= swingLeft ** seconds;
    if (Math.abs(this.speed) < standstill) this.stop();
  }

  private inRange(position: number): number {
    return Math.max(0, Math.min(this.target.limit, position));
  }
}
