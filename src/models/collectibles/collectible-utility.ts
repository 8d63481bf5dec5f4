/*
 * Gives static access to the collectible model and makes records that the model does not store, so
 * later replies do not reach them.
 */
import { GameSystem } from '@/framework/game-system';
import { CollectibleData } from './collectible-data';
import { CollectibleModel } from './collectible-model';

export class CollectibleUtility {
  static getCollectibleModel() {
    return GameSystem.get(CollectibleModel);
  }

  /** A record of its own, not activated. */
  static createCollectibleData(id: number) {
    return new CollectibleData(id);
  }
}
