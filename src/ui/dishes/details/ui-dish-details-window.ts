/*
 * Draws the dish, its price for the next level and the way to more inspiration from the
 * controller's fields. A change of dish redraws what belongs to the dish itself, a change of
 * costItems redraws the cost list and the look of the upgrade button, and the flag of the pool
 * redraws just its button. Taps go back as the names given under tells, which must match those the
 * controller listens for.
 */
import type { PageController, UIButton, UIList, UILoader, UIProgressBar, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { UIBaseWindow } from '@/framework/ui/ui-base-window';
import { Configs } from '@/game/common/configs';
import { I18n } from '@/game/common/i18n';
import type { Count } from '@/game/common/records';
import { Utils } from '@/game/items/utils';
import type { DishData } from '@/models/dishes/dish-data';
import { showInspiration } from '@/ui/dishes/inspiration-button';
import { showCost } from '@/ui/widgets/cost-cell';
import { UIDishDetailsController } from './ui-dish-details-controller';

/**
 * The values are page numbers of UnlockCtrl and must keep the order of its pages.
 */
enum Unlock {
  OWNED,
  /** The player cannot improve dishes yet. */
  EARLY,
  MISSING,
}

export class UIDishDetailsWindow extends UIBaseWindow {
  @uiChild('Icon') private icon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbDesc') private lbDesc!: UIText;
  @uiChild('Price.lbNums') private lbPrice!: UIText;
  @uiChild('Sales.lbNums') private lbSales!: UIText;
  @uiChild('StarLv') private starLv!: PageController;
  @uiChild('QualityCtrl') private qualityCtrl!: PageController;
  @uiChild('StateCtrl') private stateCtrl!: PageController;
  @uiChild('UnlockCtrl') private unlockCtrl!: PageController;
  @uiChild('AccessCtrl') private accessCtrl!: PageController;
  @uiChild('tasteScore') private tasteScore!: UIText;
  @uiChild('nextTasteScore') private nextTasteScore!: UIText;
  @uiChild('barExp') private barExp!: UIProgressBar;

  @bindable(UIDishDetailsController, 'costController') @uiChild('PropCtrl') protected propCtrl!: PageController;
  @bindable(UIDishDetailsController, 'costItems')
  @uiChild({ name: 'CostList', onRender: () => showCost })
  protected costList!: UIList<Count>;

  @uiChild({ name: 'BtnUpgrade', tells: 'upgrade' }) btnUpgrade!: UIButton;
  @uiChild({ name: 'BtnTravel', tells: 'travel' }) protected btnTravel!: UIButton;
  @uiChild({ name: 'BtnResearch', tells: 'research' }) protected btnResearch!: UIButton;
  @uiChild({ name: 'BtnInspiration', tells: 'inspiration' }) private btnInspiration!: UIButton;

  protected override _assetConfig = { pkgName: 'UICookbook', resName: 'Details' };

  /**
   * Hangs on dish alone: isUnlockDishUpgrade is read along with it, so the controller has to set
   * that flag before the dish.
   */
  @bindable(UIDishDetailsController, 'dish')
  protected showDish({ dish, isUnlockDishUpgrade }: UIDishDetailsController) {
    if (!dish) return;
    const { Pic, Name, Illustrate, Rank, LimitedType } = dish.config;
    const { Price, Star } = dish.levelCfg;
    this.setGLoaderUrl(this.icon, Pic);
    this.lbName.text = I18n.t(Name);
    this.lbDesc.text = I18n.t(Illustrate);
    this.lbPrice.text = String(Price);
    this.lbSales.text = String(dish.sales);
    this.starLv.page = Star;
    this.qualityCtrl.page = Rank - 1;
    this.stateCtrl.page = dish.fullLevel ? 1 : 0;
    // Missing goes before early: a dish that the player lacks shows page 2 even while upgrades are
    // locked.
    this.unlockCtrl.page = !dish.isExist() ? Unlock.MISSING : isUnlockDishUpgrade ? Unlock.OWNED : Unlock.EARLY;
    this.accessCtrl.page = LimitedType;
    this.showTaste(dish);
    this.showExperience(dish);
  }

  @bindable(UIDishDetailsController, 'isInspectionRedDot')
  protected showPool({ isInspectionRedDot }: UIDishDetailsController) {
    showInspiration(this.btnInspiration, isInspectionRedDot);
  }

  @bindable(UIDishDetailsController, 'costItems')
  protected showWhetherPayable({ costItems }: UIDishDetailsController) {
    // Greying does not block the tap; the controller then offers what is missing. Without any
    // costs the button stays bright, since there is nothing to lack.
    this.btnUpgrade.greyed = costItems.length > 0 && !Utils.checkItemEnough(costItems);
  }

  private showTaste({ id, level, config, levelCfg }: DishData) {
    // The level is capped at the last one: at 9 of 10 the next is 10, at 10 it is 10 again and
    // both scores agree. A level without config falls back on the present taste.
    const next = Configs.get('CookbookLevel', id, Math.min(level + 1, config.Maxlevel));
    this.tasteScore.fill({ score: levelCfg.Taste });
    this.nextTasteScore.fill({ score: next?.Taste ?? levelCfg.Taste });
  }

  private showExperience({ fullLevel, exp, levelCfg: { Cost } }: DishData) {
    // The maximum is set before the value, which is measured against it; a full dish gets value
    // and maximum alike and so a full bar.
    this.barExp.max = Cost;
    if (fullLevel) {
      this.barExp.value = Cost;
      this.barExp.title = 'max';
    } else this.barExp.moveTo(exp, 0.5);
  }
}
