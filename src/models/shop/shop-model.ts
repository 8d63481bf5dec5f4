import { BaseModel } from '@/framework/base-model';
import { Configs } from '@/game/common/configs';
import type { Goods, Vip } from '@/game/common/records';
import { shopReplies } from './shop-replies';
import { ShopVipInfo } from './shop-vip-info';

/** What the shop offers, and the player's cards. */
export class ShopModel extends BaseModel {
  readonly vipList = new Map<number, ShopVipInfo>();
  /** The goods on sale today, by id. */
  readonly goodsList = new Map<number, Goods['items'][string]>();

  getVipCard(id: number) {
    return this.vipList.get(id);
  }

  /** The card that is offered after this main task. */
  getVipCardByTaskId(taskId: number) {
    return [...this.vipList.values()].find(({ config }) => taskId > 0 && config.TriggerTask === taskId) ?? null;
  }

  override readonly replies = shopReplies(({ vip, item }) => {
    if (vip) this.setVip(vip);
    if (item) this.setGoods(item);
  });

  private setVip({ items }: Vip) {
    for (const row of Configs.get('ShopVip') ?? []) {
      const card = this.vipList.get(row.ID) ?? new ShopVipInfo(row);
      card.expireTime = items[row.ID]?.expireTime ?? 0;
      this.vipList.set(row.ID, card);
    }
  }

  private setGoods({ items }: Goods) {
    this.goodsList.clear();
    for (const goods of Object.values(items)) this.goodsList.set(goods.id, goods);
  }
}
