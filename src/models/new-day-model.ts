import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { EventType, FuncId, NetHttpApi, ShopType } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import { FuncModel } from '@/models/functions/func-model';
import { AdvancedDinerSolicitModel } from '@/models/solicit/advanced-diner-solicit-model';
import { ThreeDayGiftModel } from '@/models/three-day-gift/three-day-gift-model';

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

/** Fetches what a new day brings while the game stays open. */
@Injectable
export class NewDayModel extends ModelBase {
  private day = '';
  private date = '';
  /** Day and date for which the server was last asked for its time. */
  private checked = '';

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: () => {
      const now = Zorv.timeSync.getServerTime();
      this.day = dateOf(now - NIGHT);
      this.date = dateOf(now);
      this.checked = this.expected;
      Zorv.timerManager.unschedule(this.look, this);
      Zorv.timerManager.schedule(this.look, 1, this);
    },
    [NetHttpApi.HEARTBEAT]: ({ serverTime }) => this.follow(serverTime),
  };

  override onDestroy() {
    super.onDestroy();
    Zorv.timerManager.unschedule(this.look, this);
  }

  /** The server says whether it is another day. Without an answer, the next heartbeat tells. */
  private look() {
    if (this.expected === this.checked) return;
    this.checked = this.expected;
    void NetRequest.getInstance().onTickHeartbeat();
  }

  private get expected() {
    const now = Zorv.timeSync.getServerTime() - LEEWAY;
    return dateOf(now - NIGHT) + dateOf(now);
  }

  private follow(serverTime: number) {
    const { date, day } = this;
    this.day = dateOf(serverTime - NIGHT);
    this.date = dateOf(serverTime);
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
    const functions = this.getSystem(FuncModel);
    if (functions.isUnlockFunc(FuncId.PERFORM)) void net.reqPerformListV3();
    // With the gardening experience of the day.
    if (functions.isUnlockFunc(FuncId.GARDEN)) void net.reqGetGardenInfo();
  }

  private askForDate() {
    const net = NetRequest.getInstance();
    const functions = this.getSystem(FuncModel);
    if (this.getSystem(ThreeDayGiftModel).isPurchaseThreeDayGift()) void net.reqShopSync(ShopType.LOGIN_GIFT);
    if (functions.isUnlockFunc(FuncId.INSPIRATION)) void net.reqGetInspirationV3PageData();
    if (!functions.isUnlockFunc(FuncId.GARDEN)) return;
    void net.reqGetGardenFlowerData();
    void net.reqGardenV2GetCourtOrderDataReq();
  }
}

const dateOf = (seconds: number) => new Date(seconds * 1000).toDateString();
