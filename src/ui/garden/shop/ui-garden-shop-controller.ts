/*
 * Supplies the garden shop with its goods and the player's clover, and carries out purchases.
 * While the shop is open it watches the bag and the garden model, whose changes refill
 * gardenCurrency and goodsList. A buy_goods event is checked against the clover first and only
 * then becomes a request.
 */
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ReportLogger } from '@/game/channel/report-logger';
import { ItemId, QuickShopType, ShopBuyType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { BagModel } from '@/models/bag/bag-model';
import { GardenModel } from '@/models/garden/older-garden/garden-model';
import type { GardenShopGoodsInfo } from '@/models/garden/older-garden/garden-shop-goods-info';
import type { ShopGiftData } from '@/models/shop/shop-gift-data';
import { offerQuickShop } from '@/services/offer-quick-shop';
import { oneAtATime } from '@/services/one-at-a-time';

/** What a garden needs, for clover. */
export class UIGardenShopController extends UIViewModel {
  gardenCurrency = 0;
  goodsList: readonly GardenShopGoodsInfo[] = [];
  /** Would stand above the goods; there is none so far. */
  gift: ShopGiftData | null = null;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [{ eventType: 'buy_goods', handler: this.onBtnBuyGoodsClicked }];
  }

  override async onShow() {
    this.watch(Zorv.modelManager.getModel(BagModel), Zorv.modelManager.getModel(GardenModel));
    const answer = NetRequest.getInstance().reqGardenShopInfo();
    // The request goes out on each showing, but onShow waits for it only when there are no goods
    // yet. Otherwise the known ones stand until the model changes.
    if (!this.goodsList.length) await answer;
  }

  override onClose() {
    this.unwatchAll();
  }

  @bridgeable(GardenModel, 'goodsList')
  protected onBridgeableGoodsList({ goodsList }: GardenModel) {
    // Goods without a conf fall out here, which is what permits conf! in the sort, in the purchase
    // and in the cells. The filter also makes a new array, so sorting leaves the model's own list
    // alone.
    const forClover = goodsList.filter(({ conf }) => conf?.BuyType === ShopBuyType.Clover);
    this.goodsList = forClover.sort((a, b) => a.conf!.Sort - b.conf!.Sort);
  }

  @bridgeable(BagModel, 'items')
  protected onBridgeableItem(bag: BagModel) {
    this.gardenCurrency = bag.getItemNumsById(ItemId.GARDEN_CURRENCY);
  }

  private async onBtnBuyGoodsClicked({ id, conf, rewards }: GardenShopGoodsInfo) {
    // At a price of 5, a player with 4 clover gets the quick shop and no request is sent.
    if (!Utils.checkItemEnough(ItemId.GARDEN_CURRENCY, conf!.Price)) {
      offerQuickShop(QuickShopType.CLOVER);
      return;
    }
    // The goods id goes along as the key of the purchase.
    await this.once(async () => {
      const reply = await NetRequest.getInstance().reqGardenShopBuy(id);
      // Not awaited: the purchase is over without waiting for the rewards to be shown.
      if (reply) void Utils.showItemRewards(rewards);
      ReportLogger.count('ShopGardenBuy');
    }, id);
  }
}
