import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { EventType, FuncId, NetHttpApi, ShopType } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import { FuncModel } from '@/models/functions/func-model';
import { AdvancedDinerSolicitModel } from '@/models/solicit/advanced-diner-solicit-model';

declare module '@/framework/event-manager' {
  interface EventArguments {
    /** What was shown of the last one is out of date. */
    [EventType.NEW_DAY]: [];
  }
}

/** The server's days begin at 3 a.m. Some things count from midnight. */
const NIGHT = 3 * 3600;
/** The server's clock may be a moment behind. */
const LEEWAY = 2;
const ALL_SHARES = 2;

/** Whoever plays on into another day, or comes back to a game left open, has what that day brings. */
@Injectable
export class NewDayModel extends ModelBase {
  private day = '';
  private date = '';

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: () => {
      this.day = today(NIGHT);
      this.date = today();
      Zorv.timerManager.unschedule(this.look, this);
      Zorv.timerManager.schedule(this.look, 1, this);
    },
  };

  override onDestroy() {
    super.onDestroy();
    Zorv.timerManager.unschedule(this.look, this);
  }

  private look() {
    const { date, day } = this;
    this.day = today(NIGHT);
    this.date = today();
    if (this.day !== day) this.askForDay();
    if (this.date !== date) this.askForDate();
    if (this.day !== day || this.date !== date) this.emit(EventType.NEW_DAY);
  }

  private askForDay() {
    const net = NetRequest.getInstance();
    void net.reqGetTodayOfAds();
    void net.reqGetBuffList();
    void net.req7SignInfo();
    void net.reqShopSync(ShopType.NONE);
    void net.reqGetShareInfo(ALL_SHARES);
    void net.reqGetRichInfo();
    void net.reqGetPets();
    // A season of events that is over takes its coins along.
    void net.reqGetBag();
    if (this.getSystem(AdvancedDinerSolicitModel).data) void net.reqNewCustomerGetSolicitData();
    if (this.getSystem(FuncModel).isUnlockFunc(FuncId.PERFORM)) void net.reqPerformListV3();
  }

  private askForDate() {
    const net = NetRequest.getInstance();
    const functions = this.getSystem(FuncModel);
    if (functions.isUnlockFunc(FuncId.INSPIRATION)) void net.reqGetInspirationV3PageData();
    if (!functions.isUnlockFunc(FuncId.GARDEN)) return;
    void net.reqGetGardenFlowerData();
    void net.reqGardenV2GetCourtOrderDataReq();
  }
}

/** The server's day, which begins so many seconds after midnight. */
const today = (start = 0) => new Date((Zorv.timeSync.getServerTime() - LEEWAY - start) * 1000).toDateString();
