import { Configs } from '@/game/common/configs';
import { RedDotNames } from '@/game/common/vocabulary';
import { RedDotManager } from '@/game/red-dots/red-dot-manager';
import { forget, kept } from '@/models/kept';

/** The head hunter, who brings better résumés with every level. */
export class StaffHrData {
  level = 0;
  exp = 0;

  @kept get levelCfg() {
    return Configs.get('StaffPoolLevel', this.level)!;
  }

  /** Row of the next level or, at the last level, of the current one. */
  @kept get nextLevelCfg() {
    return Configs.get('StaffPoolLevel', this.level + 1) ?? this.levelCfg;
  }

  get isHighest() {
    return this.nextLevelCfg === this.levelCfg;
  }

  update(entry?: { level: number; exp: number }) {
    if (!entry) return;
    this.level = entry.level;
    this.exp = entry.exp;
    forget(this, 'levelCfg', 'nextLevelCfg');
    RedDotManager.getInstance().setStatus(RedDotNames.STAFF_HR_UPGRADE, this.canUpgrade());
  }

  /** Looks at the price of the next level, so the last upgrade is not announced. */
  canUpgrade() {
    return this.exp >= this.levelCfg?.UpgradeResume && (this.nextLevelCfg.UpgradeCost[2] ?? 0) > 0;
  }

  getLeftFreeRefreshCount(usedToday: number) {
    return Math.max(0, this.levelCfg.DailyRefreshFree - usedToday);
  }

  getLeftAdRefreshCount(usedToday: number) {
    return Math.max(0, this.levelCfg.DailyRefreshAd - usedToday);
  }

  /** Coins that new résumés cost after so many refreshes. */
  getCoinRefreshNums(count: number) {
    const { DailyRefreshCost, RefreshCostInc } = this.levelCfg;
    const increase = RefreshCostInc.findLast(([from]) => from! <= count)?.[1] ?? 0;
    return (DailyRefreshCost[2] ?? 0) + increase;
  }
}
