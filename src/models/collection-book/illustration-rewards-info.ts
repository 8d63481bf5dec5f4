import type { AccumulatedRewardsRow } from '@/game/common/rows';
import { kept } from '@/models/kept';

export enum LadderStatus {
  NotReached = 0,
  Reached = 1,
  Drawn = 2,
}

/** One step of a ladder: a number of things collected, and what there is for it. */
export class IllustrationRewardsInfo {
  status = LadderStatus.NotReached;

  constructor(readonly conf: AccumulatedRewardsRow) {}

  get id() {
    return this.conf.ID;
  }

  @kept get reward() {
    const [id = 0, nums = 0] = this.conf.Reward[0] ?? [];
    return { id, nums };
  }

  /** Ids rise along a ladder: all steps up to the last one drawn are drawn. */
  updateStatus(drawnId: number, count: number) {
    if (drawnId >= this.id) this.status = LadderStatus.Drawn;
    else this.status = count >= this.conf.Num ? LadderStatus.Reached : LadderStatus.NotReached;
  }
}
