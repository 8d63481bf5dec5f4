import { notify } from '@/framework/ui/binding-markers';
import { Configs } from '@/game/common/configs';
import type { Task } from '@/game/common/records';
import { NetHttpApi, TaskStatus } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { kept } from '@/models/kept';
import { ActivityFuncInfo } from './activity-func-info';
import { ActivityTaskItemModel } from './activity-task-item-model';

/** What is done comes first, what is over last. The ids of one event are less than 100 apart. */
const places = { [TaskStatus.FINISH]: 100, [TaskStatus.NONE]: 200, [TaskStatus.GET]: 300 };

const placeOf = ({ id, status }: ActivityTaskItemModel) => id + places[status];

/** The tasks of an event. */
export class ActivityTaskInfo extends ActivityFuncInfo {
  /** Tasks that the server has named, by id. */
  @notify() taskItemMap = new Map<number, ActivityTaskItemModel>();

  @kept get config() {
    return Configs.get('NewEventTaskBoard', this.instanceId);
  }

  @kept get taskCfgList() {
    return (this.config?.TaskGroup ?? []).map((id) => Configs.get('NewEventTasks', id)).filter((row) => row !== null);
  }

  getTaskList() {
    return [...this.taskItemMap.values()].sort((a, b) => placeOf(a) - placeOf(b));
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.NEW_ACTIVITY_GET_TASK_INFO]: ({ taskList }) => this.updateTasks(taskList),
    [NetHttpApi.NEW_ACTIVITY_TASK_REWARDS]: ({ newActivityTaskInfo, replacedTaskId }) =>
      this.updateTasks(newActivityTaskInfo, replacedTaskId),
  };

  /** A task can take the place of the one before it. */
  private updateTasks(tasks?: Task | Task[], replacedId = 0) {
    if (!tasks) return;
    this.taskItemMap.delete(replacedId);
    for (const task of [tasks].flat()) {
      const row = Configs.get('NewEventTasks', task.id);
      if (!row) continue;
      const item = this.taskItemMap.get(task.id) ?? new ActivityTaskItemModel(row);
      item.update(task);
      this.taskItemMap.set(task.id, item);
    }
    this.notify('taskItemMap');
    this.showRedDot(this.getTaskList().some(({ status }) => status === TaskStatus.FINISH));
  }
}
