/*
 * Shows the head hunter's present level beside the next one, with the experience and coins needed
 * to get there. Three bindings drive it: hrData fills the texts, isReady greys the button and
 * isPlayAnimation lights the sparks. The buttons only send 'upgrade' and 'tips', which the
 * controller listens for under the same names.
 */
import type { PageController, UIButton, UIPanel, UIProgressBar, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import type { StaffHrData } from '@/models/staff/staff-hr-data';
import { TweenUtil } from '@/services/tween-util';
import { UIStaffHrController } from './ui-staff-hr-controller';

/**
 * Names of children in the window's layout; each must exist there, because shine looks them up
 * without a check.
 */
const SPARKS = ['n142', 'n143', 'n144', 'n145'];
const SHINING = 1.5;

export class UIStaffHrWindow extends UIBaseWindow {
  @uiChild('LevelCtrl') private levelCtrl!: PageController;
  @uiChild('lbLvl') private lbLvl!: UIText;
  @uiChild('barExp') private barExp!: UIProgressBar;
  @uiChild('MaxQuality.currentQuality.QualityCtrl') private currentQuality!: PageController;
  @uiChild('MaxQuality.nextQuality.QualityCtrl') private nextQuality!: PageController;
  @uiChild('Resume') private resume!: UIPanel;
  @uiChild('FreeRefresh') private freeRefresh!: UIPanel;
  @uiChild('Discount') private discount!: UIPanel;
  @uiChild({ name: 'btnUpgrade', tells: 'upgrade' }) btnUpgrade!: UIButton;
  @uiChild('btnUpgrade.nums') private lbPrice!: UIText;
  @uiChild({ name: 'btnTips', tells: 'tips' }) protected btnTips!: UIButton;

  protected override _assetConfig = { pkgName: 'UIEmployee', resName: 'HrDetails' };

  @bindable(UIStaffHrController, 'hrData')
  protected showHeadHunter({ hrData }: UIStaffHrController) {
    // The controller sets hrData to null on closing, and then there is nothing to draw.
    if (!hrData) return;
    const { level, levelCfg, nextLevelCfg } = hrData;
    const [, , price] = levelCfg.UpgradeCost;
    this.lbLvl.text = String(level);
    this.showExp(hrData);
    // Quality 1 is page 0, hence the 1 taken off here and for the next level.
    this.currentQuality.page = levelCfg.MaxQuality - 1;
    this.nextQuality.page = nextLevelCfg.MaxQuality - 1;
    showGain(this.resume, levelCfg.Resumes, nextLevelCfg.Resumes);
    showGain(this.freeRefresh, levelCfg.DailyRefreshFree, nextLevelCfg.DailyRefreshFree);
    // HireDiscount is the share that is still paid: 90 turns a price of 1000 into 900.
    showGain(this.discount, levelCfg.HireDiscount, nextLevelCfg.HireDiscount, '%');
    // A level without a price can't be upgraded and gets page 1.
    this.levelCtrl.page = price ? 0 : 1;
    this.lbPrice.text = String(price ?? '');
  }

  private showExp({ exp, levelCfg, isHighest }: StaffHrData) {
    // At the highest level there is nothing to count towards, so 1 of 1 draws a full bar and the
    // title replaces the numbers.
    this.barExp.max = isHighest ? 1 : levelCfg.UpgradeResume;
    this.barExp.value = isHighest ? 1 : exp;
    if (isHighest) this.barExp.title = 'max';
  }

  @bindable(UIStaffHrController, 'isReady')
  protected showWhetherPayable({ isReady }: UIStaffHrController) {
    // This is only the look; the controller checks experience and coins itself and tells what is
    // lacking.
    this.btnUpgrade.greyed = !isReady;
  }

  @bindable(UIStaffHrController, 'isPlayAnimation')
  protected shine({ isPlayAnimation }: UIStaffHrController) {
    for (const name of SPARKS) {
      const spark = this.view.child(name)!;
      spark.visible = isPlayAnimation;
      // Switching the flag off hides the sparks and starts no timers.
      if (!isPlayAnimation) continue;
      TweenUtil.guiPopup(spark);
      this.waitAsync(SHINING, () => {
        spark.visible = false;
      });
    }
  }
}

/** What is counted in percent is a price: less is better. */
function showGain(view: UIPanel, current: number, next: number, unit = '') {
  view.child<UIText>('lbCurrentValue')!.text = `${current}${unit}`;
  view.child<UIText>('lbNextValue')!.text = `${next}${unit}`;
  // A discount going from 90 to 80 gives page 1, and so do resumes going from 2 to 3. Equal values
  // give page 0.
  view.controller('ColorCtrl')!.page = (unit ? next < current : next > current) ? 1 : 0;
}
