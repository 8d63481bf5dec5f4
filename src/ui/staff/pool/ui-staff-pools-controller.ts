/*
 * Lists idle staff without a post and leads on to the card of one or the dismissal of all. The
 * list is built on opening and again whenever the staff changes, so it stays current while other
 * windows dismiss people. Special staff are left out, which also keeps them out of the mass
 * dismissal.
 */
import { UIViewModel } from '@/framework/ui/ui-view-model';
import { I18n } from '@/game/common/i18n';
import { EventType, RoomType, UIName } from '@/game/common/vocabulary';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import { PromptUtil } from '@/services/prompt-util';
import { Advice, adviceAbout } from '@/ui/staff/advice';

/** Everybody from the hiring board who has no post at present. */
export class UIStaffPoolsController extends UIViewModel {
  staffs: readonly StaffData[] = [];

  override listNotificationInterests() {
    return [
      { eventType: 'staff', handler: (staff: StaffData) => void Zorv.uiManager.show(UIName.STAFF_UPGRADE, staff) },
      { eventType: 'dismissal', handler: () => void this.dismissAll() },
    ];
  }

  override onShow() {
    this.showStaffs();
    this.on(EventType.UPDATE_STAFFS, this.showStaffs, this);
  }

  override onClose() {
    this.staffs = [];
  }

  /** Who was hired as better than a colleague is easily forgotten among those who were outdone. */
  private async dismissAll() {
    // One such person is enough for the question, and the first in the list is named in it.
    const wanted = this.staffs.find((staff) => adviceAbout(staff) !== Advice.NONE);
    const question = wanted && I18n.t('KEY_STAFF_DISMISS_WANTED', I18n.t(wanted.name));
    // Without such a person question is undefined and the dismissal window opens directly; it
    // still asks before anything is sent.
    if (question && !(await PromptUtil.confirm({ content: question }))) return;
    void Zorv.uiManager.show(UIName.STAFF_DISMISSAL, this.staffs);
  }

  private showStaffs() {
    const worth = ({ serviceScore, quality }: StaffData) => serviceScore + quality;
    // The filter makes a new array, so sorting does not reorder the one from the model.
    this.staffs = this.getSystem(StaffModel)
      .getIdleStaffs(RoomType.NONE)
      .filter((staff) => !staff.isSpecialStaff())
      .sort((a, b) => worth(b) - worth(a));
  }
}
