/*
 * Finds the dish for an id in the dish model when the preview opens, or makes a bare one from the
 * id, and drops it on closing.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { DishData } from '@/models/dishes/dish-data';
import { DishModel } from '@/models/dishes/dish-model';

/** A dish that somebody could get. */
export class UIMysteryDishPreViewController extends UIViewModel {
  dish: DishData | null = null;

  override onShow(dishId: number) {
    this.dish = this.getSystem(DishModel).getDishById(dishId) ?? new DishData(dishId);
  }

  override onClose() {
    this.dish = null;
  }
}
