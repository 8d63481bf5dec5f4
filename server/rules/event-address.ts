import type { Func } from '@/game/common/records';
import { ActivityFuncId, ActivityId } from '@/game/common/vocabulary';
import { Code, demand } from '../refusal';
import { fields, type Shape, whole } from '../shapes';

const { MiniGame, Daily, Pass, Shop, Sign, Gacha, Jigsaw } = ActivityFuncId;

/** The functions of each event. */
export const EVENTS: Record<ActivityId, ActivityFuncId[]> = {
  [ActivityId.Summer]: [MiniGame, Daily, Pass, Shop],
  [ActivityId.NewYear]: [Daily, Shop, Sign, Gacha, Jigsaw],
  [ActivityId.Sakura]: [Daily, Pass, Shop],
};

/** The one function whose instance is not the number of its event. */
export const SAKURA_PASS = 2;

/** The instance names the row of the function's board. */
export function instanceOf(activityId: ActivityId, functionId: ActivityFuncId): number {
  return activityId === ActivityId.Sakura && functionId === Pass ? SAKURA_PASS : activityId;
}

const address = fields({
  activityId: whole,
  funcIdPureInfo: fields({ activityFuncId: whole, activityInstanceId: whole }),
});

/** Reads the address of one function of an event and refuses every other. */
export function functionOf(functionId: ActivityFuncId): Shape<Func> {
  return (value) => {
    const info = address(value);
    const { activityFuncId, activityInstanceId } = info.funcIdPureInfo;
    demand(
      activityFuncId === functionId && EVENTS[info.activityId as ActivityId]?.includes(functionId),
      Code.EVENT_OVER,
    );
    demand(activityInstanceId === instanceOf(info.activityId, functionId));
    return info;
  };
}
