/*
 * Draws the moment after a training as soon as the controller has its employee: `showStaff` fills
 * the common parts, then name and service score are written separately.
 */
import type { UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { I18n } from '@/game/common/i18n';
import { UIMomentWindow } from '@/game/widgets/ui-moment-window';
import { showStaff } from '@/ui/staff/ui-staff-cell';
import { UIStaffUpgradeSuccessController } from './ui-staff-upgrade-success-controller';

export class UIStaffUpgradeSuccessWindow extends UIMomentWindow {
  /**
   * The name goes into the child called `PervSkill`, the score into `CurrSkill`.
   */
  @uiChild('PervSkill') private lbName!: UIText;
  @uiChild('CurrSkill') private lbScore!: UIText;

  protected override _assetConfig = { pkgName: 'UIEmployee', resName: 'UpgradeSuccess' };

  @bindable(UIStaffUpgradeSuccessController, 'staffData')
  protected showEmployee({ staffData }: UIStaffUpgradeSuccessController) {
    showStaff(this.view, staffData!);
    this.lbName.text = I18n.t(staffData!.name);
    this.lbScore.text = `${I18n.t('KEY_PROPERTIES_5')} ${staffData!.serviceScore}`;
  }
}
