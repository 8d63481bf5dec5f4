import { guardTaps } from '@/framework/tap-guard';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';

/** A window made of a `Moment`: in place of growing like the others, it lets its hero arrive. */
export class UIMomentWindow extends UIBaseWindow {
  /** Seconds until the hero stands there, or whatever else nobody should miss. */
  protected readonly arrival: number = 0.7;

  /** Where moments follow one another, somebody taps on and on: the curtain is enough, if they come in time. */
  override guardTaps(isLate: boolean) {
    if (!this.view.child('curtain')) super.guardTaps(isLate);
    else if (isLate) guardTaps('late');
  }

  /** The buttons are to be seen last: until somebody has come, no hasty tap sends him away. */
  override doShowAnimation() {
    this.view.transition('arrive').play();
    const curtain = this.view.child('curtain');
    if (!curtain) return;
    this.waitAsync(this.arrival, () => {
      curtain.visible = false;
    });
  }
}
