import { BaseModel } from '@/framework/base-model';
import { GameSystem } from '@/framework/game-system';
import { notify } from '@/framework/ui/binding-markers';
import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import { type ActivityFuncId, ActivityId, EventType, FuncId, NetHttpApi } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { NetRequest } from '@/game/net/net-request';
import { FuncModel } from '@/models/functions/func-model';
import type { ActivityFuncState } from './activity-func-info';
import { ActivityInfo } from './activity-info';

const SECONDS_UNTIL_QUESTION = 1;

const gates: readonly [event: ActivityId, func: FuncId][] = [
  [ActivityId.Summer, FuncId.SUMMER_ACTIVITY],
  [ActivityId.NewYear, FuncId.NEW_YEAR],
  [ActivityId.Sakura, FuncId.SAKURA_ACTIVITY],
];

interface ActivityState {
  activityId: ActivityId;
  startTime: number;
  endTime: number;
  funcBaseInfoList: ActivityFuncState[];
  /** When its button appears; at once if left out. */
  showTime?: number;
}

/** The seasonal events that run, and whether the main screen shows their buttons. Asks the server after every rise of the level and every end. */
export class ActivityModel extends BaseModel {
  @notify() activityMap = new Map<ActivityId, ActivityInfo>();
  @notify() activityBtnStateMap = new Map<ActivityId, boolean>();
  /** Server time at which the next button is due to appear or to go. */
  private nextChange = Number.POSITIVE_INFINITY;

  override onInit() {
    super.onInit();
    Zorv.eventManager.on(EventType.RESTAURANT_UPGRADE, this.askSoon, this);
  }

  override onDestroy() {
    super.onDestroy();
    Zorv.eventManager.off(EventType.RESTAURANT_UPGRADE, this.askSoon, this);
    Zorv.timerManager.unschedule(this.reqGetActivityBaseInfo, this);
    Zorv.timerManager.unschedule(this.watchClock, this);
    for (const activity of this.activityMap.values()) activity.onDestroy();
  }

  getActivityById(id: ActivityId) {
    return this.activityMap.get(id) ?? null;
  }

  getActivityByFuncId<Id extends ActivityFuncId>(id: ActivityId, funcId: Id) {
    return this.getActivityById(id)?.getFuncActivityByFuncId(funcId) ?? null;
  }

  reqGetActivityBaseInfo() {
    return NetRequest.getInstance().reqGetActivityBaseInfo();
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.NEW_ACTIVITY_GET_BASE_INFO]: ({ activityBaseInfoList }) => this.update(activityBaseInfoList),
  };

  /** Without a list of the server's, the table says what runs. An event that comes again starts anew. */
  private update(states?: readonly ActivityState[] | null) {
    this.removeEnded();
    for (const state of states?.length ? states : eventsOfTable()) this.put(state);
    this.removeEnded();
    this.notify('activityMap');
    this.updateActivityBtnState();
  }

  private put({ activityId, startTime, endTime, funcBaseInfoList, showTime = 0 }: ActivityState) {
    const activity = this.getActivityById(activityId) ?? new ActivityInfo(activityId, startTime, endTime);
    this.activityMap.set(activityId, activity);
    Object.assign(activity, { startTime, endTime, showTime });
    activity.update(funcBaseInfoList);
  }

  private removeEnded() {
    for (const [id, activity] of this.activityMap) {
      if (!activity.isOver) continue;
      activity.onDestroy();
      this.activityMap.delete(id);
    }
  }

  private updateActivityBtnState() {
    this.activityBtnStateMap = new Map(gates.map(([id, func]) => [id, this.isShown(id, func)]));
    const now = Zorv.timeSync.getServerTime();
    const changes = [...this.activityMap.values()].flatMap(({ showTime, endTime }) => [showTime, endTime]);
    this.nextChange = Math.min(...changes.filter((time) => time > now));
    Zorv.timerManager.unschedule(this.watchClock, this);
    if (Number.isFinite(this.nextChange)) Zorv.timerManager.schedule(this.watchClock, 1, this);
  }

  /** The game's own time stops when the page sleeps; events go by the server's. After one of them comes another. */
  private watchClock() {
    if (Zorv.timeSync.getServerTime() < this.nextChange) return;
    this.updateActivityBtnState();
    if ([...this.activityMap.values()].some(({ isOver }) => isOver)) this.askSoon();
  }

  private isShown(id: ActivityId, func: FuncId) {
    const activity = this.getActivityById(id);
    if (!activity || activity.isOver || activity.showTime > Zorv.timeSync.getServerTime()) return false;
    return GameSystem.get(FuncModel).isUnlockFunc(func) && !player.isPaymentClosed();
  }

  /** Asks the server once, even if several levels are reached together. */
  private askSoon() {
    Zorv.timerManager.unschedule(this.reqGetActivityBaseInfo, this);
    Zorv.timerManager.schedule(this.reqGetActivityBaseInfo, SECONDS_UNTIL_QUESTION, this, 0);
  }
}

function eventsOfTable(): ActivityState[] {
  return (Configs.get('NewEvents') ?? []).map(({ ID, StartTime, EndTime, PreShow }) => ({
    activityId: ID,
    startTime: StartTime,
    endTime: EndTime,
    funcBaseInfoList: [],
    showTime: PreShow,
  }));
}
