import { Configs } from '@/game/common/configs';
import type { ShopWardrobeRow } from '@/game/common/rows';
import { RewardsTypeItem } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { kept } from '@/models/kept';

/** Clothes for the staff, or furniture, sold together. */
export class ShopWardrobeInfo {
  bought = false;

  constructor(readonly config: ShopWardrobeRow) {}

  get id() {
    return this.config.ID;
  }

  @kept get rechargeCfg() {
    return Configs.get('Recharge', this.config.Recharge);
  }

  /** What it is bought for, without what comes on top. */
  @kept get itemDetails(): RewardRecord[] {
    const { Rewards, RewardsType } = this.config;
    const extras = [RewardsTypeItem.ITEM];
    if (RewardsType !== RewardsTypeItem.SKIN) extras.push(RewardsTypeItem.SKIN);
    return Rewards.filter(([type]) => !extras.includes(type)).map(([rewardType, id, nums]) => ({
      id,
      nums,
      rewardType,
    }));
  }
}
