import type { NewEventPicRow } from '@/game/common/rows';
import { getItemNums } from '@/game/items/bag-checks';
import { rewardOf } from '@/game/items/reward-record';

export enum ActivityJigsawStatus {
  UNFINISHED = 0,
  /** Its reward can be taken. */
  FINISHED = 1,
  RECEIVED = 2,
}

/** A picture made of items in the bag, which stay there. */
export class ActivityJigsawItemModel {
  status = ActivityJigsawStatus.UNFINISHED;

  constructor(readonly config: NewEventPicRow) {}

  get id() {
    return this.config.ID;
  }

  get rewards() {
    return rewardOf(this.config.Rewards);
  }

  /** Pieces of the picture, each counted once at most. */
  get fragments() {
    return this.config.Fragment.map((id) => ({ id, nums: Math.min(1, getItemNums(id)) }));
  }

  getFragmentNumsAndMax(): [held: number, all: number] {
    const { fragments } = this;
    return [fragments.reduce((sum, { nums }) => sum + nums, 0), fragments.length];
  }

  isCollectFished() {
    const [held, all] = this.getFragmentNumsAndMax();
    return held >= all;
  }

  update(isReceived: boolean) {
    const { RECEIVED, FINISHED, UNFINISHED } = ActivityJigsawStatus;
    if (isReceived) this.status = RECEIVED;
    else this.status = this.isCollectFished() ? FINISHED : UNFINISHED;
  }
}
