import { BaseModel } from '@/framework/base-model';
import type { Func } from '@/game/common/records';
import type { ActivityFuncId, ActivityId } from '@/game/common/vocabulary';
import { kept } from '@/models/kept';

/** A seasonal event, or one of its functions. Times are server seconds. */
export class ActivityBaseInfo extends BaseModel {
  constructor(
    /** Id of the event. */
    readonly id: ActivityId,
    public startTime: number,
    public endTime: number,
    /** 0: the event itself. */
    readonly funcId: ActivityFuncId | 0 = 0,
    /** Names the row of the function's board. */
    readonly instanceId = 0,
  ) {
    super();
  }

  get isStart() {
    return Zorv.timeSync.getServerTime() >= this.startTime && !this.isOver;
  }

  get isOver() {
    return Zorv.timeSync.getServerTime() >= this.endTime;
  }

  /** Tells the server which event and function a request is about. */
  @kept get funcIdInfo(): Func {
    const { id, funcId, instanceId } = this;
    return { activityId: id, funcIdPureInfo: { activityFuncId: funcId, activityInstanceId: instanceId } };
  }
}
