/*
 * Keeps the goods of an event's shop in step with the server. Both replies end in `updateGoods`,
 * which joins each commodity with its table row, then announces the map and sets the red dot if
 * something can be had for free. `getShopList` sorts a fresh array at each call, so the map keeps
 * its own order.
 */
import { notify } from '@/framework/ui/binding-markers';
import { Configs } from '@/game/common/configs';
import { NetHttpApi } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { kept } from '@/models/kept';
import { ActivityFuncInfo } from './activity-func-info';
import { ActivityShopItemModel } from './activity-shop-item-model';

interface Commodity {
  commodityId: number;
  boughtCount: number;
}

/** The shop of an event. */
export class ActivityShopInfo extends ActivityFuncInfo {
  /** What the server has named, by id. */
  @notify() shopItemMap = new Map<number, ActivityShopItemModel>();

  @kept get config() {
    return Configs.get('NewEventShopBoard', this.instanceId);
  }

  getShopList() {
    return [...this.shopItemMap.values()].sort((a, b) => a.config.Priority - b.config.Priority);
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.NEW_ACTIVITY_GET_SHOP_INFO]: ({ commodityList }) => this.updateGoods(commodityList),
    [NetHttpApi.NEW_ACTIVITY_SHOP_REWARDS]: ({ commodityInfo }) => this.updateGoods(commodityInfo),
  };

  private updateGoods(goods?: Commodity | Commodity[]) {
    if (!goods) return;
    // Wrapping and flattening turns a single commodity and a list alike into a list.
    for (const { commodityId, boughtCount } of [goods].flat()) {
      const row = Configs.get('NewEventGoods', commodityId);
      if (!row) continue;
      // A known item is kept and just its count replaced, so whoever holds it sees the new number.
      const item = this.shopItemMap.get(commodityId) ?? new ActivityShopItemModel(row, this.config?.TokenId);
      item.boughtCount = boughtCount;
      this.shopItemMap.set(commodityId, item);
    }
    this.notify('shopItemMap');
    this.showRedDot(this.getShopList().some((item) => item.getRedDot()));
  }
}
