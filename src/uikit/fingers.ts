import type { Node } from '@engine/node';
import type { Finger, NodeTouch } from '@engine/touch';

/** The object that drags or scrolls with a finger. Others ignore that finger. */
const owners = new WeakMap<Finger, Hold>();

/** Distance that a finger may move and still tap. */
const slack = 20;

export interface HoldEvents {
  /** Whether there is any use for a finger now. */
  accepts?(): boolean;
  start(finger: Finger): void;
  move(finger: Finger): void;
  end(finger: Finger): void;
}

/** Takes the first finger on a node that goes far enough the right way, unless something else has it. */
export class Hold {
  enabled = true;
  private finger: Finger | null = null;
  /** Let go before it was lifted; it is not taken again. */
  private refused: Finger | null = null;

  constructor(
    node: Node,
    private readonly way: 'any' | 'x' | 'y',
    private readonly events: HoldEvents,
  ) {
    node.on('touchmove', this.onMove, this);
    node.on('touchend', this.onEnd, this);
    node.on('touchcancel', this.onEnd, this);
  }

  get running(): boolean {
    return !!this.finger;
  }

  /** Frees the finger for others; no further event of it comes. */
  letGo(): void {
    if (!this.finger) return;
    owners.delete(this.finger);
    this.refused = this.finger;
    this.finger = null;
  }

  private onMove({ finger }: NodeTouch): void {
    if (finger === this.finger) {
      this.events.move(finger);
      return;
    }
    if (!this.enabled || this.finger || finger === this.refused || owners.has(finger)) return;
    if (!this.isAway(finger) || this.events.accepts?.() === false) return;
    finger.tap = false;
    owners.set(finger, this);
    this.finger = finger;
    this.events.start(finger);
  }

  private onEnd({ finger }: NodeTouch): void {
    if (finger !== this.finger) return;
    this.finger = null;
    this.events.end(finger);
  }

  private isAway({ point, start }: Finger): boolean {
    const x = Math.abs(point.x - start.x);
    const y = Math.abs(point.y - start.y);
    if (this.way === 'any') return Math.hypot(x, y) >= slack;
    return this.way === 'x' ? x >= slack && x > y : y >= slack && y > x;
  }
}
