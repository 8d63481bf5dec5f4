/*
 * Draws a dish as a card; the window registers this class for the card component and hands a dish
 * to show, which ends in onShow.
 */
import type { PageController, UILoader, UIText } from '@uikit';
import { uiChild } from '@/framework/ui/binding-markers';
import { UIBaseSubView } from '@/framework/ui/ui-base-sub-view';
import { I18n } from '@/game/common/i18n';
import type { DishData } from '@/models/dishes/dish-data';

/** What a dish looks like and brings. */
export class UIMysteryDishPreViewItem extends UIBaseSubView {
  @uiChild('icon') private icon!: UILoader;
  @uiChild('lbName') private lbName!: UIText;
  @uiChild('lbSales') private lbSales!: UIText;
  @uiChild('Price.lbNums') private lbPrice!: UIText;
  @uiChild('Taste.lbNums') private lbTaste!: UIText;
  @uiChild('StarLvCtrl') private starLvCtrl!: PageController;

  override onShow({ config, levelCfg, sales }: DishData) {
    this.setGLoaderUrl(this.icon, config.Pic);
    this.lbName.text = I18n.t(config.Name);
    // fill puts the number into the label's own wording under the name nums, whereas price and
    // taste replace the whole text.
    this.lbSales.fill({ nums: sales });
    this.lbPrice.text = String(levelCfg.Price);
    this.lbTaste.text = String(levelCfg.Taste);
    this.starLvCtrl.page = levelCfg.Star;
  }
}
