import { Configs } from '@/game/common/configs';
import { kept } from '@/models/kept';

export enum WishingBottleStatus {
  FINISHED = 0,
  UNFINISHED = 1,
  UNACHIEVED = 2,
}

/** One gardening level, and whether the player has reached it. */
export class WishingBottleInfo {
  static readonly WishingBottleStatus = WishingBottleStatus;

  readonly status = WishingBottleStatus.FINISHED;

  constructor(
    readonly id: number,
    private _playerLevel: number,
  ) {}

  @kept get conf() {
    return Configs.get('GardenV2LevelWeight', this.id);
  }

  /** Null at the last level. */
  @kept get nextconf() {
    return Configs.get('GardenV2LevelWeight', this.id + 1);
  }

  /** What reaching the level brings. */
  @kept get rewards() {
    return (this.conf?.GetItems_1 ?? []).map(([rewardType, id, nums]) => ({ rewardType, id, nums }));
  }

  /** Its own level, not the player's. */
  getCurrentLevel() {
    return this.id;
  }

  isCurrentLevel() {
    return this._playerLevel === this.id;
  }

  isUnlock() {
    return this._playerLevel >= this.id;
  }

  updataCurrentLevel(playerLevel: number) {
    this._playerLevel = playerLevel;
  }
}
