import { Configs } from '@/game/common/configs';
import { GameConfigUtil } from '@/game/common/game-config';
import { player } from '@/game/common/player';
import type { Count, VaseRecord } from '@/game/common/records';
import { checkFurnitureUnlock2 } from '@/game/items/bag-checks';
import { forget, kept } from '@/models/kept';
import { StatType } from '@/models/skills/stat-type';
import { StickFlowerConditionInfo } from './stick-flower-condition-info';

export enum StickFlowerStatus {
  /** The order waits for its flowers. */
  UNSTICK = 0,
  /** The flowers are in the vase, and the reward waits. */
  STICKED = 2,
}

/** A vase and its order for flowers. */
export class StickFlowerInfo {
  isUnlock = false;
  /** 0: there is no order. */
  id = 0;
  status = StickFlowerStatus.UNSTICK;
  leftTime = 0;
  todayStickedNums = 0;
  maxStickedNums = 0;
  todayRefreshNums = 0;
  maxFreeRefreshNums = 0;
  /** The diner who has ordered. */
  customerId = 0;
  /** Spelt like this in requests, too. */
  ordorderUniqueId = 0;
  private _multiplier = 1;

  constructor(
    /** The vase's furniture id. */
    public buildingId: number,
  ) {}

  @kept get baseCfg() {
    return Configs.get('Furniture', this.buildingId);
  }

  @kept get conf() {
    return this.id > 0 ? Configs.get('GardenV2FlowerTask', this.id) : null;
  }

  /** What it takes to buy the vase ahead of its furniture. */
  @kept get unlockCfg() {
    return Configs.get('GardenV2UnlockVase', 'Furniture', this.buildingId);
  }

  @kept get customer() {
    return this.customerId > 0 ? Configs.get('Customer', this.customerId) : null;
  }

  /** The player's bonus raises all but the extra one. */
  get rewards(): Count[] {
    const { Rewards = [], BonusUnlock = [] } = this.conf ?? {};
    const rewards = Rewards.map(([id, nums]) => ({ id, nums: Math.floor(nums * this._multiplier) }));
    const [, id, nums] = BonusUnlock;
    return id && nums ? [...rewards, { id, nums }] : rewards;
  }

  /** What it asks for, as the restaurant's stats change it. */
  getStickFlowerCondition() {
    return (this.conf?.Condition ?? []).map(
      ([id, nums]) => new StickFlowerConditionInfo(id, Math.ceil(player.globalStat(StatType.VaseFlowerOrderNum, nums))),
    );
  }

  isUnStick() {
    return this.status === StickFlowerStatus.UNSTICK;
  }

  /** Orders are left for today. */
  canStick() {
    return this.todayStickedNums < this.maxStickedNums;
  }

  canRefresh() {
    return this.todayRefreshNums < (GameConfigUtil.stickFlowerRefreshTimes?.total ?? 0);
  }

  /** The vase can be bought as furniture now. */
  isUnlockFurniture() {
    return !this.isUnlock && checkFurnitureUnlock2(this.buildingId);
  }

  /** Whether that restaurant level allows to buy the vase ahead of its furniture. */
  isAdvanceUnlock(restaurantLevel: number) {
    return !this.isUnlock && this.unlockCfg !== null && this.unlockCfg.CostLevel <= restaurantLevel;
  }

  /** Time until midnight, when there are new orders. */
  getLeftRefreshTime() {
    return Zorv.Utility.secondFormat(Zorv.Utility.getTomorrowTimestamp(), 'hh:mm:ss');
  }

  update(entry: VaseRecord, multiplier: number) {
    forget(this, 'conf', 'customer');
    this.buildingId = entry.index;
    this.isUnlock = entry.isUnlock;
    this.id = entry.cfgId;
    this.status = entry.status;
    this.leftTime = entry.leftTime;
    this.todayStickedNums = entry.dayFinishCnt;
    this.maxStickedNums = entry.dayMaxCnt;
    this.todayRefreshNums = entry.dayRefreshCnt;
    this.maxFreeRefreshNums = entry.dayMaxFreeRefreshCnt;
    this.customerId = entry.customerId;
    this.ordorderUniqueId = entry.orderUniqueId;
    this._multiplier = multiplier;
  }
}
