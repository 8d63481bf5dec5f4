/*
 * Joins a task's table row with the progress and status last sent by the server;
 * `ActivityTaskInfo` keeps one item per id and overwrites both values through `update`.
 */
import type { Task } from '@/game/common/records';
import type { NewEventTasksRow } from '@/game/common/rows';
import { TaskStatus } from '@/game/common/vocabulary';
import { rewardOf } from '@/game/items/reward-record';

/** A task of an event. */
export class ActivityTaskItemModel {
  curProgress = 0;
  status = TaskStatus.NONE;

  constructor(readonly config: NewEventTasksRow) {}

  get id() {
    return this.config.ID;
  }

  get rewardsInfo() {
    return this.config.Rewards.map(rewardOf);
  }

  update({ progress, status }: Task) {
    this.curProgress = progress;
    this.status = status;
  }
}
