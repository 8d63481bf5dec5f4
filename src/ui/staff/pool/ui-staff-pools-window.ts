/*
 * Shows the idle staff as a list of cells, each with a button that leads to the person's card. One
 * binding supplies the list and the page for an empty pool; presses go to the controller as
 * events.
 */
import type { PageController, UIButton, UIList } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { StaffData } from '@/models/staff/staff-data';
import { UIStaffCell } from '@/ui/staff/ui-staff-cell';
import { UIStaffPoolsController } from './ui-staff-pools-controller';

/**
 * Adds only the button to the common staff cell.
 */
class UIStaffPoolsItem extends UIStaffCell {
  @uiChild({ name: 'btnCheckResume', tells: 'staff' }) protected btnCheckResume!: UIButton;
}

export class UIStaffPoolsWindow extends UIBaseWindow {
  @uiChild('TypeCtrl') private typeCtrl!: PageController;
  @uiChild({ name: 'List', classType: UIStaffPoolsItem }) private list!: UIList<StaffData>;
  @uiChild({ name: 'BtnDismiss', tells: 'dismissal' }) protected btnDismiss!: UIButton;

  protected override _assetConfig = { pkgName: 'UIEmployee', resName: 'TalentPool' };

  @bindable(UIStaffPoolsController, 'staffs')
  protected showStaffs({ staffs }: UIStaffPoolsController) {
    this.list.items = staffs;
    // Page 1 stands for an empty pool.
    this.typeCtrl.page = staffs.length ? 0 : 1;
  }
}
