/*
 * Draws a clothes pack: the base class goes first, then the score and the amount on top are
 * written again from the same config.
 */
import type { UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import type { ShopWardrobeInfo } from '@/models/shop/shop-wardrobe-info';
import { UIShopWardrobeItem } from './ui-shop-wardrobe-item';

/** Clothes in a pack, with an item on top. */
export class UIShowWardrobeClothesItem extends UIShopWardrobeItem {
  @uiChild('give') private give!: UIText;

  override onShow(pack: ShopWardrobeInfo) {
    super.onShow(pack);
    const { Bonus, GainList } = pack.config;
    this.lbScore.fill({ nums: GainList[0] ?? 0 });
    // An empty Bonus clears the text.
    this.give.text = Bonus[0] ? `x${Bonus[0][2]}` : '';
  }
}
