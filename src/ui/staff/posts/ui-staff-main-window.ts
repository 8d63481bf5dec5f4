/*
 * Shows the posts of one room under tabs and brings the most pressing one into view. The tab is
 * bound in both directions: the controller sets it, and a change by the player is reported back
 * and brings new slots. A guide can also ask for the cell of a trainee, which may switch the tab
 * first.
 */
import type { PageController, UIButton, UIList } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { StaffModel } from '@/models/staff/staff-model';
import type { StaffSlotData } from '@/models/staff/staff-slot-data';
import { UIStaffMainController } from './ui-staff-main-controller';
import { UIStaffSlotItem } from './ui-staff-slot-item';

export class UIStaffMainWindow extends UIBaseWindow {
  @bindable(UIStaffMainController, 'defaultTabCtrl')
  @uiChild({ name: 'TabHeaderCtrl', tells: 'TabChanged' })
  protected tabHeaderCtrl!: PageController;
  @uiChild({ name: 'List', classType: UIStaffSlotItem, tells: 'slot' }) private list!: UIList<StaffSlotData>;
  @uiChild({ name: 'BtnStaffPools', tells: 'pools' }) protected btnStaffPools!: UIButton;

  protected override _assetConfig = { pkgName: 'UIEmployee', resName: 'Main' };

  @bindable(UIStaffMainController, 'staffSlots')
  protected showSlots({ staffSlots }: UIStaffMainController) {
    this.list.items = staffSlots;
    const vacant = staffSlots.findIndex((slot) => slot.isEmpty() && slot.isUnlock());
    // Without a free post, the first employee with an inactive skin is the target.
    const target = vacant < 0 ? staffSlots.findIndex(({ staff }) => staff?.hasInactiveSkin()) : vacant;
    // If neither exists the list stays where it is.
    if (target >= 0) this.list.scrollTo(target);
  }

  /** The cell of somebody who has not been trained yet, for the hand that shows how. */
  getSlotItem(): UIStaffSlotItem | null {
    const trainee = this.getSystem(StaffModel).getFirstTrainee();
    // A free post in another room was more urgent when the window opened.
    if (trainee) this.tabHeaderCtrl.page = 0;
    // Searched after the tab change, so that the new room's items count. The check for staff
    // matters when there is no trainee: a free post would otherwise match, undefined being equal
    // to undefined.
    const index = this.list.items.findIndex(({ staff }) => staff && staff === trainee);
    if (index < 0) return null;
    this.list.scrollTo(index);
    return this.list.cellAt<UIStaffSlotItem>(index);
  }
}
