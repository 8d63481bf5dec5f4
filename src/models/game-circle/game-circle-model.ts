/*
 * Holds what the server last said about the game club and turns it into reward statuses and red
 * dots. The page reply fills all three parts at once; each draw reply then replaces its own part,
 * emits an event and sets the matching dot again. The rows for days and tasks come from Configs
 * and are matched to the server's records by ID. Entering the game empties the state until the
 * page is fetched again.
 */
import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import type { GameCircleSignRow, GameCircleTaskRow } from '@/game/common/rows';
import { EventType, NetHttpApi, RedDotNames } from '@/game/common/vocabulary';
import { rewardOf } from '@/game/items/reward-record';
import type { Answer, ReplyHandlers } from '@/game/net/api';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.UPDATE_GAMECIRCLE_ROOKIE]: [];
    [EventType.UPDATE_GAMECIRCLE_SIGN]: [];
    [EventType.UPDATE_GAMECIRCLE_TASK]: [];
  }
}

/** State of a reward of the game club. */
export enum GameCircleStatus {
  /**
   * Replies carry these numbers as the status of the welcome and of each task, so they cannot be
   * renumbered here alone.
   */
  NotReached = 0,
  Reached = 1,
  Drawn = 2,
}

interface GameClubTask {
  id: number;
  status: GameCircleStatus;
  progress: number;
}

/** The game's club on its platform: a welcome, rewards for days of visits, and tasks. Null until the club has been opened. */
@Injectable
export class GameCircleModel extends ModelBase {
  rookieRewardInfo: { rewardStatus: GameCircleStatus } | null = null;
  signInfo: { accumulatedCheckInDays: number; rewardIdsOfDrawn: number[] } | null = null;
  taskDatas: { gameClubTasks: GameClubTask[] } | null = null;

  get constCfg() {
    return Configs.get('GameCircleConst', 1);
  }

  /**
   * Empty, not null, when the constants row is missing.
   */
  get rookieRewards() {
    return (this.constCfg?.Rewards ?? []).map(rewardOf);
  }

  get signInCfgs() {
    return Configs.get('GameCircleSign') ?? [];
  }

  get taskCfgs() {
    return Configs.get('GameCircleTask') ?? [];
  }

  /**
   * Drawn is tested before the days, since a drawn reward still has its days fulfilled. With 5
   * days of visits a row for 3 days is Reached, and becomes Drawn once its ID is in
   * rewardIdsOfDrawn; a row for 7 days is NotReached.
   */
  getSignRewardStatus({ ID, Days }: GameCircleSignRow) {
    if (!this.signInfo) return GameCircleStatus.NotReached;
    if (this.signInfo.rewardIdsOfDrawn.includes(ID)) return GameCircleStatus.Drawn;
    return Days <= this.signInfo.accumulatedCheckInDays ? GameCircleStatus.Reached : GameCircleStatus.NotReached;
  }

  /**
   * Null before the page data has arrived, and also for a configured task that the server did not
   * list.
   */
  getTaskInfo({ ID }: GameCircleTaskRow) {
    return this.taskDatas?.gameClubTasks.find(({ id }) => id === ID) ?? null;
  }

  /**
   * All three parts are stored before the dots are worked out from them. No event is emitted here,
   * unlike after a draw.
   */
  update({ rookieRewardInfo, signInfo, taskDatas }: Answer<NetHttpApi.WECHAT_GAME_CLUB_GET_PAGE_DATA>) {
    this.rookieRewardInfo = rookieRewardInfo;
    this.signInfo = signInfo;
    this.taskDatas = taskDatas;
    this.updateRookieRedDot();
    this.updateSignRedDot();
    this.updateTaskRedDot();
  }

  /**
   * The methods clear and update are handed over unbound and use this, so they must be called with
   * the model as this.
   */
  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: this.clear,
    [NetHttpApi.WECHAT_GAME_CLUB_GET_PAGE_DATA]: this.update,
    // The new state is stored before the event, so that a listener reading the model finds the
    // status after the draw. The two handlers below keep the same order.
    [NetHttpApi.WECHAT_GAME_CLUB_DRAW_ROOKIE_REWARD]: ({ rookieRewardInfo }) => {
      this.rookieRewardInfo = rookieRewardInfo;
      this.emit(EventType.UPDATE_GAMECIRCLE_ROOKIE);
      this.updateRookieRedDot();
    },
    [NetHttpApi.WECHAT_GAME_CLUB_DRAW_SIGN_REWARD]: ({ signInfo }) => {
      this.signInfo = signInfo;
      this.emit(EventType.UPDATE_GAMECIRCLE_SIGN);
      this.updateSignRedDot();
    },
    [NetHttpApi.WECHAT_GAME_CLUB_DRAW_TASK_REWARD]: ({ taskDatas }) => {
      this.taskDatas = taskDatas;
      this.emit(EventType.UPDATE_GAMECIRCLE_TASK);
      this.updateTaskRedDot();
    },
  };

  private clear() {
    this.rookieRewardInfo = null;
    this.signInfo = null;
    this.taskDatas = null;
  }

  private updateRookieRedDot() {
    const isDue = this.rookieRewardInfo?.rewardStatus === GameCircleStatus.Reached;
    RedDotManager.getInstance().setStatus(RedDotNames.WECHAT_GAME_CLUB_ROOKIE, isDue);
  }

  /**
   * Goes through the configured rows, as the server sends only a day count and the drawn IDs.
   * Without a sign-in record no row is Reached and the dot goes off.
   */
  private updateSignRedDot() {
    const isDue = this.signInCfgs.some((row) => this.getSignRewardStatus(row) === GameCircleStatus.Reached);
    RedDotManager.getInstance().setStatus(RedDotNames.WECHAT_GAME_CLUB_SIGN, isDue);
  }

  /**
   * Looks at the server's tasks alone, without the config rows. No data yet counts as nothing due.
   */
  private updateTaskRedDot() {
    const isDue = this.taskDatas?.gameClubTasks?.some(({ status }) => status === GameCircleStatus.Reached) ?? false;
    RedDotManager.getInstance().setStatus(RedDotNames.WECHAT_GAME_CLUB_TASK, isDue);
  }
}
