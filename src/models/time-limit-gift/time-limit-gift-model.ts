import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import type { Envelope, TimedGifts } from '@/game/common/records';
import { EventType, NetHttpApi, ShopType } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import { ClockTimer } from '@/models/clock-timer';
import { shopReplies } from '@/models/shop/shop-replies';
import { TimeLimitGiftData } from './time-limit-gift-data';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.TIME_LIMIT_GIFT_UPDATE]: [gifts: TimeLimitGiftData[], fresh: TimeLimitGiftData[]];
  }
}

const MINUTE = 60;

/** Gifts on sale for a limited time. Any reply may bring a new one, which then pops up until its window has been opened. */
@Injectable
export class TimeLimitGiftModel extends ModelBase {
  private readonly gifts = new Map<number, TimeLimitGiftData>();
  private readonly popGifts = new Map<number, TimeLimitGiftData>();
  private readonly question = new ClockTimer(() => void this.reqGiftList());

  getGiftList() {
    return [...this.gifts.values()];
  }

  getPopGiftList() {
    return [...this.popGifts.values()];
  }

  getGiftById(id: number) {
    return this.gifts.get(id) ?? null;
  }

  removePopGift(id: number) {
    this.popGifts.delete(id);
  }

  reqGiftList() {
    return NetRequest.getInstance().reqShopSync(ShopType.LIMIT_TIME_GIFT);
  }

  /** A list of triggered gifts adds to what is known; any other list replaces it. */
  update(state: TimedGifts | null | undefined, isTriggered = false) {
    if (!state) return;
    if (!isTriggered) this.gifts.clear();
    const fresh: TimeLimitGiftData[] = [];
    for (const entry of Object.values(state.itemMap)) {
      const gift = this.gifts.get(entry.id) ?? new TimeLimitGiftData(entry.id);
      gift.update(entry);
      this.gifts.set(gift.id, gift);
      if (!isTriggered || !gift.isOpen || this.popGifts.has(gift.id)) continue;
      this.popGifts.set(gift.id, gift);
      fresh.push(gift);
    }
    this.emit(EventType.TIME_LIMIT_GIFT_UPDATE, this.getGiftList(), fresh);
    this.planNextQuestion();
  }

  override readonly replies: ReplyHandlers = {
    ...shopReplies(({ limitTimeGift }) => this.update(limitTimeGift)),
    [NetHttpApi.ENTER_GAME]: this.clear,
  };

  override onNetworkResponse(path: string, reply: Envelope) {
    super.onNetworkResponse(path, reply);
    this.update(reply.limitTimeGift, true);
    this.update(reply.rewardChangeInfo?.otherRewardChangeInfo?.limitTimeGift, true);
  }

  override onDestroy() {
    super.onDestroy();
    this.clear();
  }

  private clear() {
    this.question.stop();
    this.gifts.clear();
    this.popGifts.clear();
  }

  /** Once the next gift has ended, the server says what is left. If it still names that gift, it has a minute. */
  private planNextQuestion() {
    this.question.stop();
    const seconds = Math.min(...this.getGiftList().map(({ leftTime }) => leftTime || MINUTE));
    if (Number.isFinite(seconds)) this.question.start(seconds);
  }
}
