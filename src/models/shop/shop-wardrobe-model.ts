/*
 * Fills the list of bundles from the table at init and marks as bought those that the server
 * names. Shop replies with a wardrobe part reach setWardrobeList, which notifies about the list
 * afterwards.
 */
import { BaseModel } from '@/framework/base-model';
import { notify } from '@/framework/ui/binding-markers';
import { Configs } from '@/game/common/configs';
import type { Shop } from '@/game/common/records';
import { fill } from './goods-lists';
import { shopReplies } from './shop-replies';
import { ShopWardrobeInfo } from './shop-wardrobe-info';

/** Bundles of clothes and of furniture. */
export class ShopWardrobeModel extends BaseModel {
  /** By id, in the order of the table. */
  @notify() wardrobeList = new Map<number, ShopWardrobeInfo>();

  override onInit() {
    super.onInit();
    fill(this.wardrobeList, Configs.get('ShopWardrobe'), ShopWardrobeInfo);
  }

  setWardrobeList(wardrobe: Shop['wardrobe']) {
    if (!wardrobe) return;
    // The flag goes from false to true and not back: once 5 was listed, a later empty list leaves
    // bundle 5 bought.
    for (const bundle of this.wardrobeList.values()) bundle.bought ||= wardrobe.boughtList.includes(bundle.id);
    this.notify('wardrobeList');
  }

  override readonly replies = shopReplies(({ wardrobe }) => this.setWardrobeList(wardrobe));
}
