/*
 * Draws the newcomer as soon as the controller sets staffData: showStaff fills in what it shares
 * with other views of staff, then the quality and the description are added.
 */
import type { PageController, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { I18n } from '@/game/common/i18n';
import { showStaff } from '@/ui/staff/ui-staff-cell';
import { UISharedMomentWindow } from '@/ui/widgets/ui-shared-moment-window';
import { UIStaffNewController } from './ui-staff-new-controller';

export class UIStaffNewWindow extends UISharedMomentWindow {
  @uiChild('lbDes') private lbDes!: UIText;
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;

  protected override _assetConfig = { pkgName: 'UIEmployee', resName: 'NewStaff' };

  @bindable(UIStaffNewController, 'staffData')
  protected showNewcomer({ staffData }: UIStaffNewController) {
    showStaff(this.view, staffData!);
    // Pages start at 0, so quality 5 turns to page 4.
    this.qualityCtrl.page = staffData!.quality - 1;
    this.lbDes.text = I18n.t(staffData!.baseCfg.Illustrate);
  }
}
