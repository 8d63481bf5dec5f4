import { Component } from '@engine/component';
import type { Node } from '@engine/node';

/** A tap sets or takes away the tick. */
export class CheckBox extends Component {
  tick!: Node;

  get isChecked() {
    return this.tick.active;
  }

  override onLoad() {
    this.tick.active = false;
    this.node.on('tap', () => {
      this.tick.active = !this.tick.active;
    });
  }
}
