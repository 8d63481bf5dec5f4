import { Configs } from '@/game/common/configs';
import type { Reward, Task } from '@/game/common/records';
import { kept } from '@/models/kept';

enum RebateStatus {
  RUNNING = 0,
  FINISHED = 1,
  RECEIVED = 2,
  /** Not reached before the event ended. */
  MISSED = 3,
}

/** A reward for having paid a sum of real money. */
export class RewardsForRechargeInfo {
  readonly id: number;
  status = RebateStatus.RUNNING;
  progress = 0;
  rewards: readonly Reward[] = [];

  constructor(task: Task) {
    this.id = task.id;
    this.update(task);
  }

  @kept get config() {
    return Configs.get('Rebate', this.id);
  }

  isFinished() {
    return this.status === RebateStatus.FINISHED;
  }

  isAlreadyReceived() {
    return this.status === RebateStatus.RECEIVED;
  }

  /** The event is over. */
  end() {
    if (this.status === RebateStatus.RUNNING) this.status = RebateStatus.MISSED;
  }

  /** Whether the reward cannot be had elsewhere. */
  checkLimited({ type, id, nums }: Reward) {
    return this.config?.LimitedItem.some((own) => own[0] === type && own[1] === id && own[2] === nums) ?? false;
  }

  setRewards(rewards?: readonly Reward[]) {
    if (rewards) this.rewards = rewards;
  }

  update({ progress, status }: Pick<Task, 'progress' | 'status'>) {
    this.progress = progress;
    this.status = status;
  }
}
