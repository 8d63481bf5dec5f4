/*
 * Shows the goods of the pet shop controller, one UIPetShopGoodsItem for each. The binding on the
 * list field brings in every new `goodsList`, so bought and sold-out goods are redrawn without
 * code here.
 */
import type { UIList } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { PetShopGoodsInfo } from '@/models/pets/pet-shop-goods-info';
import { UIPetShopController } from './ui-pet-shop-controller';
import { UIPetShopGoodsItem } from './ui-pet-shop-goods-item';

export class UIPetShopWindow extends UIBaseWindow {
  @bindable(UIPetShopController, 'goodsList')
  @uiChild({ name: 'list', classType: UIPetShopGoodsItem })
  protected list!: UIList<PetShopGoodsInfo>;

  protected override _assetConfig = { pkgName: 'UIPet', resName: 'PetShop', bundleName: 'ui_pet_bundle' };

  /** Opens without an animation: the player walks in. */
  override doShowAnimation() {}
}
