import { host } from '@engine/host';
import { ShareId, UIName } from '@/game/common/vocabulary';
import type { DishData } from '@/models/dishes/dish-data';
import { UISharedMomentController } from '@/ui/widgets/ui-shared-moment-controller';

/** Milliseconds between the taps of somebody who taps on and on. */
const HASTE = 500;

/** A dish that research has found, or that it has taught the player more about. */
export class UIResearchFinishController extends UISharedMomentController {
  override readonly shareId = ShareId.COOKBOOK;
  dish: DishData | null = null;
  private tapsInARow = 0;
  private lastTap = 0;

  override listNotificationInterests() {
    return [...super.listNotificationInterests(), { eventType: 'confirm_touched', handler: this.onConfirmTouched }];
  }

  override onShow(dish: DishData) {
    void Zorv.audioManager.playOneShot('Item@Get');
    super.onShow();
    this.dish = dish;
  }

  override onClose() {
    super.onClose();
    this.dish = null;
  }

  /**
   * The button takes no taps while its window opens, which is long when ten dishes follow one another. Two quick taps may be one by
   * mistake; whoever goes on wants to be through, and each of his taps brings the next dish. The last one stays for a moment.
   */
  private onConfirmTouched() {
    const now = host.clock.now();
    this.tapsInARow = now - this.lastTap < HASTE ? this.tapsInARow + 1 : 1;
    this.lastTap = now;
    if (this.tapsInARow > 2 && Zorv.uiManager.isFollowed(UIName.RESEARCH_FINISH)) this.closeUI();
  }
}
