import { setClass, UIPanel } from '@uikit';
import type { RedDotNames } from '@/game/common/vocabulary';
import { RedDotManager } from './red-dot-manager';

/** Shows while the red dot of its name does. The name stands in the description, or code writes it; without one, code shows it. */
export class UIRedDot extends UIPanel {
  private followed: RedDotNames | undefined;

  override onConstruct() {
    this.follow(this.data as RedDotNames | undefined);
  }

  override onDestroy() {
    this.follow(undefined);
  }

  /** Shows another red dot from now on. For cells, which are reused. */
  follow(name: RedDotNames | undefined) {
    const dots = RedDotManager.getInstance();
    if (this.followed) dots.unwatch(this.followed, this.turn);
    this.followed = name;
    if (name) dots.watch(name, this.turn);
  }

  private readonly turn = (isOn: boolean) => {
    this.visible = isOn;
  };
}

setClass('ui://Common/Dot', UIRedDot);
