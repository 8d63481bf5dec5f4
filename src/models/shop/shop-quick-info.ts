import { Configs } from '@/game/common/configs';
import type { ShopQuickRow } from '@/game/common/rows';

/** An offer of the quick shop, and what the player has had of it. */
export class ShopQuickInfo {
  buyNum = 0;
  /** Seconds, at the last reply, until videos count anew. */
  refreshTime = 0;

  constructor(readonly config: ShopQuickRow) {}

  get id() {
    return this.config.ID;
  }

  get rewards() {
    const { Rewards, RewardsType: rewardType } = this.config;
    return Rewards.map(([id, nums]) => ({ id, nums, rewardType }));
  }

  /** Null if it is not sold for real money. */
  get rechargeCfg() {
    return this.config.Recharge > 0 ? Configs.get('Recharge', this.config.Recharge) : null;
  }

  get isPurchasable() {
    return this.buyNum < this.config.NumMax;
  }

  get isFirstPurchase() {
    return this.config.Recharge > 0 && this.buyNum === 0;
  }

  update({ buyNum }: { buyNum: number }, refreshTime: number) {
    this.buyNum = buyNum;
    this.refreshTime = refreshTime;
  }
}
