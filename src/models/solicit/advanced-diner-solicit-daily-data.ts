import { Configs } from '@/game/common/configs';
import { rewardOf } from '@/game/items/reward-record';
import { kept } from '@/models/kept';

export enum SolicitDailyStatus {
  NotReached = 0,
  Reached = 1,
  Taken = 2,
}

/** A number of invitations a day, and what there is for it. */
export class AdvancedDinerSolicitDailyData {
  status = SolicitDailyStatus.NotReached;

  constructor(
    /** The number of invitations. */
    readonly id: number,
  ) {}

  @kept get baseCfg() {
    return Configs.get('CustomerDaily', this.id)!;
  }

  get rewards() {
    const [first] = this.baseCfg.Rewards;
    return first && rewardOf(first);
  }

  get hasRewards() {
    return this.baseCfg.Rewards.length > 0;
  }

  /** Whether its reward can be claimed. */
  get isRewards() {
    return this.hasRewards && this.status === SolicitDailyStatus.Reached;
  }
}
