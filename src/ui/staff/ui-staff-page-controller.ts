/*
 * Adds turning to the card of an employee. `open` takes the list to turn through before the first
 * display, and the arrows then move along it.
 */
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import { neighbour } from './neighbour';
import { UIStaffCardController } from './ui-staff-card-controller';

/** Turns from one employee to the others, in the order of the roster. */
export abstract class UIStaffPageController extends UIStaffCardController {
  staffNum = 0;
  private staffs: readonly StaffData[] = [];

  override listNotificationInterests() {
    return [
      ...super.listNotificationInterests(),
      { eventType: 'btn_leftArrorw', handler: () => this.turn(-1) },
      { eventType: 'btn_rightArrorw', handler: () => this.turn(1) },
    ];
  }

  protected override open(staff: StaffData) {
    // Without a roster the list is just this employee, and the count of 1 hides the arrows.
    this.staffs = this.getSystem(StaffModel).staffHaveList?.[0] ?? [staff];
    this.staffNum = this.staffs.length;
    super.open(staff);
  }

  private turn(step: 1 | -1) {
    // Calls `display` and not `open`, which would register the listeners again.
    this.display(neighbour(this.staffs, this.staffData!, step)!);
  }
}
