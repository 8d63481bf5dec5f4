import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { GameConfigUtil } from '@/game/common/game-config';
import { EventType, NetHttpApi } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.OFFLINE_REVENUE_BUBBLE_UPDATE]: [isShown: boolean];
  }
}

const SECONDS_UNTIL_BUBBLE = 2;

/** What the restaurant has earned while the player was away. */
@Injectable
export class OfflineRevenueModel extends ModelBase {
  offlineRevenue = 0;
  /** Seconds. */
  offlineTime = 0;
  /** When the server last heard of the player, by its own clock. */
  private seenAt = 0;

  /** The bubble in the world goes at once, but comes after a moment. */
  update(revenue: number, time: number) {
    this.offlineRevenue = revenue;
    this.offlineTime = time;
    if (!revenue) this.updateBubble(false);
    Zorv.timerManager.scheduleOnce(this.showBubble, SECONDS_UNTIL_BUBBLE, this);
  }

  /** Whether the player was away long enough to be called. */
  get isWorthACall() {
    return this.offlineTime >= GameConfigUtil.offlineMoneyTime;
  }

  updateBubble(isShown: boolean) {
    this.emit(EventType.OFFLINE_REVENUE_BUBBLE_UPDATE, isShown);
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: ({ data }) => {
      this.seenAt = Zorv.timeSync.getServerTime();
      this.update(data.user.offlineRevenue, data.user.offlineTime);
    },
    [NetHttpApi.HEARTBEAT]: ({ serverTime }) => {
      const silence = serverTime - this.seenAt;
      this.seenAt = serverTime;
      if (silence >= GameConfigUtil.offlineMoneyTime) void NetRequest.getInstance().reqGetOfflineRevenueData();
    },
    [NetHttpApi.GET_OFFLINE_REVENUE_DATA]: ({ offlineRevenue, offlineTime }) =>
      this.update(offlineRevenue, offlineTime),
    [NetHttpApi.OFFLINE_REVENUE_COLLECT]: () => this.update(0, 0),
  };

  private showBubble() {
    this.updateBubble(this.isWorthACall);
  }
}
