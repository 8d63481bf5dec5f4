import { Configs } from '@/game/common/configs';
import { TaskStatus } from '@/game/common/vocabulary';
import { kept } from '@/models/kept';

/** A reward for a number of tasks done. Not in use: no window has such a ladder for tasks. */
export class DailyRewardInfo {
  status: TaskStatus;

  constructor(
    readonly id: number,
    count: number,
  ) {
    this.status = this.statusAt(count);
  }

  @kept get config() {
    return Configs.get('AccumulatedRewards', this.id)!;
  }

  @kept get rewards() {
    const [id = 0, nums = 0] = this.config.Reward[0] ?? [];
    return { id, nums };
  }

  updateStatus(claimedId: number, count: number) {
    this.status = claimedId === this.id ? TaskStatus.GET : this.statusAt(count);
  }

  private statusAt(count: number) {
    return count >= this.config.Num ? TaskStatus.FINISH : TaskStatus.NONE;
  }
}
