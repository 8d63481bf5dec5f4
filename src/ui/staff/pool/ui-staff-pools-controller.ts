import { UIViewModel } from '@/framework/ui/ui-view-model';
import { EventType, RoomType, UIName } from '@/game/common/vocabulary';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';

/** Everybody from the hiring board who has no post at present. */
export class UIStaffPoolsController extends UIViewModel {
  staffs: readonly StaffData[] = [];

  override listNotificationInterests() {
    return [
      { eventType: 'staff', handler: (staff: StaffData) => void Zorv.uiManager.show(UIName.STAFF_UPGRADE, staff) },
      { eventType: 'dismissal', handler: () => void Zorv.uiManager.show(UIName.STAFF_DISMISSAL, this.staffs) },
    ];
  }

  override onShow() {
    this.showStaffs();
    this.on(EventType.UPDATE_STAFFS, this.showStaffs, this);
  }

  override onClose() {
    this.staffs = [];
  }

  private showStaffs() {
    const worth = ({ serviceScore, quality }: StaffData) => serviceScore + quality;
    this.staffs = this.getSystem(StaffModel)
      .getIdleStaffs(RoomType.NONE)
      .filter((staff) => !staff.isSpecialStaff())
      .sort((a, b) => worth(b) - worth(a));
  }
}
