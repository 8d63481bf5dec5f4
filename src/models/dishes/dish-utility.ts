import { GameSystem } from '@/framework/game-system';
import { DishModel } from './dish-model';

/** Not in use: features call `GameSystem.get(DishModel)`. */
export class DishUtility {
  static getDishModel() {
    return GameSystem.get(DishModel);
  }
}
