import type { IEventHandler } from '@/framework/event-manager';
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import type { Count, Court, CourtOrderRecord } from '@/game/common/records';
import { EventType, FuncId, NetHttpApi } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { FuncModel } from '@/models/functions/func-model';
import { GardenCourtOrderInfo } from './garden-court-order-info';

declare module '@/framework/event-manager' {
  interface EventArguments {
    /** Whether the court's orders need the player. */
    [EventType.COURTORDER]: [isOn: boolean];
  }
}

/** When the player looked at the orders last, in server seconds. */
const OPEN_TIME = 'courtOrderOpenTime';
/** Rewards on each level. */
const STAGES = 4;

/** The court's orders for flowers, and the favour they earn. Favour pays four times on each of its levels. */
@Injectable
export class GardenCourtOrderModel extends ModelBase {
  favorability = 0;
  /** Level of the rewards for favour. */
  gardeningValue = 0;
  /** Which of the four rewards have been taken, from 1. */
  rewardStageListOfDrawn: readonly number[] = [];
  private _orders = new Map<number, GardenCourtOrderInfo>();

  /** Once all four rewards are taken, the next level begins with the next day, if there is one. */
  get gardeningValueTomorrow() {
    const next = this.gardeningValue + 1;
    const isDone = this.rewardStageListOfDrawn.length === STAGES;
    return isDone && Configs.get('GardenV2CourtOrderGift', next) ? next : this.gardeningValue;
  }

  getCourtOrderInfo() {
    return [...this._orders.values()];
  }

  /** Tells whether an order can be filled, a reward waits or the player has not looked today; nothing before the function opens. */
  updateRedPoint() {
    if (!this.getSystem(FuncModel).isUnlockFuncGarden(FuncId.COURT_ORDER)) return;
    const canFill = this.getCourtOrderInfo().some((order) => order.getRedDot());
    this.emit(EventType.COURTORDER, canFill || this.isRewardWaiting() || !isSeenToday());
  }

  /** The player looks at the orders now. */
  markSeen() {
    Zorv.storage.set(OPEN_TIME, Zorv.timeSync.getServerTime());
    this.updateRedPoint();
  }

  override listEventInterests(): IEventHandler[] {
    return [{ eventType: EventType.BAG_UPDATE, callback: this.onBagUpdate }];
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: ({ data }) => {
      this._orders.clear();
      this.updateCourt(data.gardenV2BaseInfo?.courtOrderBaseInfo);
    },
    [NetHttpApi.GET_GARDEN_INFO]: ({ baseInfo }) => this.updateCourt(baseInfo.courtOrderBaseInfo),
    [NetHttpApi.GARDEN_V2_GET_COURT_ORDERDATA]: ({ courtOrderBaseInfo }) => this.updateCourt(courtOrderBaseInfo),
    [NetHttpApi.GARDEN_V2_COMMIT_COURT_ORDER]: ({ curFavorability, order }) => {
      this.favorability = curFavorability;
      this.putOrder(order);
      this.updateRedPoint();
    },
    [NetHttpApi.GARDEN_V2_DRAW_FAVORABILITY_REWARD]: ({ rewardStageListOfDrawn }) => {
      this.rewardStageListOfDrawn = rewardStageListOfDrawn;
      this.updateRedPoint();
    },
    [NetHttpApi.GARDEN_V2_UPGRADE_GARDEN]: () => {
      if (this.getSystem(FuncModel).isUnlockFuncTipsGarden(FuncId.COURT_ORDER)) this.updateRedPoint();
    },
  };

  private onBagUpdate(changes: Count[]) {
    const needed = new Set(this.getCourtOrderInfo().flatMap(({ needFlower }) => needFlower.map(({ id }) => id)));
    if (changes.some(({ id }) => needed.has(id))) this.updateRedPoint();
  }

  private updateCourt(court?: Court) {
    if (!court) return;
    this.favorability = court.curFavorability;
    this.gardeningValue = court.favorabilityRewardLevel;
    this.rewardStageListOfDrawn = court.rewardStageListOfDrawn;
    this.updateOrders(court.orderList);
    this.updateRedPoint();
  }

  /** Each day has orders of its own: those that are not listed any more are gone. */
  private updateOrders(entries: CourtOrderRecord[]) {
    const listed = new Set(entries.map(({ orderUniqueId }) => orderUniqueId));
    for (const id of this._orders.keys()) if (!listed.has(id)) this._orders.delete(id);
    for (const entry of entries) this.putOrder(entry);
  }

  private putOrder({ orderId, orderUniqueId, status }: CourtOrderRecord) {
    const order = this._orders.get(orderUniqueId);
    if (order) order.updateOrderInfo(status);
    else this._orders.set(orderUniqueId, new GardenCourtOrderInfo(orderId, orderUniqueId, status));
  }

  private isRewardWaiting() {
    const ladder = Configs.get('GardenV2CourtOrderGift', this.gardeningValue);
    if (!ladder) return false;
    const { ExpA, ExpB, ExpC, ExpD } = ladder;
    return [ExpA, ExpB, ExpC, ExpD].some(
      (needed, index) => needed <= this.favorability && !this.rewardStageListOfDrawn.includes(index + 1),
    );
  }
}

/** Days change at midnight on the device's clock. */
function isSeenToday() {
  const openTime = Number(Zorv.storage.get(OPEN_TIME) ?? 0);
  return dateOf(openTime) === dateOf(Zorv.timeSync.getServerTime());
}

/** Seconds have ten digits; other numbers are milliseconds. */
function dateOf(time: number) {
  return new Date(String(time).length === 10 ? time * 1000 : time).toDateString();
}
