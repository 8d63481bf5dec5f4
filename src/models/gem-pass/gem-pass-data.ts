import type { DiamondPassRow } from '@/game/common/rows';
import type { RewardRecord } from '@/game/items/reward-record';
import { kept } from '@/models/kept';

export enum PassRewardStatus {
  LOCKED = 0,
  CLAIMABLE = 1,
  CLAIMED = 2,
}

/** A level of a gem pass, with a reward for everybody and one for those who have bought the pass. */
export class GemPassData {
  free = PassRewardStatus.LOCKED;
  payment = PassRewardStatus.LOCKED;

  constructor(
    readonly config: DiamondPassRow,
    readonly isMaxLevel: boolean,
  ) {}

  /** Id of the pass. */
  get id() {
    return this.config.PassID;
  }

  get level() {
    return this.config.Level;
  }

  @kept get freeRewards() {
    return this.config.FreeRewards.map(toReward);
  }

  @kept get pass1Rewards() {
    return this.config.Pass1Rewards.map(toReward);
  }
}

const toReward = ([rewardType, id, nums]: readonly [number, number, number]): RewardRecord => ({
  id,
  nums,
  rewardType,
});
