/*
 * Shows how many vouchers a purchase takes beside how many the player has, both filled in from
 * fields of the controller, and reports a tap on the confirm button to the controller as
 * 'confirm'.
 */
import type { UIButton, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { UICashVoucherController } from './ui-cash-voucher-controller';

export class UICashVoucherWindow extends UIBaseWindow {
  @bindable(UICashVoucherController, 'totalAmount') @uiChild('voucher.Nums') protected lbNums!: UIText;
  @bindable(UICashVoucherController, 'amountOfPayment', (text: UIText, nums: number) => text.fill({ nums }))
  @uiChild('lbContent')
  protected lbContent!: UIText;
  @uiChild({ name: 'btnConfirm', tells: 'confirm' }) protected btnConfirm!: UIButton;

  protected override _assetConfig = { pkgName: 'UIPrompt', resName: 'CashVoucher' };
}
