import type { PageController, UIButton, UILoader, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import { Utils } from '@/game/items/utils';
import type { ShopWardrobeInfo } from '@/models/shop/shop-wardrobe-info';
import { PaymentUtility } from '@/services/payment-utility';

/** What the packs of both kinds show. */
export class UIShopWardrobeItem extends UIBaseSubView {
  @uiChild('icon') private icon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbScore') protected lbScore!: UIText;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild({ name: 'btnBuy', tells: 'buy' }) private btnBuy!: UIButton;
  @uiChild({ name: 'btnDetails', tells: 'details' }) protected btnDetails!: UIButton;

  override onShow({ bought, config, rechargeCfg }: ShopWardrobeInfo) {
    this.icon.url = Utils.getIconURL(config.Icon);
    this.lbName.text = I18n.t(config.Name);
    this.stateCtrl.page = bought ? 1 : 0;
    this.btnBuy.title = PaymentUtility.toPriceString(rechargeCfg);
  }
}
