/*
 * Plays one visit to the event that stands first in the server's list. `celebrate` asks for its
 * base info, then hands each function of the event to the handler that `pages` holds for its id.
 * Each handler fetches its own page first and then asks only for what that page, the tables and
 * the player's stock allow. The pages are awaited one after another in the server's order, so what
 * one of them brings in can be spent on a later one. The end time has to be stored before the
 * first page, because the shop weighs it against the clock.
 */
import { EVENT_COINS } from '@server/rules/event-state';
import { CostType } from '@/game/common/cost-type';
import type { Func } from '@/game/common/records';
import { ActivityFuncId, ItemId, ShopBuyType } from '@/game/common/vocabulary';
import { players, run } from '../bots/surf.js';
import { Errands, type Someone } from './errands';

const FREE_ROW = 0;
/** Runs in one visit. */
const RUNS = 2;
/** Time before the end in which coins are spent on anything; until then they are saved for the best goods. */
const LAST_DAYS = 2 * 24 * 3600;

/** The event that has its season. */
export class SeasonErrands extends Errands {
  /**
   * Counts on over the life of this object, not per visit, so no two runs give `run` the same
   * number. The first gets 1.
   */
  private runs = 0;
  private endTime = 0;

  constructor(
    someone: Someone,
    private readonly wait: (seconds: number) => void,
  ) {
    super(someone);
  }

  /**
   * As a full `Record` it fails to compile when an id in `ActivityFuncId` has no handler.
   */
  private readonly pages: Record<ActivityFuncId, (funcIdInfo: Func) => Promise<unknown>> = {
    [ActivityFuncId.MiniGame]: (info) => this.surf(info),
    [ActivityFuncId.Daily]: (info) => this.claimTasks(info),
    [ActivityFuncId.Pass]: (info) => this.drawPass(info),
    [ActivityFuncId.Shop]: (info) => this.shop(info),
    [ActivityFuncId.Sign]: (info) => this.sign(info),
    [ActivityFuncId.Gacha]: (info) => this.turnWheel(info),
    [ActivityFuncId.Jigsaw]: (info) => this.finishPictures(info),
  };

  /** Opens every page of the running event and takes what it has. */
  async celebrate() {
    const { activityBaseInfoList } = await this.ask('/newactivity/newActivityGetBaseInfo');
    const { activityId, endTime, funcBaseInfoList } = activityBaseInfoList[0];
    this.endTime = endTime;
    for (const { funcIdPureInfo } of funcBaseInfoList) {
      await this.pages[funcIdPureInfo.activityFuncId as ActivityFuncId]({ activityId, funcIdPureInfo });
    }
  }

  private async surf(funcIdInfo: Func) {
    const { LevelStages } = this.tables.get('NewEventGame', funcIdInfo.funcIdPureInfo.activityInstanceId)!;
    for (let left = RUNS; left > 0; left--) {
      // Asked anew before each run, since the run before may have used up the free one.
      const { freeCount } = await this.ask('/newactivity/newActivityExtremeSufingGetPageData', { funcIdInfo });
      if (!freeCount && !this.held(ItemId.ACTIVITY_SURF_TICKET)) return;
      const costType = freeCount ? CostType.FREE : CostType.EVENT_TICKET;
      await this.ask('/newactivity/newActivityExtremeSufingStartGame', { funcIdInfo, costType });
      const { seconds, shells } = run(LevelStages, players.average, ++this.runs);
      // Rounded up here and down in the result: a run of 41.3 seconds waits 42 and reports wave
      // 41, so the report never claims more time than has passed.
      this.wait(Math.ceil(seconds));
      const result = { wave: Math.floor(seconds), shell: shells };
      await this.ask('/newactivity/newActivityExtremeSufingEndGame', { funcIdInfo, ...result });
      await this.ask('/newactivity/newActivityExtremeSufingDrawExtraReward', { funcIdInfo, costType: CostType.FREE });
    }
  }

  private async claimTasks(funcIdInfo: Func) {
    const { taskList } = await this.ask('/newactivity/newActivityTaskGetPageData', { funcIdInfo });
    for (const { id, status } of taskList) {
      if (status === 1) await this.ask('/newactivity/newActivityTaskDrawRewards', { funcIdInfo, taskId: id });
    }
  }

  private async drawPass(funcIdInfo: Func) {
    const page = await this.ask('/newactivity/newActivityPassportGetPageData', { funcIdInfo });
    const rows: { passportId: number; levelListOfDrawn: number[] }[] = page.passportRewardRecordList;
    const drawn = rows.find(({ passportId }) => passportId === FREE_ROW)!.levelListOfDrawn;
    // Compares numbers, not levels: with 4 drawn at level 6 it asks, with 6 drawn it doesn't. That
    // holds as long as the list names each level once.
    if (drawn.length < page.level) await this.ask('/newactivity/newActivityPassportDrawRewards', { funcIdInfo });
  }

  private async shop(funcIdInfo: Func) {
    const { commodityList } = await this.ask('/newactivity/newActivityMallGetPageData', { funcIdInfo });
    const isLast = this.endTime - this.now < LAST_DAYS;
    for (const { commodityId, boughtCount } of commodityList) {
      const { BuyType, Price, NumMax, Rewards } = this.tables.get('NewEventGoods', commodityId)!;
      if (BuyType === ShopBuyType.PAYMENT || this.hasPlenty(Rewards[1]!)) continue;
      for (let left = NumMax - boughtCount; left > 0; left--) {
        // Coins are read again for each piece, because every purchase lowers them.
        if (this.held(EVENT_COINS[funcIdInfo.activityId as keyof typeof EVENT_COINS]) < Price) {
          // In the last days a good that is too dear is passed over for the next, perhaps cheaper
          // one. Before that, the whole visit to the shop ends, so that cheaper goods further down
          // don't eat up the savings.
          if (isLast) break;
          return;
        }
        await this.ask('/newactivity/newActivityMallBuy', { funcIdInfo, commodityId });
      }
    }
  }

  private async sign(funcIdInfo: Func) {
    const { signDataMap, whichDay } = await this.ask('/newactivity/newActivitySignGetPageData', { funcIdInfo });
    if (signDataMap[whichDay] !== 0) return;
    await this.ask('/newactivity/newActivitySignReward', { funcIdInfo, day: whichDay, costType: CostType.FREE });
  }

  private async turnWheel(funcIdInfo: Func) {
    const { luckyWheel } = await this.ask('/newactivity/newActivityGachaGetPageData', { funcIdInfo });
    const board = this.tables.get('NewEventGachaBoard', funcIdInfo.funcIdPureInfo.activityInstanceId)!;
    if (luckyWheel < board.GachaDailyTime[0]!) {
      await this.ask('/newactivity/newActivityGachaReward', { funcIdInfo, costType: CostType.FREE });
    }
  }

  private async finishPictures(funcIdInfo: Func) {
    const { picIdsOfDrawn } = await this.ask('/newactivity/newActivityPicGetPageData', { funcIdInfo });
    for (const { ID, Fragment } of this.tables.list('NewEventPic')) {
      // One of each fragment is enough. Pictures already drawn are passed over.
      if (picIdsOfDrawn.includes(ID) || !Fragment.every((item) => this.held(item) > 0)) continue;
      await this.ask('/newactivity/newActivityPicReward', { funcIdInfo, picId: ID });
    }
  }
}
