import type { Point } from '@engine/geometry';
import { CoordType } from '@/game/common/vocabulary';
import type { StatType } from '@/models/skills/stat-type';
import { Behaviour } from '@/world/actors/behaviour';
import { SkillComponent } from '@/world/skills/skill-component';
import { secondsFor } from '@/world/stats/duration';
import type { Staff } from './staff';

/** Base of the jobs. */
export class StaffComponentBase extends Behaviour<Staff> {
  /** Each new state gives skills their chance. */
  override changeState(state: number, ...args: unknown[]) {
    super.changeState(state, ...args);
    this.node.get(SkillComponent)?.cast(state);
  }

  protected override reckonSeconds(stat: StatType): number {
    return secondsFor(stat, this.owner.staffData.getBaseStatValue(stat), this.stat.getStatValue(stat));
  }

  /** Walks to a cell or a pixel position, whichever the employee's place of work uses. */
  moveTowards(point: Readonly<Point>, onArrived?: () => void) {
    if (this.owner.staffData.slotCfg?.CoordType === CoordType.PIXEL) this.owner.moveTowards(point, onArrived);
    else this.owner.pathfinding(point, onArrived);
  }
}
