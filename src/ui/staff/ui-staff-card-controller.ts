/*
 * Keeps one employee for a window and shows that employee again after news. `open` displays first
 * and then listens to three events; each of them leads through `showAgain` back to `display`,
 * which derived classes extend to renew their own fields.
 */
import { type INotification, UIViewModel } from '@/framework/ui/ui-view-model';
import { EventType, UIName } from '@/game/common/vocabulary';
import type { StaffData } from '@/models/staff/staff-data';

/** Base for windows about one employee. Updates whenever there is news about the staff. */
export abstract class UIStaffCardController extends UIViewModel {
  staffData: StaffData | null = null;

  override listNotificationInterests(): INotification[] {
    return [
      { eventType: 'btn_skin', handler: () => void Zorv.uiManager.show(UIName.STAFF_WARDROBE, this.staffData!) },
      {
        eventType: 'btn_story',
        handler: () => void Zorv.uiManager.show(UIName.DINER_AND_STAFF_DETAILS, this.staffData!),
      },
    ];
  }

  override onClose() {
    this.unwatchAll();
    this.staffData = null;
  }

  /**
   * To be called once for each opening, since it registers the listeners; to change the employee
   * later, `display` is enough.
   */
  protected open(staff: StaffData) {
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
    // After closing there is nobody left to show.
    if (this.staffData) this.display(this.staffData);
  }
}
