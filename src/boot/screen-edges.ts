import { Component } from '@engine/component';
import type { Node } from '@engine/node';
import { viewport } from '@engine/viewport';

/** Beside `FullScreen`: keeps two nodes at the upper and lower edge of what is visible, clear of notches. */
export class ScreenEdges extends Component {
  top!: Node;
  bottom!: Node;

  override onBoxChange() {
    const { height, edges } = viewport;
    this.top.y = height / 2 - edges.top;
    this.bottom.y = edges.bottom - height / 2;
  }
}
