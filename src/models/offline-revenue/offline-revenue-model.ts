import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import type { Reply } from '@/framework/net/reply';
import { GameConfigUtil } from '@/game/common/game-config';
import { EventType, NetHttpApi } from '@/game/common/vocabulary';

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

  /** The bubble in the world goes at once, but comes after a moment. */
  update(revenue: number, time: number) {
    this.offlineRevenue = revenue;
    this.offlineTime = time;
    if (!revenue) this.updateBubble(false);
    Zorv.timerManager.scheduleOnce(this.showBubble, SECONDS_UNTIL_BUBBLE, this);
  }

  updateBubble(isShown: boolean) {
    this.emit(EventType.OFFLINE_REVENUE_BUBBLE_UPDATE, isShown);
  }

  override onNetworkResponse(path: string, reply: Reply) {
    if (path === NetHttpApi.ENTER_GAME) this.update(reply.data.user.offlineRevenue, reply.data.user.offlineTime);
    else if (path === NetHttpApi.GET_OFFLINE_REVENUE_DATA) this.update(reply.offlineRevenue, reply.offlineTime);
    else if (path === NetHttpApi.OFFLINE_REVENUE_COLLECT) this.update(0, 0);
  }

  private showBubble() {
    this.updateBubble(this.offlineTime >= GameConfigUtil.offlineMoneyTime);
  }
}
