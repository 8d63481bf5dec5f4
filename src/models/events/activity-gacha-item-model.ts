import type { NewEventGachaRow } from '@/game/common/rows';
import { rewardOf } from '@/game/items/reward-record';

/** A prize of an event's wheel. */
export class ActivityGachaItemModel {
  /** How often it was won. */
  hitedCount = 0;

  constructor(readonly config: NewEventGachaRow) {}

  get id() {
    return this.config.ID;
  }

  get rewards() {
    return rewardOf(this.config.Rewards);
  }

  /** Whether it can be won only a few times. */
  get isLimit() {
    return this.config.Num > 0;
  }

  get isUpLimit() {
    return this.isLimit && this.hitedCount >= this.config.Num;
  }
}
