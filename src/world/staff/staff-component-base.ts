import type { Point } from '@engine/geometry';
import { FSMFunc } from '@/framework/fsm-func';
import { GameObject } from '@/framework/world/game-object';
import { CoordType, type RoomType } from '@/game/common/vocabulary';
import type { StatType } from '@/models/skill/stat-type';
import { PoductionManager } from '@/world/orders/poduction-manager';
import { SkillComponent } from '@/world/skills/skill-component';
import { secondsFor } from '@/world/stats/duration';
import { StatsComponent } from '@/world/stats/stats-component';
import { Staff } from './staff';

/** Base of the jobs: a state machine on the employee's node. */
export class StaffComponentBase extends GameObject {
  /** Seconds counted in the present state. */
  protected _elapsed = 0;
  /** Seconds between two looks at the order board. */
  protected _interval = 0.2;
  readonly fsm = new FSMFunc();
  private _owner: Staff | undefined;
  private _stat: StatsComponent | undefined;

  get owner(): Staff {
    this._owner ??= this.node.get(Staff)!;
    return this._owner;
  }

  get stat(): StatsComponent {
    this._stat ??= this.node.get(StatsComponent)!;
    return this._stat;
  }

  get gameMapType(): RoomType {
    return this.owner.gameMapType;
  }

  protected get board(): PoductionManager {
    return this.getSystem(PoductionManager);
  }

  /** The functions that leave the old state and enter the new one both get the arguments. Then skills have their chance. */
  changeState(state: number, ...args: unknown[]) {
    this.node.state = state;
    this.fsm.changeState(state, ...args);
    this._elapsed = 0;
    this.node.get(SkillComponent)?.cast(state);
  }

  override update(_seconds: number) {
    this.fsm.update();
  }

  /** Seconds that the employee needs for what the stat times. */
  getStatValue(stat: StatType): number {
    return secondsFor(stat, this.owner.staffData.getBaseStatValue(stat), this.stat.getStatValue(stat));
  }

  /** To a cell or a pixel position, as the employee's place of work is given. */
  moveTowards(point: Readonly<Point>, onArrived?: () => void) {
    if (this.owner.staffData.slotCfg?.CoordType === CoordType.PIXEL) this.owner.moveTowards(point, onArrived);
    else this.owner.pathfinding(point, onArrived);
  }
}
