import { Component } from '@engine/component';
import type { Sprite } from '@engine/sprite';
import type { Label } from '@engine/text';

/** Rounding alone would show 28 % for 0.29. */
const slack = 1e-9;

/** Shows a share from 0 to 1, and whole percents. */
export class ProgressBar extends Component {
  bar!: Sprite;
  percentage!: Label;

  get progress() {
    return this.bar.fill;
  }
  set progress(share: number) {
    this.bar.fill = share;
    this.percentage.text = `${Math.floor(share * 100 + slack)}%`;
  }
}
