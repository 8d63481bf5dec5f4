import { Injectable } from '@/framework/injector';
import { ModelBase } from '@/framework/model-base';
import type { Reply } from '@/framework/net/reply';
import type { Task } from '@/game/common/records';

@Injectable
export class TaskModel extends ModelBase {
  /** The main task; null before the player has entered the game. */
  currentTaskInfo: Task | null = null;

  override onNetworkResponse(_path: string, reply: Reply) {
    const task = reply.data?.taskInfo ?? reply.taskInfo ?? reply.rewardChangeInfo?.taskInfo;
    if (task) this.currentTaskInfo = task;
  }
}
