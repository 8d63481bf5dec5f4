import { Configs } from '@/game/common/configs';
import type { ShopCloverRow, ShopItemLoveCoinRow, ShopItemRow, ShopItemTokenCoinRow } from '@/game/common/rows';
import { ShopTag } from '@/game/common/vocabulary';
import { checkTargetUnlock } from '@/game/items/bag-checks';
import type { RewardRecord } from '@/game/items/reward-record';
import { kept } from '@/models/kept';

export type GoodsRow = ShopItemRow | ShopItemLoveCoinRow | ShopCloverRow | ShopItemTokenCoinRow;

const NO_TAG = -1;
/** The tag's page in a goods cell. */
const tagPages: Partial<Record<ShopTag, number>> = { [ShopTag.Red]: 0, [ShopTag.Orange]: 1 };

/** Something on sale for what the bag holds, for a video or for nothing: what a goods cell of any shop asks about it. */
export abstract class ShopGoodsEntry<Row extends GoodsRow = GoodsRow> {
  protected buyNum = 0;

  constructor(readonly config: Row) {}

  get id() {
    return this.config.ID;
  }

  abstract get rewards(): RewardRecord;
  abstract get isPurchasable(): boolean;
  /** How often it can be bought before it is gone; 0: only the day has a limit. */
  abstract get isPurchaselimit(): number;
  /** Period for which the limit counts; 0: none. */
  abstract getBuyLimitType(): number;
  abstract getBoughtNumToday(): number;
  /** How often it can be bought a day, or until its limit counts anew. */
  abstract getLimitNum(): number;
  abstract getRedDot(): boolean;

  /** Text key of the restaurant level that unlocks it. */
  @kept get starLvName() {
    return Configs.get('Restaurant', 'Level', this.config.UnlockLv)?.StarLvName ?? '';
  }

  getBuyNum() {
    return this.buyNum;
  }

  /** A `ShopBuyType`. */
  getBuyType() {
    return this.config.BuyType;
  }

  getPrice() {
    return this.config.Price;
  }

  getUnlocked() {
    return checkTargetUnlock(this.config.UnlockLv);
  }

  tag2index() {
    return tagPages[this.config.Tag as ShopTag] ?? NO_TAG;
  }
}
