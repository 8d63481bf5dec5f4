import { type INotification, UIViewModel } from '@/framework/ui/ui-view-model';
import { EventType, UIName } from '@/game/common/vocabulary';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import { openWindow } from '@/services/open-window';
import { neighbour } from './neighbour';

/** A window about one of the staff, which turns to the others in the order of the roster. */
export abstract class UIStaffPageController extends UIViewModel {
  staffData: StaffData | null = null;
  staffNum = 0;
  private staffs: readonly StaffData[] = [];

  override listNotificationInterests(): INotification[] {
    return [
      { eventType: 'btn_leftArrorw', handler: () => this.turn(-1) },
      { eventType: 'btn_rightArrorw', handler: () => this.turn(1) },
      { eventType: 'btn_skin', handler: () => void openWindow(UIName.STAFF_WARDROBE, this.staffData!) },
    ];
  }

  override onClose() {
    this.off(EventType.UPDATE_STAFFS, this.showAgain, this);
    this.off(EventType.STAFF_SKIN_NOT_ACTIVE, this.showAgain, this);
    this.off(EventType.STORY_UPDATE, this.showAgain, this);
    this.unwatchAll();
    this.staffData = null;
  }

  protected open(staff: StaffData) {
    this.staffs = this.getSystem(StaffModel).staffHaveList?.[0] ?? [staff];
    this.staffNum = this.staffs.length;
    this.display(staff);
    this.on(EventType.UPDATE_STAFFS, this.showAgain, this);
    this.on(EventType.STAFF_SKIN_NOT_ACTIVE, this.showAgain, this);
    this.on(EventType.STORY_UPDATE, this.showAgain, this);
  }

  /** Derived classes say what else there is to know. */
  protected display(staff: StaffData) {
    this.staffData = staff;
  }

  private showAgain() {
    this.display(this.staffData!);
  }

  private turn(step: 1 | -1) {
    this.display(neighbour(this.staffs, this.staffData!, step)!);
  }
}
