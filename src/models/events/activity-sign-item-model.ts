import type { NewEventSignRow } from '@/game/common/rows';
import { rewardOf } from '@/game/items/reward-record';

export enum ActivitySignStatus {
  /** Its day has not come. */
  UNRECEIVED = 0,
  RECEIVED = 1,
  /** Half of a double reward is claimed; a video brings the other half. */
  AD_REPLENISH = 2,
  RECEIVABLE = 3,
  /** A video brings the double reward. */
  AD_DOUBLE = 4,
  /** Missed; gems make up for it. */
  GEM_REPLENISH = 5,
}

export enum ActivitySignType {
  NORMAL = 1,
  DOUBLE = 2,
}

/** One day in the calendar of an event. */
export class ActivitySignItemModel {
  status = ActivitySignStatus.UNRECEIVED;

  constructor(readonly config: NewEventSignRow) {}

  get signId() {
    return this.config.ID;
  }

  get rewards() {
    return rewardOf(this.config.Rewards);
  }

  /** `claims`: how often its reward was taken. */
  update(claims: number, today: number) {
    this.status = this.statusAt(claims, today);
  }

  private statusAt(claims: number, today: number) {
    const { Days, SignType } = this.config;
    const { UNRECEIVED, RECEIVED, AD_REPLENISH, RECEIVABLE, AD_DOUBLE, GEM_REPLENISH } = ActivitySignStatus;
    if (Days > today) return UNRECEIVED;
    if (Days < today) return claims > 0 ? RECEIVED : GEM_REPLENISH;
    if (SignType !== ActivitySignType.DOUBLE) return claims > 0 ? RECEIVED : RECEIVABLE;
    return [AD_DOUBLE, AD_REPLENISH][claims] ?? RECEIVED;
  }
}
