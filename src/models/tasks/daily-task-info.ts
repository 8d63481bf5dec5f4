import { Configs } from '@/game/common/configs';
import type { Task } from '@/game/common/records';
import { ItemId, TaskStatus } from '@/game/common/vocabulary';
import { rewardOf } from '@/game/items/reward-record';
import { kept } from '@/models/kept';

/** A daily task or an achievement. */
export class DailyTaskInfo {
  id = 0;
  progress = 0;
  status = TaskStatus.NONE;

  constructor(
    task: Task,
    /** Added to rewards in gems. */
    private readonly gemBonus = 0,
    /** Added to rewards in love coins. */
    private readonly loveCoinBonus = 0,
  ) {
    this.update(task);
  }

  @kept get conf() {
    return Configs.get('DailyTasks', this.id);
  }

  get rewards() {
    const [first] = this.conf?.Rewards ?? [];
    return first && rewardOf(first);
  }

  /** What the gem pass gets for it. */
  get gemPassRewards() {
    const [first] = this.conf?.DiamondPassRewards ?? [];
    return first && rewardOf(first);
  }

  getRewardAmount() {
    if (!this.rewards) return 0;
    const { id, nums } = this.rewards;
    if (id === ItemId.GEM) return nums + this.gemBonus;
    return id === ItemId.LOVE_COIN ? nums + this.loveCoinBonus : nums;
  }

  update({ id, progress, status }: Task) {
    this.id = id;
    this.progress = progress;
    this.status = status;
  }
}
