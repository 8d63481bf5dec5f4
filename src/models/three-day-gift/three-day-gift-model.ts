import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import type { Reply } from '@/framework/net/reply';
import { Configs } from '@/game/common/configs';
import type { Employee, Shop } from '@/game/common/records';
import { EventType, NetHttpApi, RedDotNames } from '@/game/common/vocabulary';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { ThreeDayGiftInfo } from './three-day-gift-info';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.THREE_DAY_GIFT_UPDATE]: [];
  }
}

const shopPaths: readonly string[] = [NetHttpApi.SHOP_SYNC, NetHttpApi.SHOP_BUY, NetHttpApi.SHOP_ORDER_REWARD];

/** The gifts that bring something on three days. */
@Injectable
export class ThreeDayGiftModel extends ModelBase {
  threeDayGiftList = new Map<number, ThreeDayGiftInfo>();
  /** The employees among the rewards. */
  staffRewardInfos: Employee[] = [];
  /** The window has been offered since the player entered the game. */
  isShowFace = false;

  /** Whether some gift still has something to give; one not bought has. */
  getThreeDayGiftAllReward() {
    return this.gifts.some((gift) => !gift.isAllReward());
  }

  /** The gifts are offered after this main task. */
  getThreeDayGiftTaskId() {
    return Math.max(0, ...this.gifts.map(({ taskId }) => taskId));
  }

  getThreeDayGiftCanReward() {
    return this.gifts.some((gift) => gift.getDay() > 0);
  }

  isPurchaseThreeDayGift() {
    return this.gifts.some((gift) => gift.isPurchased());
  }

  setShopList(shop?: Shop | null) {
    if (shop) this.setThreeDayGift(shop.loginGift);
  }

  setThreeDayGift(loginGift?: Shop['loginGift']) {
    if (!loginGift) return;
    if (!this.threeDayGiftList.size) this.initThreeDayGiftList();
    for (const [id, { days, FirstBuyTime }] of Object.entries(loginGift.giftMap))
      this.threeDayGiftList.get(Number(id))?.update(days, FirstBuyTime);
    this.staffRewardInfos = loginGift.staffRewardInfos;
    this.setThreeDayGiftRedDot();
    this.emit(EventType.THREE_DAY_GIFT_UPDATE);
  }

  initThreeDayGiftList() {
    for (const row of Configs.get('LoginGift') ?? []) {
      const gift = new ThreeDayGiftInfo(row);
      gift.update({}, 0);
      this.threeDayGiftList.set(gift.id, gift);
    }
  }

  setThreeDayGiftRedDot() {
    RedDotManager.getInstance().setStatus(RedDotNames.THREE_DAY_GIFT, this.getThreeDayGiftCanReward());
  }

  override onNetworkResponse(path: string, reply: Reply) {
    if (path === NetHttpApi.ENTER_GAME) {
      this.clear();
    } else if (shopPaths.includes(path)) {
      this.setShopList(reply.shop);
    } else if (path === NetHttpApi.LOGIN_3DAY_GIFT) {
      this.threeDayGiftList.get(reply.id)?.update(reply.shopLogin3.days, reply.shopLogin3.FirstBuyTime);
      this.setThreeDayGiftRedDot();
    }
  }

  override onDestroy() {
    super.onDestroy();
    this.clear();
  }

  private clear() {
    this.threeDayGiftList.clear();
    this.staffRewardInfos = [];
    this.isShowFace = false;
  }

  private get gifts() {
    return [...this.threeDayGiftList.values()];
  }
}
