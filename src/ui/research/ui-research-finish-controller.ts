import { ShareId } from '@/game/common/vocabulary';
import type { DishData } from '@/models/dishes/dish-data';
import { UISharedMomentController } from '@/ui/widgets/ui-shared-moment-controller';

/** A dish that research has found, or that it has taught the player more about. */
export class UIResearchFinishController extends UISharedMomentController {
  override readonly shareId = ShareId.COOKBOOK;
  dish: DishData | null = null;

  override onShow(dish: DishData) {
    void Zorv.audioManager.playOneShot('Item@Get');
    super.onShow();
    this.dish = dish;
  }

  override onClose() {
    super.onClose();
    this.dish = null;
  }
}
