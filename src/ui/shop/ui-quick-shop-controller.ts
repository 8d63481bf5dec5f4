import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ItemId, QuickShopType, ShopType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { BagModel } from '@/models/bag/bag-model';
import type { ShopQuickInfo } from '@/models/shop/shop-quick-info';
import { ShopQuickModel } from '@/models/shop/shop-quick-model';

/** Sells one thing that the player has run out of. */
export class UIQuickShopController extends UIViewModel {
  quickShopType = QuickShopType.NONE;
  items: readonly ShopQuickInfo[] = [];
  gems = 0;
  curCoins = 0;
  inspirations = 0;
  clovers = 0;

  override onShow(type: QuickShopType) {
    this.quickShopType = type;
    this.watch(Zorv.modelManager.getModel(ShopQuickModel), Zorv.modelManager.getModel(BagModel));
    void NetRequest.getInstance().reqShopSync(ShopType.QUICK);
  }

  override onClose() {
    this.unwatchAll();
    this.items = [];
  }

  @bridgeable(ShopQuickModel, 'quickList')
  protected onBridgeableQuickList({ quickList }: ShopQuickModel) {
    this.items = quickList.get(this.quickShopType) ?? [];
  }

  @bridgeable(BagModel, 'items')
  protected onBridgeableItems(bag: BagModel) {
    this.gems = bag.getItemNumsById(ItemId.GEM);
    this.curCoins = bag.getItemNumsById(ItemId.COIN);
    this.inspirations = bag.getItemNumsById(ItemId.INSPIRATION);
    this.clovers = bag.getItemNumsById(ItemId.GARDEN_CURRENCY);
  }
}
