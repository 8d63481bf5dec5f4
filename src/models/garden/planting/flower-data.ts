import { Configs } from '@/game/common/configs';
import type { Reward } from '@/game/common/records';
import { kept } from '@/models/kept';

/** How a flower is sold: `shoptype` of its row. */
export enum FlowerShopType {
  /** For real money. */
  Gift = 1,
  LoveCoin = 2,
  Clover = 3,
}

/** `UnlockType` of a flower's row. */
export enum FlowerUnlockType {
  /** It comes with a gardening level. */
  LEVEL = 1,
  PURCHASE = 2,
}

/** One kind of flower. */
export class FlowerData {
  constructor(readonly id: number) {}

  @kept get baseCfg() {
    return Configs.get('GardenV2Flower', this.id);
  }

  /** The ripe flower in the bag. */
  @kept get itemCfg() {
    return this.baseCfg && Configs.get('Item', this.baseCfg.FlowerRipe);
  }

  /** The gift that brings it for real money. */
  @kept get giftCfg() {
    return this.baseCfg?.shoptype === FlowerShopType.Gift ? Configs.get('ShopGift', this.baseCfg.shopgift) : null;
  }

  @kept get rechargeCfg() {
    return this.giftCfg && Configs.get('Recharge', this.giftCfg.recharge);
  }

  @kept get relatedCollections(): Reward[] {
    return (this.baseCfg?.RelatedCollections ?? []).map(([type, id]) => ({ id, nums: 1, type }));
  }
}
