/*
 * Plays a sound and holds the new flower for its window; closing sets it back to null, so nothing
 * stale remains.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import type { FlowerData } from '@/models/garden/planting/flower-data';

/** A flower that the player has got. */
export class UIGardenGrowFinishedController extends UIViewModel {
  flowerData: FlowerData | null = null;

  override onShow(flower: FlowerData) {
    Zorv.audioManager.playOneShot('Item@Get');
    this.flowerData = flower;
  }

  override onClose() {
    this.flowerData = null;
  }
}
