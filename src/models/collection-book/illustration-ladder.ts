import { Configs } from '@/game/common/configs';
import type { AccumulativeRewardType } from '@/game/common/vocabulary';
import { IllustrationRewardsInfo, LadderStatus } from './illustration-rewards-info';

/** The rewards for collecting one kind of thing. */
export class IllustrationLadder {
  readonly rewards: IllustrationRewardsInfo[];
  /** Id of the last reward that was claimed. */
  drawnId = 0;

  constructor(
    type: AccumulativeRewardType,
    /** How many of them the player has. */
    readonly count: () => number,
  ) {
    this.rewards = Configs.list('AccumulatedRewards', 'Type', type).map((row) => new IllustrationRewardsInfo(row));
  }

  get maxNums() {
    return this.rewards.at(-1)?.conf.Num ?? 0;
  }

  /** Whether a step can be drawn. */
  get isDue() {
    return this.rewards.some(({ status }) => status === LadderStatus.Reached);
  }

  update() {
    const count = this.count();
    for (const step of this.rewards) step.updateStatus(this.drawnId, count);
    return this.isDue;
  }
}
