import type { PageController, UIList } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { ShopQuickInfo } from '@/models/shop/shop-quick-info';
import { UIQuickShopController } from './ui-quick-shop-controller';
import { UIQuickShopItem } from './ui-quick-shop-item';

const OFFERS_IN_VIEW = 3;

export class UIQuickShopWindow extends UIBaseWindow {
  @bindable(UIQuickShopController, 'quickShopType') @uiChild('ShopType') protected shopType!: PageController;
  @bindable(UIQuickShopController, 'stateCtrl') @uiChild('StateCtrl') protected stateCtrl!: PageController;
  @uiChild({ name: 'list', classType: UIQuickShopItem }) private list!: UIList<ShopQuickInfo>;

  protected override _assetConfig = { pkgName: 'UIShop', resName: 'QuickShop' };

  override onShow() {
    super.onShow();
    Zorv.audioManager.playOneShot('Page@Supply');
  }

  @bindable(UIQuickShopController, 'items')
  protected showOffers({ items }: UIQuickShopController) {
    this.list.items = items;
    this.list.fitCells(OFFERS_IN_VIEW);
  }
}
