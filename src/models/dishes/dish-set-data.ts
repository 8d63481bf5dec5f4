import { Configs } from '@/game/common/configs';
import { rewardOf } from '@/game/items/reward-record';
import { kept } from '@/models/kept';

/** Dishes that earn rewards together, step by step with their stars. */
export class DishSetData {
  /** The last step whose reward has been taken; −1 for none. */
  indexOfDrawnSelectionRewards = -1;

  constructor(readonly id: number) {}

  @kept get config() {
    return Configs.get('CookbookSet', this.id)!;
  }

  update(drawnIndex: number) {
    this.indexOfDrawnSelectionRewards = drawnIndex;
  }

  getMaxDrawRewardsIndex() {
    return this.config.TotalLevel.length - 1;
  }

  /** The step that is on offer. */
  getCurDrawRewardsIndex() {
    return Math.min(this.indexOfDrawnSelectionRewards + 1, this.getMaxDrawRewardsIndex());
  }

  /** Whether its reward can be taken with that many stars. */
  isRewards(totalStar: number) {
    const index = this.getCurDrawRewardsIndex();
    return totalStar >= this.config.TotalLevel[index]! && this.indexOfDrawnSelectionRewards < index;
  }

  getRewards() {
    return rewardOf(this.config.Rank[this.getCurDrawRewardsIndex()]!);
  }

  isUnlock(restaurantLevel: number) {
    return restaurantLevel >= this.config.UnlockLv;
  }
}
