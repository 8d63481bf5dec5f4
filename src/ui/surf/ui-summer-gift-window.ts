/*
 * Shows the ticket gift with its count, price and contents as soon as the controller has the
 * event's info. The buy button sends 'buy' to the controller, which does the paying.
 */
import type { UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { Utils } from '@/game/items/utils';
import { PaymentUtility } from '@/services/payment-utility';
import { UISummerGiftController } from './ui-summer-gift-controller';

export class UISummerGiftWindow extends UIBaseWindow {
  @uiChild('lbLeftCount') private lbLeftCount!: UIText;
  @uiChild({ name: 'BtnBuy', tells: 'buy' }) private btnBuy!: UIButton;
  @uiChild({ name: 'rewardList', onRender: () => renderReward }) private rewardList!: UIList<readonly number[]>;

  protected override _assetConfig = { pkgName: 'UIActivity', resName: 'BuyGift', bundleName: 'ui_activity_bundle' };

  @bindable(UISummerGiftController, 'mingameInfo')
  protected showGift({ mingameInfo }: UISummerGiftController) {
    const { payConfig, recharge } = mingameInfo!;
    this.lbLeftCount.fill({ count: payConfig?.NumMax ?? 0 });
    this.btnBuy.title = PaymentUtility.toPriceString(recharge);
    // Without a pay configuration the list is empty and the count above is 0, while the price
    // still comes from recharge.
    this.rewardList.items = payConfig?.Rewards ?? [];
  }
}

/**
 * A reward is a row of type, id and number, in this order: [1, 205, 3] looks up item 205 of type 1
 * and shows "x3". A missing id or number counts as 0.
 */
function renderReward([type, id = 0, nums = 0]: readonly number[], cell: UIPanel) {
  cell.child<UILoader>('icon')!.url = Utils.getItemIconByType(id, type);
  cell.child<UIText>('nums')!.text = `x${nums}`;
  cell.child<UIText>('name')!.text = Utils.getItemNameByType(id, type);
}
