/*
 * Adds the purchase limit and the mark for new goods to the common shop entry. Both the count and
 * the mark come in through updateInfo, and the getters compare them with the row of the table. The
 * three subclasses at the end differ in nothing but the type of their row.
 */
import type { ShopCloverRow, ShopItemLoveCoinRow, ShopItemTokenCoinRow } from '@/game/common/rows';
import { countedRewardOf } from '@/game/items/reward-record';
import { ShopGoodsEntry } from './shop-goods-entry';

/** Goods of the shops that take a coin of their own. */
export class ShopTokenInfo<
  Row extends ShopItemLoveCoinRow | ShopCloverRow | ShopItemTokenCoinRow,
> extends ShopGoodsEntry<Row> {
  /** The server offers it now. */
  isShown = false;
  private isNew = false;

  get rewards() {
    return countedRewardOf(this.config.Rewards[0]!);
  }

  get isPurchasable() {
    return this.buyNum < this.config.BuyLimitTime;
  }

  get isPurchaselimit() {
    return this.config.BuyLimitTime;
  }

  getBuyLimitType() {
    return this.config.BuyLimitType;
  }

  getBoughtNumToday() {
    return this.buyNum;
  }

  getLimitNum() {
    return this.config.BuyLimitTime;
  }

  getRedDot() {
    return this.isNew;
  }

  updateInfo(buyNum: number, newUnlockIds: readonly number[]) {
    this.buyNum = buyNum;
    // The mark is worked out anew on each call, so goods that are missing from the next list of
    // unlocked ids lose it.
    this.isNew = newUnlockIds.includes(this.id);
  }
}

export class ShopLoveCoinInfo extends ShopTokenInfo<ShopItemLoveCoinRow> {}
export class ShopCloverInfo extends ShopTokenInfo<ShopCloverRow> {}
export class ShopProxyCoinInfo extends ShopTokenInfo<ShopItemTokenCoinRow> {}
