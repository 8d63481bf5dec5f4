/*
 * Keeps the state of the three-day gifts and tells the rest of the game about it. Shop replies
 * pass through setShopList to setThreeDayGift, which builds the list from the LoginGift table if
 * it is empty, applies the server's states, then sets the red dot and emits the update. A claim
 * takes a shorter way: it updates one gift and the red dot, without the event. Entering the game
 * empties everything, so the next shop reply with gifts builds the list anew.
 */
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import type { Employee, Shop } from '@/game/common/records';
import { EventType, NetHttpApi, RedDotNames } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { shopReplies } from '@/models/shop/shop-replies';
import { ThreeDayGiftInfo } from './three-day-gift-info';

declare module '@/framework/event-manager' {
  interface EventArguments {
    /**
     * Carries no arguments; listeners read the state from the model.
     */
    [EventType.THREE_DAY_GIFT_UPDATE]: [];
  }
}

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
    // False as long as the list is empty, before the first shop reply with gifts.
    return this.gifts.some((gift) => !gift.isAllReward());
  }

  /** The gifts are offered after this main task. */
  getThreeDayGiftTaskId() {
    // The 0 covers an empty list, for which Math.max alone would give -Infinity.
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
    // A shop reply about other goods leaves gifts, red dot and listeners alone.
    if (!loginGift) return;
    if (!this.threeDayGiftList.size) this.initThreeDayGiftList();
    // Object.entries gives the ids as text but the map has numbers as keys; without Number each
    // lookup would miss, silently because of the optional call. An id without a table row is
    // skipped.
    for (const [id, { days, FirstBuyTime }] of Object.entries(loginGift.giftMap))
      this.threeDayGiftList.get(Number(id))?.update(days, FirstBuyTime);
    this.staffRewardInfos = loginGift.staffRewardInfos;
    this.setThreeDayGiftRedDot();
    this.emit(EventType.THREE_DAY_GIFT_UPDATE);
  }

  initThreeDayGiftList() {
    for (const row of Configs.get('LoginGift') ?? []) {
      const gift = new ThreeDayGiftInfo(row);
      // Sets up all three days as not yet claimable, so rewards can be shown before the gift is
      // bought.
      gift.update({}, 0);
      this.threeDayGiftList.set(gift.id, gift);
    }
  }

  /**
   * Has to run after the states have changed, as it reads the claimable days from them.
   */
  setThreeDayGiftRedDot() {
    RedDotManager.getInstance().setStatus(RedDotNames.THREE_DAY_GIFT, this.getThreeDayGiftCanReward());
  }

  override readonly replies: ReplyHandlers = {
    ...shopReplies((shop) => this.setShopList(shop)),
    [NetHttpApi.ENTER_GAME]: this.clear,
    [NetHttpApi.LOGIN_3DAY_GIFT]: ({ id, shopLogin3 }) => {
      this.threeDayGiftList.get(id)?.update(shopLogin3.days, shopLogin3.FirstBuyTime);
      this.setThreeDayGiftRedDot();
    },
  };

  private clear() {
    this.threeDayGiftList.clear();
    this.staffRewardInfos = [];
    this.isShowFace = false;
  }

  private get gifts() {
    return [...this.threeDayGiftList.values()];
  }
}
