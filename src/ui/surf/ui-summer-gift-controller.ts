/*
 * Keeps the event's info for the gift window and, on 'buy', requests the payment for its gift and
 * closes the window afterwards.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ShopType } from '@/game/common/vocabulary';
import type { ActivityMingameInfo } from '@/models/events/activity-mingame-info';
import { PaymentUtility } from '@/services/payment-utility';

/** Tickets for more surf runs. */
export class UISummerGiftController extends UIViewModel {
  mingameInfo: ActivityMingameInfo | null = null;

  override listNotificationInterests() {
    return [{ eventType: 'buy', handler: this.onBuyClicked }];
  }

  override onShow(info: ActivityMingameInfo) {
    this.mingameInfo = info;
  }

  private async onBuyClicked() {
    // Read before the payment is awaited, so that closeUI gets the view in which the purchase was
    // started.
    const { view } = this;
    const { giftId, recharge } = this.mingameInfo!;
    await PaymentUtility.requestGamePayment(ShopType.NEW_ACTIVITY, giftId, recharge);
    this.closeUI(view);
  }
}
