/*
 * Derives whether one reward of an event's pass is locked, claimable or claimed.
 * `ActivityPassInfo` makes an item for each row of a passport and hands on the server's answers
 * through `update`; `getStatus` works out the state from them at each call, so none is stored.
 */
import type { PassRecord } from '@/game/common/records';
import type { NewEventPassRow } from '@/game/common/rows';
import { plainRewardOf } from '@/game/items/reward-record';
import { kept } from '@/models/kept';

export enum ActivityPassStatus {
  LOCKED = 0,
  CLAIMABLE = 1,
  CLAIMED = 2,
}

/** One level of one passport. */
export class ActivityPassItemModel {
  private passLevel = 0;
  private drawnLevels: readonly number[] = [];
  private isBought = false;

  constructor(readonly config: NewEventPassRow) {}

  /** Id of the pass. */
  get id() {
    return this.config.EventInstanceID;
  }

  get level() {
    return this.config.Level;
  }

  @kept get freePassRewards() {
    return this.config.FreeRewards.map(plainRewardOf);
  }

  @kept get moneyPass1Rewards() {
    // Drops the first element of each entry: [a, b, c] goes on as [b, c].
    return this.config.Pass1Rewards.map(([, ...tuple]) => plainRewardOf(tuple));
  }

  /** What is left out stays, and a passport that was bought once remains bought. */
  update(passLevel: number, record?: PassRecord, isBought = false) {
    this.passLevel = passLevel;
    this.drawnLevels = record?.levelListOfDrawn ?? this.drawnLevels;
    this.isBought ||= isBought;
  }

  getStatus() {
    if (!this.isBought) return ActivityPassStatus.LOCKED;
    // Comes before the level check, which a drawn level would pass too: at pass level 5 with 1 and
    // 2 drawn, 2 is claimed and 3 claimable.
    if (this.drawnLevels.includes(this.level)) return ActivityPassStatus.CLAIMED;
    return this.passLevel >= this.level ? ActivityPassStatus.CLAIMABLE : ActivityPassStatus.LOCKED;
  }
}
