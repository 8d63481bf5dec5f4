import { UIBaseWindow } from '@/framework/ui/ui-base-window';

/** A window made of a `Moment`: in place of growing like the others, it lets its hero arrive. */
export class UIMomentWindow extends UIBaseWindow {
  override doShowAnimation() {
    this.view.transition('arrive').play();
  }
}
