/*
 * Draws the training page: the stars, the stats before and after, the cost, and the celebration
 * once a training has succeeded. Each of these follows its own field of the controller, so a
 * change in the bag renews the cost and the button without touching the employee's portrait.
 */
import type { PageController, UIButton, UIList } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import type { Count } from '@/game/common/records';
import { Utils } from '@/game/items/utils';
import type { StatData } from '@/models/skills/stat-data';
import { showSteps } from '@/ui/staff/stat-steps';
import type { UIStaffPageController } from '@/ui/staff/ui-staff-page-controller';
import { UIStaffPageWindow } from '@/ui/staff/ui-staff-page-window';
import { celebrate, renderCost } from './train';
import { UIStaffTrainingController } from './ui-staff-training-controller';

export class UIStaffTrainingWindow extends UIStaffPageWindow {
  @bindable(UIStaffTrainingController, 'levelType') @uiChild('Maxlevel') protected maxlevel!: PageController;
  @uiChild({ name: 'BtnTraining', tells: 'btn_training' }) protected btnTraining!: UIButton;
  @uiChild({ name: 'BtnGet', tells: 'btn_promotion' }) protected btnGet!: UIButton;
  @uiChild('AttrList') private attrList!: UIList<StatData>;
  @bindable(UIStaffTrainingController, 'upgradeCost')
  @uiChild({ name: 'CostList', onRender: () => renderCost })
  protected costList!: UIList<Count>;

  protected override _assetConfig = { pkgName: 'UIEmployee', resName: 'EmployeeTraining' };

  protected override showEmployee(training: UIStaffPageController) {
    super.showEmployee(training);
    const { level, maxLevel } = training.staffData!;
    // Pages count from 0, so `level - 1` is the present level and `level` the one after it. At
    // level 2 the three get the pages 1, 2 and 1.
    const stars = { ItemStarLv2: level - 1, ItemStarLv3: level, ItemStarLv4: level - 1 };
    for (const [name, page] of Object.entries(stars)) {
      this.view.controller(`${name}.Lv`)!.page = page;
      this.view.controller(`${name}.MaxLv`)!.page = maxLevel - 1;
    }
  }

  @bindable(UIStaffTrainingController, 'staffAttrList')
  protected showStats({ staffAttrList }: UIStaffTrainingController) {
    showSteps(this.attrList, staffAttrList);
  }

  @bindable(UIStaffTrainingController, 'upgradeCost')
  protected showWhetherPayable({ upgradeCost }: UIStaffTrainingController) {
    // The controller works the cost out again when the items in the bag change, and the button
    // follows from here.
    this.btnTraining.greyed = !Utils.checkItemEnough(upgradeCost);
  }

  @bindable(UIStaffTrainingController, 'isTrained')
  protected celebrate({ isTrained }: UIStaffTrainingController) {
    // The bare name is the function imported from `./train`, not this method. False, as set on
    // opening, celebrates nothing.
    if (isTrained) celebrate(this.view);
  }
}
