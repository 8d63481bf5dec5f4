/*
 * Keeps the goods of the travel shop up to date. Opening the shop, a refresh, a purchase and the
 * timer all end in update, which takes over the server's state and sets the timer for the next
 * change; the timer then calls sync, which asks the server again. Closing stops the timer and
 * drops the goods.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { GameConfigUtil } from '@/game/common/game-config';
import type { TravelShop } from '@/game/common/records';
import { ShopType } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { ClockTimer } from '@/models/clock-timer';
import { TravelShopItemInfo } from '@/models/travel/travel-shop-item-info';
import { oneAtATime } from '@/services/one-at-a-time';
import { payFromAllowance } from '@/services/pay-from-allowance';
import { PaymentUtility } from '@/services/payment-utility';
import { buyGoods } from '@/ui/widgets/buy-goods';

/** What travellers need. The goods change by themselves, or when the player pays for it. */
export class UITravelShopController extends UIViewModel {
  /**
   * Null until the first answer and after closing; an empty array means that an answer came
   * without goods.
   */
  items: readonly TravelShopItemInfo[] | null = null;
  /** Times that the player can still have other goods. */
  leftRefreshNums = 0;
  /** Seconds until the goods change. */
  leftRefreshTime = 0;
  private readonly refreshOnce = oneAtATime();
  private readonly change = new ClockTimer(() => void this.sync());

  override listNotificationInterests() {
    return [
      { eventType: 'refresh', handler: this.onBtnRefreshClicked },
      { eventType: 'buy', handler: this.onBtnBuyGoodsClicked },
    ];
  }

  override async onShow() {
    await this.sync();
  }

  override onClose() {
    this.change.stop();
    this.items = null;
  }

  /**
   * With a total of 5 and 3 left this gives 2, the count from which payFromAllowance works out how
   * to pay.
   */
  get usedRefreshNums() {
    return Math.max(0, GameConfigUtil.travelShopRefresh.total - this.leftRefreshNums);
  }

  private async sync() {
    const reply = await NetRequest.getInstance().reqShopSync(ShopType.TRAVEL_GOODS);
    this.update(reply?.shop?.travelItem);
  }

  private update(state: TravelShop | undefined) {
    // A reply can come after the window has closed. Going on would start the timer again, and a
    // closed shop would keep asking the server.
    if (!this.view) return;
    if (!state) {
      this.items = [];
      return;
    }
    this.leftRefreshNums = Math.max(0, GameConfigUtil.travelShopRefresh.total - state.refreshItemNum);
    this.leftRefreshTime = state.nextRefreshItemTime - Zorv.timeSync.getServerTime();
    this.items = Object.values(state.items)
      .map(({ id, buyNum }) => new TravelShopItemInfo(id, buyNum))
      .sort((a, b) => a.config.Priority - b.config.Priority);
    // At least one second, so that a time already past does not lead to one request right after
    // another.
    this.change.start(Math.max(1, this.leftRefreshTime));
  }

  private async onBtnRefreshClicked() {
    const refresh = async () => {
      const limits = GameConfigUtil.travelShopRefresh;
      const costType = await payFromAllowance(this.usedRefreshNums, limits, { reportName: 'ADTravelShopRefresh' });
      // Compared with undefined because 0 is a valid cost type, the one sent for a free refresh.
      if (costType === undefined) return;
      const reply = await NetRequest.getInstance().reqShopRefreshTravelItem(costType);
      if (reply) this.update(reply.shopItem);
    };
    await this.refreshOnce(() => PaymentUtility.changeGoods(refresh));
  }

  private async onBtnBuyGoodsClicked({ id, config }: TravelShopItemInfo) {
    const goods = { id, type: config.BuyType, price: config.Price };
    const reply = await buyGoods(ShopType.TRAVEL_GOODS, goods, 'TravelShopBuy');
    if (reply?.shop?.travelItem) this.update(reply.shop.travelItem);
  }
}
