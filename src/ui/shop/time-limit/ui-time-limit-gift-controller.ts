/*
 * Holds the gift that a timed gift window shows. onShow sets it, listens for changes of the gift
 * list and reports the opening; a tap on the buy button starts the payment. The payment does not
 * close the window: that happens when an update brings a list without this gift.
 */
import { type INotification, UIViewModel } from '@/framework/ui/ui-view-model';
import { EventType, ShopType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import type { TimeLimitGiftData } from '@/models/time-limit-gift/time-limit-gift-data';
import { TimeLimitGiftModel } from '@/models/time-limit-gift/time-limit-gift-model';
import { PaymentUtility } from '@/services/payment-utility';

/** Offers a gift until it is bought or its time is over. */
export class UITimeLimitGiftController extends UIViewModel {
  gift: TimeLimitGiftData | null = null;

  override listNotificationInterests(): INotification[] {
    return [{ eventType: 'time_limit_buy_clicked', handler: this.onBtnBuyClicked }];
  }

  override onShow(gift: TimeLimitGiftData) {
    this.gift = gift;
    this.on(EventType.TIME_LIMIT_GIFT_UPDATE, this.onGiftsUpdate, this);
    // A gift whose opening is already noted sends no second report.
    if (gift.isOpen) void this.noteOpening(gift);
  }

  override onClose() {
    this.gift = null;
  }

  /** Records that the gift was seen: it no longer opens by itself. */
  private async noteOpening(gift: TimeLimitGiftData) {
    const reply = await NetRequest.getInstance().reqOpenLimitTimeGift(gift.id);
    // Without a reply the gift keeps its old opening time and its place among the gifts that pop
    // up.
    if (!reply) return;
    // Works on the parameter, because the window may have closed during the wait and this.gift
    // would then be null.
    gift.setLastOpenTime(reply.lastOpenGiftTime);
    this.getSystem(TimeLimitGiftModel).removePopGift(gift.id);
  }

  private onGiftsUpdate(gifts: readonly TimeLimitGiftData[]) {
    if (!gifts.some(({ id }) => id === this.gift?.id)) this.closeUI();
  }

  private onBtnBuyClicked() {
    const { id, rechargeCfg } = this.gift!;
    void PaymentUtility.requestGamePayment(ShopType.LIMIT_TIME_GIFT, id, rechargeCfg, true);
  }
}
