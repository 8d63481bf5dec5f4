/*
 * Joins one row of the goods table with two purchase counts from the server, and works out from
 * them whether the goods can be bought and deserve a dot.
 */
import type { Goods } from '@/game/common/records';
import type { ShopItemRow } from '@/game/common/rows';
import { ItemId, ShopBuyType } from '@/game/common/vocabulary';
import { calcAdCoins } from '@/game/items/bag-checks';
import type { RewardRecord } from '@/game/items/reward-record';
import { ShopGoodsEntry } from './shop-goods-entry';

/** Goods that lie in the shop until they are refreshed. */
export class ShopGoodsInfo extends ShopGoodsEntry<ShopItemRow> {
  private boughtNumToday = 0;

  get rewards(): RewardRecord {
    const { Rewards, RewardsType: rewardType } = this.config;
    // The first pair of the row's rewards is the one used. Coins pass through calcAdCoins, while
    // other items keep the amount of the table.
    const [id, nums] = Rewards[0]!;
    return { id, nums: id === ItemId.COIN ? calcAdCoins(nums) : nums, rewardType };
  }

  /** A refresh brings goods back, but no more of them than a day allows. */
  get isPurchasable() {
    const { NumMax, DayNumMax } = this.config;
    // With NumMax 1 and DayNumMax 3, one purchase blocks the goods until buyNum is back at 0, and
    // a third that day blocks them regardless.
    return this.buyNum < NumMax && (DayNumMax <= 0 || this.boughtNumToday < DayNumMax);
  }

  get isPurchaselimit() {
    return 0;
  }

  getBuyLimitType() {
    return 0;
  }

  getBoughtNumToday() {
    return this.boughtNumToday;
  }

  getLimitNum() {
    return this.config.DayNumMax;
  }

  getRedDot() {
    return this.isPurchasable && this.getBuyType() === ShopBuyType.Free;
  }

  update({ buyNum, boughtNumToday }: Goods['items'][string]) {
    this.buyNum = buyNum;
    this.boughtNumToday = boughtNumToday;
  }
}
