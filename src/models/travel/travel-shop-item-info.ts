/*
 * Joins the changing count of purchases with the row of the table `TravelShop` that has the same
 * id.
 */
import { Configs } from '@/game/common/configs';
import type { RewardRecord } from '@/game/items/reward-record';
import { kept } from '@/models/kept';

/** Goods of the travel shop. */
export class TravelShopItemInfo {
  constructor(
    readonly id: number,
    public numberOfPurchased: number,
  ) {}

  @kept get config() {
    return Configs.get('TravelShop', this.id)!;
  }

  @kept get reward(): RewardRecord {
    // Only the first reward is read; a row without one gives id 0 and number 0.
    const [id = 0, nums = 0] = this.config.Rewards[0] ?? [];
    return { id, nums, rewardType: this.config.RewardsType };
  }

  isPurchasable() {
    return this.numberOfPurchased < this.config.NumMax;
  }
}
