/*
 * Shows the packs in two lists, furniture and clothes, on tabs that follow the controller's tab.
 * The fields furnitures and clothes are each bound twice: once to the items of a list and once,
 * through showWhetherSome, to a page that tells whether there is anything to list. Both lists draw
 * their packs with UIShopWardrobeItem.
 */
import type { PageController, UIList } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { playPage } from '@/framework/ui/play-click';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { ShopWardrobeInfo } from '@/models/shop/shop-wardrobe-info';
import { UIShopWardrobeController } from './ui-shop-wardrobe-controller';
import { UIShopWardrobeItem } from './ui-shop-wardrobe-item';

export class UIShopWardrobeWindow extends UIBaseWindow {
  @bindable(UIShopWardrobeController, 'tab')
  @uiChild({ name: 'TabCtrl', onChanged: () => playPage })
  protected tabCtrl!: PageController;
  /**
   * The third argument turns the array of packs into a page number, as the array itself is no
   * page.
   */
  @bindable(UIShopWardrobeController, 'furnitures', showWhetherSome)
  @uiChild('FurnitureCtrl')
  protected furnitureCtrl!: PageController;
  @bindable(UIShopWardrobeController, 'clothes', showWhetherSome)
  @uiChild('ClothesCtrl')
  protected clothesCtrl!: PageController;
  @bindable(UIShopWardrobeController, 'furnitures')
  @uiChild({ name: 'FurnitureList', classType: UIShopWardrobeItem })
  protected furnitureList!: UIList<ShopWardrobeInfo>;
  @bindable(UIShopWardrobeController, 'clothes')
  @uiChild({ name: 'StaffList', classType: UIShopWardrobeItem })
  protected staffList!: UIList<ShopWardrobeInfo>;

  protected override _assetConfig = { pkgName: 'UIShop', resName: 'ClothingShop' };
}

/**
 * Page 1 is the one for an empty list: no packs give 1, two packs give 0.
 */
function showWhetherSome(pages: PageController, packs: readonly ShopWardrobeInfo[]) {
  pages.page = packs.length ? 0 : 1;
}
