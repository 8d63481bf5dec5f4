import { Component } from '@engine/component';

const PRESSED = 0.94;

/** Its node gives way under the finger. Without a tween, so that it also does while the game is paused. */
export class PressEffect extends Component {
  override onLoad() {
    this.node.on('touchstart', () => this.shrink(PRESSED));
    this.node.on('touchend', () => this.shrink(1));
    this.node.on('touchcancel', () => this.shrink(1));
  }

  private shrink(scale: number) {
    this.node.scale = scale;
  }
}
