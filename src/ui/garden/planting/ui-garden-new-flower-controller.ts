/*
 * Plays a sound and keeps the flower from onShow to onClose; in between, the btn_grow event turns
 * its id into a jump.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import type { FlowerData } from '@/models/garden/planting/flower-data';
import { JumpUtil } from '@/ui/jump-util';

/** A flower that can be grown from now on. */
export class UIGardenNewFlowerController extends UIViewModel {
  flowerData: FlowerData | null = null;

  override listNotificationInterests() {
    return [{ eventType: 'btn_grow', handler: this.onGrowClicked }];
  }

  override onShow(flower: FlowerData) {
    Zorv.audioManager.playOneShot('Item@Get');
    this.flowerData = flower;
  }

  override onClose() {
    this.flowerData = null;
  }

  private onGrowClicked() {
    // Relies on onShow having run: after onClose there is no id to read. Flower 7 leads to
    // GardenGrowing.jump.7.
    JumpUtil.jump(`GardenGrowing.jump.${this.flowerData!.id}`);
  }
}
