import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { NetHttpApi, ShopType } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import { AdvancedDinerSolicitModel } from '@/models/solicit/advanced-diner-solicit-model';

/** The server's days begin at 3 a.m. */
const NIGHT = 3 * 3600;

/** Whoever plays on into another day, or comes back to a game left open, has what that day brings. */
@Injectable
export class NewDayModel extends ModelBase {
  private day = '';

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: () => {
      this.day = dayOf(Zorv.timeSync.getServerTime());
    },
    [NetHttpApi.HEARTBEAT]: ({ serverTime }) => {
      if (dayOf(serverTime) === this.day) return;
      this.day = dayOf(serverTime);
      this.askForToday();
    },
  };

  private askForToday() {
    const net = NetRequest.getInstance();
    void net.reqGetTodayOfAds();
    void net.reqGetBuffList();
    void net.req7SignInfo();
    void net.reqShopSync(ShopType.NONE);
    if (this.getSystem(AdvancedDinerSolicitModel).data) void net.reqNewCustomerGetSolicitData();
  }
}

const dayOf = (seconds: number) => new Date((seconds - NIGHT) * 1000).toDateString();
