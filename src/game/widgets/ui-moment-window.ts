import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { player } from '@/game/common/player';

/** A window made of a `Moment`: in place of growing like the others, it lets its hero arrive. No number flies over it. */
export class UIMomentWindow extends UIBaseWindow {
  override doShowAnimation() {
    player.endScores();
    this.view.transition('arrive').play();
  }
}
