import type { Point } from '@engine/geometry';
import { Configs } from '@/game/common/configs';
import { RoomType } from '@/game/common/vocabulary';
import { checkTargetUnlock } from '@/game/items/bag-checks';
import { rewardOf } from '@/game/items/reward-record';
import { kept } from '@/models/kept';
import { StatData } from '@/models/skills/stat-data';
import type { StatType } from '@/models/skills/stat-type';

/** A special visitor, who walks through the restaurant and gives something to whoever taps it. */
export class NpcData {
  /** Taps on bubbles since the last visit. */
  clickBubbleCount = 0;
  /** Seconds played since the last visit. */
  onLineTime = 0;
  /** Whether the visitor is on the way or here. Nothing is counted until it has left. */
  isCreate = false;
  /** Room of the current visit. */
  roomType = RoomType.KITCHEN;

  constructor(readonly id: number) {}

  @kept get baseCfg() {
    return Configs.get('Npc', this.id)!;
  }

  @kept get baseStats() {
    return new Map<StatType, StatData>(
      this.baseCfg.BaseStats.map(([stat, value]) => [stat, new StatData(stat, value)]),
    );
  }

  /** Coins depend on the restaurant's level. */
  get rewards() {
    return this.baseCfg.Rewards.map(rewardOf);
  }

  getTotalRewardsNum() {
    return this.rewards.reduce((sum, { nums }) => sum + nums, 0);
  }

  get bornPoints() {
    return pointsOf(this.baseCfg.BornPoint);
  }

  /** Where it comes in, and where it leaves. */
  getBornPoint() {
    return Zorv.Utility.oneOf(this.bornPoints)!;
  }

  get walkPoints() {
    return pointsOf(this.roomType === RoomType.KITCHEN ? this.baseCfg.MainWalkPoint : this.baseCfg.BBQWalkPoint);
  }

  /** The walk point at which it stops to be tapped; −1 if it never does. */
  get hitIdx() {
    return this.baseCfg.HitTime[0] ?? -1;
  }

  /** Seconds. */
  get hitTime() {
    return this.baseCfg.HitTime[1] ?? 0;
  }

  getRandomNpcText() {
    return Zorv.Utility.oneOf(this.baseCfg.EffectText)!;
  }

  get isUnlock() {
    return checkTargetUnlock(this.baseCfg.LockLevel);
  }

  get isEnoughOnLineTime() {
    return hasReached(this.onLineTime, this.baseCfg.ShowTime[0]);
  }

  get isEnoughBubbleCount() {
    return hasReached(this.clickBubbleCount, this.baseCfg.ShowTime[1]);
  }

  /** Called when the visitor has left. */
  reset() {
    this.clickBubbleCount = 0;
    this.onLineTime = 0;
    this.isCreate = false;
  }
}

/** A goal of 0 is none. */
function hasReached(count: number, goal = 0) {
  return goal > 0 && count >= goal;
}

function pointsOf(cells: readonly (readonly [x: number, y: number])[]): Point[] {
  return cells.map(([x, y]) => ({ x, y }));
}
