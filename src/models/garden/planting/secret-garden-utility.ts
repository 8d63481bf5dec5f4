import { GameSystem } from '@/framework/game-system';
import { FlowerData } from './flower-data';
import { SecretGardenModel } from './secret-garden-model';

export class SecretGardenUtility {
  static getSecretGardenModel() {
    return GameSystem.get(SecretGardenModel);
  }

  /** A record of its own, whether the player has the flower or not. */
  static createFlowerData(flowerId: number) {
    return new FlowerData(flowerId);
  }
}
