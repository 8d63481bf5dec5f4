import { UIBaseWindow } from '@/framework/ui/ui-base-window';

/** Seconds until the hero stands there. */
const ARRIVAL = 0.7;

/** A window made of a `Moment`: in place of growing like the others, it lets its hero arrive. */
export class UIMomentWindow extends UIBaseWindow {
  /** The buttons are to be seen last: until somebody has come, no hasty tap sends him away. */
  override doShowAnimation() {
    this.view.transition('arrive').play();
    const curtain = this.view.child('curtain');
    if (!curtain) return;
    this.waitAsync(ARRIVAL, () => {
      curtain.visible = false;
    });
  }
}
