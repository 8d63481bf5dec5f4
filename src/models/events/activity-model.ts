import { BaseModel } from '@/framework/base-model';
import { GameSystem } from '@/framework/game-system';
import { notify } from '@/framework/ui/binding-markers';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import { ActivityId, EventType, FuncId, NetHttpApi } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import { FuncModel } from '@/models/functions/func-model';
import { ActivityInfo } from './activity-info';

const SECONDS_UNTIL_QUESTION = 1;

const gates: Record<ActivityId, FuncId> = {
  [ActivityId.Summer]: FuncId.SUMMER_ACTIVITY,
  [ActivityId.NewYear]: FuncId.NEW_YEAR,
  [ActivityId.Sakura]: FuncId.SAKURA_ACTIVITY,
};

interface ActivityState {
  activityId: ActivityId;
  startTime: number;
  endTime: number;
}

/** The seasonal events that run, and whether the main screen shows their buttons. Asks the server after every rise of the level. */
export class ActivityModel extends BaseModel {
  @notify() activityMap = new Map<ActivityId, ActivityInfo>();
  @notify() activityBtnStateMap = new Map<ActivityId, boolean>();

  override onInit() {
    super.onInit();
    Zorv.eventManager.on(EventType.RESTAURANT_UPGRADE, this.onLevelRisen, this);
  }

  override onDestroy() {
    super.onDestroy();
    Zorv.eventManager.off(EventType.RESTAURANT_UPGRADE, this.onLevelRisen, this);
  }

  getActivityById(id: ActivityId) {
    return this.activityMap.get(id) ?? null;
  }

  reqGetActivityBaseInfo() {
    return NetRequest.getInstance().reqGetActivityBaseInfo();
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.NEW_ACTIVITY_GET_BASE_INFO]: ({ activityBaseInfoList }) => this.update(activityBaseInfoList),
  };

  /** Without a list of the server's, the table says what runs. */
  private update(states?: readonly ActivityState[] | null) {
    if (!states?.length) {
      this.initActivity();
      return;
    }
    for (const { id, isOver } of [...this.activityMap.values()]) if (isOver) this.end(id);
    for (const { activityId, startTime, endTime } of states) {
      if (this.keep(activityId, startTime, endTime).isOver) {
        this.end(activityId);
        continue;
      }
      this.showLater(activityId, endTime, false);
      this.updateActivityBtnState(activityId);
    }
    this.activityMap = new Map(this.activityMap);
  }

  private initActivity() {
    for (const { ID, StartTime, EndTime, PreShow } of Configs.get('NewEvents') ?? []) {
      const { isOver } = this.keep(ID, StartTime, EndTime);
      if (PreShow > Zorv.timeSync.getServerTime()) {
        this.updateActivityBtnState(ID, false);
        this.showLater(ID, PreShow, true);
      } else if (isOver) this.end(ID);
      else this.updateActivityBtnState(ID);
    }
    this.activityMap = new Map(this.activityMap);
  }

  /** An event that is known already keeps its times. */
  private keep(id: ActivityId, startTime: number, endTime: number) {
    const known = this.activityMap.get(id) ?? new ActivityInfo(id, startTime, endTime);
    this.activityMap.set(id, known);
    return known;
  }

  private end(id: ActivityId) {
    this.activityMap.delete(id);
    this.updateActivityBtnState(id, false);
  }

  private showLater(id: ActivityId, time: number, isShown: boolean) {
    const seconds = time - Zorv.timeSync.getServerTime();
    if (seconds > 0) Zorv.timerManager.scheduleOnce(() => this.updateActivityBtnState(id, isShown), seconds);
  }

  private updateActivityBtnState(id: ActivityId, isShown = true) {
    const isOpen = GameSystem.get(FuncModel).isUnlockFunc(gates[id]) && !player.isPaymentClosed();
    this.activityBtnStateMap.set(id, isShown && isOpen);
    this.notify('activityBtnStateMap');
  }

  private onLevelRisen() {
    Zorv.timerManager.unschedule(this.reqGetActivityBaseInfo, this);
    Zorv.timerManager.scheduleOnce(this.reqGetActivityBaseInfo, SECONDS_UNTIL_QUESTION, this);
  }
}
