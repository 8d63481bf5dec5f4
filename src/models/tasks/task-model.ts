import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import { Configs } from '@/game/common/configs';
import type { Envelope, Task } from '@/game/common/records';
import { EventType, NetHttpApi, TaskStatus } from '@/game/common/vocabulary';
import type { ReplyHandlers } from '@/game/net/api';
import { TaskInfo } from './task-info';

declare module '@/framework/event-manager' {
  interface EventArguments {
    [EventType.TASK_UPDATE]: [task: TaskInfo];
  }
}

/** The main tasks come one after another; functions of the game open with them. */
@Injectable
export class TaskModel extends ModelBase {
  /** One object for all tasks, updated in place; null before the player has entered the game. */
  currentTaskInfo: TaskInfo | null = null;

  /** Without a state, all tasks are done. */
  update(state?: Task | null) {
    this.currentTaskInfo ??= new TaskInfo();
    this.currentTaskInfo.update(state ?? { id: Configs.getLength('Task'), progress: 1, status: TaskStatus.FINISH });
    if (state) this.emit(EventType.TASK_UPDATE, this.currentTaskInfo);
  }

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.ENTER_GAME]: ({ data }) => {
      this.currentTaskInfo = null;
      this.update(data.taskInfo);
    },
  };

  override onNetworkResponse(path: string, reply: Envelope) {
    super.onNetworkResponse(path, reply);
    if (reply.taskInfo) this.update(reply.taskInfo);
    if (reply.rewardChangeInfo?.taskInfo) this.update(reply.rewardChangeInfo.taskInfo);
  }
}
