import { GameSystem } from '@/framework/game-system';
import { guardTaps } from '@/framework/tap-guard';
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { GameConfigUtil } from '@/game/common/game-config';
import { I18n } from '@/game/common/i18n';
import { player } from '@/game/common/player';
import { EventType } from '@/game/common/vocabulary';
import { Utils } from '@/game/items/utils';
import { NetRequest } from '@/game/net/net-request';
import { messages } from '@/game/widgets/messages';
import type { GardenOrderInfo } from '@/models/garden/orders/garden-order-info';
import { GardenOrderModel } from '@/models/garden/orders/garden-order-model';
import { StatType } from '@/models/skills/stat-type';
import { oneAtATime } from '@/services/one-at-a-time';
import { payFromAllowance } from '@/services/pay-from-allowance';

/** Flowers that guests order by phone, and other orders in their place. */
export class UIGardenOrderController extends UIViewModel {
  /** Refreshes a day, and how many of them are used. */
  todayRefreshMaxNums = 0;
  todayRefreshNums = 0;
  /** Null until the server has named them for the first time. */
  orderList: readonly GardenOrderInfo[] | null = null;
  /** Set while the window is open. */
  private model: GardenOrderModel | null = null;
  private readonly loadOnce = oneAtATime();
  private readonly payOnce = oneAtATime();
  /** Until the server has answered what was delivered last. */
  private delivered: Promise<unknown> = Promise.resolve();

  /** Price of a refresh once free ones and videos are used up. */
  get gemPrice() {
    return Math.ceil(player.globalStat(StatType.PhoneOrderRefreshPrice, GameConfigUtil.dailyPhoneTask.gems));
  }

  override listNotificationInterests() {
    return [
      { eventType: 'refresh', handler: this.onBtnRefreshClicked },
      { eventType: 'confirm', handler: this.onBtnConfirmClicked },
      { eventType: 'expired', handler: this.onOrderExpired },
    ];
  }

  override onShow() {
    this.model = GameSystem.get(GardenOrderModel);
    this.on(EventType.NEW_DAY, this.loadOrders, this);
    return this.loadOrders();
  }

  override onClose() {
    this.model = null;
  }

  private async loadOrders() {
    if (await NetRequest.getInstance().reqGardenPhoneOrderList()) this.showOrders();
  }

  private showOrders() {
    if (!this.model) return;
    const { free, ads, total } = GameConfigUtil.dailyPhoneTask;
    this.todayRefreshMaxNums = free + ads + total;
    this.todayRefreshNums = this.model.getTodayRefreshedTimes();
    this.orderList = this.model.getFlowerOrdersList();
  }

  /** Orders that came together also end together. */
  private onOrderExpired() {
    void this.loadOnce(() => this.loadOrders());
  }

  private async onBtnConfirmClicked(order: GardenOrderInfo) {
    if (!order.canGetRewards()) return;
    const delivery = this.payOnce(() => NetRequest.getInstance().reqSubmitPhoneOrder(order.orderUniqueId), order);
    this.delivered = Promise.allSettled([this.delivered, delivery]);
    const reply = await delivery;
    if (!reply?.rewardChangeInfo) return;
    // Another order takes the place of this one.
    guardTaps('replaced');
    void Utils.showRewards(reply.rewardChangeInfo);
    this.showOrders();
  }

  private async onBtnRefreshClicked() {
    const reply = await this.payOnce(async () => {
      const costType = await payFromAllowance(
        this.todayRefreshNums,
        { ...GameConfigUtil.dailyPhoneTask, total: this.todayRefreshMaxNums, gems: this.gemPrice },
        { reportName: 'ADFlowerOrderRefresh' },
      );
      if (costType === undefined) return null;
      // Other orders would take the place of one that is on its way.
      await this.delivered;
      return NetRequest.getInstance().reqFreshPhoneOrder(costType);
    });
    if (!reply?.rewardChangeInfo) return;
    void Utils.showRewards(reply.rewardChangeInfo);
    this.showOrders();
    messages.toast(I18n.t('KEY_NOTICE_011'));
  }
}
