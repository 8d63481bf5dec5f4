/*
 * Keeps the list of pet goods in step with the shop model while the window is open, and passes a
 * purchase on to `buyGoods`. A change of `petGoodsList` leads to a newly sorted list, which the
 * window shows through its binding.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ShopType } from '@/game/common/vocabulary';
import type { PetShopGoodsInfo } from '@/models/pets/pet-shop-goods-info';
import { ShopModel } from '@/models/shop/shop-model';
import { buyGoods } from '@/ui/widgets/buy-goods';
import { keepPlaces } from '@/ui/widgets/keep-places';

/** How far what is sold out moves back. */
const SOLD_OUT = 100;

/** Food and clothes for pets. */
export class UIPetShopController extends UIViewModel {
  goodsList: readonly PetShopGoodsInfo[] = [];

  override listNotificationInterests() {
    return [{ eventType: 'buy', handler: this.onBtnBuyClicked }];
  }

  override onShow() {
    this.watch(Zorv.modelManager.getModel(ShopModel));
  }

  override onClose() {
    this.unwatchAll();
    // An empty list lets the next opening start from the sorted order instead of the old places.
    this.goodsList = [];
  }

  @bridgeable(ShopModel, 'petGoodsList')
  protected onBridgeablePetGoodsList({ petGoodsList }: ShopModel) {
    // An article with Sort 3 is at place 3 while it can be bought and at 103 once it is sold out.
    const place = ({ config, isPurchasable }: PetShopGoodsInfo) => config.Sort + (isPurchasable ? 0 : SOLD_OUT);
    const shown = [...petGoodsList.values()].filter(({ isShown }) => isShown);
    shown.sort((a, b) => place(a) - place(b));
    // While the model has no goods, the list stays as it is.
    if (petGoodsList.size) this.goodsList = keepPlaces(this.goodsList, shown);
  }

  private async onBtnBuyClicked({ id, config, isPurchasable, rechargeCfg: recharge }: PetShopGoodsInfo) {
    const goods = { id, type: config.BuyType, price: config.Price, recharge };
    if (isPurchasable) await buyGoods(ShopType.PET_GOODS, goods, 'PetShopBuy');
  }
}
