import { Configs } from '@/game/common/configs';
import type { Program } from '@/game/common/records';
import type { ShowListRow } from '@/game/common/rows';
import { countedRewardOf } from '@/game/items/reward-record';
import { forget, kept } from '@/models/kept';
import type { StatData } from '@/models/skills/stat-data';
import { StatType } from '@/models/skills/stat-type';
import { stylesOf } from './perform-theme-data';

/** Factors of income are counted in ten-thousandths. */
const WHOLE = 10_000;

/** Something that can be performed on the stage. */
export class PerformProgramData {
  level = 1;
  /** The player has it. */
  isUnlock = false;
  /** The last reply about it has brought it. */
  isNew = false;
  /** What a show would earn, as predicted last; null before that. */
  preDictIncome: readonly StatData[] | null = null;

  constructor(readonly baseCfg: ShowListRow) {}

  get id() {
    return this.baseCfg.ID;
  }

  @kept get levelCfg() {
    return Configs.get('ShowListLevel', this.level);
  }

  @kept get qualityCfg() {
    return Configs.get('ShowListQuality', this.baseCfg.Quality);
  }

  @kept get styleCfgs() {
    return stylesOf(this.baseCfg.Title);
  }

  /** Reward of every show; null if there is none. */
  get reward() {
    return this.baseCfg.Reward.length ? countedRewardOf(this.baseCfg.Reward) : null;
  }

  /** Extra reward of a lucky show. */
  get probabilityReward() {
    return this.baseCfg.ItemId > 0 ? countedRewardOf(this.baseCfg.AddReward) : null;
  }

  update({ level }: Program) {
    forget(this, 'levelCfg');
    this.level = level;
    this.isNew = !this.isUnlock;
    this.isUnlock = true;
  }

  canUpgrade(fragments: number) {
    return this.isUnlock && !this.isMaxLevel() && fragments >= (this.levelCfg?.ItemId ?? 0);
  }

  isMaxLevel() {
    return this.level >= (Configs.get('ShowListLevel')?.at(-1)?.ID ?? 0);
  }

  /** What quality and level make of an income, in ten-thousandths. */
  getAddition(level = this.levelCfg) {
    return Math.floor(((this.qualityCfg?.Factor ?? WHOLE) * (level?.Quality ?? WHOLE)) / WHOLE);
  }

  /** The coins among what was predicted last. */
  get preDictCoins() {
    return this.preDictIncome?.find(({ id }) => id === StatType.ActorCoinRevenue)?.value ?? 0;
  }

  /** Turns what an actor earns into what this program would bring. */
  calcPreDictIncome(income: readonly StatData[], themeAddition: number) {
    const factor = Math.floor(this.getAddition() + themeAddition) / WHOLE;
    for (const stat of income) stat.value = Math.floor(stat.value * factor);
    this.preDictIncome = income;
  }
}
