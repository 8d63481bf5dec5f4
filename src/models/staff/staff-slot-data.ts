import type { StaffSlotsRow } from '@/game/common/rows';
import { checkTargetUnlock } from '@/game/items/bag-checks';
import { FurnitureModel } from '@/models/furniture/furniture-model';
import type { StaffData } from './staff-data';

/** A place to work at. Once taken it is only ever handed over. */
export class StaffSlotData {
  staff: StaffData | undefined;

  constructor(
    readonly baseCfg: StaffSlotsRow,
    private readonly hasStaff: (staffId: number) => boolean,
  ) {}

  get id() {
    return this.baseCfg.ID;
  }

  isEmpty() {
    return this.staff === undefined;
  }

  isHird() {
    return this.staff?.isWorking ?? false;
  }

  /** Whether that kind of staff may work here. */
  checkStaffExist(staffId: number) {
    return this.baseCfg.Staffs.includes(staffId);
  }

  /** From its level on, it opens with a piece of furniture or else with a member of staff, if it names one. */
  isUnlock() {
    const { UnlockBuildingId, UnlockStaff } = this.baseCfg;
    if (!this.isLevelReached) return false;
    const [piece, level] = UnlockBuildingId;
    if (piece) return Zorv.modelManager.getModel(FurnitureModel)?.isPurchased(piece, level!) ?? false;
    const [staffId] = UnlockStaff;
    return !staffId || this.hasStaff(staffId);
  }

  isNeedBuildingUnlock() {
    return this.isLevelReached && this.baseCfg.UnlockBuildingId.length > 0;
  }

  isNeedStaffUnlock() {
    return this.isLevelReached && this.baseCfg.UnlockStaff.length > 0;
  }

  private get isLevelReached() {
    return checkTargetUnlock(this.baseCfg.UnlockLv);
  }
}
