/*
 * Shows the offers of the quick shop and a gift above them. The controller's quickShopType,
 * stateCtrl and items each have a binding of their own, so a change of one redraws only its part.
 */
import type { PageController, UIList } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { ShopQuickInfo } from '@/models/shop/shop-quick-info';
import type { UIShopGiftItem } from './offers/ui-shop-gift-item';
import './offers/ui-shop-gift-item';
import { UIQuickShopController } from './ui-quick-shop-controller';
import { UIQuickShopItem } from './ui-quick-shop-item';

const OFFERS_IN_VIEW = 3;

export class UIQuickShopWindow extends UIBaseWindow {
  @bindable(UIQuickShopController, 'quickShopType') @uiChild('ShopType') protected shopType!: PageController;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  /**
   * Its module is imported twice: the type import leaves nothing at run time, and the bare one
   * makes the module run.
   */
  @uiChild('gift') private gift!: UIShopGiftItem;
  @uiChild({ name: 'list', classType: UIQuickShopItem }) private list!: UIList<ShopQuickInfo>;

  protected override _assetConfig = { pkgName: 'UIShop', resName: 'QuickShop' };

  override onShow() {
    super.onShow();
    Zorv.audioManager.playOneShot('Page@Supply');
  }

  @bindable(UIQuickShopController, 'stateCtrl')
  protected showGift({ gift, stateCtrl }: UIQuickShopController) {
    this.stateCtrl.page = stateCtrl;
    // Without a gift only the page changes, and the gift's view keeps its last content.
    if (gift) this.gift.show(gift);
  }

  @bindable(UIQuickShopController, 'items')
  protected showOffers({ items }: UIQuickShopController) {
    // The items go in first; the cells are then fitted for three offers in view.
    this.list.items = items;
    this.list.fitCells(OFFERS_IN_VIEW);
  }
}
