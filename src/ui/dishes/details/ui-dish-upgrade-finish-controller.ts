/*
 * Holds the dish that has just been improved for its window, plays a sound on opening and lets go
 * of the dish on closing.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import type { DishData } from '@/models/dishes/dish-data';

/** A dish has become better. */
export class UIDishUpgradeFinishController extends UIViewModel {
  dish: DishData | null = null;

  override onShow(dish: DishData) {
    void Zorv.audioManager.playOneShot('Revelopment@Success');
    this.dish = dish;
  }

  override onClose() {
    this.dish = null;
  }
}
