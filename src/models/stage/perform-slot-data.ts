import { Configs } from '@/game/common/configs';
import type { StagePlan } from '@/game/common/records';
import type { PerformRow } from '@/game/common/rows';
import { checkTargetUnlock } from '@/game/items/bag-checks';
import { kept } from '@/models/kept';

export enum PerformSlotState {
  Locked = 0,
  Empty = 1,
  Showing = 2,
  /** Its show comes after others. */
  Waiting = 3,
  EndOfShow = 4,
}

/** A place for one actor in the show. */
export class PerformSlotData {
  status = PerformSlotState.Locked;
  /** 0: nobody. */
  actorUniqueId = 0;
  programId = 0;
  /** Seconds. */
  showTime = 0;
  /** Server seconds; 0 without a show. */
  endTime = 0;

  constructor(readonly baseCfg: PerformRow) {}

  get id() {
    return this.baseCfg.ID;
  }

  @kept get slotCfg() {
    return Configs.get('StaffSlots', this.baseCfg.UnlockSlots);
  }

  /** The restaurant has come far enough. */
  get isUnlock() {
    return this.slotCfg !== null && checkTargetUnlock(this.slotCfg.UnlockLv);
  }

  get isPerforming() {
    return this.status === PerformSlotState.Showing || this.status === PerformSlotState.Waiting;
  }

  get isPerformEnd() {
    return this.status === PerformSlotState.EndOfShow;
  }

  update(entry: StagePlan['slotList'][number], status: PerformSlotState, endTime: number) {
    this.actorUniqueId = entry.actorUniqueId;
    this.programId = entry.programId;
    this.showTime = entry.showTime;
    this.status = status;
    this.endTime = endTime;
  }

  /** A copy that later changes do not reach. */
  copy() {
    return Object.assign(new PerformSlotData(this.baseCfg), this);
  }
}
