import { Configs } from '@/game/common/configs';
import type { DinerRecord } from '@/game/common/records';
import { rewardOf } from '@/game/items/reward-record';
import { forget, kept } from '@/models/kept';
import { StatData } from '@/models/skills/stat-data';
import type { StatType } from '@/models/skills/stat-type';

/** One kind of diner, and how much it likes the restaurant. */
export class DinerData {
  favorLevel = 0;
  /** Counts towards the next level. */
  favorExp = 0;
  /** The last reply about it has raised the favour. */
  isUpFavorExp = false;
  /** The last reply about it was the first one. */
  isNew = false;
  private _isUnlock = false;

  constructor(readonly id: number) {}

  @kept get baseCfg() {
    return Configs.get('Customer', this.id)!;
  }

  @kept get baseStats() {
    return new Map<StatType, StatData>(
      this.baseCfg.BaseStats.map(([stat, value]) => [stat, new StatData(stat, value)]),
    );
  }

  @kept get skillLevelCfg() {
    return this.baseCfg.Skill > 0 ? Configs.get('SkillLevel', this.baseCfg.Skill) : null;
  }

  @kept get skillCfg() {
    return this.skillLevelCfg && Configs.get('Skill', this.skillLevelCfg.SkillId);
  }

  /** What the next level of favour takes and gives; null at the last one. */
  @kept get favorCfg() {
    return Configs.get('CustomerLikeV2', this.favorLevel, this.baseCfg.Type);
  }

  /** The player has met it. */
  isUnlock() {
    return this._isUnlock;
  }

  /** Multiplies the base times of the simulation. */
  getBaseStatValue(stat: StatType) {
    return this.baseCfg.BaseTime.find(([id]) => id === stat)?.[1] ?? 1;
  }

  // Favour

  /** Whether that restaurant level allows the next level of favour. */
  isFavorLevelUnlock(restaurantLevel: number) {
    return this.favorCfg !== null && restaurantLevel >= this.favorCfg.UnlockLv;
  }

  isFullFavorLevel() {
    return this.favorLevel >= this.maxFavorLevel;
  }

  isFavorLevelUpgrade() {
    return !this.isFullFavorLevel() && this.favorExp >= this.getUpgradeFavorExp();
  }

  getUpgradeFavorExp() {
    return this.isFullFavorLevel() ? 0 : this.favorCfg!.NeedLike;
  }

  getUpgradeFavorRewards() {
    return (this.favorCfg?.Bonus ?? []).map(rewardOf);
  }

  /** The price of multiplied rewards. */
  getUpgradeFavorCost() {
    const [, id = 0, nums = 0] = this.favorCfg?.ExtraBonusCostV2 ?? [];
    return { id, nums };
  }

  /** How many times the rewards come with that kind of bonus; see `getFavorUpgradeMultipleIndex`. */
  getUpgradeFavorMultiple(kind?: number) {
    return (kind && this.favorCfg?.ExtraBonusRateV2[kind - 1]) || 1;
  }

  update({ level, exp }: DinerRecord, isNew: boolean) {
    forget(this, 'favorCfg');
    this.isNew = isNew;
    this.isUpFavorExp = exp > this.favorExp;
    this.favorExp = exp;
    this.favorLevel = level;
    this._isUnlock = true;
  }

  @kept private get maxFavorLevel() {
    return Configs.list('CustomerLikeV2', 'CustomerType', this.baseCfg.Type).length;
  }
}
