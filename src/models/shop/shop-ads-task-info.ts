import type { Count } from '@/game/common/records';
import type { AccumulatedRewardsRow } from '@/game/common/rows';
import { kept } from '@/models/kept';

export enum AdsTaskStatus {
  RUNNING = 0,
  CLAIMABLE = 1,
  CLAIMED = 2,
}

interface AdsTask {
  id: number;
  isGet: boolean;
  extraRewardList?: Count[];
}

/** A number of watched videos that earns something. */
export class ShopAdsTaskInfo {
  /** Whether its reward is claimed. */
  isGet = false;
  /** What comes on top of the table's reward. */
  extraRewardList: readonly Count[] = [];
  status = AdsTaskStatus.RUNNING;

  constructor(readonly config: AccumulatedRewardsRow) {}

  get id() {
    return this.config.ID;
  }

  @kept get rewards(): Count {
    const [id, nums] = this.config.Reward[0]!;
    return { id, nums };
  }

  getRewardAmount() {
    const extra = this.extraRewardList.find(({ id }) => id === this.rewards.id);
    return this.rewards.nums + (extra?.nums ?? 0);
  }

  update({ isGet, extraRewardList = [] }: AdsTask) {
    this.isGet = isGet;
    this.extraRewardList = extraRewardList;
  }

  /** `total`: videos watched so far. */
  setStatus(total: number) {
    if (this.isGet) this.status = AdsTaskStatus.CLAIMED;
    else this.status = total >= this.config.Num ? AdsTaskStatus.CLAIMABLE : AdsTaskStatus.RUNNING;
  }
}
