import type { Count, Drop } from '@/game/common/records';

/** A reward that a skill of the staff has left in the world. */
export class SkillRewardBubbleData {
  /** On the server's clock. */
  expireTime = 0;
  staffSlotId = 0;
  rewards: Count | undefined;

  constructor(readonly id: number) {}

  update({ expireTime, staffSlotId, rewards }: Drop) {
    this.expireTime = expireTime;
    this.staffSlotId = staffSlotId;
    this.rewards = rewards[0] ?? this.rewards;
  }

  get isExpired() {
    return Zorv.timeSync.getServerTime() > this.expireTime;
  }
}
