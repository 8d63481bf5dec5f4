import type { Point } from '@engine/geometry';
import { GameSystem } from '@/framework/game-system';
import { bridgeable } from '@/framework/ui/binding-markers';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { ReportLogger } from '@/game/channel/report-logger';
import { Configs } from '@/game/common/configs';
import { CostType } from '@/game/common/cost-type';
import { GameConfigUtil } from '@/game/common/game-config';
import { I18n } from '@/game/common/i18n';
import { EventType, FuncId, ShopVipIds } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import { FuncModel } from '@/models/functions/func-model';
import { OfflineRevenueModel } from '@/models/offline-revenue/offline-revenue-model';
import { RestaurantModel } from '@/models/restaurant/restaurant-model';
import { ShopModel } from '@/models/shop/shop-model';
import type { ShopVipInfo } from '@/models/shop/shop-vip-info';
import { AdsUtility } from '@/services/ads-utility';
import { canPayGems } from '@/services/can-pay-gems';
import { oneAtATime } from '@/services/one-at-a-time';
import { PaymentUtility } from '@/services/payment-utility';
import { DouyinFeedType, PromptUtil } from '@/services/prompt-util';

/** What the restaurant has earned while the player was away. Somebody else collects it; this says how it is paid for. */
export class UIOfflineRevenueController extends UIViewModel {
  /** Minutes. */
  offlineTime = '0';
  maxOfflineTime = 0;
  // The window reads the times when the coins arrive: the coins stand last.
  offlineRevenue = 0;
  /** The card that would let the restaurant earn for longer, or does so; null if none is on sale. */
  cardInfo: ShopVipInfo | null = null;
  private readonly once = oneAtATime();

  override listNotificationInterests() {
    return [
      { eventType: 'get', handler: this.collectForFree },
      { eventType: 'gem_get', handler: this.collectForGems },
      { eventType: 'ad_get', handler: this.collectForVideo },
    ];
  }

  /** What is known already stands there at once, and what the server says now takes its place. */
  override onShow() {
    this.watch(Zorv.modelManager.getModel(ShopModel));
    void this.refresh();
  }

  private async refresh() {
    if (await NetRequest.getInstance().reqGetOfflineRevenueData()) this.showRevenue();
  }

  override onClose() {
    this.unwatchAll();
  }

  private showRevenue() {
    const { offlineRevenue, offlineTime } = GameSystem.get(OfflineRevenueModel);
    const { level } = Zorv.modelManager.getModel(RestaurantModel)!;
    const row = Configs.get('Restaurant', 'Level', level);
    const shop = Zorv.modelManager.getModel(ShopModel)!;
    if (row) this.maxOfflineTime = row.OfflineProfitDuration + shop.getAddOfflineTime();
    this.offlineTime = String(Math.floor(offlineTime / 60));
    this.offlineRevenue = offlineRevenue;
  }

  @bridgeable(ShopModel, 'vipList')
  protected onBridgeableVipList(shop: ShopModel) {
    // The card makes the jar larger as soon as it is bought.
    this.showRevenue();
    const isOffered = GameSystem.get(FuncModel).isUnlockFunc(FuncId.PRIVILEGE);
    if (PaymentUtility.isPaymentClosed() || !isOffered) return;
    const cards = [ShopVipIds.VIP_MONTHLY_CARD, ShopVipIds.VIP_NEW_MONTHLY_CARD];
    this.cardInfo = cards.map((id) => shop.getVipCard(id)).find((card) => card !== undefined) ?? null;
  }

  // Each gets the place of the button in the world: the coins fly from there.

  private collectForFree(from: Point) {
    if (!this.hasRevenue()) return;
    this.collect(CostType.FREE, from);
    ReportLogger.count('OfflineGoldClaim');
  }

  private collectForGems(from: Point) {
    if (!this.hasRevenue()) return;
    if (!canPayGems(GameConfigUtil.offlineIncomeDiamond)) return;
    this.collect(CostType.GEMS, from);
    ReportLogger.count('OfflineGemClaim');
  }

  private async collectForVideo(from: Point) {
    if (!this.hasRevenue()) return;
    const costType = await this.once(() => AdsUtility.watch({ reportName: 'ADDoubleOfflineGold' }));
    if (costType) this.collect(costType, from);
  }

  private hasRevenue() {
    if (this.offlineRevenue <= 0) messages.toast(I18n.t('KEY_ERRORCODE_2216'));
    return this.offlineRevenue > 0;
  }

  private collect(costType: number, from: Point) {
    this.closeUI();
    this.emit(EventType.OFFLINE_REVENUE_COLLECT, costType, from);
    PromptUtil.showFeedSubscribe(DouyinFeedType.OFFLINE_REVENUE);
  }
}
