/*
 * Holds the employee while the moment is on the screen and runs an optional callback on closing.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import type { StaffData } from '@/models/staff/staff-data';

/** The moment after a training. */
export class UIStaffUpgradeSuccessController extends UIViewModel {
  staffData: StaffData | null = null;
  private onDone: (() => void) | null = null;

  override onShow(staff: StaffData, onDone?: () => void) {
    this.staffData = staff;
    this.onDone = onDone ?? null;
  }

  override onClose() {
    // Kept aside before the fields are cleared, so the callback runs last.
    const { onDone } = this;
    this.staffData = null;
    this.onDone = null;
    onDone?.();
  }
}
