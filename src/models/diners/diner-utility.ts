import { GameSystem } from '@/framework/game-system';
import { DinerModel } from './diner-model';

/** Not in use: features call `GameSystem.get(DinerModel)`. */
export class DinerUtility {
  static getDinerModel() {
    return GameSystem.get(DinerModel);
  }
}
