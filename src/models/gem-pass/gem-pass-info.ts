import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import type { GemPass, PassRecord } from '@/game/common/records';
import { kept } from '@/models/kept';
import { StaffUtility } from '@/models/staff/staff-utility';
import { GemPassData, PassRewardStatus } from './gem-pass-data';

const FREE_ROW = 0;

/** A ladder of rewards, with a second row for those who have bought the pass. */
export class GemPassInfo {
  level = 0;
  /** Points towards the next level. */
  exp = 0;
  isPurchase = false;
  isEnded = false;
  isUnlock = false;

  /** `id`: of the item that is the pass. */
  constructor(readonly id: number) {}

  @kept get config() {
    return Configs.get('DiamondPassBoard', 'ItemId', this.id);
  }

  @kept get rechargeCfg() {
    const price = Configs.get('GiftPay', this.config?.GiftPayId ?? 0);
    return price && Configs.get('Recharge', price.Recharge);
  }

  /** Rewards by level, from the first to the last. */
  @kept get passMap(): ReadonlyMap<number, GemPassData> {
    const rows = Configs.list('DiamondPass', 'PassID', this.config?.PassID ?? 0);
    return new Map(rows.map((row) => [row.Level, new GemPassData(row, row.Level === rows.length)]));
  }

  get maxLevel() {
    return this.passMap.size;
  }

  get staffName() {
    return StaffUtility.getNameById(this.firstPrize);
  }

  get staffQuality() {
    return StaffUtility.getShowQualityById(this.firstPrize);
  }

  get employeeSkinName() {
    return StaffUtility.getSkinNameById(this.lastPrize);
  }

  get employeeSkinQuality() {
    return StaffUtility.getSkinQualityById(this.lastPrize);
  }

  get isFullLevel() {
    return !player.isPaymentClosed() && this.level >= this.maxLevel;
  }

  /** The owner stands at the top and has taken everything. */
  get isComplete() {
    return this.isFullLevel && this.isPurchase && this.getScorllLevel() === 0;
  }

  /** Points from the level to the next one; 0 at the top. */
  getNextExp() {
    return this.passMap.get(this.level + 1)?.config.Exp ?? 0;
  }

  /** The first level with a reward that can be taken; 0 if there is none. */
  getScorllLevel() {
    const isPaidRowOpen = !player.isPaymentClosed();
    const due = [...this.passMap.values()].find(
      ({ free, payment }) =>
        free === PassRewardStatus.CLAIMABLE || (isPaidRowOpen && payment === PassRewardStatus.CLAIMABLE),
    );
    return due?.level ?? 0;
  }

  /** Whether everything has been taken, in both rows. */
  updateIsComplete() {
    const isTaken = ({ free, payment }: GemPassData) =>
      free === PassRewardStatus.CLAIMED && payment === PassRewardStatus.CLAIMED;
    return [...this.passMap.values()].every(isTaken);
  }

  updateData({ level, exp, passportIdList, isEnded, isUnlocked, passportRewardRecordList }: GemPass) {
    this.level = level;
    this.exp = exp;
    this.isPurchase = passportIdList.includes(this.id);
    this.isEnded = isEnded;
    this.isUnlock = isUnlocked;
    this.updateReward(passportRewardRecordList);
  }

  updateReward(records: readonly PassRecord[]) {
    const taken = new Map(records.map(({ passportId, levelListOfDrawn }) => [passportId, levelListOfDrawn]));
    for (const step of this.passMap.values()) {
      const isReached = step.level <= this.level;
      step.free = statusOf(step, isReached ? taken.get(FREE_ROW) : undefined);
      step.payment = statusOf(step, isReached && this.isPurchase ? taken.get(this.id) : undefined);
    }
  }

  /** An employee stands at the beginning of the paid row, clothes at its end. */
  private get firstPrize() {
    return this.passMap.get(1)?.pass1Rewards[0]?.id ?? 0;
  }

  private get lastPrize() {
    return this.passMap.get(this.maxLevel)?.pass1Rewards[0]?.id ?? 0;
  }
}

/** `taken`: the levels whose reward is gone; undefined if the row is closed. */
function statusOf({ level }: GemPassData, taken: readonly number[] | undefined) {
  if (!taken) return PassRewardStatus.LOCKED;
  return taken.includes(level) ? PassRewardStatus.CLAIMED : PassRewardStatus.CLAIMABLE;
}
