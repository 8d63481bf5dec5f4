import { GameSystem } from '@/framework/game-system';
import { Configs } from '@/game/common/configs';
import type { Count } from '@/game/common/records';
import { FlowerUnlockType } from '@/models/garden/planting/flower-data';
import { SecretGardenModel } from '@/models/garden/planting/secret-garden-model';
import { kept } from '@/models/kept';

/** Ripe flowers that an order asks for. */
export class StickFlowerConditionInfo {
  readonly rewards: Count;

  constructor(
    /** The item in the bag. */
    readonly id: number,
    readonly nums: number,
  ) {
    this.rewards = { id, nums };
  }

  @kept get conf() {
    return Configs.get('Item', this.id);
  }

  @kept get flowerConf() {
    return Configs.get('GardenV2Flower', 'FlowerRipe', this.id);
  }

  /** Its kind is for sale, and the player has not bought it. */
  isForSale() {
    const { flowerConf } = this;
    const isSold = flowerConf?.UnlockType === FlowerUnlockType.PURCHASE;
    return isSold && !GameSystem.get(SecretGardenModel).isUnlockFlower(flowerConf.ID);
  }
}
