/*
 * Starts the payment for either pass of an event and closes the window when it is paid. The pass
 * given to onShow is only watched at first; the field is set once the item map is filled, and that
 * is what the windows draw from and the purchases need. Both purchases end in buy and share one
 * oneAtATime.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ShopType } from '@/game/common/vocabulary';
import { ActivityPassInfo } from '@/models/events/activity-pass-info';
import { oneAtATime } from '@/services/one-at-a-time';
import { PaymentUtility } from '@/services/payment-utility';

/** Sells the passes of an event: the basic one, and the advanced one that counts as all. */
export class UIPassDetailController extends UIViewModel {
  pass: ActivityPassInfo | null = null;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'buy_basic_pass1', handler: this.onBuyBasicClicked },
      { eventType: 'buy_advanced_pass2', handler: this.onBuyAdvancedClicked },
    ];
  }

  override onShow(pass: ActivityPassInfo) {
    this.watch(pass);
  }

  override onClose() {
    this.unwatchAll();
    this.pass = null;
  }

  @bridgeable(ActivityPassInfo, 'passItemListMap')
  protected onBridgeablePassItemListMap(pass: ActivityPassInfo) {
    if (pass.passItemListMap.size) this.pass = pass;
  }

  private onBuyBasicClicked() {
    const { pass } = this;
    const passport = pass?.config?.ItemId[0] ?? 0;
    if (pass && !pass.isPurchase(passport)) {
      this.buy(pass.getRechargeId(passport), pass.getBasicRechargeCfg(passport));
    }
  }

  private onBuyAdvancedClicked() {
    const { pass } = this;
    if (pass && !pass.isBuyAdvancedPass) {
      this.buy(pass.config?.SetRechargeId ?? 0, pass.getAdvancedRechargeCfg());
    }
  }

  private buy(id: number, recharge: ReturnType<ActivityPassInfo['getAdvancedRechargeCfg']>) {
    // onPaid runs after the payment, so the view to close is taken at the click.
    const { view } = this;
    const onPaid = () => this.closeUI(view);
    // An id of 0 is the callers' fallback for a missing config, so no payment begins for it.
    if (!id || !recharge) return;
    void this.once(() => PaymentUtility.requestGamePayment(ShopType.NEW_ACTIVITY, id, recharge, false, onPaid));
  }
}
