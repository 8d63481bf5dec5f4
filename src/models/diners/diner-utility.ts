import { GameSystem } from '@/framework/game-system';
import { DinerModel } from './diner-model';

// biome-ignore lint/complexity/noStaticOnlyClass: reached by its class name, like the other helpers
export class DinerUtility {
  static getDinerModel() {
    return GameSystem.get(DinerModel);
  }
}
