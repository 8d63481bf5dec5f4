import { GameSystem } from '@/framework/game-system';
import { DishModel } from './dish-model';

// biome-ignore lint/complexity/noStaticOnlyClass: reached by its class name, like the other helpers
export class DishUtility {
  static getDishModel() {
    return GameSystem.get(DishModel);
  }
}
