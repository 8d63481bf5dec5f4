/*
 * Shows one résumé in full before the player makes an offer. Two bound methods take the
 * controller's data: one writes the texts and picks the pages, the other hands the stats to the
 * list. The offer button is bound to the hire cost and reports a press as hire, so the window
 * itself decides nothing about hiring.
 */
import type { PageController, UIButton, UIList, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import { UIName } from '@/game/common/vocabulary';
import type { StatData } from '@/models/skills/stat-data';
import { showSteps } from '@/ui/staff/stat-steps';
import { showStaff } from '@/ui/staff/ui-staff-cell';
import { UIStaffResumeDetailsController } from './ui-staff-resume-details-controller';

export class UIStaffResumeDetailsWindow extends UIBaseWindow {
  @uiChild('lbJob') private lbJob!: UIText;
  @uiChild('lbDecs') private lbDecs!: UIText;
  @uiChild('ItemStaffSkill.lbDescription') private lbSkill!: UIText;
  @uiChild('SkillCtrl') private skillCtrl!: PageController;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('Stats') private stats!: UIList<StatData>;
  @bindable(UIStaffResumeDetailsController, 'hireCost')
  @uiChild({ name: 'BtnOffer', tells: 'hire' })
  btnOffer!: UIButton;

  protected override _assetConfig = { pkgName: 'UIEmployee', resName: 'ResumeDetails' };

  /** Closing always leads back to the hiring board. */
  override close() {
    super.close();
    this.openUI(UIName.STAFF_RESUME);
  }

  @bindable(UIStaffResumeDetailsController, 'staffResumeData')
  protected showResume({ staffResumeData }: UIStaffResumeDetailsController) {
    // Both the résumé and its staff are taken as present here, so the controller has to set them
    // before this binding runs.
    const { staff, isHired } = staffResumeData!;
    const { ClassName, Illustrate } = staff!.baseCfg;
    showStaff(this.view, staff!);
    this.lbJob.text = I18n.t(ClassName);
    this.lbDecs.text = I18n.t(Illustrate);
    // Somebody with a skill gets page 0 and the skill's description; somebody without gets page 1
    // and an emptied label.
    this.skillCtrl.page = staff!.skillCfg ? 0 : 1;
    this.lbSkill.text = staff!.skillCfg ? I18n.t(staff!.skillCfg.Desc) : '';
    this.stateCtrl.page = isHired ? 1 : 0;
  }

  @bindable(UIStaffResumeDetailsController, 'statWrapper')
  protected showStats({ statWrapper }: UIStaffResumeDetailsController) {
    showSteps(this.stats, statWrapper, { isTop: true });
  }
}
