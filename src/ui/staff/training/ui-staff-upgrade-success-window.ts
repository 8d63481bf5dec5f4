import { bindable } from '@/framework/ui/binding-markers';
import { UIMomentWindow } from '@/game/widgets/ui-moment-window';
import { showStaff } from '@/ui/staff/ui-staff-cell';
import { UIStaffUpgradeSuccessController } from './ui-staff-upgrade-success-controller';

export class UIStaffUpgradeSuccessWindow extends UIMomentWindow {
  protected override _assetConfig = { pkgName: 'UIEmployee', resName: 'UpgradeSuccess' };

  @bindable(UIStaffUpgradeSuccessController, 'staffData')
  protected showEmployee({ staffData }: UIStaffUpgradeSuccessController) {
    showStaff(this.view, staffData!);
  }
}
