import type { Point } from '@engine/geometry';
import { Configs } from '@/game/common/configs';
import type { CollectibleRecord } from '@/game/common/records';
import { checkItemEnough, getItemNums } from '@/game/items/bag-checks';
import { forget, kept } from '@/models/kept';

/** A decoration that strengthens the whole restaurant. */
export class CollectibleData {
  /** Level within its quality; 0 until it is activated. */
  level = 0;
  quality = 0;
  /** The player has activated it, or could. */
  isUnlocked = false;
  isActive = false;

  constructor(
    readonly id: number,
    entry?: CollectibleRecord | null,
  ) {
    this.quality = this.itemCfg?.Quality ?? 0;
    this.update(entry);
  }

  @kept get baseCfg() {
    return Configs.get('Collection', this.id)!;
  }

  @kept get itemCfg() {
    return Configs.get('Item', this.baseCfg.ItemId);
  }

  /** Null until it is activated. */
  @kept get levelCfg() {
    return this.getLevelCfg(this.level);
  }

  get maxLevelCfg() {
    return this.levelCfgs.at(-1);
  }

  @kept get maxQuality() {
    return Math.max(...this.levelCfgs.map(({ Quali }) => Quali));
  }

  /** Price of the next level or, after the last level, of the next quality. */
  get upgradeCost() {
    return (this.levelCfg?.UpgradeCost ?? []).map(([id, nums]) => ({ id, nums }));
  }

  get isMaxQuality() {
    return this.quality >= this.maxQuality;
  }

  get isMaxLevel() {
    return this.maxLevelCfg !== undefined && this.level >= this.maxLevelCfg.Level;
  }

  /** Whether it has reached the last level of its quality. */
  checkQualityMaxLevel() {
    return this.getLevelCfg(this.level + 1) === null;
  }

  /** Whether it can rise to another level of its quality. */
  isUpgrade() {
    return this.isActive && !this.checkQualityMaxLevel();
  }

  /** Whether it can rise and the player can pay for it. */
  checkUpgrade() {
    return this.isUpgrade() && checkItemEnough(this.upgradeCost);
  }

  /** Whether it can rise to the next quality. */
  isUpgradeQuality() {
    return !this.isMaxQuality && this.checkQualityMaxLevel();
  }

  /** Whether it can rise and the player can pay for it. */
  checkUpgradeQuality() {
    return this.isUpgradeQuality() && checkItemEnough(this.upgradeCost);
  }

  getPosition(): Point {
    const [x = 0, y = 0] = this.baseCfg.Coord;
    return { x, y };
  }

  /** Without an entry, the bag tells whether it can be activated. */
  update(entry?: CollectibleRecord | null) {
    forget(this, 'levelCfg');
    this.isActive = Boolean(entry);
    this.isUnlocked = this.isActive || getItemNums(this.baseCfg.ItemId) > 0;
    if (!entry) return;
    this.level = entry.level;
    this.quality = entry.quality || (this.itemCfg?.Quality ?? 0);
  }

  @kept private get levelCfgs() {
    return Configs.list('CollectionLevel', 'ID', this.id);
  }

  private getLevelCfg(level: number) {
    return this.levelCfgs.find(({ Quali, Level }) => Quali === this.quality && Level === level) ?? null;
  }
}
