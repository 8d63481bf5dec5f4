import { notify } from '@/framework/ui/binding-markers';
import { Configs } from '@/game/common/configs';
import type { PassRecord, RewardChangeInfo } from '@/game/common/records';
import { ItemId, NetHttpApi, RewardsTypeItem, UIName } from '@/game/common/vocabulary';
import { getRewards, plainRewardOf } from '@/game/items/reward-record';
import type { ReplyHandlers } from '@/game/net/api';
import { kept } from '@/models/kept';
import { ActivityFuncInfo } from './activity-func-info';
import { ActivityPassItemModel, ActivityPassStatus } from './activity-pass-item-model';
import { eventPrice } from './event-price';

const SAKURA_PASS = 2;
/** Experience for a level past the last one. */
const EXP_OF_SAKURA = 100;
const EXP_OF_OTHERS = 1000;

/** An event's ladder of rewards: a free row, passport 0, and one for each passport that is bought. */
export class ActivityPassInfo extends ActivityFuncInfo {
  level = 0;
  /** Towards the next level. */
  exp = 0;
  /** Whether all passports were bought together. */
  isBuyAdvancedPass = false;
  /** The player's passports. */
  passportIdList: readonly number[] = [];
  /** The levels of each passport that the server has named. */
  @notify() passItemListMap = new Map<number, ActivityPassItemModel[]>();

  @kept get config() {
    return Configs.get('NewEventPassBoard', this.instanceId);
  }

  @kept get passList() {
    return Configs.list('NewEventPass', 'EventInstanceID', this.instanceId);
  }

  /** What the window that sells the passports shows. */
  @kept get passDetailList() {
    return Configs.list('NewEventPassShow', 'EventInstanceID', this.instanceId).map(({ Rewards }) =>
      plainRewardOf(Rewards),
    );
  }

  /** What all passports in one bring at once. */
  @kept private get advancedRewards() {
    return (Configs.get('NewEventPay', this.config?.SetRechargeId ?? 0)?.Rewards ?? []).map(plainRewardOf);
  }

  /** Clothes that only all passports in one bring. */
  get advancedOutfit() {
    return this.advancedRewards.find(({ rewardType }) => rewardType === RewardsTypeItem.SKIN) ?? null;
  }

  /** By how many levels they raise the pass now: fewer, or none, near the end of the ladder. */
  get advancedLevels() {
    const exp = this.advancedRewards.find(({ id }) => id === ItemId.ACTIVITY_PASS_EXP)?.nums ?? 0;
    return Math.min(this.getLevelDiff(exp), this.passList.length) - this.level;
  }

  getPassItemListById(passportId: number) {
    return this.passItemListMap.get(passportId) ?? null;
  }

  isPurchase(passportId: number) {
    return this.isBuyAdvancedPass || (this.passItemListMap.has(passportId) && this.passportIdList.includes(passportId));
  }

  // Levels

  /** What the next level takes. */
  getExp() {
    const next = this.passList.find(({ Level }) => Level === this.level + 1);
    return next?.Exp ?? (this.instanceId === SAKURA_PASS ? EXP_OF_SAKURA : EXP_OF_OTHERS);
  }

  getStatusByLevel(level: number) {
    if (level > this.level) return ActivityPassStatus.LOCKED;
    const isDue = this.items.some((item) => item.level === level && item.getStatus() === ActivityPassStatus.CLAIMABLE);
    return isDue ? ActivityPassStatus.CLAIMABLE : ActivityPassStatus.CLAIMED;
  }

  /** The level to show first: one with something to take, or else the present one. */
  getScorllLevel() {
    return this.items.find((item) => item.getStatus() === ActivityPassStatus.CLAIMABLE)?.level ?? this.level;
  }

  /** All experience so far, and what the whole ladder takes. */
  getMaxExpDiff() {
    const sum = (rows: typeof this.passList) => rows.reduce((total, { Exp }) => total + Exp, 0);
    const reached = this.passList.filter(({ Level }) => Level <= this.level);
    return { curTotalExp: this.exp + sum(reached), maxTotalExp: sum(this.passList) };
  }

  /** The level shown as reached with that much more experience: every one counts as much as the next. */
  getLevelDiff(exp: number) {
    const step = this.getExp();
    if (this.level >= this.passList.length || step <= 0) return this.level;
    return this.level + Math.max(0, Math.ceil(exp / step));
  }

  // Prices

  /** What is bought with a passport; 0 if it is not on sale. */
  getRechargeId(passportId: number) {
    if (!this.config || !this.passItemListMap.has(passportId)) return 0;
    return this.config.RechargeId[this.config.ItemId.indexOf(passportId)] ?? 0;
  }

  getBasicRechargeCfg(passportId: number) {
    return eventPrice(this.getRechargeId(passportId));
  }

  /** Price of all passports together. */
  getAdvancedRechargeCfg() {
    return eventPrice(this.config?.SetRechargeId ?? 0);
  }

  // Replies

  override readonly replies: ReplyHandlers = {
    [NetHttpApi.NEW_ACTIVITY_GET_PASS_INFO]: (page) => {
      this.level = page.level;
      this.exp = page.exp;
      this.isBuyAdvancedPass = page.isBoughtSetOfPassportItem;
      this.passportIdList = page.passportIdList;
      for (const record of page.passportRewardRecordList) this.open(record);
      this.announce();
      this.showLater(page.rewardChangeInfo);
    },
    [NetHttpApi.NEW_ACTIVITY_PASS_REWARDS]: ({ passportRewardRecordList }) => {
      for (const record of passportRewardRecordList) {
        for (const item of this.getPassItemListById(record.passportId) ?? []) item.update(this.level, record);
      }
      this.announce();
    },
    [NetHttpApi.NEW_ACTIVITY_BUY_PASS_EXP]: ({ level, exp }) => {
      this.level = level;
      this.exp = exp;
      for (const item of this.items) item.update(level);
      this.announce();
    },
  };

  private open(record: PassRecord) {
    const { passportId } = record;
    const items = this.getPassItemListById(passportId) ?? this.passList.map((row) => new ActivityPassItemModel(row));
    this.passItemListMap.set(passportId, items);
    const isBought = this.isPurchase(passportId);
    for (const item of items) item.update(this.level, record, isBought);
  }

  private announce() {
    this.notify('passItemListMap');
    this.showRedDot(this.items.some((item) => item.getStatus() === ActivityPassStatus.CLAIMABLE));
  }

  /** When the window has closed in which the passport was bought. */
  private showLater(change?: RewardChangeInfo) {
    const rewards = change ? getRewards(change) : [];
    if (rewards.length) Zorv.uiManager.pushGroup([{ uiname: UIName.REWARDS, args: [rewards] }]);
  }

  /** By passport, then by level. */
  private get items() {
    return [...this.passItemListMap.values()].flat();
  }
}
