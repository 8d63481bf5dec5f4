import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import { isQuiet, keepQuiet, Quiet } from '@/game/common/quiet';
import type { Shop } from '@/game/common/records';
import { EventType, NetHttpApi, RedDotNames } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { ShopGiftData } from './shop-gift-data';
import { shopReplies } from './shop-replies';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.SHOP_GIFT_UPDATE]: [];
  }
}

/** The gifts that the shop sells for real money, in the order in which they came. */
@Injectable
export class ShopGiftModel extends ModelBase {
  private readonly gifts = new Map<number, ShopGiftData>();

  getGiftById(id: number) {
    return this.gifts.get(id) ?? null;
  }

  getShowGiftList() {
    return [...this.gifts.values()].filter(({ isShow }) => isShow);
  }

  /** The gift of these groups that can be bought again soonest. */
  getPaiLianGiftListByGroupId(groups: readonly number[]) {
    const gifts = [...this.gifts.values()].filter(({ isPurchasable }) => isPurchasable);
    const [first] = groups
      .flatMap((group) => gifts.filter(({ config }) => config.GroupID === group))
      .sort((a, b) => a.cycleType - b.cycleType);
    return first ?? null;
  }

  /** A gift is new if it comes after the first list, until its shelf in the shop is seen, or it is bought elsewhere. */
  update(gift: Shop['gift']) {
    if (!gift) return;
    const hadGifts = this.gifts.size > 0;
    for (const id of [...this.gifts.keys()]) if (!(id in gift.items)) this.gifts.delete(id);
    for (const entry of Object.values(gift.items)) {
      const row = Configs.get('ShopGift', entry.id);
      if (!row) continue;
      const known = this.gifts.get(row.ID);
      const current = known ?? new ShopGiftData(row);
      current.update(entry);
      current.isNew = (known ? known.isNew : hadGifts) && !entry.buyNum;
      this.gifts.set(row.ID, current);
    }
    this.emit(EventType.SHOP_GIFT_UPDATE);
    this.updateRedDot();
  }

  updateRedDot() {
    const dots = RedDotManager.getInstance();
    const hasNew = this.getShowGiftList().some((gift) => gift.getRedDot());
    dots.setStatus(RedDotNames.SHOP_GIFT_SUPER, isFirstOfDay() || hasNew);
    dots.setStatus(RedDotNames.SHOP_GIFT_HELP, hasNew);
  }

  override readonly replies: ReplyHandlers = {
    ...shopReplies(({ gift }) => this.update(gift)),
    [NetHttpApi.ENTER_GAME]: () => this.gifts.clear(),
  };
}

/** True once a day, which begins at three in the morning. */
function isFirstOfDay() {
  if (isQuiet(Quiet.SUPER_GIFT)) return false;
  keepQuiet(Quiet.SUPER_GIFT);
  return true;
}
