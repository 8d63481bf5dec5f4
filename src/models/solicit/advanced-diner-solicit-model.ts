/*
 * Holds the server's record of invitations and answers from it whether the player may invite,
 * claim a daily reward or raise the level. Replies are merged by `take` and applied by `update`,
 * which sets the state of the daily steps, announces the change and restarts the wait. When the
 * wait is over the timer asks the server again, and that reply takes the same path. Entering the
 * game or destroying the model drops everything.
 */
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import { EventType, NetHttpApi } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import { ClockTimer } from '@/models/clock-timer';
import { AdvancedDinerSolicitDailyData, SolicitDailyStatus } from './advanced-diner-solicit-daily-data';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.DALY_SCALE_UPDATE]: [];
  }
}

/**
 * Serves twice: as the defaults beneath a first, partial reply and as the list of names that
 * `take` lets through. A field missing here would be dropped from every reply.
 */
const nothingYet = {
  solicitCostomerLevel: 0,
  solicitCostomerExp: 0,
  /** Invitations today. */
  solicitCount: 0,
  /** Seconds until the next one. */
  cd: 0,
  /** Steps of the day whose reward has been taken. */
  idsOfDrawnRewards: [] as number[],
};

export type SolicitRecord = typeof nothingYet;

const STARS_OF_A_COLOR = 5;
const LAST_COLOR = 2;

/** Advanced diners can be invited some times a day. The more often, the higher the level of the invitation. */
@Injectable
export class AdvancedDinerSolicitModel extends ModelBase {
  /** Null until the server has been asked. */
  data: SolicitRecord | null = null;
  private _dailyTasks = new Map<number, AdvancedDinerSolicitDailyData>();
  /**
   * The end of the wait does not set `cd` to 0 here. The server's reply does, or it starts another
   * wait.
   */
  private readonly cooldown = new ClockTimer(() => void NetRequest.getInstance().reqNewCustomerGetSolicitData());

  getSolicitDailyTaskList() {
    // The steps are created on first use and then kept, because `update` writes their status into
    // these objects.
    if (!this._dailyTasks.size) {
      for (const { SolicitnNum } of Configs.get('CustomerDaily') ?? [])
        this._dailyTasks.set(SolicitnNum, new AdvancedDinerSolicitDailyData(SolicitnNum));
    }
    return [...this._dailyTasks.values()];
  }

  isDrawSolicitDailyTaskRewards() {
    return this.getSolicitDailyTaskList().some(({ isRewards }) => isRewards);
  }

  getSolicitStarColor() {
    // Levels 0 to 4 give colour 0, 5 to 9 colour 1, and from 10 on it stays at 2.
    return Math.min(Math.floor(this.level / STARS_OF_A_COLOR), LAST_COLOR);
  }

  getSolicitStar() {
    // A multiple of five shows five stars instead of none: 5 % 5 is 0 and falls through to 5,
    // while 6 gives 1. Level 0 has no star.
    return this.level && (this.level % STARS_OF_A_COLOR || STARS_OF_A_COLOR);
  }

  getSolicitLevelExp() {
    return this.levelCfg?.Exp ?? 0;
  }

  isUpgradeSolicitLevel() {
    return this.levelCfg !== null && this.data!.solicitCostomerExp >= this.levelCfg.Exp;
  }

  /** Invitations a day. */
  getSolicitNum() {
    return this.levelCfg?.Num ?? 0;
  }

  isSolicit() {
    return this.data !== null && this.data.cd === 0 && this.data.solicitCount < this.getSolicitNum();
  }

  isFullSolicitLevel() {
    return this.level >= Configs.getLength('CustomerSolicit');
  }

  update(data: SolicitRecord) {
    this.data = data;
    // The states must be set before the event, or listeners would read those of the former record.
    for (const task of this.getSolicitDailyTaskList()) task.status = statusOf(task.id, data);
    this.emit(EventType.DALY_SCALE_UPDATE);
    // Stopped even when no wait follows, so that an earlier countdown cannot fire after newer
    // data.
    this.cooldown.stop();
    if (data.cd > 0) this.cooldown.start(data.cd);
  }

  /**
   * The methods are handed over unbound, so whoever calls them must supply the model as `this`.
   */
  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: this.clear,
    [NetHttpApi.NEW_CUSTOMER_GET_SOLICIT_DATA]: this.take,
    [NetHttpApi.NEW_CUSTOMER_SOLICIT]: this.take,
    [NetHttpApi.NEW_CUSTOMER_SOLICIT_UPGRADE]: this.take,
    [NetHttpApi.NEW_CUSTOMER_SOLICIT_DRAW_REWARDS]: this.take,
  };

  override onDestroy() {
    super.onDestroy();
    this.clear();
  }

  /** A reply tells only what it has changed. */
  private take(reply: Partial<SolicitRecord>) {
    // Replies carry other fields as well; those that are not part of the record are left out.
    const told = Object.entries(reply).filter(([name]) => name in nothingYet);
    // Later spreads win: with level 3 held, a reply of just `cd: 0` changes the wait and keeps the
    // level.
    this.update({ ...nothingYet, ...this.data, ...Object.fromEntries(told) });
  }

  private clear() {
    // A countdown left running would ask the server on behalf of a session that is over.
    this.cooldown.stop();
    this.data = null;
    this._dailyTasks.clear();
  }

  private get level() {
    return this.data?.solicitCostomerLevel ?? 0;
  }

  private get levelCfg() {
    return Configs.get('CustomerSolicit', 'Level', this.level);
  }
}

function statusOf(id: number, { idsOfDrawnRewards, solicitCount }: SolicitRecord) {
  // Has to come first, since a step taken also satisfies the count. With 3 invitations and step 1
  // drawn, step 1 is taken, step 3 reached and step 5 not reached.
  if (idsOfDrawnRewards.includes(id)) return SolicitDailyStatus.Taken;
  return id <= solicitCount ? SolicitDailyStatus.Reached : SolicitDailyStatus.NotReached;
}
