import { Configs } from '@/game/common/configs';
import { player } from '@/game/common/player';
import type { Dish } from '@/game/common/records';
import { forget, kept } from '@/models/kept';
import { StatType } from '@/models/skills/stat-type';

/** Where a dish that cannot be researched comes from. */
export enum DishLimitedType {
  None = 0,
  TRAVEL = 1,
  SHOP_LOVE_COIN = 2,
  GIFT = 3,
  CLOVER_SHOP = 4,
}

export class DishData {
  /** 0: the player does not have it. */
  level = 0;
  /** Inspiration already put into the next level. */
  exp = 0;
  sales = 0;
  /** The reward for having got it has been taken. */
  unlockReward = false;
  /** The last reply about it has changed its level. */
  isUpgrade = false;

  constructor(readonly id: number) {}

  @kept get config() {
    return Configs.get('Cookbook', this.id)!;
  }

  /** A dish that the player does not have reads the first level. */
  @kept get levelCfg() {
    const level = Math.min(Math.max(this.level, 1), this.config.Maxlevel);
    return Configs.get('CookbookLevel', this.id, level)!;
  }

  get fullLevel() {
    return this.level >= this.config.Maxlevel;
  }

  isExist() {
    return this.level > 0;
  }

  get isNew() {
    return this.level === 1 && this.exp === 0 && !this.unlockReward;
  }

  isUnlock(restaurantLevel: number) {
    return restaurantLevel >= this.config.Unlockrank;
  }

  /** The chef's times are multiplied by it. */
  getCookTimeFactor() {
    return this.config.CookTimeParam / 100;
  }

  /** The diner's time at the table is multiplied by it. */
  getEatTimeFactor() {
    const factor = player.globalStat(StatType.DishMealsTime, this.config.CustomerEatParam / 100);
    return factor > 0 ? factor : 1;
  }

  /** The level never falls to 0. */
  update({ level, exp, sales, unlockReward }: Dish) {
    this.exp = exp;
    this.sales = sales;
    this.unlockReward = unlockReward;
    this.isUpgrade = level > 0 && level !== this.level;
    if (!this.isUpgrade) return;
    this.level = level;
    forget(this, 'levelCfg');
  }
}
