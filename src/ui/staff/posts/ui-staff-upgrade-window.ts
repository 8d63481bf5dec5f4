/*
 * Displays an employee with stats, skills, training cost and the buttons for what can be done with
 * them. Each bound method redraws one part when its controller property changes: the person, the
 * stats, the cost or the success of a training. The buttons do nothing themselves but send the
 * names in `tells`; of these, `skill`, `replace`, `dismissal` and `upgrade` are event types that
 * `UIStaffUpgradeController` lists, so the spelling must agree on both sides.
 */
import type { PageController, UIButton, UIList, UILoader, UIPanel, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { I18n } from '@/game/common/i18n';
import type { Count } from '@/game/common/records';
import { Utils } from '@/game/items/utils';
import type { StatData } from '@/models/skills/stat-data';
import type { StaffData } from '@/models/staff/staff-data';
import { StaffModel } from '@/models/staff/staff-model';
import type { StaffSkinData } from '@/models/staff/staff-skin-data';
import { showNews } from '@/ui/staff/staff-news';
import { showSteps } from '@/ui/staff/stat-steps';
import { celebrate, renderCost } from '@/ui/staff/training/train';
import { showStaff } from '@/ui/staff/ui-staff-cell';
import { UIStaffUpgradeController } from './ui-staff-upgrade-controller';

/** Pages of `PlaceCtrl`. */
enum Place {
  /**
   * The numbers are page indices, so the order of the members has to follow the pages.
   */
  OPEN,
  KEPT,
  PLAYING,
}

export class UIStaffUpgradeWindow extends UIBaseWindow {
  @uiChild('StateCtrl') stateCtrl!: PageController;
  @uiChild('OnDutyCtrl') onDutyCtrl!: PageController;
  @uiChild('PlaceCtrl') private placeCtrl!: PageController;
  @uiChild('lbDecs') private lbDecs!: UIText;
  @uiChild('Stats') private stats!: UIList<StatData>;
  @uiChild({ name: 'Skills', onRender: () => renderSkill, tells: 'skill' }) private skills!: UIList<StaffSkinData>;
  /**
   * The same property feeds this list and `showWhetherPayable`, so the prices and the look of the
   * upgrade button change together.
   */
  @bindable(UIStaffUpgradeController, 'upgradeCost')
  @uiChild({ name: 'CostList', onRender: () => renderCost })
  protected costList!: UIList<Count>;
  @uiChild({ name: 'BtnStory', tells: 'btn_story' }) private btnStory!: UIButton;
  @uiChild({ name: 'BtnSkin', tells: 'btn_skin' }) private btnSkin!: UIButton;
  @uiChild({ name: 'BtnReplace', tells: 'replace' }) private btnReplace!: UIButton;
  @uiChild({ name: 'BtnDismiss', tells: 'dismissal' }) protected btnDismiss!: UIButton;
  @uiChild({ name: 'BtnUpgrade', tells: 'upgrade' }) btnUpgrade!: UIButton;

  protected override _assetConfig = { pkgName: 'UIEmployee', resName: 'Upgrade' };

  @bindable(UIStaffUpgradeController, 'staffData')
  protected showEmployee({ staffData }: UIStaffUpgradeController) {
    const staff = staffData!;
    showStaff(this.view, staff);
    this.lbDecs.text = I18n.t(staff.baseCfg.Illustrate);
    // Page 0 as long as a level is left to gain: level 4 of 5 gives 0, level 5 of 5 gives 1.
    this.stateCtrl.page = staff.level < staff.maxLevel ? 0 : 1;
    this.onDutyCtrl.page = staff.isWorking ? 1 : 0;
    this.skills.items = staff.getActiveSkinSkills();
    // The same condition selects `Place.OPEN` in `placeOf`, so the button is visible exactly on
    // that page.
    this.btnReplace.visible = !staff.hasNotReplace();
    this.placeCtrl.page = placeOf(staff);
    // The dot is a child of the replace button and marks that the model knows of a better
    // candidate.
    this.btnReplace.child('redDot')!.visible = this.getSystem(StaffModel).hasHighQualityStaff(staff);
    showNews(staff, this.btnStory, this.btnSkin);
  }

  @bindable(UIStaffUpgradeController, 'upgradeStats')
  protected showStats({ upgradeStats }: UIStaffUpgradeController) {
    showSteps(this.stats, upgradeStats);
  }

  @bindable(UIStaffUpgradeController, 'upgradeCost')
  protected showWhetherPayable({ upgradeCost }: UIStaffUpgradeController) {
    // Only the look changes: `enabled` is left alone, so the greying does not by itself decide
    // what a tap does.
    this.btnUpgrade.greyed = !Utils.checkItemEnough(upgradeCost);
  }

  @bindable(UIStaffUpgradeController, 'isTrained')
  protected celebrate({ isTrained }: UIStaffUpgradeController) {
    // The bare name calls the imported function, not this method, which would need `this.`. The
    // reset to false when the window opens passes through here without effect.
    if (isTrained) celebrate(this.view);
  }
}

/**
 * Whether the employee can be replaced is asked first; `isShowtime` only tells apart the two cases
 * in which he cannot.
 */
function placeOf(staff: StaffData) {
  if (!staff.hasNotReplace()) return Place.OPEN;
  return staff.isShowtime ? Place.PLAYING : Place.KEPT;
}

/**
 * The picture comes from the outfit and the name from its skill, so an item without `skillCfg`
 * must not get into this list.
 */
function renderSkill({ baseCfg, skillCfg }: StaffSkinData, cell: UIPanel) {
  cell.child<UILoader>('Icon')!.url = Utils.getIconURL(baseCfg.Skinpicture, 'Icons');
  cell.child<UIText>('lbName')!.text = I18n.t(skillCfg!.Name);
}
