import type { Func } from '@/game/common/records';
import { ActivityFuncId } from '@/game/common/vocabulary';
import { NetRequest } from '@/game/net/net-request';
import { ActivityModel } from '@/models/events/activity-model';

/** What the player has just done in an event may have finished one of its tasks: their tab says so at once. */
export async function learnTasks({ activityId, funcIdPureInfo }: Func) {
  if (funcIdPureInfo.activityFuncId === ActivityFuncId.Daily) return;
  const tasks = Zorv.modelManager.getModel(ActivityModel)?.getActivityByFuncId(activityId, ActivityFuncId.Daily);
  if (tasks) await NetRequest.getInstance().reqGetActivityTaskInfo(tasks.funcIdInfo);
}
