/*
 * Compares an improved dish with its level before: taste and price stand side by side, and on
 * closing the gains rise from the name. The dish arrives already at its new level, so the old
 * values are looked up one level below.
 */
import type { PageController, UIButton, UILoader, UIText } from '@uikit';
import { bindable, uiChild } from '@/framework/ui/binding-markers';
import { I18n } from '@/game/common/i18n';
import { UIMomentWindow } from '@/game/widgets/ui-moment-window';
import type { DishData } from '@/models/dishes/dish-data';
import { flyGains, levelBefore } from '@/ui/dishes/fly-gains';
import { UIDishUpgradeFinishController } from './ui-dish-upgrade-finish-controller';

export class UIDishUpgradeFinishWindow extends UIMomentWindow {
  @uiChild('BtnClose') btnConfirm!: UIButton;
  @uiChild('Icon') private icon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('CurrStarLv') private currStarLv!: PageController;
  @uiChild('Taste.lbCurr') private lbTaste!: UIText;
  @uiChild('Taste.lbNext') private lbNextTaste!: UIText;
  @uiChild('Price.lbCurr') private lbPrice!: UIText;
  @uiChild('Price.lbNext') private lbNextPrice!: UIText;

  protected override _assetConfig = { pkgName: 'UICookbook', resName: 'UpgradeFinished' };
  /**
   * Kept here as well, because showDish skips the null that the controller leaves on closing, and
   * onClose still needs the dish.
   */
  private dish: DishData | undefined;

  override onClose() {
    // Runs before the base class closes, while the name still has its place on the screen.
    if (this.dish) flyGains(this.lbName, this.dish);
    super.onClose();
  }

  @bindable(UIDishUpgradeFinishController, 'dish')
  protected showDish({ dish }: UIDishUpgradeFinishController) {
    if (!dish) return;
    const before = levelBefore(dish);
    const { Taste, Price, Star } = dish.levelCfg;
    this.setGLoaderUrl(this.icon, dish.config.Pic);
    this.lbName.text = I18n.t(dish.config.Name);
    this.currStarLv.page = Star;
    this.lbTaste.text = String(before.Taste);
    this.lbNextTaste.text = String(Taste);
    this.lbPrice.text = String(before.Price);
    this.lbNextPrice.text = String(Price);
    this.dish = dish;
  }
}
