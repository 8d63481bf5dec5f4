import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ItemId } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';

/** Asks whether vouchers are to pay in place of money. */
export class UICashVoucherController extends UIViewModel {
  /** The vouchers that the purchase takes, and those that the player has. */
  amountOfPayment = 0;
  totalAmount = 0;
  private pay: () => void = () => {};

  override listNotificationInterests() {
    return [{ eventType: 'confirm', handler: this.onBtnConfirmClicked }];
  }

  override onShow(amountOfPayment: number, pay: () => void) {
    this.amountOfPayment = amountOfPayment;
    this.totalAmount = Utils.getItemNums(ItemId.CASH_VOUCHER);
    this.pay = pay;
  }

  private onBtnConfirmClicked() {
    this.pay();
    this.closeUI();
  }
}
