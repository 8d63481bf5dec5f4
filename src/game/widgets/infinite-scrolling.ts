import { Component } from '@engine/component';
import type { Node } from '@engine/node';

/** A strip of two halves, each as wide as this node, that moves left and never ends. */
export class InfiniteScrolling extends Component {
  bgScroll1!: Node;
  bgScroll2!: Node;
  /** Pixels a second. */
  moveSpeed = 100;

  override update(seconds: number) {
    const { width } = this.node;
    const [first, second] = [this.bgScroll1, this.bgScroll2];
    for (const half of [first, second]) half.position = { x: half.x - this.moveSpeed * seconds, y: 0 };
    if (first.x <= -width) first.x = width + second.x;
    if (second.x <= -width) second.x = width + first.x;
  }
}
