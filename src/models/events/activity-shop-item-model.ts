import type { NewEventGoodsRow } from '@/game/common/rows';
import { ShopBuyType, ShopTag } from '@/game/common/vocabulary';
import { plainRewardOf } from '@/game/items/reward-record';
import { kept } from '@/models/kept';
import { eventPrice } from './event-price';

/** Tags in the order of their pictures. */
const tags: readonly number[] = [ShopTag.Red, ShopTag.Orange];

/** Something that an event sells. */
export class ActivityShopItemModel {
  boughtCount = 0;

  /** `coin`: the item that the shop takes. */
  constructor(
    readonly config: NewEventGoodsRow,
    readonly coin = 0,
  ) {}

  get commodityId() {
    return this.config.ID;
  }

  @kept get rewardsInfo() {
    return plainRewardOf(this.config.Rewards);
  }

  /** Null if it is not sold for real money. */
  @kept get rechargeCfg() {
    return eventPrice(this.config.Price);
  }

  get isPurchasable() {
    return this.boughtCount < this.config.NumMax;
  }

  /** Whether it can be had for free now. */
  getRedDot() {
    return this.isPurchasable && this.config.BuyType === ShopBuyType.Free;
  }

  /** The picture of its tag; −1 without one. */
  tag2index() {
    return tags.indexOf(this.config.Tag);
  }
}
