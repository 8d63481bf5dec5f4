/*
 * Shows a mystery dish beside the customer who reviews it. The controller's dish drives showDish,
 * which hands the dish to the card and fills the texts around it from the configs.
 */
import { setClass, type UILoader, type UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import { UIMysteryDishPreViewController } from './ui-mystery-dish-pre-view-controller';
import { UIMysteryDishPreViewItem } from './ui-mystery-dish-pre-view-item';

export class UIMysteryDishPreViewWindow extends UIBaseWindow {
  @uiChild('compCookbook') private compCookbook!: UIMysteryDishPreViewItem;
  @uiChild('lbCookbookDesc') private lbCookbookDesc!: UIText;
  @uiChild('compCustomer.icon') private icon!: UILoader;
  @uiChild('lbCustomerName') private lbCustomerName!: UIText;
  @uiChild('lbCustomerReview') private lbCustomerReview!: UIText;

  protected override _assetConfig = { pkgName: 'UICookbook', resName: 'MysteryPreView' };

  constructor() {
    super();
    // The class must be tied to the card before the window's layout is built; otherwise
    // compCookbook would be a plain component without show.
    setClass('ui://UICookbook/DishCard', UIMysteryDishPreViewItem);
  }

  @bindable(UIMysteryDishPreViewController, 'dish')
  protected showDish({ dish }: UIMysteryDishPreViewController) {
    if (!dish) return;
    const { Illustrate, PreViewCustomerId, PreViewCustomerReview } = dish.config;
    const diner = Configs.get('Customer', PreViewCustomerId);
    this.compCookbook.show(dish);
    this.lbCookbookDesc.text = I18n.t(Illustrate);
    // Without a customer in the configs, the card and the description are still drawn and the
    // customer's part stays as it was.
    if (!diner) return;
    this.icon.url = Utils.getIconURL(diner.Icon, 'Icons');
    this.lbCustomerName.text = I18n.t(diner.Name);
    this.lbCustomerReview.text = I18n.t(PreViewCustomerReview);
  }
}
