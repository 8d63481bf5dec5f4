import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import type { GemPass } from '@/game/common/records';
import { kept } from '@/models/kept';

const FREE_ROW = 0;

/** A ladder of rewards, with a second row for those who have bought the pass. */
export class GemPassInfo {
  level = 0;
  isPurchase = false;
  isUnlock = false;
  private drawn = new Map<number, readonly number[]>();

  /** `id`: of the item that is the pass. */
  constructor(readonly id: number) {}

  @kept get config() {
    return Configs.get('DiamondPassBoard', 'ItemId', this.id);
  }

  updateData({ level, passportIdList, isUnlocked, passportRewardRecordList }: GemPass) {
    this.level = level;
    this.isPurchase = passportIdList.includes(this.id);
    this.isUnlock = isUnlocked;
    this.updateReward(passportRewardRecordList);
  }

  updateReward(records: GemPass['passportRewardRecordList']) {
    this.drawn = new Map(records.map(({ passportId, levelListOfDrawn }) => [passportId, levelListOfDrawn]));
  }

  /** The first level with a reward that can be taken; 0 if there is none. */
  getScorllLevel() {
    const rows = this.isPurchase && !player.isPaymentClosed() ? [FREE_ROW, this.id] : [FREE_ROW];
    for (let level = 1; level <= this.level; level++) {
      if (rows.some((row) => this.drawn.has(row) && !this.drawn.get(row)!.includes(level))) return level;
    }
    return 0;
  }
}
