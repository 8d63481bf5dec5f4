/*
 * Draws the purchase of pass experience for two events, which share the logic and differ in the
 * asset they load. The buttons report their clicks under the event names that
 * UIBuyPassExpController listens for. A change of buyNums there brings showChoice back, which
 * writes the amount, the total price and the levels anew.
 */
import type { UIButton, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { UIBuyPassExpController } from './ui-buy-pass-exp-controller';

abstract class UIBuyPassExpWindow extends UIBaseWindow {
  @uiChild({ name: 'compNums.btnMin', tells: 'btn_min' }) protected btnMin!: UIButton;
  @uiChild({ name: 'compNums.btnMax', tells: 'btn_max' }) protected btnMax!: UIButton;
  @uiChild({ name: 'compNums.btnSub', tells: 'btn_sub' }) protected btnSub!: UIButton;
  @uiChild({ name: 'compNums.btnAdd', tells: 'btn_add' }) protected btnAdd!: UIButton;
  @uiChild({ name: 'btnBuy', tells: 'btn_gem_buy' }) private btnBuy!: UIButton;
  @uiChild('compNums.nums') private nums!: UIText;
  @uiChild('lbContent') private lbContent!: UIText;
  @uiChild('lbNow') private lbNow!: UIText;

  @bindable(UIBuyPassExpController, 'buyNums')
  protected showChoice({ buyLevel, buyNums, level, needGems }: UIBuyPassExpController) {
    this.nums.text = String(buyNums);
    // needGems is the price of a single unit: 3 units at 50 gems read 150.
    this.btnBuy.title = String(buyNums * needGems);
    // buyLevel is a target for one event and a gain for the other, so the same text key receives
    // either number.
    this.lbContent.text = I18n.t('KEY_BUYUPTO_01', buyLevel);
    this.lbNow.fill({ nums: level });
  }
}

export class UISummerBuyPassExpWindow extends UIBuyPassExpWindow {
  protected override _assetConfig = { pkgName: 'UIActivity', resName: 'BuyPassExp', bundleName: 'ui_activity_bundle' };
}

export class UISakuraBuyPassExpWindow extends UIBuyPassExpWindow {
  protected override _assetConfig = {
    pkgName: 'UIActivity',
    resName: 'BuyPassExpSakura',
    bundleName: 'ui_activity_bundle',
  };
}
