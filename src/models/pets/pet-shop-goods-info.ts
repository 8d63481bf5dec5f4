import { Configs } from '@/game/common/configs';
import type { PetShopRow } from '@/game/common/rows';
import { ShopBuyType } from '@/game/common/vocabulary';
import type { RewardRecord } from '@/game/items/reward-record';
import { kept } from '@/models/kept';

/** Something for pets that the pet shop sells. */
export class PetShopGoodsInfo {
  buyNum = 0;
  /** The server offers it: clothes only for pets that the player has. */
  isShown = false;

  constructor(readonly config: PetShopRow) {}

  get id() {
    return this.config.ID;
  }

  /** Null if it is not sold for real money. */
  @kept get rechargeCfg() {
    const { BuyType, Price } = this.config;
    return BuyType === ShopBuyType.PAYMENT ? Configs.get('Recharge', Price) : null;
  }

  @kept get reward(): RewardRecord {
    const [rewardType, id, nums] = this.config.Rewards[0]!;
    return { id, nums, rewardType };
  }

  get isPurchasable() {
    const { OnlyItem, NumMax } = this.config;
    return this.buyNum < (OnlyItem > 0 ? 1 : NumMax);
  }

  /** Whether it can be had for a video now. */
  getRedDot() {
    return this.isPurchasable && this.config.BuyType === ShopBuyType.Ad;
  }

  update(buyNum?: number) {
    this.isShown = buyNum !== undefined;
    this.buyNum = buyNum ?? 0;
  }
}
