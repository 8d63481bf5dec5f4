/*
 * Joins the server's state of the main task with its row in the Task table. A single object serves
 * one task after another: update overwrites it in place, and rewards, description and maximum
 * progress are then worked out from the row of the current id. Without a row they fall back to an
 * empty list, an empty text and undefined.
 */
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import type { Task } from '@/game/common/records';
import { TaskConditionType, TaskStatus } from '@/game/common/vocabulary';
import { rewardOf } from '@/game/items/reward-record';
import { forget, kept } from '@/models/kept';

/** The main task. */
export class TaskInfo {
  id = 0;
  progress = 0;
  status = TaskStatus.NONE;

  @kept get baseCfg() {
    return Configs.get('Task', this.id);
  }

  get rewards() {
    return (this.baseCfg?.Rewards ?? []).map(rewardOf);
  }

  /** Whether its reward can be claimed. */
  isFinished() {
    return this.status === TaskStatus.FINISH;
  }

  /** Finished, and no task follows it. */
  isFinalTask() {
    // The end of the chain is a row that names itself as its own successor.
    return this.isFinished() && this.baseCfg?.NextTaskId === this.id;
  }

  getTaskDescription() {
    if (!this.baseCfg) return '';
    const { Condition, ConditionType, Desc } = this.baseCfg;
    const [first = 0, second] = Condition;
    // Only a furniture condition with two values shows a name instead of its numbers; the second
    // value and then the first find the row.
    if (second === undefined || ConditionType !== TaskConditionType.UNLOCK_FURNITURE) return I18n.t(Desc, ...Condition);
    const furniture = Configs.get('FurnitureLevel', second, first);
    return furniture ? I18n.t(Desc, I18n.t(furniture.Name)) : '';
  }

  /** The progress that finishes it. */
  getTaskMaxProgress() {
    if (!this.baseCfg) return undefined;
    const { Condition, ConditionType } = this.baseCfg;
    // A condition of [3, 10] gives 10, as the last value is the number to reach.
    return reachedAtOnce.includes(ConditionType) ? 1 : Condition.at(-1);
  }

  update({ id, progress, status }: Task) {
    // The row is kept after its first reading, so without this the new id would go on with the
    // former task's row.
    forget(this, 'baseCfg');
    this.id = id;
    this.progress = progress;
    this.status = status;
    Zorv.storage.set('taskId', id);
  }
}

/** Conditions that name a level instead of a number of times. */
const reachedAtOnce: readonly TaskConditionType[] = [
  TaskConditionType.UNLOCK_FURNITURE,
  TaskConditionType.RESTAURANT_UPGRADE,
];
