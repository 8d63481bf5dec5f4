/*
 * Draws a furniture pack by letting the base class draw it first and then writing the scores and
 * the outfits' pictures over that. The order matters, as both write to the same children.
 */
import type { PageController, UILoader } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { Utils } from '@/game/items/utils';
import type { ShopWardrobeInfo } from '@/models/shop/shop-wardrobe-info';
import { StaffUtility } from '@/models/staff/staff-utility';
import { UIShopWardrobeItem } from './ui-shop-wardrobe-item';

/** Furniture in a pack, with clothes on top. */
export class UIShopWardrobeFurnitureItem extends UIShopWardrobeItem {
  @uiChild('SkinCtrl') private skinCtrl!: PageController;
  @uiChild('giveSkin1') private giveSkin1!: UILoader;
  @uiChild('giveSkin2') private giveSkin2!: UILoader;

  override onShow(pack: ShopWardrobeInfo) {
    super.onShow(pack);
    const { Bonus, GainList } = pack.config;
    this.lbScore.fill({ nums1: GainList[0] ?? 0, nums2: GainList[1] ?? 0 });
    // Two outfits give page 1, one gives page 0.
    this.skinCtrl.page = Bonus.length - 1;
    for (const [index, picture] of [this.giveSkin1, this.giveSkin2].entries()) {
      // The second value of a bonus entry is the id; a place without an entry asks for the picture
      // of id 0.
      picture.url = Utils.getIconURL(StaffUtility.getSkinpictureById(Bonus[index]?.[1] ?? 0), 'Icons');
    }
  }
}
