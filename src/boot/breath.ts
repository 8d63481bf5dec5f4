import { Component } from '@engine/component';
import { ease, tween } from '@engine/tween';

/** Fades and comes back, for as long as the player waits. */
export class Breath extends Component {
  override start() {
    tween(this.node).to(0.7, { opacity: 60 }, ease.sineInOut).to(0.7, { opacity: 255 }, ease.sineInOut).repeat();
  }
}
