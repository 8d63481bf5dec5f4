import { Configs } from '@/game/common/configs';
import type { Count } from '@/game/common/records';
import type { ShopPurchaseRow } from '@/game/common/rows';
import { kept } from '@/models/kept';

/** A pack of gems. One a day is free. */
export class ShopCurrencyInfo {
  numberOfPurchased = 0;

  constructor(readonly config: ShopPurchaseRow) {}

  get id() {
    return this.config.ID;
  }

  /** Null for the free one. */
  @kept get rechargeCfg() {
    return Configs.get('Recharge', this.config.recharge);
  }

  @kept get rewards(): Count[] {
    return this.config.Rewards.map(([id, nums]) => ({ id, nums }));
  }

  /** Whether this is the first purchase, which brings more. */
  get isFirstPurchase() {
    return this.config.recharge > 0 && this.numberOfPurchased === 0;
  }

  get isGetForFree() {
    return this.config.recharge === 0 && this.numberOfPurchased === 0;
  }
}
