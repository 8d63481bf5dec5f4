import { Configs } from '@/game/common/configs';
import type { Count } from '@/game/common/records';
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
}
